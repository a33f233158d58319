/*
 * Ranks the outposts and golden chests that a bot may march to and draws one from the heaviest
 * few. TryFindBotTarget filters the outposts, weighs each with Weigh, adds the chests from
 * ChestsOpenTo if asked, and picks from the top group by weight. It only reads the state, so
 * sending the march is left to the caller. The owner of each candidate outpost must be in Players,
 * because its power is looked up there.
 */
namespace Tumbrix.Meta.MapEvent.Simulation;

/// <summary>Weighs the places that a bot could march to, and picks one of the best at random.</summary>
sealed class BotTargeting(ISimulationHost host, RandomStream dice)
{
    /// <summary>
    /// A chest is open when it is unowned, both of its timestamps have passed, this bot has no
    /// march to it, and fewer bot marches than its limit are heading there.
    /// </summary>
    public static IEnumerable<NodeInfo> ChestsOpenTo(MapEventSimulationState state, PlayerData bot) =>
        from chest in state.GoldenChestMissions.Values
        where chest.OwnerId < 0 && state.Timestamp >= Math.Max(chest.FullSpawnTimestamp, chest.BotVisibilityTimestamp)
        let node = new NodeInfo(NodeType.GoldenChest, chest.Id)
        where !state.HasMarchTo(bot.Id, node) && state.GetIncomingMarchesToNode(node, botOnly: true).Count() < chest.MaxIncomingBotMarches
        select node;

    public bool TryFindBotTarget(
        MapEventSimulationState state,
        IEnumerable<OutpostNodeData> outposts,
        PlayerData bot,
        bool ignorePower,
        bool includeChests,
        out NodeInfo targetNode
    )
    {
        var rules = state.BotConfig.BotAttackTargeting;
        var castle = state.CastleOf(bot.Id);
        var candidates =
            from outpost in outposts
            where outpost.OwnerId != bot.Id
            where ignorePower || Ratio(state.Players[outpost.OwnerId], bot) <= 1 + rules.MaxPowerDifferenceOfEnemyPercents / 100
            let node = new NodeInfo(NodeType.Outpost, outpost.Id)
            where !state.HasMarchTo(bot.Id, node)
            select (Node: node, Weight: Weigh(state, outpost, bot, castle));
        if (includeChests)
            candidates = candidates.Concat(ChestsOpenTo(state, bot).Select(chest => (chest, WeighChest(state, chest))));

        // A group size of 0 counts as 1, which leaves only the heaviest candidate. ToList runs the
        // query once, so the weights and the nodes picked by index stay in step.
        var best = candidates.OrderByDescending(candidate => candidate.Weight).Take(Math.Max(1, rules.AttackRandomPickGroupSize)).ToList();
        // A negative index from Pick falls back to 0, the heaviest candidate. Without candidates
        // no random number is drawn.
        targetNode =
            best.Count == 0
                ? NodeInfo.None
                : best[Math.Max(0, RandomExtra.Pick([.. best.Select(candidate => candidate.Weight)], [], dice.Unit()))].Node;
        return best.Count > 0;
    }

    static double Ratio(PlayerData one, PlayerData other) => (double)one.ArmyPower / (double)other.ArmyPower;

    /// <summary>
    /// Marches of the local player count here as well as those of bots.
    /// </summary>
    static float WeighChest(MapEventSimulationState state, NodeInfo chest) =>
        state.Marches.Values.Any(march => march.Destination == chest)
            ? state.BotConfig.BotAttackTargeting.GoldenChestWithContestantsWeight
            : state.BotConfig.BotAttackTargeting.GoldenChestWeight;

    float Weigh(MapEventSimulationState state, OutpostNodeData outpost, PlayerData bot, CastleNodeData castle)
    {
        var rules = state.BotConfig.BotAttackTargeting;
        var owner = state.Players[outpost.OwnerId];
        var distance = MapEventSimulationUtils.CalcDistance(castle.Location, outpost.Location);
        var weight = host.GetOutpostAreaPercent(outpost.Id) * rules.OutpostAreaPercentMultiplier;
        if (Array.Exists(outpost.NeighbourOutposts, id => state.Outposts[id].OwnerId == bot.Id))
            weight += rules.NeighbourWeight;
        // The bonus is full up to MinCloseDistance and fades to nothing at MaxCloseDistance. With
        // limits of 10 and 30, a distance of 15 gives InverseLerp 0.25, and so three quarters of
        // CloseDistanceWeight.
        if (distance < rules.MaxCloseDistance)
            weight += rules.CloseDistanceWeight * (1 - Mathf.InverseLerp(rules.MinCloseDistance, rules.MaxCloseDistance, distance));
        if (owner.IsNeutral)
            weight += rules.NeutralWeight;
        if (Ratio(bot, owner) > 1 + rules.PowerDominancePercents / 100)
            weight += rules.PowerDominanceWeight;
        return weight;
    }
}
