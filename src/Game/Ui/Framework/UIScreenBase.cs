using System.Reflection;

namespace Tumbrix.Ui.Framework;

/// <summary>A view that fills the canvas, belongs to a layer and can get properties with each opening.</summary>
public abstract class UIScreenBase : View
{
    public override bool IsFullScreen => true;

    public virtual ScreenType ScreenType => Cycle?.Layer.Layer == ScreenLayer.Popups ? ScreenType.Popup : ScreenType.Panel;

    /// <summary>
    /// Whether a popup dims and blocks what lies behind it. If several open popups do, only the topmost of them has this effect.
    /// </summary>
    public virtual bool ShowBackground => true;
    public virtual Color BackgroundColor => new(0.04f, 0.03f, 0.13f, 0.72f);

    public UIElementState ElementState { get; internal set; } = UIElementState.Closed;

    /// <summary>Whether the screen is opening or open.</summary>
    public bool IsVisible => ElementState is UIElementState.Opening or UIElementState.Opened;

    /// <summary>
    /// Whether the screen is open or closing. Unlike in other views, this can't be set, because the manager opens and closes screens.
    /// </summary>
    public new bool IsShown => ElementState is UIElementState.Opened or UIElementState.Closing;

    public CanvasGroup CanvasGroup => Ensure<CanvasGroup>();

    /// <summary>The transition on the screen's own object. Without one, the screen opens and closes at once.</summary>
    protected internal virtual UITransition? Transition => Object.Get<UITransition>();

    /// <summary>Null for a screen that no manager has made, as in the gallery.</summary>
    internal ScreenCycle? Cycle { get; set; }

    /// <summary>Subscriptions that end when the screen begins to close.</summary>
    protected Subscriptions WhileOpen { get; } = new();

    protected internal ScreenPropertiesBase? CurrentProperties { get; internal set; }

    /// <summary>Closes the screen with its transition.</summary>
    public void UI_Close() => Cycle?.Close(skipTransition: false);

    /// <summary>Prepares the screen for the gallery, with sample content.</summary>
    public sealed override void Exhibit()
    {
        if (ShowBackground && GetType().GetCustomAttribute<OnLayerAttribute>()?.Layer == ScreenLayer.Popups)
        {
            var shade = Shade().Tint(BackgroundColor).Transform;
            shade.SetParent(Transform.Parent);
            shade.SiblingIndex = 0;
        }
        RunHook(UIElementEvent.Created);
        Sample();
    }

    /// <summary>Closes the screen after some seconds of real time, unless it is closed before.</summary>
    protected void CloseIn(float seconds)
    {
        var closing = Tween.After(seconds, UI_Close).OnRealTime();
        WhileOpen.OnClear(() => closing.Kill());
    }

    /// <summary>Whether the properties have the type that this screen takes. If so, the framework stores them.</summary>
    protected internal abstract bool TryAssignProperties(ScreenPropertiesBase properties);

    /// <summary>Called once, after the sketch is placed and the services are injected.</summary>
    protected virtual void OnCreated() { }

    /// <summary>Called when the object is active and the properties are set, before the transition.</summary>
    protected virtual void OnOpening() { }

    protected virtual void OnOpened() { }

    /// <summary>Called when the screen has got new properties while it was opening or open.</summary>
    protected virtual void OnPropertiesUpdated() { }

    protected virtual void OnClosing() { }

    /// <summary>Called when the transition has ended and the object is inactive.</summary>
    protected virtual void OnClosed() { }

    protected virtual void OnDestroyed() { }

    protected sealed override void OnDestroy() => Cycle?.OnScreenDestroyed();

    internal void RunHook(UIElementEvent step)
    {
        if (step is UIElementEvent.Closing or UIElementEvent.Destroyed)
            WhileOpen.Clear();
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

    internal void RunPropertiesUpdated() => Guard.Run(OnPropertiesUpdated);
}
