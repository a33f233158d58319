namespace Tumbrix.Ui.Shared;

/// <summary>A view that keeps itself up to date: it listens while it is shown, and catches up when it is shown again.</summary>
public abstract class LiveView : View
{
    [Inject]
    protected readonly SignalHub SignalHub = null!;

    readonly Subscriptions subscriptions = new();

    protected virtual void Listen(Subscriptions subscriptions) { }

    protected virtual void Refresh() { }

    protected override void OnEnable()
    {
        Listen(subscriptions);
        Refresh();
    }

    protected override void OnDisable() => subscriptions.Clear();
}
