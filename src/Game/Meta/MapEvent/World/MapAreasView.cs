using Tumbrix.Meta.MapEvent.Simulation;

namespace Tumbrix.Meta.MapEvent.World;

/// <summary>Draws each owner's territory. A territory is rebuilt only when the owner's areas or colours have changed.</summary>
sealed class MapAreasView(SceneObject root, MapLayout layout, MapPlayerColorThemeCollection themes)
{
    // The area of an empty castle belongs to a made-up owner, whose id is this number plus the castle's id.
    const int VacantIds = 10000;

    // Building all territories in the frame that opens the map would make that frame much longer.
    const int MostBuiltAtOnce = 4;

    readonly Dictionary<int, Territory> territories = [];

    /// <summary>False while some territories still have to be built in the next updates.</summary>
    public bool IsWhole { get; private set; } = true;

    public void UpdateMapAreas(MapEventSimulationState state)
    {
        var areas = layout
            .Castles.Select(site => (Site: site, Owner: state.Castles[site.Id].OwnerId is > 0 and var owner ? owner : VacantIds + site.Id))
            .Concat(layout.Outposts.Select(site => (Site: site, Owner: state.Outposts[site.Id].OwnerId)))
            .ToLookup(area => area.Owner, area => area.Site);
        foreach (var (owner, territory) in territories.ToList())
        {
            if (areas[owner].SequenceEqual(territory.Sites) && ThemeOf(owner) == territory.ThemeId)
                continue;
            territory.Fill.Object.Destroy();
            territories.Remove(owner);
        }

        foreach (var sites in areas.Where(sites => !territories.ContainsKey(sites.Key)).Take(MostBuiltAtOnce))
        {
            var themeId = ThemeOf(sites.Key);
            var fill = root.Child("Territory").Add<Mesh>();
            var border = fill.Object.Child("Border").Add<Mesh>();
            fill.Order = MapLayers.Territories;
            border.Order = MapLayers.Territories + (themeId == themes.NeutralPlayerThemeId ? 1 : 2);
            MapMeshArea.UpdateMesh(fill, border, sites.Select(site => site.Outline), themes.GetById(themeId));
            territories[sites.Key] = new([.. sites], themeId, fill);
        }
        IsWhole = territories.Count == areas.Count;

        int ThemeOf(int owner) => state.Players.GetValueOrDefault(owner)?.ColorSchemeId ?? themes.NeutralPlayerThemeId;
    }

    /// <summary>Up close only the border is coloured, so that the land stays visible; from afar the whole area shows who owns it.</summary>
    public void Zoom(MapZoom zoom)
    {
        foreach (var territory in territories.Values)
            territory.Fill.Alpha = zoom.Distance;
    }

    sealed record Territory(MapSite[] Sites, int ThemeId, Mesh Fill);
}
