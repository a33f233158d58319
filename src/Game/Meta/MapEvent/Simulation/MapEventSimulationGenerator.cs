/*
 * Builds or refills a map in a MapEventSimulationState through chained steps that write straight
 * into its collections. The order of the steps matters: nodes come first, then the local player,
 * who needs a castle, then the rivals, who take each castle still without an owner, while missions
 * need the local player's castle as their centre. The state's derived properties, such as
 * BotPlayers, stay as they were until an Update, so a chain ends with FinishAndUpdate. Random
 * choices come from the one shared dice, so adding or reordering draws changes the maps that
 * follow from a seed.
 */
using Tumbrix.Meta.Leaderboards;

namespace Tumbrix.Meta.MapEvent.Simulation;

/// <summary>Puts a layout's nodes, the players, missions and chests on a map. The caller chains the steps that it needs.</summary>
public sealed class MapEventSimulationGenerator(MapEventSimulationState simulation, MapLayout layout, MapCast cast, RandomStream dice)
{
    const int FirstNeutralId = 1001;
    const float RimPower = 2700;
    const float CentrePower = 15000;
    /// <summary>
    /// Compared with a squared distance, so it stands for about 7.07 cells: a chest 7 cells away in
    /// a straight line (49) blocks a place, while one 5 cells away on both axes (50) doesn't.
    /// </summary>
    const int SquaredChestRoom = 50;

    static readonly Cell oneCell = new(1, 1);

    MapEventConfig Config => simulation.Config;
    /// <summary>
    /// Searches Players directly, because the state's own LocalPlayer is refreshed only by Update,
    /// which may not have run since the player was added. It throws if there is no local player
    /// yet.
    /// </summary>
    PlayerData LocalPlayer => simulation.Players.Values.First(player => player.IsLocalPlayer);

    /// <summary>
    /// Clear keeps the map's time. The Update drops references to removed players and marches from
    /// the derived properties, and raises no events, so listeners aren't told of the empty map.
    /// </summary>
    internal MapEventSimulationGenerator ClearAll()
    {
        simulation.Clear();
        simulation.Update(validate: false, raiseEvents: false);
        return this;
    }

    /// <summary>
    /// Has to come before FillWithGoldenChests, which stamps new chests with the map's time.
    /// </summary>
    public MapEventSimulationGenerator SetTime(DateTime time)
    {
        simulation.Time = time;
        return this;
    }

    /// <summary>Adds the castles and outposts that are missing; those that are there keep their owners.</summary>
    public MapEventSimulationGenerator FillNodesFromLayout()
    {
        foreach (var site in layout.Castles)
            Place(simulation.Castles, site.Id, site.PositionOnGrid, site.SizeOnGrid);
        foreach (var site in layout.Outposts)
        {
            var outpost = Place(simulation.Outposts, site.Id, site.PositionOnGrid, site.SizeOnGrid);
            // Type and neighbours are written again for outposts that already exist, so they
            // follow the current configuration and layout.
            outpost.Type = SetupOf(site.Id)?.Type ?? OutpostType.Usual;
            outpost.NeighbourOutposts = site.Neighbours;
        }
        return this;
    }

    public MapEventSimulationGenerator FillWithRandomOutpostNeutralPlayers()
    {
        // Neutral ids run on from the number of neutral players: with 1001 to 1003 taken, the next
        // is 1004. This relies on neutral players staying in Players after they lose their
        // outposts; if one were removed, the next id could overwrite another.
        var id = FirstNeutralId + simulation.Players.Values.Count(player => player.IsNeutral);
        foreach (var outpost in simulation.Outposts.Values.Where(outpost => outpost.OwnerId <= 0))
        {
            outpost.OwnerId = id++;
            simulation.Players[outpost.OwnerId] = new()
            {
                Id = outpost.OwnerId,
                IsNeutral = true,
                ColorSchemeId = cast.NeutralPlayerThemeId,
                ArmyPower = DefenceOf(layout.Outpost(outpost.Id)),
            };
        }
        return this;
    }

    public MapEventSimulationGenerator FillWithLocalPlayer(LeaderboardProfileData profile)
    {
        var player = AddPlayer(profile.Nickname, profile.AvatarIndex, cast.LocalPlayerThemeId);
        player.IsLocalPlayer = true;
        // If the layout marks no castle as suitable, all castles are eligible. The chosen castle
        // must already be on the map, and any owner it has is replaced.
        var suitable = layout.Castles.Where(site => site.SuitableForPlayer).ToArray() is [_, ..] some ? some : layout.Castles;
        simulation.Castles[dice.Shuffled(suitable)[0].Id].OwnerId = player.Id;
        return this;
    }

    /// <summary>Restores the player's march slots, level and army power.</summary>
    internal MapEventSimulationGenerator FillWithLocalPlayerRejoined(RememberedCastle remembered)
    {
        // A remembered count of 0 would leave the player unable to send any march, so at least one
        // slot is given.
        LocalPlayer.MarchSlotCount = Math.Max(1, remembered.MarchSlotCount);
        LocalPlayer.Level = remembered.Level;
        LocalPlayer.ArmyPower = remembered.ArmyPower;
        return this;
    }

    public MapEventSimulationGenerator FillWithRandomCastlePlayers()
    {
        // Shuffling once and then going round the list spreads the colours evenly: with 4 themes,
        // the fifth castle gets the first theme again. Nicknames and avatars are drawn
        // independently, so they can repeat.
        var themes = dice.Shuffled(cast.RivalThemeIds);
        foreach (var (turn, castle) in simulation.Castles.Values.Where(castle => castle.OwnerId == 0).Index())
            castle.OwnerId = AddPlayer(
                cast.Nicknames[dice.Range(0, cast.Nicknames.Length)],
                dice.Range(0, cast.BotAvatarCount),
                themes[turn % themes.Count]
            ).Id;
        return this;
    }

    /// <summary>Adds the missing missions on free places near the player's castle.</summary>
    public MapEventSimulationGenerator FillWithMissingMissions(int activeMissionsCount, int missionsCount)
    {
        var pack = simulation.MissionsPack;
        var missing = missionsCount - activeMissionsCount;
        // The drawn percentage applies to the missing missions only, not to the whole map. If 5
        // are missing and the draw is 60, 3 become resource missions and 2 battles.
        var resources = (int)
            MathF.Round(dice.Range(pack.ResourceToBattleMissionsRandomFrom, pack.ResourceToBattleMissionsRandomTo) / 100 * missing);
        var home = simulation.CastleOf(LocalPlayer.Id).Location;
        var places = layout
            .Placeholders.Except(simulation.ResourceMissions.Values.Select(mission => mission.Location))
            .Except(simulation.BattleMissions.Values.Select(mission => mission.Location))
            .OrderBy(place => MapEventSimulationUtils.SquaredDistance(place, home))
            .Take(pack.MissionPickGroupSize)
            .ToList();
        // Each place is used once, and the loop stops early when places run out. Resource missions
        // are made first, so a shortage of places costs battle missions first. A negative number
        // of missing missions adds nothing.
        for (var made = 0; made < missing && places.Count > 0; made++)
        {
            var place = places[dice.Range(0, places.Count)];
            places.Remove(place);
            if (made < resources)
                PlaceNew(simulation.ResourceMissions, place);
            else
                PlaceNew(simulation.BattleMissions, place);
        }
        return this;
    }

    public void RefreshMissions(DateTime now)
    {
        // Resource missions with a march of the player don't count as available, so they are
        // replaced while still under way. The next call's Update then refreshes the derived
        // properties and raises the events.
        FillWithMissingMissions(simulation.AvailableMissionsCount, simulation.MissionsPack.MissionsCount);
        simulation.UpdateLastMissionsUpdateTime(now);
    }

    /// <summary>Restores the mission counters, and creates new missions.</summary>
    internal MapEventSimulationGenerator FillWithMissingMissionsRejoined(MissionsData remembered)
    {
        simulation.TakeMissionCounters(remembered);
        // With 0 as the active count, missions already on the map are ignored and the full
        // remembered number is added, as far as places allow.
        return FillWithMissingMissions(0, remembered.AvailableMissions);
    }

    /// <summary>Adds this many golden chests, or fewer if there are not enough free places. Returns the ids of the new chests.</summary>
    public List<int> FillWithGoldenChests(int chestCount)
    {
        var chests = simulation.GoldenChestMissions;
        // In an event that began with an older layout, a chest may stand next to a place instead of on it.
        var free = layout.GoldenChestPlaceholders.Where(place =>
            chests.Values.All(chest => MapEventSimulationUtils.SquaredDistance(place, chest.Location) >= SquaredChestRoom)
        );
        List<int> spawnedIds = [];
        // Shuffled evaluates the lazy filter completely before the first chest is added. Changing
        // the chests is therefore safe here, but places within one batch are not checked against
        // each other.
        foreach (var place in dice.Shuffled(free).Take(chestCount))
        {
            var chest = PlaceNew(chests, place);
            // This opens the chest at once; SpawnDueChests sets a later time for the ids that its
            // host returns.
            chest.FullSpawnTimestamp = simulation.Timestamp;
            spawnedIds.Add(chest.Id);
        }
        return spawnedIds;
    }

    public void FinishAndUpdate() => simulation.Update(validate: false, raiseEvents: true);

    static T PlaceNew<T>(OrderedDictionary<int, T> nodes, Cell location)
        where T : MapNodeData, new() => Place(nodes, MapEventSimulationUtils.GenerateId(nodes.Keys), location, oneCell);

    static T Place<T>(OrderedDictionary<int, T> nodes, int id, Cell location, Cell size)
        where T : MapNodeData, new()
    {
        // An existing node keeps its object, and with it its owner and its position in the ordered
        // dictionary, on which random draws depend. Only location and size are overwritten.
        var node = nodes[id] = nodes.GetValueOrDefault(id) ?? new() { Id = id };
        node.Location = location;
        node.Size = size;
        return node;
    }

    NeutralOutpostSetup? SetupOf(int outpostId) => Array.Find(Config.NeutralOutpostsPower, row => row.OutpostId == outpostId);

    /// <summary>
    /// The configured power, if there is one. Otherwise the power falls with the distance from the centre, but is constant in the nearest
    /// and the farthest fifth.
    /// </summary>
    float DefenceOf(MapSite site)
    {
        // A configured power of 0 leads to the distance formula, not to the site's InitialPower,
        // which is used only when the outpost has no row.
        if ((SetupOf(site.Id)?.Power ?? site.InitialPower) is not 0 and var given)
            return given;
        var outwards = Mathf.InverseLerp(layout.Outposts.Min(FromCentre), layout.Outposts.Max(FromCentre), FromCentre(site));
        // Halfway out, outwards is 0.5, so the share is (1 - 0.5 - 0.2) / 0.6 = 0.5 and the power
        // 2700 + 12300 * 0.5 = 8850. Up to 0.2 the result is 15000, and from 0.8 on it is 2700.
        return RimPower + (CentrePower - RimPower) * Mathf.Clamp01((1 - outwards - 0.2f) / 0.6f);

        static float FromCentre(MapSite site) => MapEventSimulationUtils.CalcDistance(site.PositionOnGrid, default);
    }

    PlayerData AddPlayer(string? nickname, int avatarIndex, int themeId)
    {
        var id = MapEventSimulationUtils.GenerateId(simulation.Players.Keys);
        return simulation.Players[id] = new()
        {
            Id = id,
            Nickname = nickname,
            AvatarIndex = avatarIndex,
            ColorSchemeId = themeId,
            ArmyPower = Config.CastleUpgradePowers[0],
            MarchSlotCount = Config.StartMarchSlotCount,
        };
    }
}
