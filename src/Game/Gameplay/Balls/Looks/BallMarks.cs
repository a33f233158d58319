namespace Tumbrix.Gameplay.Balls.Looks;

/// <summary>The number and the red blinking that several kinds of ball share.</summary>
public static class BallMarks
{
    /// <summary>Shows a number in short form, or nothing for 0. Most hits call this, so it makes no string.</summary>
    public static void ShowValue(this Text label, long value) => label.Set(value == 0 ? [] : value.ToSimpleK(stackalloc char[24]));

    /// <summary>Blinks five times from white to red and back, even while time stands still.</summary>
    public static void BlinkRed(this Renderer renderer, float seconds)
    {
        renderer.StopBlinking();
        var before = renderer.Color;
        renderer.Color = Color.White;
        renderer
            .ColorTo(Color.Red, seconds)
            .Ease(Ease.Linear)
            .Loops(10, LoopType.YoYo)
            .OnRealTime()
            .OnComplete(() => renderer.Color = before);
    }

    public static void StopBlinking(this Renderer renderer) => Tween.KillAll(renderer, complete: true);
}
