namespace Tumbrix.Engine.Interface;

/// <summary>The state of the pointer and the mouse wheel in this frame.</summary>
public static class Input
{
    public static bool IsHeld { get; internal set; }

    public static bool WentDown { get; internal set; }

    public static bool WentUp { get; internal set; }

    public static int Touches => IsHeld || WentUp ? 1 : 0;

    /// <summary>In screen pixels, y up.</summary>
    public static Vector2 Position { get; internal set; }

    /// <summary><see cref="Notches"/> converted into a pinch: the number of pixels by which two fingers move apart.</summary>
    public static float Pinch { get; internal set; }

    /// <summary>How many notches the wheel turned away from the player in this frame. Notches that scroll a list don't count.</summary>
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
