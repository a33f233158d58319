namespace Tumbrix.Gameplay.Fx.Visuals;

/// <summary>Remembers whether this object's renderer has been seen. Switching the object off resets this and removes listeners.</summary>
public sealed class RendererVisibilityTracker : Component
{
    Renderer renderer = null!;

    internal event Action? BecameVisibleEvent;
    internal event Action? BecameInvisibleEvent;
    internal event Action? OnDisableEvent;

    public bool IsVisible { get; private set; }
    public bool HasBecomeVisibleAtLeastOnce { get; private set; }

    protected override void OnCreate() => renderer = Object.Get<Renderer>()!;

    protected override void OnLateUpdate()
    {
        if (renderer.IsVisible == IsVisible)
            return;
        IsVisible = !IsVisible;
        HasBecomeVisibleAtLeastOnce = true;
        Guard.Raise(IsVisible ? BecameVisibleEvent : BecameInvisibleEvent);
    }

    protected override void OnDisable()
    {
        IsVisible = false;
        HasBecomeVisibleAtLeastOnce = false;
        Guard.Raise(OnDisableEvent);
        BecameVisibleEvent = null;
        BecameInvisibleEvent = null;
        OnDisableEvent = null;
    }
}
