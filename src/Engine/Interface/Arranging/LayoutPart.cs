namespace Tumbrix.Engine.Interface.Arranging;

/// <summary>
/// A component that affects layout. Its box is laid out again when a setting changes or the component is switched on or off.
/// </summary>
public abstract class LayoutPart : Component
{
    protected override void OnEnable() => Object.Box.Invalidate();

    protected override void OnDisable() => Object.BoxIfAny?.Invalidate();

    protected void Change<T>(ref T setting, T value)
    {
        if (EqualityComparer<T>.Default.Equals(setting, value))
            return;
        setting = value;
        Object.Box.Invalidate();
    }
}
