namespace Tumbrix.Core.States;

/// <summary>Sends signals when the window gains or loses the focus, is minimised or restored, or closes.</summary>
sealed class ApplicationStateListener : IInitializable
{
    [Inject]
    readonly SignalHub signalHub = null!;

    public bool IsFocused => App.IsFocused;
    public bool IsPaused => App.IsPaused;

    public void Init()
    {
        App.Focused += signalHub.Get<ApplicationFocusStatusChangedSignal>().Dispatch;
        App.Paused += signalHub.Get<ApplicationPauseStatusChangedSignal>().Dispatch;
        App.Quitting += signalHub.Get<ApplicationQuitSignal>().Dispatch;
    }
}
