namespace Tumbrix.Core.States;

/// <summary>Pauses a running level when the window loses the focus.</summary>
public sealed class PauseController : IInitializable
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
