using Clipper2Lib;

namespace Tumbrix.Forge.Maps;

/// <summary>
/// Cuts an island into areas. The rivals' castles stand in an arc in the north, and the player's castle on a peninsula in the south. Rivals
/// prefer nearby outposts, so the land far from their castles is left for the player.
/// </summary>
sealed class Island
{
    public static readonly Vector2 Home = Vector2.Round(South(HomeDistance));

    public static readonly Vector2 Middle = Vector2.Round(South(50));

    const int RivalCount = 19;
    const float RivalArc = 200;
    const float HomeDistance = 130;
    const float HomeRoom = 14;
    const float CastleRadius = 58;
    const float OutpostRadius = 46;
    const float CellsAnOutpost = 100;
    const int Relaxations = 6;
    const float EdgeStep = 2.2f;
    const float GoldenAngle = 137.50776f;

    /// <summary>The map's camera looks in this direction, so north is at the top of the screen.</summary>
    const float NorthDegrees = 45;

    public Island(int outpostCount, Dice dice)
    {
        Vector2[] castles =
        [
            Home,
            .. Enumerable
                .Range(0, RivalCount)
                .Select(i =>
                    Round(
                        NorthDegrees + RivalArc * (i / (RivalCount - 1f) - 0.5f),
                        CastleRadius + (i % 2 == 0 ? 7 : -2) + dice.Between(-1, 1)
                    )
                ),
        ];
        Vector2[] outposts =
        [
            .. Enumerable
                .Range(0, 1600)
                .Select(i => Round(i * GoldenAngle + dice.Between(-2, 2), i == 0 ? 0 : MathF.Sqrt((i + 1.5f) * CellsAnOutpost / MathF.PI)))
                .Where(site => Vector2.Distance(site, Home) > HomeRoom)
                .OrderBy(site => site == default ? float.MinValue : Outside(site))
                .Take(outpostCount),
        ];
        var shore = Grown([.. castles.Select(site => (site, 19.0)), .. outposts.Select(site => (site, 13.0))]);
        Vector2[] sea = [.. shore.Select(point => point + 2.5f * new Vector2(Wave(point, 7, 3), Wave(point, 7, 6)))];
        for (int round = 0; round < Relaxations; round++)
        {
            Vector2[] all = [.. outposts, .. castles, .. sea];
            outposts = [.. outposts.Select((site, i) => i == 0 ? site : Vector2.Lerp(site, MeanOf(Cell(site, all)), 0.3f))];
        }

        castles = [.. castles.Select(Vector2.Round)];
        outposts = [.. outposts.Select(Vector2.Round)];
        Vector2[] sites = [.. outposts, .. castles, .. sea];
        Castles = [.. castles.Select(site => new Area(site, Cell(site, sites)))];
        Outposts = [.. outposts.Select(site => new Area(site, Cell(site, sites)))];
        Coast = Clipper
            .InflatePaths([.. All.Select(area => ToPath(area.Outline))], 0.05, JoinType.Miter, EndType.Polygon)
            .MaxBy(Clipper.Area)!;
    }

    public Area[] Castles { get; }
    public Area[] Outposts { get; }
    public Area[] All => [.. Castles, .. Outposts];
    public PathD Coast { get; }

    public static Vector2 Round(float degrees, float radius) =>
        new Vector2(MathF.Cos(float.DegreesToRadians(degrees)), MathF.Sin(float.DegreesToRadians(degrees))) * radius;

    public static PathD ToPath(IEnumerable<Vector2> points) => [.. points.Select(point => new PointD(point.X, point.Y))];

    /// <summary>Returns the height of smooth hills at a position, between -1 and 1.</summary>
    public static float Wave(Vector2 at, float length, float phase) =>
        (
            MathF.Sin(at.X / length + phase + 1.7f * MathF.Sin(at.Y / length * 0.7f))
            + MathF.Sin(at.Y / length * 1.13f + 2 * phase + 1.3f * MathF.Sin(at.X / length * 0.6f))
        ) / 2;

    public static Vector2 South(float distance) => Round(NorthDegrees + 180, distance);

    /// <summary>Returns how far a place lies outside the land of the outposts. Inside that land, the result is negative.</summary>
    static float Outside(Vector2 place) =>
        new (float South, float East, float Radius)[]
        {
            (0, 0, OutpostRadius),
            (46, 20, 16),
            (64, 28, 11),
            (82, 26, 12),
            (HomeDistance - 4, 0, 42),
        }.Min(disc => Vector2.Distance(place, South(disc.South) + Round(NorthDegrees - 90, disc.East)) - disc.Radius);

    /// <summary>Returns points along the outline of the area that the discs cover together.</summary>
    static List<Vector2> Grown((Vector2 Centre, double Radius)[] discs)
    {
        var edge = Clipper
            .Union(
                [.. discs.Select(disc => Clipper.Ellipse(new PointD(disc.Centre.X, disc.Centre.Y), disc.Radius, disc.Radius, 40))],
                FillRule.NonZero
            )
            .MaxBy(Clipper.Area)!;
        List<Vector2> points = [];
        foreach (var point in edge.Select(point => new Vector2((float)point.x, (float)point.y)))
            if (points.Count == 0 || Vector2.Distance(points[^1], point) > 7)
                points.Add(point);
        return points;
    }

    static Vector2 MeanOf(List<Vector2> corners) => corners.Aggregate(Vector2.Add) / corners.Count;

    /// <summary>The corners of the area that is nearer to this site than to any other.</summary>
    static List<Vector2> Cell(Vector2 site, Vector2[] sites)
    {
        List<Vector2> corners = [.. ((float[])[45, 135, 225, 315]).Select(angle => Round(angle, 400))];
        foreach (var other in sites.Where(other => other != site))
            corners = Cut(corners, point => Vector2.Dot(point - (site + other) / 2, other - site));
        return corners;
    }

    static List<Vector2> Cut(List<Vector2> corners, Func<Vector2, float> beyond)
    {
        List<Vector2> kept = [];
        foreach (var (from, to) in corners.Zip([.. corners.Skip(1), corners[0]]))
        {
            if (beyond(from) <= 0)
                kept.Add(from);
            if (beyond(from) * beyond(to) < 0)
                kept.Add(Vector2.Lerp(from, to, beyond(from) / (beyond(from) - beyond(to))));
        }
        return kept;
    }

    /// <summary>A castle or an outpost with the land around it.</summary>
    public sealed record Area(Vector2 Site, List<Vector2> Corners)
    {
        /// <summary>The area's wavy edge. Its waves depend only on the position, so the outlines of two neighbours match.</summary>
        public Vector2[] Outline { get; } =
        [
            .. from edge in Corners.Zip([.. Corners.Skip(1), Corners[0]])
            let steps = (int)MathF.Ceiling(Vector2.Distance(edge.First, edge.Second) / EdgeStep - 0.01f)
            from step in Enumerable.Range(0, steps)
            let point = Vector2.Lerp(edge.First, edge.Second, (float)step / steps)
            select point + 0.9f * new Vector2(Wave(point, 2.4f, 1), Wave(point, 2.4f, 4)),
        ];

        public float Surface => (float)Clipper.Area(ToPath(Outline));

        public bool Touches(Area other) => other != this && SharesTwoCorners(other) && other.SharesTwoCorners(this);

        bool SharesTwoCorners(Area other) =>
            Corners.Count(corner => other.Corners.Exists(theirs => Vector2.Distance(corner, theirs) < 0.01f)) >= 2;
    }
}
