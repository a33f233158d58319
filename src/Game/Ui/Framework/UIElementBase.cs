namespace Tumbrix.Ui.Framework;

/// <summary>A view that is opened and closed. At each step the handlers for all elements run first, then its own hook.</summary>
public abstract class UIElementBase : View
{
    public UIElementState ElementState { get; internal set; } = UIElementState.Closed;

    /// <summary>Opening or open.</summary>
    public bool IsVisible => ElementState is UIElementState.Opening or UIElementState.Opened;

    /// <summary>Open or closing. Unlike other elements it can't be set: the manager switches screens.</summary>
    public new bool IsShown => ElementState is UIElementState.Opened or UIElementState.Closing;

    public CanvasGroup CanvasGroup => Object.Get<CanvasGroup>() ?? Object.Add<CanvasGroup>();

    /// <summary>The one on its own object; without one it opens and closes at once.</summary>
    protected internal virtual UITransition? Transition => Object.Get<UITransition>();

    /// <summary>Null for a screen that no manager has made, as in the gallery.</summary>
    internal ScreenCycle? Cycle { get; set; }

    /// <summary>Asks to be closed, with the transition.</summary>
    public void UI_Close() => Cycle?.Close(skipTransition: false);

    /// <summary>Once, after the sketch is placed and the services are injected.</summary>
    protected virtual void OnCreated() { }

    /// <summary>The object is active and has its properties; the transition follows.</summary>
    protected virtual void OnOpening() { }

    protected virtual void OnOpened() { }

    protected virtual void OnClosing() { }

    /// <summary>The object is inactive by now.</summary>
    protected virtual void OnClosed() { }

    protected virtual void OnDestroyed() { }

    protected sealed override void OnDestroy() => Cycle?.OnScreenDestroyed();

    internal void RunHook(UIElementEvent step)
    {
        Action hook = step switch
        {
            UIElementEvent.Created => OnCreated,
            UIElementEvent.Opening => OnOpening,
            UIElementEvent.Opened => OnOpened,
            UIElementEvent.Closing => OnClosing,
            UIElementEvent.Closed => OnClosed,
            _ => OnDestroyed,
        };
        Guard.Run(hook);
    }
}
