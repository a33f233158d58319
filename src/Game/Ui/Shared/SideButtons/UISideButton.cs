namespace Tumbrix.Ui.Shared.SideButtons;

/// <summary>A feature's button at the side of the menu. The button is made only once, and then opened and closed as needed.</summary>
public abstract class UISideButton : View
{
    public bool IsOpened { get; private set; }

    /// <summary>What the button listens to until it closes.</summary>
    protected Subscriptions WhileOpen { get; } = new();

    internal void Create() => Guard.Run(OnCreated);

    internal void Open()
    {
        if (IsOpened)
            return;
        IsOpened = true;
        IsShown = true;
        Guard.Run(OnOpening);
        Guard.Run(OnOpened);
    }

    public void Close()
    {
        if (!IsOpened)
            return;
        IsOpened = false;
        IsShown = false;
        WhileOpen.Clear();
        Guard.Run(OnClosing);
        Guard.Run(OnClosed);
    }

    /// <summary>Called once, after the services are injected.</summary>
    protected virtual void OnCreated() { }

    protected virtual void OnOpening() { }

    protected virtual void OnOpened() { }

    /// <summary>Called after the button has been hidden. Its routines have ended by then.</summary>
    protected virtual void OnClosing() { }

    protected virtual void OnClosed() { }

    protected virtual void OnDestroyed() { }

    protected sealed override void OnDestroy()
    {
        WhileOpen.Clear();
        OnDestroyed();
    }
}
