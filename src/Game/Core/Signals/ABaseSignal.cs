namespace Tumbrix.Core.Signals;

/// <summary>
/// The listeners of a signal. A dispatch calls them in the order in which they were added. Adding or removing a listener during a
/// dispatch takes effect from the next dispatch on. An exception in a listener ends the dispatch and reaches the caller.
/// </summary>
public abstract class ABaseSignal<THandler> : ISignal
    where THandler : Delegate
{
    protected THandler? Listeners { get; private set; }

    /// <summary>Adds the handler at the end, even if it has been added before. It stays until it is removed.</summary>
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
