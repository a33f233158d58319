/*
 * Carries the map between MapEventSimulationState and its saved form: FillToData writes the
 * dictionaries out as lists in their own order, and FillFromData rebuilds them by id. Neither
 * copies the elements, so the state and the record share them.
 */
namespace Tumbrix.Meta.MapEvent.Simulation;

/// <summary>The saved state of the map as of <see cref="SimTimestamp"/>.</summary>
public sealed class MapEventSimulationData : ISavedRecord
{
    public double SimTimestamp;
    public List<PlayerData> Players = [];
    public List<MarchData> Marches = [];
    public List<CastleNodeData> Castles = [];
    public List<OutpostNodeData> Outposts = [];
    public MissionsData MissionsData = new();
    public OutpostsData OutpostsData = new();
    public SpecialMissionsData SpecialMissionsData = new();
    public List<ResourceMissionNodeData> ResourceMissions = [];
    public List<BattleMissionNodeData> BattleMissions = [];
    public List<GoldenChestMissionNodeData> GoldenChestMissions = [];
}
