namespace Tumbrix.Meta.MapEvent.Simulation;

/// <summary>Counts the player's marches against outposts, but not in events that run on a server.</summary>
public sealed class OutpostsData
{
    public int MarchSentCount;
}
