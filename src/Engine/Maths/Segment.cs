namespace Tumbrix.Engine.Maths;

/// <summary>Geometry of the line segment between two points.</summary>
public static class Segment
{
    public static Vector2 Closest(Vector2 a, Vector2 b, Vector2 to)
    {
        var along = b - a;
        return along == default ? a : a + along * Mathf.Clamp01(Vector2.Dot(to - a, along) / along.LengthSquared());
    }

    /// <summary>
    /// How far a ray has to go to hit the segment, in lengths of <paramref name="direction"/>; null if it misses or is parallel.
    /// </summary>
    public static float? Hit(Vector2 a, Vector2 b, Vector2 from, Vector2 direction)
    {
        float across = Cross(direction, b - a);
        if (across == 0)
            return null;
        float reach = Cross(a - from, b - a) / across;
        return reach >= 0 && Cross(a - from, direction) / across is >= 0 and <= 1 ? reach : null;
    }

    static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;
}
