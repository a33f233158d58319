/*
 * Holds world-space geometry and answers overlap, nearest-point and ray queries about it.
 * SetCircle or SetOutline must have run for the current transform first, since the queries read
 * only what these stored. Closest builds on Contains, and Overlaps between two outlines casts the
 * sides of one at the other. An empty points array marks a circle.
 */
namespace Tumbrix.Engine.Collisions;

/// <summary>A collider's form in the world: a circle, an open line or a filled outline.</summary>
sealed class Shape
{
    Vector2[] points = [];
    Vector2 center;
    float radius;
    bool isFilled;

    public Vector2 Min { get; private set; }
    public Vector2 Max { get; private set; }

    bool IsCircle => points.Length == 0;
    /// <summary>
    /// A filled outline also has the side from its last point back to the first: four points make 4
    /// sides if filled, but 3 as an open line.
    /// </summary>
    int Sides => isFilled ? points.Length : points.Length - 1;

    public void SetCircle(Vector2 center, float radius)
    {
        this.center = center;
        this.radius = radius;
        (Min, Max) = (center - new Vector2(radius), center + new Vector2(radius));
    }

    public void SetOutline(ReadOnlySpan<Vector2> local, Vector2 offset, in Matrix4x4 toWorld, bool isFilled)
    {
        this.isFilled = isFilled;
        if (points.Length != local.Length)
            points = new Vector2[local.Length];
        var (min, max) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        for (int i = 0; i < local.Length; i++)
        {
            var point = points[i] = Vector2.Transform(local[i] + offset, toWorld);
            (min, max) = (Vector2.MinNative(min, point), Vector2.MaxNative(max, point));
        }
        (Min, Max) = (min, max);
    }

    bool Contains(Vector2 point)
    {
        if (IsCircle)
            return Vector2.DistanceSquared(point, center) <= radius * radius;
        // Each side crossed by a line from the point to the right flips the result, so an odd
        // count means inside. Level sides fail the first comparison, which also keeps the division
        // from being by zero. An open line skips the loop and contains nothing.
        bool isInside = false;
        for (int i = 0; isFilled && i < points.Length; i++)
        {
            var (a, b) = (points[i], After(i));
            if (a.Y > point.Y != b.Y > point.Y && point.X < a.X + (point.Y - a.Y) / (b.Y - a.Y) * (b.X - a.X))
                isInside = !isInside;
        }
        return isInside;
    }

    public Vector2 Closest(Vector2 to) => Contains(to) ? to : ClosestOnOutline(to);

    public Vector2 ClosestOnOutline(Vector2 to)
    {
        if (IsCircle)
            return center + (to - center).Normalized * radius;
        var best = points[0];
        for (int i = 0; i < Sides; i++)
        {
            var near = Segment.Closest(points[i], After(i), to);
            if (Vector2.DistanceSquared(near, to) < Vector2.DistanceSquared(best, to))
                best = near;
        }
        return best;
    }

    public bool Overlaps(Shape other)
    {
        if (Min.X > other.Max.X || other.Min.X > Max.X || Min.Y > other.Max.Y || other.Min.Y > Max.Y)
            return false;
        if (IsCircle)
            return other.IsWithin(radius, center);
        if (other.IsCircle)
            return IsWithin(other.radius, other.center);
        // Cast measures in multiples of the side, so only a result up to 1 lies on it: from (0, 0)
        // to (2, 0), a wall at x = 1 gives 0.5, and one at x = 3 gives 1.5. A side that starts
        // inside the other shape gives 0.
        for (int i = 0; i < Sides; i++)
        {
            if (other.Cast(points[i], After(i) - points[i], out _) <= 1)
                return true;
        }
        // No side reaches the other outline, so it is either apart or wholly inside this one, and
        // one of its points decides.
        return Contains(other.points[0]);
    }

    /// <summary>
    /// Returns the distance to the shape along a ray, as a multiple of <paramref name="direction"/>. The result is 0 if the ray starts
    /// inside the shape, and null if the ray misses.
    /// </summary>
    public float? Cast(Vector2 from, Vector2 direction, out Vector2 normal)
    {
        normal = -direction;
        if (Contains(from))
            return 0;
        if (IsCircle)
            return CastAtCircle(from, direction, ref normal);
        float? nearest = null;
        for (int i = 0; i < Sides; i++)
        {
            if (Segment.Hit(points[i], After(i), from, direction) is not { } reach || reach >= nearest)
                continue;
            var side = After(i) - points[i];
            nearest = reach;
            normal = new Vector2(-side.Y, side.X).Normalized;
            normal *= -Mathf.Sign(Vector2.Dot(normal, direction));
        }
        return nearest;
    }

    Vector2 After(int i) => points[i + 1 == points.Length ? 0 : i + 1];

    bool IsWithin(float reach, Vector2 point) =>
        IsCircle
            ? Vector2.DistanceSquared(center, point) <= (radius + reach) * (radius + reach)
            : Vector2.DistanceSquared(Closest(point), point) <= reach * reach;

    // The direction must have length 1.
    float? CastAtCircle(Vector2 from, Vector2 direction, ref Vector2 normal)
    {
        // Goes to the point of the ray nearest to the centre, then back by half the chord. From
        // (0, 0) along (1, 0), a circle at (5, 3) with radius 5 has its foot at 5 and a half chord
        // of 4, so the reach is 1. The start is known to be outside, so a foot at or behind it
        // means a miss.
        float toFoot = Vector2.Dot(center - from, direction);
        float halfChordSquared = radius * radius - Vector2.DistanceSquared(from + direction * toFoot, center);
        if (toFoot <= 0 || halfChordSquared < 0)
            return null;
        float reach = toFoot - MathF.Sqrt(halfChordSquared);
        normal = (from + direction * reach - center).Normalized;
        return reach;
    }
}
