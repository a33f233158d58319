/*
 * Ties the bridge to the game's states. Init loads the bridge's world without switching to it, and
 * Waiting and StartPlay reset that world's floor. The step from StartPlay to Playing gives the
 * floor its health for the level. The floor reports its collapse through two signals: the cannons
 * topple on the first, and the second ends the level with GameOver. Without a loaded Environment,
 * state changes are ignored.
 */
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Cannon.Cameras;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Surroundings;
using Tumbrix.Meta.Advertising;

namespace Tumbrix.Gameplay.Modes.Bridge;

/// <summary>Runs the levels on a bridge: sets up the bridge, lets the cannons fall with the bridge, and hands out the chest.</summary>
public sealed class DestroyableFloorController : IInitializable, IDisposable
{
    const float FallingDepth = 15;
    const float TopplingSpin = 50;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly DefenceManager defenceManager = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    [Inject]
    readonly CannonManager cannonManager = null!;

    [Inject]
    readonly ThemeManager themeManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly BannerNoAdsController bannerNoAdsController = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    [Inject]
    readonly LevelAlerts levelAlerts = null!;

    [Inject]
    readonly StatManager statManager = null!;

    [Inject]
    readonly CameraPositionController cameraPositionController = null!;

    [Inject]
    readonly SlowMotionManager slowMotionManager = null!;

    readonly Subscriptions subscriptions = new();

    internal DestroyableFloorEnvironmentController? Environment { get; private set; }

    /// <summary>
    /// The loaded level's own type decides; the lookup by level number serves while there is no
    /// model.
    /// </summary>
    public bool IsBridgeLevel =>
        levelManager.Model is { } model ? IsLevelWithBridge(model.Parameters.LevelType) : IsLevelWithBridge(levelManager.LevelNumber);

    /// <summary>The same as <see cref="IsBridgeLevel"/>, since every bridge has health.</summary>
    public bool IsBridgeAndHpLevel => IsBridgeLevel;

    /// <summary>Null while the bridge's world isn't loaded.</summary>
    public FloorController? Floor => Environment?.FloorController;

    /// <summary>Whether a type of level is played on a bridge. The bridge defence adds a bridge to boss and dragon levels.</summary>
    internal static bool HasBridge(LevelType levelType, bool isBridgeDefenceEnabled) =>
        levelType == LevelType.DestroyableFloor || (isBridgeDefenceEnabled && LevelTraits.Of(levelType).IsDefendedOnBridge);

    public void Init()
    {
        subscriptions.Add(signalHub.Get<GameStateChangedSignal>(), OnGameStateChanged);
        subscriptions.Add(signalHub.Get<FloorCannonFallSignal>(), OnFloorCannonFall);
        subscriptions.Add(signalHub.Get<FloorDestroyedSignal>(), OnFloorDestroyed);
        // Environment is null if the theme's root is of another class, and OnGameStateChanged then
        // does nothing.
        Environment =
            themeManager.LoadTheme(themeManager.DestroyableFloorThemeId, switchToLoadedTheme: false)
            as DestroyableFloorEnvironmentController;
    }

    public void Dispose()
    {
        subscriptions.Clear();
        // Environment doubles as the mark that the theme was loaded, so a second Dispose doesn't
        // unload it again.
        if (Environment is not null)
            themeManager.UnloadTheme(themeManager.DestroyableFloorThemeId);
        Environment = null;
    }

    public bool IsLevelWithBridge(LevelType levelType) => HasBridge(levelType, defenceManager.IsBridgeEnabled);

    internal bool IsLevelWithBridge(int level) => IsLevelWithBridge(levelManager.GetLevelType(level));

    public bool IsLevelWithBridgeAndHp(LevelType levelType) => IsLevelWithBridge(levelType);

    public bool IsLevelWithBridgeAndHp(int level) => IsLevelWithBridge(level);

    void OnGameStateChanged(GameState previous, GameState current)
    {
        if (Environment is null)
            return;
        if (current is GameState.Waiting or GameState.StartPlay)
        {
            // Dispose comes first because it clears the tutorial listeners that PreInit adds. It
            // does nothing unless a level had begun on the floor.
            Environment.Dispose();
            Environment.PreInit();
            bannerNoAdsController.CancelTemporaryHideBanner();
        }
        // The reset above runs whatever the type of level; the rest is for levels with a bridge.
        if (IsBridgeAndHpLevel)
            FollowLevel(previous, current);
    }

    void FollowLevel(GameState previous, GameState current)
    {
        // The banner would cover the hint below the bridge's health. The level's intro hides the banner too, but shows it again.
        if (current is GameState.StartPlay or GameState.Playing)
            bannerNoAdsController.TemporaryHideBanner();
        // Asking for StartPlay as the previous state keeps a return from SecondChance to Playing
        // from rebuilding the floor at full health.
        if (previous == GameState.StartPlay && current == GameState.Playing)
            Environment!.Init();
        // The bridge collapses in game time, which the defeat may have stopped.
        else if (current == GameState.GameOver)
            slowMotionManager.SetToNormal(immediate: true);
        else if (current == GameState.LevelComplete && levelManager.Model?.Parameters.LevelType == LevelType.DestroyableFloor)
            Reward();
    }

    /// <summary>
    /// Reached from won levels of the type DestroyableFloor. A boss or dragon level with a defended
    /// bridge doesn't come here, so it neither resets the count of collapses nor opens this chest.
    /// </summary>
    void Reward()
    {
        statManager.ResetStat(StatType.FloorDestroyedCounterOnCurrentLevel);
        levelAlerts.OpenModeChest(levelManager.LevelParametersConfig.ChestType);
    }

    void OnFloorCannonFall()
    {
        // The signal comes at the end of a collapse that lasts several frames, so the state is
        // checked afresh. GameOver counts too, since a defeat itself brings the bridge down.
        if (gameStateManager.ActiveState is not (GameState.GameOver or GameState.Playing))
            return;
        foreach (var cannon in cannonManager.GetAllCannons())
        {
            cannon.DisableUserControl(stopFire: true);
            cannon.SetShadowState(false);
            // Cannons left of the centre get -50 and the others, including one at exactly 0, get
            // 50, so the two sides turn opposite ways.
            cannon.SetFalling(true, spin: cannon.Transform.Position.X < 0 ? -TopplingSpin : TopplingSpin);
            cannon.CannonInputController.SetPositionZ(FallingDepth);
        }
    }

    void OnFloorDestroyed()
    {
        // A collapse that GameOver started ends here as well, and must neither be counted nor ask
        // for GameOver again.
        if (gameStateManager.ActiveState is not (GameState.SecondChance or GameState.Playing))
            return;
        statManager.IncreaseStat(StatType.FloorDestroyedCounterOnCurrentLevel);
        cameraPositionController.SetMenuStateAnimated(0);
        audioManager.TurnOffMusic();
        // The reason is set before the state changes, so that it is in place for whatever reacts
        // to GameOver.
        levelManager.Model?.LevelEndReason = LevelEndReason.Lava;
        gameStateManager.ChangeGameState(GameState.GameOver);
    }
}
