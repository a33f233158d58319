/*
 * Plans everything on the island in a fixed order, each step keeping clear of what came before.
 * The constructor lays rivers and roads, then picks mission and chest places. Patches turns coast,
 * hills, rivers and roads into coloured outlines and can be called again. Props scatters the
 * decoration into the room that is left. The list of taken places links these steps: Claim both
 * checks and extends it, so enumerating Props a second time finds much of the land occupied and
 * gives other results.
 */
using Clipper2Lib;

namespace Tumbrix.Forge.Maps;

/// <summary>Plans an island's landscape, and the places of its missions and chests.</summary>
sealed class Countryside
{
    const int PlacesAtHome = 16;
    const int PlacesACastle = 10;
    const int ChestPlaces = 24;
    const float ChestRoom = 9;
    const float CliffHeight = 1.1f;

    readonly Island island;
    /// <summary>
    /// Roads draw from it first and Props later, so an added or removed draw shifts the random
    /// results that follow.
    /// </summary>
    readonly Dice dice;
    /// <summary>
    /// Each course ends more than 5 from the points of the coast, so Patches finds a point more
    /// than 3 out at which to cut it.
    /// </summary>
    readonly List<Vector2[]> rivers;
    readonly List<Vector2[]> roads;

    /// <summary>The places that are taken, and how much room each of them keeps around itself.</summary>
    readonly List<(Vector2 Place, float Room)> taken = [];

    public Countryside(Island island, Dice dice)
    {
        this.island = island;
        this.dice = dice;
        rivers = [.. ((float[])[22, 112, 190, 297]).Select(River)];
        // The area at the origin gets no road of its own, because the roads lead towards the
        // centre.
        roads = [.. island.All.Where(area => area.Site != default).Select(Road)];
        taken.AddRange(island.Castles.Select(area => (area.Site, 5.2f)));
        taken.AddRange(island.Outposts.Select(area => (area.Site, area.Site == default ? 5.5f : 2.9f)));
        taken.AddRange(rivers.SelectMany(river => river).Select(point => (point, 1f)));
        // Six rounds (16 - 10) serve home alone. Each call claims a single place, because
        // IsInPlainSight checks against MissionPlaces, which grows only after Claim returns. If no
        // cell suits, the round adds nothing.
        for (var made = 0; made < PlacesAtHome - PlacesACastle; made++)
            MissionPlaces.AddRange(Claim(Around(Island.Home).Where(place => IsInPlainSight(place)), 1, room: 1.6f));
        // One place per castle and round, so that castles close to each other share the room
        // between them evenly.
        for (var round = 0; round < PlacesACastle; round++)
            foreach (var castle in island.Castles)
                MissionPlaces.AddRange(Claim(Around(castle.Site).Where(place => IsInPlainSight(place)), 1, room: 1.6f));
        // Runs until 24 chests have a place, so i may pass 24 when a wish finds no cell. The
        // wishes rotate: i = 0 lies on a ring of 14 around the southern point, i = 1 at 15 degrees
        // and radius 32, i = 2 at 30 degrees and radius 46.
        for (var i = 0; GoldenChestPlaces.Count < ChestPlaces; i++)
        {
            var degrees = i * 360f / ChestPlaces;
            var wish = i % 3 == 0 ? Island.South(108) + Island.Round(degrees, 14) : Island.Round(degrees, 18 + i % 3 * 14);
            GoldenChestPlaces.AddRange(Claim(Around(wish).Where(SuitsChest), 1, room: 1.6f));
        }
        // Added only now, so missions and chests may stand on a road while the scattered props
        // keep off it.
        taken.AddRange(roads.SelectMany(road => road).Select(point => (point, 0.2f)));
    }

    public List<Vector2> MissionPlaces { get; } = [];
    public List<Vector2> GoldenChestPlaces { get; } = [];

    /// <summary>
    /// Layers are listed from bottom to top, and later ones cover earlier ones. Rivers are drawn
    /// twice, wide and dark, then narrower and light, which leaves a dark rim. The light layer is
    /// clipped farther out, so the water runs on into the sea.
    /// </summary>
    public IEnumerable<(SKColor Colour, float Height, PathD Outline)> Patches()
    {
        PathsD land = Grown([island.Coast], 2.2);
        // A river ends where it first reaches the sea, even if its course touches land again behind a bay.
        List<Vector2[]> waters = [.. rivers.Select(river => river[..(Array.FindIndex(river, at => IsAtSea(at, 3)) + 1)])];
        (uint Colour, float Height, PathsD Shapes)[] layers =
        [
            (0x46B4F0, -CliffHeight, Grown(land, 9)),
            (0x6FD0F7, -CliffHeight, Grown(land, 4)),
            (0xE4F8FF, -CliffHeight, Grown(land, 1.1)),
            (0x1C2450, -CliffHeight, Grown(land, 0.3)),
            (0xB9793F, -CliffHeight, land),
            (0x1C2450, 0, Grown(land, 0.3)),
            (0xFFE6A0, 0, land),
            (0x5FB04A, 0, Grown([island.Coast], 0.45)),
            (0x8CD562, 0, [island.Coast]),
            (0x9BDB68, 0, Highland(38)),
            (0xB2E072, 0, Highland(28)),
            (0xD3E27E, 0, Highland(15)),
            (0xC9952F, 0, Highland(6.6f)),
            (0xFFDE6B, 0, Highland(6.1f)),
            (0x2A76B8, 0, Clipper.Intersect(Lines(waters, 0.95), Grown(land, 0.4), FillRule.NonZero)),
            (0x6FD0F7, 0, Clipper.Intersect(Lines(waters, 0.7), Grown(land, 2), FillRule.NonZero)),
            (0xEFDCA0, 0, Lines(roads, 0.36)),
        ];
        // Holes have negative orientation and are dropped, which leaves solid shapes. The coast
        // and the highlands must therefore run in the positive direction, or they would vanish.
        return layers.SelectMany(layer =>
            Clipper.SimplifyPaths(layer.Shapes, 0.04).Where(Clipper.IsPositive).Select(shape => (Hex(layer.Colour), layer.Height, shape))
        );
    }

    /// <summary>What is scattered over the land and the sea, in the order in which it is drawn.</summary>
    public IEnumerable<(string Sprite, float Scale, Vector2[] Places)> Props()
    {
        // These four are claimed before the smaller props but returned after them. Mountains come
        // first, as they need the most room and hundreds of trees would leave them little.
        var mountains = Scatter(34, 2.2f, at => at.Length() is > 9 and < 40 && Island.Wave(at, 9, 2) > -0.2f);
        var cottages = Scatter(26, 1.2f, at => at.Length() > 34);
        // Pines and trees read the same wave at opposite ends, so they form separate woods with a
        // bare strip between.
        var pines = Scatter(400, 0.75f, at => Island.Wave(at, 8, 5) > 0.2f);
        var trees = Scatter(360, 0.8f, at => Island.Wave(at, 8, 5) < -0.3f);
        yield return ("map/wave", 2.6f, Claim(Anywhere(150).Where(at => IsAtSea(at, 12)), 170, room: 4, isOnLand: false));
        yield return ("map/boat", 3, Claim(Anywhere(110).Where(at => IsAtSea(at, 7)), 9, room: 3, isOnLand: false));
        yield return ("map/tuft", 1.6f, Scatter(260, 0.6f, _ => true));
        yield return ("map/rock", 1.1f, Scatter(50, 0.7f, _ => true));
        yield return ("map/mountain", 1.7f, mountains);
        yield return ("map/cottage", 1.7f, cottages);
        yield return ("map/pine", 1.7f, pines);
        yield return ("map/tree", 1.6f, trees);
    }

    static PathsD Grown(PathsD shapes, double by) => Clipper.InflatePaths(shapes, by, JoinType.Round, EndType.Polygon, arcTolerance: 0.05);

    static PathsD Lines(List<Vector2[]> lines, double halfWidth) =>
        [
            .. lines.SelectMany(line =>
                Clipper.InflatePaths([Island.ToPath(line)], halfWidth, JoinType.Round, EndType.Round, arcTolerance: 0.1)
            ),
        ];

    /// <summary>
    /// A closed ring of 72 points, 5 degrees apart. Radii from 10 up are made wavy, while 6.6 and
    /// 6.1 stay true circles.
    /// </summary>
    static PathsD Highland(float radius) =>
        [
            Island.ToPath(
                Enumerable
                    .Range(0, 72)
                    .Select(step => Island.Round(step * 5, radius))
                    .Select(at => at * (1 + (radius < 10 ? 0 : 0.13f * Island.Wave(at, radius / 4, radius))))
            ),
        ];

    /// <summary>Whether a chest fits at this place. A chest needs more room than a mission.</summary>
    bool SuitsChest(Vector2 place) =>
        IsInPlainSight(place, aside: 0.8f, height: 4) && GoldenChestPlaces.TrueForAll(other => Vector2.Distance(other, place) > ChestRoom);

    /// <summary>Whether a mission at this place is far enough from castles, outposts and other missions to be clearly visible.</summary>
    bool IsInPlainSight(Vector2 place, float aside = 0, float height = 0)
    {
        return island.Castles.All(castle => IsClearOf(castle.Site, 6.6f, 17, 18))
            && island.Outposts.All(outpost => IsClearOf(outpost.Site, 3.6f, 11, 7))
            && MissionPlaces.All(other => IsClearOf(other, 3, 7, 7));

        // Works along the diagonals: X - Y is the sideways distance, and X + Y grows towards the
        // back. For a castle at the origin (6.6, 17, 18), (5, 5) fails with 0 and 10, (10, 10)
        // passes with a sum of 20, and (4, -3) passes with a difference of 7. Height counts only
        // in front, where a tall thing would cover the site behind it.
        bool IsClearOf(Vector2 site, float room, float below, float above)
        {
            var way = place - site;
            return MathF.Abs(way.X - way.Y) > room + aside || way.X + way.Y < -below - height || way.X + way.Y > above;
        }
    }

    /// <summary>The cells around a place, the nearest first.</summary>
    static IEnumerable<Vector2> Around(Vector2 centre) =>
        (from x in Enumerable.Range(-16, 33) from y in Enumerable.Range(-16, 33) select Vector2.Round(centre) + new Vector2(x, y)).OrderBy(
            cell => Vector2.DistanceSquared(cell, centre)
        );

    /// <summary>The course of a river from a spring near the centre to the sea, away from castles and outposts.</summary>
    Vector2[] River(float degrees)
    {
        List<Vector2> course = [Island.Round(degrees, 13)];
        var heading = Vector2.Normalize(course[0]);
        while (!IsAtSea(course[^1], 5))
        {
            // Each area pushes with 60 / d³: 0.48 at distance 5, but only 0.06 at distance 10.
            var at = course[^1];
            var push = island
                .All.Select(area => at - area.Site)
                .Aggregate(Vector2.Zero, (sum, away) => sum + away * 60 / MathF.Pow(away.LengthSquared(), 2));
            var outwards = Vector2.Normalize(at);
            // The last term cancels the part of the push that points to the centre, so areas bend
            // the river aside but do not drive it back inland.
            heading = Vector2.Normalize(heading + 0.35f * outwards + push - outwards * Math.Min(0, Vector2.Dot(push, outwards)));
            course.Add(at + heading * 1.2f);
        }
        return [.. course];
    }

    /// <summary>A slightly bent road to the neighbour on the way to the centre.</summary>
    Vector2[] Road(Island.Area area)
    {
        // Prefers neighbours near the centre, with distance at half weight: 25 from the centre and
        // 8 away scores 29 and beats 20 and 20 with 30. The area must touch at least one other.
        var next = island
            .All.Where(area.Touches)
            .MinBy(other => other.Site.Length() + 0.5f * Vector2.Distance(other.Site, area.Site))!
            .Site;
        // A vector at right angles to the road, up to 0.12 of its length. The sine is 0 at both
        // ends, so the road still meets both sites, and a road of length 20 bends by at most 2.4.
        var bow = new Vector2(area.Site.Y - next.Y, next.X - area.Site.X) * dice.Between(-0.12f, 0.12f);
        return [.. Enumerable.Range(0, 9).Select(step => Vector2.Lerp(area.Site, next, step / 8f) + bow * MathF.Sin(step / 8f * MathF.PI))];
    }

    /// <summary>
    /// A point exactly on the coast line does not count as land.
    /// </summary>
    bool IsOnLand(Vector2 at) => Clipper.PointInPolygon(new(at.X, at.Y), island.Coast) == PointInPolygonResult.IsInside;

    /// <summary>
    /// The margin is measured to the corner points of the coast, not to the edges between them.
    /// </summary>
    bool IsAtSea(Vector2 at, float margin) =>
        !IsOnLand(at) && island.Coast.TrueForAll(point => Vector2.Distance(at, new((float)point.x, (float)point.y)) > margin);

    /// <summary>
    /// Drawn lazily, so the number of dice rolls depends on how soon the caller has enough. The
    /// limit ends the search when too few candidates suit.
    /// </summary>
    IEnumerable<Vector2> Anywhere(float reach) =>
        Enumerable.Range(0, 20_000).Select(_ => Island.Middle + new Vector2(dice.Between(-reach, reach), dice.Between(-reach, reach)));

    Vector2[] Scatter(int count, float room, Func<Vector2, bool> suits) => Claim(Anywhere(105).Where(suits), count, room);

    /// <summary>Takes the first candidates that have room, and returns them from back to front.</summary>
    Vector2[] Claim(IEnumerable<Vector2> candidates, int count, float room, bool isOnLand = true)
    {
        List<Vector2> places = [];
        // The count is checked again before each candidate. If the candidates run out first, fewer
        // places come back.
        foreach (var at in candidates.TakeWhile(_ => places.Count < count))
        {
            // Both rooms add up: a pine (0.75) stays at least 5.95 away from a castle (5.2).
            if (taken.Exists(other => Vector2.Distance(other.Place, at) < other.Room + room) || IsOnLand(at) != isOnLand)
                continue;
            places.Add(at);
            taken.Add((at, room));
        }
        return [.. places.OrderByDescending(at => at.X + at.Y)];
    }
}
