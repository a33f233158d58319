/*
 * Makes no offer: Open dispatches a RetryRequestedSignal straight away, and Close has nothing to
 * undo.
 */
namespace Tumbrix.Ui.LevelFlow;

/// <summary>Opens the offer of a revive.</summary>
[NotYet("The offer is declined at once.")]
public sealed class SecondChancePopupController
{
    [Inject]
    readonly SignalHub signalHub = null!;

    public void Open() => signalHub.Get<RetryRequestedSignal>().Dispatch();

    public void Close() { }
}
