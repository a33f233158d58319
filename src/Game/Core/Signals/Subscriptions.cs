namespace Tumbrix.Core.Signals;

/// <summary>Listeners that are added one by one and removed together.</summary>
public sealed class Subscriptions
{
    Action? removals;

    public void Add<THandler>(ABaseSignal<THandler> signal, THandler handler)
        where THandler : Delegate
    {
        signal.AddListener(handler);
        OnClear(() => signal.RemoveListener(handler));
    }

    /// <summary>Adds a step to <see cref="Clear"/>, such as unsubscribing from a C# event.</summary>
    public void OnClear(Action removal) => removals += removal;

    public void Clear()
    {
        removals?.Invoke();
        removals = null;
    }
}
