namespace Tumbrix.Engine.Drawing.Sprites;

/// <summary>Draws only a sector of a patch, like a slice of a pie.</summary>
static class Sector
{
    /// <summary>
    /// Draws the sector that starts at the angle <paramref name="from"/> and covers <paramref name="sweep"/> degrees counter-clockwise.
    /// </summary>
    public static void Draw(Painter painter, in Patch patch, Vector2 centre, float from, float sweep)
    {
        // A sector of up to half a turn is convex, so two straight cuts make it.
        for (; sweep > 0; from += 180, sweep -= 180)
            DrawConvex(painter, patch, centre, from, from + MathF.Min(sweep, 180));
    }

    static void DrawConvex(Painter painter, in Patch patch, Vector2 centre, float from, float to)
    {
        ReadOnlySpan<Vector2> corners = [patch.Min, new(patch.Max.X, patch.Min.Y), patch.Max, new(patch.Min.X, patch.Max.Y)];
        var half = Cut(corners, centre, Direction(from + 90), stackalloc Vector2[8]);
        var wedge = Cut(half, centre, Direction(to - 90), stackalloc Vector2[16]);
        for (var i = 2; i < wedge.Length; i++)
            painter.Triangle(Corner(painter, patch, wedge[0]), Corner(painter, patch, wedge[i - 1]), Corner(painter, patch, wedge[i]));
    }

    static Vertex Corner(Painter painter, in Patch patch, Vector2 point) => new(painter.Local.At(point), patch.UvAt(point), painter.Ink);

    static Vector2 Direction(float degrees) => new(float.CosPi(degrees / 180), float.SinPi(degrees / 180));

    static Span<Vector2> Cut(ReadOnlySpan<Vector2> polygon, Vector2 through, Vector2 keptSide, Span<Vector2> into)
    {
        var count = 0;
        for (var i = 0; i < polygon.Length; i++)
        {
            Vector2 here = polygon[i],
                next = polygon[(i + 1) % polygon.Length];
            float depth = Vector2.Dot(here - through, keptSide),
                nextDepth = Vector2.Dot(next - through, keptSide);
            if (depth >= 0)
                into[count++] = here;
            if (depth >= 0 != nextDepth >= 0)
                into[count++] = Vector2.Lerp(here, next, depth / (depth - nextDepth));
        }
        return into[..count];
    }
}
