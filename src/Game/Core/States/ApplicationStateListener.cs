namespace Tumbrix.Core.States;

/// <summary>Turns the window's focus, minimising and closing into signals.</summary>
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
