namespace Tumbrix.Engine.Drawing.Painting;

/// <summary>Where the three axes and the origin of a space lie in a flat picture.</summary>
readonly record struct Placement(Vector2 X, Vector2 Y, Vector2 Z, Vector2 Origin)
{
    /// <summary>The placement of a space that is seen along the world's z axis.</summary>
    public static Placement Flat(in Matrix4x4 m) => new(new(m.M11, m.M12), new(m.M21, m.M22), new(m.M31, m.M32), new(m.M41, m.M42));

    /// <summary>The length of one unit in the picture, for things that always face the viewer.</summary>
    public float Scale => MathF.Sqrt(MathF.Max(X.LengthSquared(), Y.LengthSquared()));

    public Vector2 At(Vector2 point) => Origin + X * point.X + Y * point.Y;

    public Vector2 At(Vector3 point) => Origin + Along(point);

    public Vector2 Along(Vector3 direction) => X * direction.X + Y * direction.Y + Z * direction.Z;

    public Rect Outline(in Rect rect) => Rect.Around(At(rect.Center), Vector2.Abs(X * rect.Width) + Vector2.Abs(Y * rect.Height));

    public Rect Outline(ReadOnlySpan<Vector3> points, float margin = 0)
    {
        Vector2 min = points.IsEmpty ? Origin : At(points[0]),
            max = min;
        foreach (var point in points)
            (min, max) = (Vector2.Min(min, At(point)), Vector2.Max(max, At(point)));
        return Rect.Between(min - new Vector2(margin), max + new Vector2(margin));
    }
}
