using Tumbrix.Gameplay.Balls;

namespace Tumbrix.Gameplay.Fx.Floaters;

/// <summary>Moves a word away from a wall, so that all of it stays on the screen.</summary>
sealed class WordBetweenWalls : Component
{
    /// <summary>Room for the letters' outline.</summary>
    const float Margin = 0.1f;

    [Given]
    public Text Text = null!;

    Vector3 home;

    protected override void OnCreate() => home = Transform.LocalPosition;

    protected override void OnLateUpdate()
    {
        // The whole position is reset, because a sideways move under a tilted parent changes the local y too.
        Transform.LocalPosition = home;
        Transform.Position = Keep(Transform.Position, HalfWidthOf(Text));
    }

    public static Vector3 Keep(Vector3 place, float halfWidth)
    {
        float room = Math.Max(0, Field.HalfWidth - Margin - halfWidth);
        return place with { X = Math.Clamp(place.X, -room, room) };
    }

    public static float HalfWidthOf(Text text) =>
        text.LetterCount == 0 ? 0 : text.LetterRect(text.LetterCount - 1).Right * text.Transform.Scale.X;
}
