namespace Tumbrix.Gameplay.Surroundings.Deformation;

/// <summary>A point that moves with one triangle of a mesh.</summary>
/// <param name="Triangle">Where the triangle begins in the mesh's list of indices.</param>
/// <param name="Barycentric">The weights of the triangle's three corners.</param>
readonly record struct SegmentVertex(int Triangle, Vector3 Barycentric)
{
    /// <summary>Binds a point to the first triangle that contains it. Returns null for a point outside the mesh.</summary>
    public static SegmentVertex? Bind(Mesh mesh, Vector3 point)
    {
        for (int i = 0; i + 2 < mesh.Triangles.Length; i += 3)
        {
            var a = mesh.Vertices[mesh.Triangles[i]];
            var b = mesh.Vertices[mesh.Triangles[i + 1]];
            var c = mesh.Vertices[mesh.Triangles[i + 2]];
            if (IsPointInTriangle(point.XY, a.XY, b.XY, c.XY))
                return new(i, Weights(a, b, c, point));
        }
        return null;
    }

    public Vector3 On(Mesh mesh) =>
        mesh.Vertices[mesh.Triangles[Triangle]] * Barycentric.X
        + mesh.Vertices[mesh.Triangles[Triangle + 1]] * Barycentric.Y
        + mesh.Vertices[mesh.Triangles[Triangle + 2]] * Barycentric.Z;

    static float Sign(Vector2 p, Vector2 q, Vector2 r) => (p.X - r.X) * (q.Y - r.Y) - (q.X - r.X) * (p.Y - r.Y);

    static bool IsPointInTriangle(Vector2 point, Vector2 a, Vector2 b, Vector2 c)
    {
        var sides = new Vector3(Sign(point, a, b), Sign(point, b, c), Sign(point, c, a));
        return !(Vector3.LessThanAny(sides, Vector3.Zero) && Vector3.GreaterThanAny(sides, Vector3.Zero));
    }

    static Vector3 Weights(Vector3 p1, Vector3 p2, Vector3 p3, Vector3 point)
    {
        var a = p2 - p3;
        var b = p1 - p3;
        var c = point - p3;
        float ab = Vector3.Dot(a, b);
        float denominator = a.LengthSquared() * b.LengthSquared() - ab * ab;
        float u = (a.LengthSquared() * Vector3.Dot(b, c) - ab * Vector3.Dot(a, c)) / denominator;
        float v = (b.LengthSquared() * Vector3.Dot(a, c) - ab * Vector3.Dot(b, c)) / denominator;
        return new(u, v, 1 - u - v);
    }
}
