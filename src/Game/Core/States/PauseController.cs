using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Store;

namespace Tumbrix.Core.States;

/// <summary>
/// Pauses a level when the window loses the focus, or when the level starts or resumes while the window is without the focus.
/// </summary>
sealed class PauseController : IInitializable, ITickable
{
    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    [Inject]
    readonly SlowMotionManager slowMotionManager = null!;

    [Inject]
    readonly StoreDiamondsForAdsController storeDiamondsForAdsController = null!;

    public void Init()
    {
        signalHub.Get<ApplicationPauseStatusChangedSignal>().AddListener(_ => storeDiamondsForAdsController.UpdateTimer());
        signalHub.Get<ApplicationFocusStatusChangedSignal>().AddListener(OnFocus);
    }

    // The window may have lost the focus before the level started or resumed.
    public void Tick()
    {
        if (!App.IsFocused && gameStateManager.ActiveState == GameState.Playing)
            gameStateManager.ChangeGameState(GameState.Paused);
    }

    void OnFocus(bool isFocused)
    {
        bool isPlaying = gameStateManager.ActiveState == GameState.Playing;
        if (isPlaying && isFocused)
            slowMotionManager.SetToNormal(immediate: false);
        else if (isPlaying)
            gameStateManager.ChangeGameState(GameState.Paused);
        storeDiamondsForAdsController.UpdateTimer();
    }
}
