using Clipper2Lib;

namespace Tumbrix.Meta.MapEvent.World;

/// <summary>Gathers coloured triangles on the ground into one mesh.</summary>
sealed class GroundMesh
{
    const int Decimals = 3;

    readonly List<Vector3> vertices = [];
    readonly List<Color> colors = [];
    readonly List<int> triangles = [];

    public static PathD ToPath(IEnumerable<Vector2> points) => [.. points.Select(point => new PointD(point.X, point.Y))];

    /// <summary>Fills the outlines. Outlines whose points run clockwise are holes.</summary>
    public void Fill(IEnumerable<Vector2[]> lines, Color color, float height = 0)
    {
        if (color.A == 0)
            return;
        var clean = Clipper.Union([.. lines.Select(ToPath)], [], FillRule.Positive, Decimals);
        Clipper.Triangulate(clean, Decimals, out var pieces, useDelaunay: false);
        foreach (var corner in pieces.SelectMany(piece => piece))
            triangles.Add(Add(new((float)corner.x, (float)corner.y), color, height));
    }

    /// <summary>Adds the ring between two closed lines with the same number of points, blending from one colour to the other.</summary>
    public void Ring(Vector2[] outer, Color outerColor, Vector2[] inner, Color innerColor)
    {
        if (outerColor.A == 0 && innerColor.A == 0)
            return;
        var first = vertices.Count;
        for (var i = 0; i < outer.Length; i++)
        {
            var here = Add(outer[i], outerColor);
            var next = first + (i + 1) % outer.Length * 2;
            Add(inner[i], innerColor);
            triangles.AddRange(here, here + 1, next, here + 1, next + 1, next);
        }
    }

    public void Into(Mesh mesh)
    {
        mesh.Vertices = [.. vertices];
        mesh.Colors = [.. colors];
        mesh.Triangles = [.. triangles];
    }

    int Add(Vector2 point, Color color, float height = 0)
    {
        vertices.Add(new(point.X, height, point.Y));
        colors.Add(color);
        return vertices.Count - 1;
    }
}
