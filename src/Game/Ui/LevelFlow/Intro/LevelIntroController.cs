/*
 * Runs the scene before a level, from opening one of three intro panels to telling the caller that
 * it is over. Open starts two timers and hands the panel its callbacks: OnSkip prepares the
 * camera, OnStartCutScene places the cannons and the camera, and OnFinished closes the intro. If
 * the panel can't be shown, SkipAll does the placing and closing in its stead. The camera work is
 * done only in the StartPlay state, and hasCameraPrepared keeps its preparation to once per intro.
 */
using Tumbrix.Gameplay.Boosters;
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Cannon.Cameras;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Meta.Advertising;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Skins;
using Tumbrix.Ui.LevelFlow.Tutorials;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Ui.LevelFlow.Intro;

/// <summary>Plays the short scene before a level, and moves the camera and the cannons to their places.</summary>
public sealed class LevelIntroController
{
    const float PrepareCameraDelay = 1;
    const float HideBannerDelay = 0.05f;
    const float CentreCameraSeconds = 0.5f;

    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly Camera camera = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly TutorialManager tutorialManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly CannonManager cannonManager = null!;

    [Inject]
    readonly WeaponsManager weaponsManager = null!;

    [Inject]
    readonly WeaponSkinsManager weaponSkinsManager = null!;

    [Inject]
    readonly BoostersManager boostersManager = null!;

    [Inject]
    readonly BannerNoAdsController bannerNoAdsController = null!;

    [Inject]
    readonly CameraPositionController cameraPositionController = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    Action? introFinishCallback;
    bool hasCameraPrepared;

    /// <summary>
    /// At the very first start, an intro is pending only if boosters can be shown.
    /// </summary>
    public bool IsPendingIntro =>
        remoteConfigsManager.LevelIntroConfig.IsEnabled && (!tutorialManager.IsFirstStart || boostersManager.CanShowBoosters);
    public bool IsIntroPlaying { get; private set; }

    /// <summary>False if the game has left the state in which a level starts. The camera must then stay where it is.</summary>
    bool IsLevelStarting => gameStateManager.ActiveState == GameState.StartPlay;

    public void Open(bool withBoosters, bool shortened, bool hideBattleButton, Action onFinished)
    {
        introFinishCallback = onFinished;
        hasCameraPrepared = false;
        IsIntroPlaying = true;
        // The tag lets Close cancel both timers if the intro ends before they fire.
        Tween.After(PrepareCameraDelay, PrepareCamera).OnRealTime().Tag(this);
        Tween.After(HideBannerDelay, bannerNoAdsController.TemporaryHideBanner).OnRealTime().Tag(this);
        // Boosters take precedence: with both flags set, the panel with boosters opens and not the
        // short one.
        var screen =
            withBoosters ? typeof(LevelIntroWithBoostersPanel)
            : shortened ? typeof(LevelIntroShortenedPanel)
            : typeof(LevelIntroPanel);
        uiManager.Open(screen, Properties(hideBattleButton)).Forget();
    }

    LevelIntroPanelBaseScreenProperties Properties(bool hideBattleButton)
    {
        var weapon = weaponsManager.ActiveWeapon;
        // Without a weapon, the id is 0, so the character can still appear, and the livery is
        // looked up as for level 1. Levels count from 1 and liveries from 0, so level 3 takes
        // index 2. With five tiers, IsMaxTier holds from level 5.
        int weaponId = weapon?.GetId() ?? 0;
        return new()
        {
            HideBattleButton = hideBattleButton,
            IsCharacter = remoteConfigsManager.CannonAsCharacterConfig.IsEnabled && weaponId == 0,
            IsMaxTier = weapon is { Config: { } config } && weapon.GetLevel() >= config.Tiers.Length,
            WeaponId = weaponId,
            Livery = weaponSkinsManager.CurrentSkinPrefabInfo?.Liveries.ElementAtOrLast((weapon?.GetLevel() ?? 1) - 1),
            LevelType = levelManager.Model?.Parameters.LevelType ?? LevelType.Default,
            OnSkip = PrepareCamera,
            OnStartCutScene = OnPlayCamera,
            OnFinished = Close,
            OnFailedToShow = SkipAll,
        };
    }

    void PrepareCamera()
    {
        // The timer, a skip and the cutscene all lead here, and the first to arrive in the right
        // state does the work.
        if (hasCameraPrepared || !IsLevelStarting)
            return;
        hasCameraPrepared = true;
        cameraPositionController.SetGameplayState();
    }

    void OnPlayCamera()
    {
        if (!IsLevelStarting)
            return;
        // In a short intro, the timer may not have prepared the camera yet.
        PrepareCamera();
        foreach (var cannon in cannonManager.GetAllCannons())
        {
            cannon.CannonInputController.StopIdle();
            if (cannon.CannonModel.Type == CannonType.Main)
                cannon.Transform.Position = cannon.Transform.Position with { X = 0 };
            else
                cannon.CannonInputController.TeleportSatelliteToTarget();
        }
        var eye = camera.Transform;
        // A tween still running on the camera would overwrite the position set next.
        Tween.KillAll(eye);
        eye.Position = eye.Position with { Y = cameraPositionController.GameplayPositionY };
        eye.MoveXTo(0, CentreCameraSeconds).Ease(Ease.OutSine);
    }

    void SkipAll()
    {
        // If the level is no longer starting, this does nothing, but Close must still run so that
        // the caller hears of the end.
        OnPlayCamera();
        Close();
    }

    void Close()
    {
        // The timers go first, or a late one could hide the banner again after the cancel below.
        // IsIntroPlaying is cleared before the callback, which thus already sees the intro as
        // over.
        Tween.KillAll(this);
        IsIntroPlaying = false;
        introFinishCallback?.Invoke();
        bannerNoAdsController.CancelTemporaryHideBanner();
    }
}
