namespace Tumbrix.Gameplay.Modes.Snake;

/// <summary>Tells which part of a path lies on the screen.</summary>
static class SplineVisibilityCalculator
{
    /// <summary>Measures the visible part of the closed line through the points. If nothing is visible, all results are zero.</summary>
    public static (float Length, Vector3 Start, Vector3 End) CalculateVisibility(Camera camera, IReadOnlyList<Vector3> worldPoints)
    {
        var screen = Rect.Between(Vector2.Zero, camera.PixelSize);
        var length = 0f;
        Vector3? first = null;
        var last = Vector3.Zero;
        for (var i = 0; i < worldPoints.Count; i++)
        {
            var from = worldPoints[i];
            var to = worldPoints[(i + 1) % worldPoints.Count];
            if (!LineRectClip(camera.ToScreen(from), camera.ToScreen(to), screen, out var clipStart, out var clipEnd))
                continue;
            var start = Vector3.Lerp(from, to, FindSegmentParameterForScreenPoint(clipStart, from, to, camera));
            last = Vector3.Lerp(from, to, FindSegmentParameterForScreenPoint(clipEnd, from, to, camera));
            first ??= start;
            length += Vector3.Distance(start, last);
        }
        return (length, first ?? Vector3.Zero, last);
    }

    /// <summary>Clips a segment to a rectangle. A segment that misses the rectangle is returned unchanged.</summary>
    public static bool LineRectClip(Vector2 p0, Vector2 p1, Rect rect, out Vector2 clipStart, out Vector2 clipEnd)
    {
        var way = p1 - p0;
        var (t0, t1) = (0f, 1f);
        var isInside =
            ClipTest(-way.X, p0.X - rect.Left, ref t0, ref t1)
            && ClipTest(way.X, rect.Right - p0.X, ref t0, ref t1)
            && ClipTest(-way.Y, p0.Y - rect.Bottom, ref t0, ref t1)
            && ClipTest(way.Y, rect.Top - p0.Y, ref t0, ref t1);
        (clipStart, clipEnd) = isInside ? (p0 + way * t0, p0 + way * t1) : (p0, p1);
        return isInside;
    }

    static bool ClipTest(float p, float q, ref float t0, ref float t1)
    {
        if (p == 0)
            return q >= 0;
        if (p < 0)
            t0 = Math.Max(t0, q / p);
        else
            t1 = Math.Min(t1, q / p);
        return t0 <= t1;
    }

    /// <summary>Returns how far along the segment the point lies, from 0 to 1. Works only for a camera without perspective.</summary>
    static float FindSegmentParameterForScreenPoint(Vector2 point, Vector3 from, Vector3 to, Camera camera)
    {
        var start = camera.ToScreen(from);
        var way = camera.ToScreen(to) - start;
        return way == Vector2.Zero ? 0 : Mathf.Clamp01(Vector2.Dot(point - start, way) / way.LengthSquared());
    }
}
