namespace Tumbrix.Meta.MapEvent.Simulation;

/// <summary>The state of the map at <see cref="Time"/>. Random draws and fights depend on the order of its collections.</summary>
public sealed class MapEventSimulationState(
    MapEventConfig config,
    MapEventBotConfig botConfig,
    Func<DateTime> getEventStartTime,
    Action? onBeforeUpdate = null,
    Action? onAfterUpdate = null
)
{
    internal event Action? OnUpdated;

    public MapEventConfig Config => config;
    public MapEventBotConfig BotConfig => botConfig;
    internal DateTime EventStartTime => getEventStartTime();

    public DateTime Time { get; set; }
    internal double Timestamp => Time.ToUnixTimestamp();

    public OrderedDictionary<int, PlayerData> Players { get; private set; } = [];
    public OrderedDictionary<int, MarchData> Marches { get; private set; } = [];
    public OrderedDictionary<int, CastleNodeData> Castles { get; private set; } = [];
    public OrderedDictionary<int, OutpostNodeData> Outposts { get; private set; } = [];
    public OrderedDictionary<int, BattleMissionNodeData> BattleMissions { get; private set; } = [];
    public OrderedDictionary<int, ResourceMissionNodeData> ResourceMissions { get; private set; } = [];
    public OrderedDictionary<int, GoldenChestMissionNodeData> GoldenChestMissions { get; private set; } = [];
    public MissionsData MissionsData { get; private set; } = new();
    public OutpostsData OutpostsData { get; private set; } = new();
    public SpecialMissionsData SpecialMissionsData { get; private set; } = new();

    /// <summary>
    /// Null before the player has joined. <see cref="Update"/> refreshes this property and those below, down to <see cref="BotPlayers"/>.
    /// </summary>
    public PlayerData? LocalPlayer { get; private set; }
    public CastleNodeData? LocalPlayerCastle { get; private set; }
    public List<MarchData> LocalPlayerMarchesAll { get; private set; } = [];

    /// <summary>Includes finished marches to a resource mission or a golden chest, until the reward is claimed.</summary>
    public List<MarchData> LocalPlayerSlotMarches { get; private set; } = [];
    public List<PlayerData> OtherPlayers { get; private set; } = [];
    public List<PlayerData> BotPlayers { get; private set; } = [];

    public int AvailableMissionsCount =>
        Math.Max(
            0,
            BattleMissions.Count
                + ResourceMissions.Count
                - LocalPlayerMarchesAll.Count(march => march.DestinationNodeType == NodeType.Resource)
        );

    /// <param name="validate">Whether to renumber the player's march slots if two marches share a slot.</param>
    public void Update(bool validate, bool raiseEvents)
    {
        LocalPlayer = Players.Values.FirstOrDefault(player => player.IsLocalPlayer);
        LocalPlayerCastle = Castles.Values.FirstOrDefault(castle => castle.OwnerId == LocalPlayer?.Id);
        LocalPlayerMarchesAll = [.. Marches.Values.Where(march => march.SourcePlayerId == LocalPlayer?.Id)];
        LocalPlayerSlotMarches = LocalPlayerMarchesAll.FindAll(march =>
            !march.IsOver || march.DestinationNodeType is NodeType.Resource or NodeType.GoldenChest
        );
        OtherPlayers = [.. Players.Values.Where(player => player.IsOtherPlayer)];
        BotPlayers = [.. Players.Values.Where(player => player.IsBot)];
        MissionsData.AvailableMissions = AvailableMissionsCount;
        if (validate)
            Validate();
        if (!raiseEvents)
            return;
        onBeforeUpdate?.Invoke();
        // A screen that fails to draw must not keep the map from being saved.
        Guard.Raise(OnUpdated);
        onAfterUpdate?.Invoke();
    }

    /// <summary>
    /// Takes over the record's elements without copying them. Properties such as <see cref="LocalPlayer"/> change with the next <see
    /// cref="Update"/>.
    /// </summary>
    internal void FillFromData(MapEventSimulationData data)
    {
        Time = data.SimTimestamp.ToUtcDateTime();
        Players = ById(data.Players, player => player.Id);
        Marches = ById(data.Marches, march => march.Id);
        Castles = ById(data.Castles, castle => castle.Id);
        Outposts = ById(data.Outposts, outpost => outpost.Id);
        BattleMissions = ById(data.BattleMissions, battle => battle.Id);
        ResourceMissions = ById(data.ResourceMissions, resource => resource.Id);
        GoldenChestMissions = ById(data.GoldenChestMissions, chest => chest.Id);
        MissionsData = data.MissionsData;
        OutpostsData = data.OutpostsData;
        SpecialMissionsData = data.SpecialMissionsData;
    }

    internal void FillToData(MapEventSimulationData data)
    {
        data.SimTimestamp = Timestamp;
        data.Players = [.. Players.Values];
        data.Marches = [.. Marches.Values];
        data.Castles = [.. Castles.Values];
        data.Outposts = [.. Outposts.Values];
        data.BattleMissions = [.. BattleMissions.Values];
        data.ResourceMissions = [.. ResourceMissions.Values];
        data.GoldenChestMissions = [.. GoldenChestMissions.Values];
        data.MissionsData = MissionsData;
        data.OutpostsData = OutpostsData;
        data.SpecialMissionsData = SpecialMissionsData;
    }

    internal void Clear() => FillFromData(new() { SimTimestamp = Timestamp });

    /// <summary>Turns the other state into an independent copy of this one.</summary>
    internal void CopyTo(MapEventSimulationState other)
    {
        MapEventSimulationData data = new();
        FillToData(data);
        other.FillFromData(SaveJson.Read<MapEventSimulationData>(SaveJson.Write(data)));
        other.Time = Time;
        other.Update(validate: false, raiseEvents: true);
    }

    /// <summary>Takes over the counters that the cloud remembers, and keeps the missions that are under way.</summary>
    internal void TakeMissionCounters(MissionsData remembered) => MissionsData = remembered.With(MissionsData.Missions);

    internal void IncreaseTime(TimeSpan duration) => Time += duration;

    /// <summary>Sends a march of the local player. Returns false if no slot is free or a march to the node already has a slot.</summary>
    public bool TryAddMarch(NodeType destinationNodeType, int nodeId)
    {
        NodeInfo node = new(destinationNodeType, nodeId);
        if (!this.IsLocalMarchSlotAvailable() || this.LocalSlotMarchTo(node) is not null)
            return false;
        this.AddMarch(LocalPlayer!.Id, node, Time).SlotIndex = this.GetLocalEmptyMarchSlot();
        if (destinationNodeType == NodeType.Outpost)
            OutpostsData.MarchSentCount++;
        else if (destinationNodeType == NodeType.Resource)
            MissionsData.BeginResourceMission(nodeId);
        Update(validate: false, raiseEvents: true);
        return true;
    }

    /// <summary>Removes a mission or a golden chest from the map, with all marches to it.</summary>
    public bool TryDeleteNodeAndIncomingMarches(NodeType nodeType, int nodeId, bool autoUpdate)
    {
        var wasThere = RemoveNode(nodeType, nodeId) | RemoveMarches(march => march.Destination == new NodeInfo(nodeType, nodeId));
        if (nodeType == NodeType.Resource)
            MissionsData.EndResourceMission(nodeId);
        else if (nodeType == NodeType.Battle)
            MissionsData.CompletedCount++;
        if (wasThere && autoUpdate)
            Update(validate: false, raiseEvents: true);
        return wasThere;
    }

    internal bool RemoveMarches(Func<MarchData, bool> isToGo) =>
        Marches.Values.Where(isToGo).ToList().Count(march => Marches.Remove(march.Id)) > 0;

    internal void UpdateLastMissionsUpdateTime(DateTime refreshTime)
    {
        if (MissionsData.LastRefreshTime < 1)
        {
            MissionsData.LastRefreshTime = EventStartTime.ToUnixTimestamp();
            MissionsData.LastResetRefreshTime = refreshTime.ToUnixTimestamp();
        }
        MissionsData.LastPaidRefreshTime = refreshTime.ToUnixTimestamp();
        Update(validate: false, raiseEvents: true);
    }

    public void OnRefreshMissionsUsingDiamonds(DateTime time, bool isFirstFree)
    {
        if (!isFirstFree || MissionsData.FreeRefreshClaimed)
            MissionsData.PaidRefreshCount++;
        MissionsData.TotalRefreshCount++;
        MissionsData.FreeRefreshClaimed = true;
        MissionsData.LastPaidRefreshTime = time.ToUnixTimestamp();
    }

    static OrderedDictionary<int, T> ById<T>(List<T> elements, Func<T, int> idOf)
    {
        OrderedDictionary<int, T> byId = [];
        elements.ForEach(element => byId[idOf(element)] = element);
        return byId;
    }

    bool RemoveNode(NodeType nodeType, int nodeId) =>
        nodeType switch
        {
            NodeType.GoldenChest => GoldenChestMissions.Remove(nodeId),
            NodeType.Battle => BattleMissions.Remove(nodeId),
            NodeType.Resource => ResourceMissions.Remove(nodeId),
            _ => throw new ArgumentOutOfRangeException(nameof(nodeType)),
        };

    void Validate()
    {
        if (LocalPlayerSlotMarches.DistinctBy(march => march.SlotIndex).Count() == LocalPlayerSlotMarches.Count)
            return;
        foreach (var (slot, march) in LocalPlayerSlotMarches.Index())
            march.SlotIndex = slot;
    }
}
