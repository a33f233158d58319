/*
 * Turns a polled state into events: each late update compares the renderer's visibility with the
 * remembered one and raises an event only when they differ. Disabling forgets the state and the
 * listeners, so they must subscribe again after that.
 */
namespace Tumbrix.Gameplay.Fx.Visuals;

/// <summary>Tracks whether this object's renderer is visible. Disabling the object resets the tracker and removes its listeners.</summary>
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
        // The first change after a reset is to visible, because IsVisible starts out false.
        HasBecomeVisibleAtLeastOnce = true;
        Guard.Raise(IsVisible ? BecameVisibleEvent : BecameInvisibleEvent);
    }

    protected override void OnDisable()
    {
        IsVisible = false;
        HasBecomeVisibleAtLeastOnce = false;
        // Raised before the listeners are dropped, and without BecameInvisibleEvent.
        Guard.Raise(OnDisableEvent);
        BecameVisibleEvent = null;
        BecameInvisibleEvent = null;
        OnDisableEvent = null;
    }
}
