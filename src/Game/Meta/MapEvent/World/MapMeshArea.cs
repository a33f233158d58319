using Clipper2Lib;

namespace Tumbrix.Meta.MapEvent.World;

/// <summary>
/// Builds the shape of one owner's territory: the areas are united, and get a border along the inside of every edge.
/// </summary>
static class MapMeshArea
{
    const float MiddleThin = 2;
    const float PointsPerUnit = 1;
    const int MostPointsAnEdge = 3;

    // Each area is enlarged by this much on every side, so that rounding leaves no crack between neighbours.
    const double Seam = 0.02;

    /// <summary>Returns the outlines counter-clockwise and the holes clockwise, so the territory is to the left of every edge.</summary>
    public static List<Vector2[]> GetPolygonShapes(IEnumerable<float[]> outlines)
    {
        PathsD areas = [.. outlines.Select(outline => GroundMesh.ToPath(MapGround.Points(outline)))];
        var united = Clipper.InflatePaths(areas, Seam, JoinType.Miter, EndType.Polygon, precision: 3);
        return
        [
            .. Clipper
                .SimplifyPaths(united, 2 * Seam)
                .Where(path => path.Count >= 3)
                .OrderByDescending(Clipper.Area)
                .Select(path => path.Select(point => new Vector2((float)point.x, (float)point.y)).ToArray()),
        ];
    }

    public static void UpdateMesh(Mesh fill, Mesh border, IEnumerable<float[]> outlines, PlayerColorTheme theme)
    {
        // A territory that nobody holds is only drawn as a thin line, which doesn't need smoothing.
        var isFilled = theme.AreaBorderInternalColor.A > 0 || theme.AreaBorderMiddleColor.A > 0;
        var edges = GetPolygonShapes(outlines).ConvertAll(line => isFilled ? SmoothPolygon(line) : line);
        GroundMesh area = new();
        area.Fill(edges, theme.AreaBorderInternalColor);
        area.Into(fill);
        GroundMesh shape = new();
        var core = theme.AreaBorderMiddleColor.A > 0 ? Core(edges, theme.BorderThin + MiddleThin) : [];
        foreach (var edge in edges)
        {
            var inside = Inset(edge, theme.BorderThin);
            if (core.Length > 0)
                shape.Ring(
                    inside,
                    theme.AreaBorderMiddleColor,
                    [.. inside.Select(point => NearestOn(core, point))],
                    theme.AreaBorderMiddleColor with
                    {
                        A = 0,
                    }
                );
            shape.Ring(edge, theme.AreaBorderExternalColor, inside, theme.AreaBorderExternalColor);
        }
        shape.Into(border);
    }

    static Vector2[] SmoothPolygon(Vector2[] points)
    {
        List<Vector2> smooth = [];
        for (var i = 0; i < points.Length; i++)
        {
            var parts = Math.Clamp((int)(Vector2.Distance(At(i + 1), At(i + 2)) * PointsPerUnit), 1, MostPointsAnEdge);
            for (var part = 0; part < parts; part++)
                smooth.Add(Interpolate(At(i), At(i + 1), At(i + 2), At(i + 3), (float)part / parts));
        }
        return [.. smooth];

        Vector2 At(int index) => points[index % points.Length];
    }

    /// <summary>The Catmull-Rom curve from the second point to the third.</summary>
    static Vector2 Interpolate(Vector2 a, Vector2 b, Vector2 c, Vector2 d, float t) =>
        0.5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (-a + 3 * b - 3 * c + d) * t * t * t);

    /// <summary>Each point moved to the left along its normal.</summary>
    static Vector2[] Inset(Vector2[] line, float depth) =>
        [
            .. line.Select(
                (point, i) =>
                    point
                    + depth * Unit(LeftOf(point - line[(i + line.Length - 1) % line.Length]) + LeftOf(line[(i + 1) % line.Length] - point))
            ),
        ];

    /// <summary>The edges, moved inwards by a depth that is too large for <see cref="Inset"/>.</summary>
    static (Vector2 From, Vector2 To)[] Core(List<Vector2[]> edges, float depth)
    {
        var deep = Clipper.InflatePaths([.. edges.Select(GroundMesh.ToPath)], -depth, JoinType.Round, EndType.Polygon, arcTolerance: 0.05);
        return
        [
            .. from path in Clipper.SimplifyPaths(deep, 0.05)
            from side in path.Zip([.. path.Skip(1), path[0]])
            select (new Vector2((float)side.First.x, (float)side.First.y), new Vector2((float)side.Second.x, (float)side.Second.y)),
        ];
    }

    static Vector2 NearestOn((Vector2 From, Vector2 To)[] sides, Vector2 point)
    {
        var nearest = point;
        var least = float.PositiveInfinity;
        foreach (var (from, to) in sides)
        {
            var way = to - from;
            var there = from + way * Mathf.Clamp01(Vector2.Dot(point - from, way) / MathF.Max(way.LengthSquared(), 1e-9f));
            if (Vector2.DistanceSquared(there, point) is var distance && distance < least)
                (nearest, least) = (there, distance);
        }
        return nearest;
    }

    static Vector2 LeftOf(Vector2 edge) => Unit(new(-edge.Y, edge.X));

    static Vector2 Unit(Vector2 vector) => vector.Length() > 1e-5f ? Vector2.Normalize(vector) : Vector2.Zero;
}
