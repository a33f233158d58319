namespace Tumbrix.Meta.MapEvent.Simulation;

/// <summary>How many marches the player has sent against outposts.</summary>
public sealed class OutpostsData
{
    public int MarchSentCount;
}
