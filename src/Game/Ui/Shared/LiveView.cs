namespace Tumbrix.Ui.Shared;

/// <summary>A view that refreshes when it is shown, and listens for changes until it is hidden.</summary>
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
