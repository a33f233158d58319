using System.Reflection;

namespace Tumbrix.Ui.Framework;

/// <summary>An element that fills the canvas, lives in a layer and gets properties with each opening.</summary>
public abstract class UIScreenBase : UIElementBase
{
    public override bool IsFullScreen => true;

    /// <summary>Popup in the layer of the popups, panel elsewhere.</summary>
    public virtual ScreenType ScreenType => Cycle?.Layer.Layer == ScreenLayer.Popups ? ScreenType.Popup : ScreenType.Panel;

    /// <summary>As the topmost popup it dims and blocks what lies behind.</summary>
    public virtual bool ShowBackground => true;
    public virtual Color BackgroundColor => new(0.04f, 0.03f, 0.13f, 0.72f);

    protected internal ScreenPropertiesBase? CurrentProperties { get; internal set; }

    /// <summary>No manager is there to tell it that it was created, or to dim what lies behind a popup.</summary>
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

    /// <summary>Whether the properties are of this screen's type. The framework stores them when they are.</summary>
    protected internal abstract bool TryAssignProperties(ScreenPropertiesBase properties);

    /// <summary>It was opened again with new properties while it was opening or open.</summary>
    protected virtual void OnPropertiesUpdated() { }

    internal void RunPropertiesUpdated() => Guard.Run(OnPropertiesUpdated);
}
