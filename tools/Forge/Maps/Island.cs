using Clipper2Lib;

namespace Tumbrix.Forge.Maps;

/// <summary>Cuts a round island into areas: castles along the coast, outposts evenly inside, the first of them in the very centre.</summary>
sealed class Island
{
    const int CastleCount = 20;
    const float CastleRadius = 66;
    const float OutpostRadius = 56;
    const float SeaRadius = 86;
    const int SeaPoints = 48;
    const int Relaxations = 6;
    const float EdgeStep = 2.2f;
    const float GoldenAngle = 137.50776f;

    public Island(int outpostCount, Dice dice)
    {
        Vector2[] castles = [.. Enumerable.Range(0, CastleCount).Select(i => Round(i * 360f / CastleCount + dice.Between(-2, 2), CastleRadius + dice.Between(-2, 2)))];
        Vector2[] sea = [.. Enumerable.Range(0, SeaPoints).Select(i => Round(i * 360f / SeaPoints, SeaRadius + 5 * MathF.Sin(i * 0.8f) + dice.Between(-3, 3)))];
        Vector2[] outposts = [.. Enumerable.Range(0, outpostCount).Select(i => Round(i * GoldenAngle + dice.Between(-6, 6), i == 0 ? 0 : OutpostRadius * MathF.Sqrt((i + 2.5f) / (outpostCount + 2))))];
        for (int round = 0; round < Relaxations; round++)
        {
            Vector2[] all = [.. outposts, .. castles, .. sea];
            outposts = [.. outposts.Select((site, i) => i == 0 ? site : Vector2.Lerp(site, Middle(Cell(site, all)), 0.3f))];
        }

        castles = [.. castles.Select(Vector2.Round)];
        outposts = [.. outposts.Select(Vector2.Round)];
        Vector2[] sites = [.. outposts, .. castles, .. sea];
        Castles = [.. castles.Select(site => new Area(site, Cell(site, sites)))];
        Outposts = [.. outposts.Select(site => new Area(site, Cell(site, sites)))];
        Coast = Clipper.InflatePaths([.. All.Select(area => ToPath(area.Outline))], 0.05, JoinType.Miter, EndType.Polygon).MaxBy(Clipper.Area)!;
    }

    public Area[] Castles { get; }
    public Area[] Outposts { get; }
    public Area[] All => [.. Castles, .. Outposts];
    public PathD Coast { get; }

    public static Vector2 Round(float degrees, float radius) => new Vector2(MathF.Cos(float.DegreesToRadians(degrees)), MathF.Sin(float.DegreesToRadians(degrees))) * radius;

    public static PathD ToPath(IEnumerable<Vector2> points) => [.. points.Select(point => new PointD(point.X, point.Y))];

    /// <summary>Smooth hills between -1 and 1.</summary>
    public static float Wave(Vector2 at, float length, float phase) =>
        (MathF.Sin(at.X / length + phase + 1.7f * MathF.Sin(at.Y / length * 0.7f)) + MathF.Sin(at.Y / length * 1.13f + 2 * phase + 1.3f * MathF.Sin(at.X / length * 0.6f))) / 2;

    static Vector2 Middle(List<Vector2> corners) => corners.Aggregate(Vector2.Add) / corners.Count;

    /// <summary>All that is nearer to the site than to any other.</summary>
    static List<Vector2> Cell(Vector2 site, Vector2[] sites)
    {
        List<Vector2> corners = [.. ((float[])[45, 135, 225, 315]).Select(angle => Round(angle, 3 * SeaRadius))];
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

    /// <summary>A node with the land around it.</summary>
    public sealed record Area(Vector2 Site, List<Vector2> Corners)
    {
        /// <summary>Both sides of a border are bent by the same waves, so they stay together.</summary>
        public Vector2[] Outline { get; } =
        [
            .. from edge in Corners.Zip([.. Corners.Skip(1), Corners[0]])
            let steps = (int)MathF.Ceiling(Vector2.Distance(edge.First, edge.Second) / EdgeStep - 0.01f)
            from step in Enumerable.Range(0, steps)
            let point = Vector2.Lerp(edge.First, edge.Second, (float)step / steps)
            select point + 0.9f * new Vector2(Wave(point, 2.4f, 1), Wave(point, 2.4f, 4)),
        ];

        public float Surface => (float)Clipper.Area(ToPath(Outline));

        public bool Touches(Area other) => other != this && Corners.Count(corner => other.Corners.Exists(theirs => Vector2.Distance(corner, theirs) < 0.01f)) >= 2;
    }
}
