namespace Tumbrix.Meta.MapEvent.Simulation;

/// <summary>Lists attacks on outposts that have started or ended since the map's previous update.</summary>
public sealed class MapEventSimulationStateEvents
{
    public List<OutpostMarchStartEvent> OutpostMarchStartEvents { get; } = [];
    public List<OutpostMarchOverEvent> OutpostMarchOverEvents { get; } = [];

    internal void ClearAll()
    {
        OutpostMarchStartEvents.Clear();
        OutpostMarchOverEvents.Clear();
    }
}

/// <param name="DestinationPlayerId">The outpost's owner when the march set off.</param>
public readonly record struct OutpostMarchStartEvent(DateTime Time, int SourcePlayerId, int DestinationNodeId, int DestinationPlayerId);

/// <param name="DestinationPlayerId">The outpost's owner before the fight.</param>
public readonly record struct OutpostMarchOverEvent(
    DateTime Time,
    int SourcePlayerId,
    int DestinationNodeId,
    int DestinationPlayerId,
    bool HasCaptured
);
