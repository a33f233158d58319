namespace Tumbrix.Engine.Animation;

/// <summary>
/// A line in the plane, whose points are found by their distance along it. An open path stops at its ends, a closed one starts over.
/// </summary>
public sealed class Path
{
    readonly Vector2[] points;
    readonly float[] distances;

    /// <summary>Makes a path of straight lines from corner to corner.</summary>
    public Path(IReadOnlyList<Vector2> corners, bool closed = false)
    {
        ArgumentOutOfRangeException.ThrowIfLessThan(corners.Count, 2);
        IsClosed = closed;
        points = closed ? [.. corners, corners[0]] : [.. corners];
        distances = new float[points.Length];
        for (var i = 1; i < points.Length; i++)
            distances[i] = distances[i - 1] + Vector2.Distance(points[i - 1], points[i]);
    }

    public bool IsClosed { get; }
    public float Length => distances[^1];

    /// <summary>The corners of the line; the first of a closed path is not repeated.</summary>
    public IReadOnlyList<Vector2> Points => new ArraySegment<Vector2>(points, 0, points.Length - (IsClosed ? 1 : 0));

    /// <summary>
    /// Makes a smooth spline through the knots, with <paramref name="steps"/> straight pieces from each knot to the next.
    /// </summary>
    public static Path Through(IReadOnlyList<Vector2> knots, bool closed = false, int steps = 16)
    {
        Vector2 Knot(int i) => knots[closed ? (i + knots.Count) % knots.Count : Math.Clamp(i, 0, knots.Count - 1)];

        List<Vector2> corners = [];
        for (var i = 0; i < knots.Count - (closed ? 0 : 1); i++)
        {
            var a = Knot(i - 1);
            var b = Knot(i);
            var c = Knot(i + 1);
            var d = Knot(i + 2);
            for (var step = 0; step < steps; step++)
            {
                var t = (float)step / steps;
                corners.Add(b + t / 2 * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * (b - c) + d - a))));
            }
        }
        if (!closed)
            corners.Add(knots[^1]);
        return new Path(corners, closed);
    }

    public Vector2 At(float distance)
    {
        var i = StretchAt(ref distance);
        var span = distances[i + 1] - distances[i];
        return span > 0 ? Vector2.Lerp(points[i], points[i + 1], (distance - distances[i]) / span) : points[i];
    }

    /// <summary>Returns the distance along the path to the place that is nearest to the point.</summary>
    public float Nearest(Vector2 point)
    {
        var best = 0f;
        var bestGap = float.MaxValue;
        for (var i = 0; i < points.Length - 1; i++)
        {
            var near = Segment.Closest(points[i], points[i + 1], point);
            var gap = Vector2.DistanceSquared(near, point);
            if (gap < bestGap)
            {
                best = distances[i] + Vector2.Distance(points[i], near);
                bestGap = gap;
            }
        }
        return best;
    }

    int StretchAt(ref float distance)
    {
        distance = IsClosed && Length > 0 ? Mathf.Repeat(distance, Length) : Math.Clamp(distance, 0, Length);
        var found = distances.AsSpan().BinarySearch(distance);
        return Math.Clamp(found >= 0 ? found : ~found - 1, 0, points.Length - 2);
    }
}
