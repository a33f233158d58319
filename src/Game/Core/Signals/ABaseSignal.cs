namespace Tumbrix.Core.Signals;

/// <summary>
/// The listeners of a signal. A dispatch calls them at once, in order, as the list stood when it began; one that throws ends the
/// dispatch, and the dispatcher gets the exception.
/// </summary>
public abstract class ABaseSignal<THandler> : ISignal
    where THandler : Delegate
{
    protected THandler? Listeners { get; private set; }

    /// <summary>Appends the handler, also when it is there already. It stays until it is removed.</summary>
    public void AddListener(THandler handler) => Listeners = (THandler)Delegate.Combine(Listeners, handler);

    /// <summary>Appends the handler, and removes it when the owner is destroyed.</summary>
    public void AddListener(THandler handler, Component owner)
    {
        AddListener(handler);
        owner.Destroyed += () => RemoveListener(handler);
    }

    /// <summary>Removes the latest occurrence of the handler, if there is one.</summary>
    public void RemoveListener(THandler handler) => Listeners = (THandler?)Delegate.Remove(Listeners, handler);
}
