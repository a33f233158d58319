using Tumbrix.Gameplay.Boosters;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.MapEvent;
using Tumbrix.Ui.LevelFlow.Intro;
using Tumbrix.Ui.LevelFlow.Tutorials;

namespace Tumbrix.Gameplay.Cannon.Cameras;

/// <summary>Keeps the camera's size, and slides the camera down to make room for the menu below the cannon.</summary>
sealed class StandardCameraBehaviour : ACameraBehaviour
{
    const float ToMenuSeconds = 0.15f;
    const float ToLevelSeconds = 0.5f;

    /// <summary>The camera waits this many seconds after a boss level, so that the boss's death can be seen.</summary>
    const float AfterBossDelay = 1;

    [Inject]
    readonly TutorialManager tutorialManager = null!;

    [Inject]
    readonly BoostersManager boostersManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly MapEventManager? mapEventManager;

    [Inject]
    readonly LevelIntroController? levelIntroController;

    public override float MenuSize => GameplaySize;

    /// <summary>Puts the ground a ninth of the screen's height below the middle.</summary>
    public override float MenuPositionY => MenuSize * 2 / 9;

    /// <summary>Whether the level begins with an intro. The intro moves the camera itself.</summary>
    bool IsIntroPending => levelIntroController?.IsPendingIntro == true;

    /// <summary>Called by <see cref="CameraPositionController"/> after it has added its own listeners, which have to run first.</summary>
    public void Init()
    {
        SignalHub.Get<GameStateChangedSignal>().AddListener(OnGameStateChanged);
        SignalHub.Get<UIStateChanged>().AddListener(OnUIStateChanged);
    }

    public override void SetMenuState() => SetPose(MenuPositionY, MenuSize);

    public override void SetMenuStateAnimated(float delay)
    {
        if (IsActive)
            GlideTo(MenuPositionY, ToMenuSeconds).Ease(Ease.InSine).Delay(delay);
    }

    public void SetGameplayStateAnimated()
    {
        if (IsActive)
            GlideTo(GameplayPositionY, ToLevelSeconds).Ease(Ease.InOutBack).OnComplete(AnnounceArrival);
    }

    Tween GlideTo(float y, float seconds)
    {
        StopMoving();
        return Glide = Camera.Transform.MoveYTo(y, seconds).OnRealTime();
    }

    void AnnounceArrival() => SignalHub.Get<CameraMoveSignal>().Dispatch(Camera.Transform.Position);

    void OnGameStateChanged(GameState previous, GameState next)
    {
        switch (next)
        {
            case GameState.Waiting when mapEventManager?.IsMapOpened != true && !tutorialManager.IsFirstStart:
                SetMenuStateAnimated(0);
                break;
            case GameState.Playing when !IsIntroPending:
            case GameState.StartPlay when !IsIntroPending && boostersManager.CanShowBoosters:
                SetGameplayStateAnimated();
                break;
            case GameState.LevelComplete:
                SetMenuStateAnimated(levelManager.GetLevelType(levelManager.LevelNumber - 1).IsBoss() ? AfterBossDelay : 0);
                break;
        }
    }

    void OnUIStateChanged(UIState? previous, UIState current)
    {
        if (!IsActive || current is not MenuUIState || tutorialManager.IsFirstStart)
            return;
        if (previous is GameplayUIState && Camera.Size == MenuSize)
            SetMenuStateAnimated(0);
        else
            SetMenuState();
    }
}
