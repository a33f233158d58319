namespace Tumbrix.Engine.Interface.Arranging;

/// <summary>A component whose settings affect layout: changing one, or switching it on or off, lays its box out again.</summary>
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
