namespace Tumbrix.Meta.MapEvent.Simulation;

/// <summary>A map as <c>Forge map</c> lays it out: what stands where, in cells from the centre.</summary>
public sealed class MapLayout
{
    public MapSite[] Castles = [];
    public MapSite[] Outposts = [];

    /// <summary>Where missions may appear.</summary>
    public Cell[] Placeholders = [];
    public Cell[] GoldenChestPlaceholders = [];

    /// <summary>The area of all outposts together, in square cells.</summary>
    public float TotalArea;

    Dictionary<int, MapSite>? outpostsById;

    internal MapSite Outpost(int id) => (outpostsById ??= Outposts.ToDictionary(site => site.Id))[id];

    public float GetOutpostAreaPercent(int outpostId) => PercentOf(Outpost(outpostId).PolygonArea);

    public float GetControlPercent(MapEventSimulationState state, int playerId) =>
        PercentOf(state.Outposts.Values.Where(outpost => outpost.OwnerId == playerId).Sum(outpost => Outpost(outpost.Id).PolygonArea));

    float PercentOf(float area) => Mathf.Clamp01(area / TotalArea) * 100;
}

/// <summary>A castle or an outpost with the area around it.</summary>
public sealed class MapSite
{
    public int Id;
    public Cell PositionOnGrid;
    public Cell SizeOnGrid = new(2, 2);

    /// <summary>For a castle: whether the player may start the event in it.</summary>
    public bool SuitableForPlayer;

    /// <summary>The power of an outpost that the configuration doesn't list. With 0, it depends on the distance from the centre.</summary>
    public long InitialPower;

    /// <summary>The ids of the outposts whose areas touch this one.</summary>
    public int[] Neighbours = [];
    public float PolygonArea;

    /// <summary>The corners of the area, counter-clockwise: x and y of the first, x and y of the second, and so on.</summary>
    public float[] Outline = [];
}
