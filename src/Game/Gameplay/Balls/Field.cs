namespace Tumbrix.Gameplay.Balls;

/// <summary>The field that balls bounce in. Its floor is at height 0, its middle at x = 0.</summary>
public static class Field
{
    /// <summary>The distance from the middle to either wall.</summary>
    public const float HalfWidth = 4.5f;
}
