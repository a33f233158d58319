/*
 * Turns the outposts in MapEventConfig.json into a map, written as two JSON files. Write passes
 * one Dice first to Island and then to Countryside, so swapping those calls or drawing extra
 * numbers in between can change the map. It then pairs areas with outpost ids in a dictionary,
 * which Layout needs for the outposts and for the neighbours of each area. Scenery depends on the
 * countryside alone.
 */
using System.Text.Json.Nodes;

namespace Tumbrix.Forge.Maps;

/// <summary>Writes the territory map: one file with its layout, and one with its scenery.</summary>
static class MapWriter
{
    const string Name = "GlobalMap";
    const int Seed = 7;
    const float Reach = 88;

    public static string Write(string configs, string folder)
    {
        var rows = JsonNode.Parse(File.ReadAllText(Path.Combine(configs, "MapEventConfig.json")))!["NeutralOutpostsPower"]!.AsArray();
        int[] weakestFirst = [.. rows.OrderBy(row => (int)row!["Power"]!).Select(row => (int)row!["OutpostId"]!)];
        Dice dice = new(Seed);
        Island island = new(weakestFirst.Length, dice);
        Countryside country = new(island, dice);

        // The weakest outposts are next to the castles. The others get stronger towards the centre.
        var doorsteps = island.Castles.Select(castle => island.Outposts.MinBy(outpost => Vector2.Distance(outpost.Site, castle.Site))!);
        // Union drops repeats, so an outpost that is nearest to two castles takes one id, and
        // keeps the order: doorsteps first, then the rest from the rim inwards. If 20 castles
        // share 18 doorsteps, the 18 weakest ids go there and the 19th goes to the outermost
        // outpost left.
        var ids = doorsteps.Union(island.Outposts.OrderByDescending(outpost => outpost.Site.Length())).Zip(weakestFirst).ToDictionary();
        // The player needs mines to keep up with the rivals, so some lie behind the player's castle, where rivals look last.
        int[] homeMines = [.. OfType("MetalMine"), OfType("DiamondMine").First()];
        foreach (var (mine, there) in homeMines.Zip(island.Outposts.OrderByDescending(outpost => outpost.Site.Length())))
        {
            // The mine's old area takes the id of the outer area before that id is overwritten, so
            // the two swap and no id is lost or doubled.
            ids[ids.First(entry => entry.Value == mine).Key] = ids[there];
            ids[there] = mine;
        }

        Directory.CreateDirectory(folder);
        File.WriteAllText(Path.Combine(folder, $"{Name}.json"), Layout(island, country, ids));
        File.WriteAllText(Path.Combine(folder, $"{Name}.scenery.json"), Scenery(country));
        return $"{Name}: {island.Castles.Length} castles, {ids.Count} outposts, {country.MissionPlaces.Count} mission places";

        // A row without a type casts to null and is left out.
        IEnumerable<int> OfType(string type) => rows.Where(row => (string?)row!["Type"] == type).Select(row => (int)row!["OutpostId"]!);
    }

    static string Layout(Island island, Countryside country, Dictionary<Island.Area, int> ids)
    {
        return $$"""
            {
              "TotalArea": {{island.Outposts.Sum(area => Math.Round(area.Surface, 1)):0.#}},
              "Castles": {{Rows(island.Castles.Select((area, index) => Site(index + 1, area)))}},
              "Outposts": {{Rows(ids.OrderBy(entry => entry.Value).Select(entry => Site(entry.Value, entry.Key)))}},
              "Placeholders": [{{string.Join(", ", country.MissionPlaces.Select(Cell))}}],
              "GoldenChestPlaceholders": [{{string.Join(", ", country.GoldenChestPlaces.Select(Cell))}}]
            }

            """;

        // Exact comparison finds the player's castle because Home is already rounded. Only
        // outposts count as neighbours, so a castle's link to an outpost stands in the castle's
        // row alone.
        string Site(int id, Island.Area area) =>
            $$"""{ "Id": {{id}}, "PositionOnGrid": {{Cell(area.Site)}}, {{(area.Site == Island.Home ? "\"SuitableForPlayer\": true, " : "")}} "Neighbours": [{{string.Join(", ", island.Outposts.Where(area.Touches).Select(other => ids[other]).Order())}}], "PolygonArea": {{area.Surface:0.#}}, "Outline": {{Points(area.Outline)}} }""";
    }

    /// <summary>
    /// The mask drops the alpha bits: 0xFF2F9BE6 becomes 2F9BE6.
    /// </summary>
    static string Scenery(Countryside country) =>
        $$"""
            {
              "Sea": "#2F9BE6",
              "Middle": {{Cell(Island.Middle)}},
              "Reach": {{Reach}},
              "Patches": {{Rows(
                country.Patches().Select(patch =>
                    $$"""{ "Color": "#{{(uint)patch.Colour & 0xFFFFFF:X6}}", "Height": {{patch.Height}}, "Outline": {{Points(patch.Outline.Select(point => new Vector2((float)point.x, (float)point.y)))}} }"""
                )
            )}},
              "Props": {{Rows(
                country.Props().Select(prop =>
                    $$"""{ "Sprite": "{{prop.Sprite}}", "Scale": {{prop.Scale}}, "Places": {{Points(prop.Places)}} }"""
                )
            )}}
            }

            """;

    static string Cell(Vector2 at) => $$"""{ "X": {{(int)at.X}}, "Y": {{(int)at.Y}} }""";

    /// <summary>
    /// Flattens the points into one list of alternating X and Y: (1.5, 2) and (3, 4.256) become
    /// [1.5,2,3,4.26].
    /// </summary>
    static string Points(IEnumerable<Vector2> points) => $"[{string.Join(',', points.Select(point => $"{point.X:0.##},{point.Y:0.##}"))}]";

    static string Rows(IEnumerable<string> rows) => $"[\n    {string.Join(",\n    ", rows)}\n  ]";
}
