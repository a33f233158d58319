namespace Tumbrix.Engine.Drawing.Painting;

/// <summary>An axis-aligned rectangle with the texture coordinates of its bottom left (X, Y) and top right (Z, W) corner.</summary>
readonly record struct Patch(Vector2 Min, Vector2 Max, Vector4 Region)
{
    public bool IsEmpty => !(Max.X > Min.X && Max.Y > Min.Y);

    public Vector2 UvAt(Vector2 point) => Vector2.Lerp(new(Region.X, Region.Y), new(Region.Z, Region.W), (point - Min) / (Max - Min));

    /// <summary>The part inside another rectangle: the picture is cut, not squeezed.</summary>
    public Patch Within(Vector2 min, Vector2 max)
    {
        (min, max) = (Vector2.Max(Min, min), Vector2.Min(Max, max));
        Vector2 from = UvAt(min),
            to = UvAt(max);
        return new Patch(min, max, new Vector4(from.X, from.Y, to.X, to.Y));
    }
}
