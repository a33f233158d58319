namespace Tumbrix.Engine.Interface;

/// <summary>The finger as it stands in this frame, for code that steers. Buttons and drags use the pointer hooks instead.</summary>
public static class Input
{
    public static bool IsHeld { get; internal set; }

    public static bool WentDown { get; internal set; }

    public static bool WentUp { get; internal set; }

    public static int Touches => IsHeld || WentUp ? 1 : 0;

    /// <summary>In screen pixels, y up.</summary>
    public static Vector2 Position { get; internal set; }

    /// <summary>The wheel's movement in this frame, as if two fingers had moved this many pixels apart.</summary>
    public static float Pinch { get; internal set; }

    /// <summary>How many notches the wheel turned away from the player, unless a list took them. They count as a pinch too.</summary>
    public static float Notches { get; internal set; }

    /// <summary>
    /// Whether a press at <see cref="Position"/> would reach an enabled button, a slider, or a thing in the world that can be picked.
    /// </summary>
    public static bool IsOverClickable =>
        PointerHooks.PressTaker(HitTest.At(Position)) is { } taker
        && (taker.Get<Clickable>()?.IsInteractable ?? taker.Get<PickArea>() is not null || taker.Get<Slidable>() is not null);

    /// <summary>
    /// During a touch, whether it began on an element of the interface that still takes input. Otherwise, whether the pointer is over the
    /// interface.
    /// </summary>
    public static bool IsOverInterface =>
        Touches > 0 ? InputQueue.Gesture is { IsOnInterface: true } : HitTest.FrontBox(Position) is not null;
}
