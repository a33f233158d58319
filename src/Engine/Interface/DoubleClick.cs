namespace Tumbrix.Engine.Interface;

/// <summary>
/// Keeps the second click of a double click from a button that the first one has only just brought under the pointer, such as the price
/// in a popup that it opened.
/// </summary>
static class DoubleClick
{
    const float Seconds = 0.4f;
    const float Reach = 30;

    static SceneObject? pressed;
    static Vector2 place;
    static double pressedAt;

    static DoubleClick() => App.OnReset += Forget;

    public static void Begin(SceneObject target, Vector2 point) => (pressed, place, pressedAt) = (target, point, Time.RealNow);

    /// <summary>Lets the next press reach any button.</summary>
    public static void Forget() => pressed = null;

    /// <summary>Whether a press on this target would be such a second click.</summary>
    public static bool IsMeantForAnother(SceneObject? target, Vector2 point) =>
        pressed is not null && target != pressed && Time.RealNow - pressedAt < Seconds && Vector2.Distance(point, place) < Reach;
}
