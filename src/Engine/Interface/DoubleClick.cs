namespace Tumbrix.Engine.Interface;

/// <summary>
/// Keeps the second click of a double click from a button that the first one has only just brought under the pointer, such as the price
/// in a popup that it opened. A further click reaches the button, so a player who clicks fast never loses two clicks in a row.
/// </summary>
public static class DoubleClick
{
    const float Seconds = 0.4f;
    const float Reach = 30;

    static SceneObject? pressed;
    static Vector2 place;
    static double pressedAt;

    static DoubleClick() => App.OnReset += Forget;

    /// <summary>
    /// Also keeps the second click from the clicked button itself. A button calls this when it now offers something else, such as the next
    /// level for a higher price.
    /// </summary>
    public static void IgnoreSecond() => pressed = null;

    /// <summary>Lets the next press reach any button.</summary>
    internal static void Forget() => pressedAt = double.NegativeInfinity;

    /// <summary>Whether a press on this target would be such a second click.</summary>
    internal static bool IsMeantForAnother(SceneObject? target, Vector2 point) =>
        target != pressed && Time.RealNow - pressedAt < Seconds && Vector2.Distance(point, place) < Reach;

    /// <summary>Notes a press. After one that was ignored or met nothing, the next one reaches any button.</summary>
    internal static void Note(SceneObject? target, Vector2 point) =>
        (pressed, place, pressedAt) = (target, point, target is null ? double.NegativeInfinity : Time.RealNow);
}
