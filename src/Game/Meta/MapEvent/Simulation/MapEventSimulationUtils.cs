namespace Tumbrix.Meta.MapEvent.Simulation;

/// <summary>The rules of marches: their slots, how long they take, what speeding them up costs and how they will end.</summary>
public static class MapEventSimulationUtils
{
    const double PowerTolerance = 0.0001;

    internal static int GenerateId(IEnumerable<int> otherIds) => otherIds.Append(0).Max() + 1;

    internal static float CalcDistance(Cell from, Cell to) => Vector2.Distance(new(from.X, from.Y), new(to.X, to.Y));

    public static int SquaredDistance(Cell from, Cell to) => (from.X - to.X) * (from.X - to.X) + (from.Y - to.Y) * (from.Y - to.Y);

    /// <summary>Looks up how long a march takes. Beyond the table's end, the line through its last two points is continued.</summary>
    internal static TimeSpan CalcMarchDuration(Cell from, Cell to, MapEventConfig config)
    {
        var distance = CalcDistance(from, to);
        Vector2[] points =
        [
            Vector2.Zero,
            .. config.DistanceToDurationPairs.Select(pair => new Vector2(pair.DistanceCells, pair.DurationSeconds)),
        ];
        var next = Array.FindIndex(points, 1, point => point.X > distance) is > 0 and var found ? found : points.Length - 1;
        return next == 0 ? TimeSpan.Zero : Span(OnLine(points[next - 1], points[next], distance));
    }

    internal static bool ArePowersEqual(SuperNumber power1, SuperNumber power2) =>
        power1.NotationInt == power2.NotationInt && Math.Abs(power1.Value - power2.Value) < PowerTolerance;

    /// <summary>Converts seconds into a time span, rounded to the millisecond.</summary>
    internal static TimeSpan Span(double seconds) =>
        TimeSpan.FromMilliseconds((long)Math.Round(seconds * 1000, MidpointRounding.AwayFromZero));

    static float OnLine(Vector2 from, Vector2 to, float x) =>
        from.X == to.X ? to.Y : from.Y + (x - from.X) * (to.Y - from.Y) / (to.X - from.X);

    extension(MapEventSimulationState state)
    {
        public bool IsLocalMarchSlotAvailable() => state.LocalPlayerSlotMarches.Count < state.LocalPlayer?.MarchSlotCount;

        /// <summary>The index of the first free slot; 0 when none is free.</summary>
        internal int GetLocalEmptyMarchSlot() =>
            state.IsLocalMarchSlotAvailable()
                ? Enumerable.Range(0, state.LocalPlayer!.MarchSlotCount).First(slot => state.LocalMarchInSlot(slot) is null)
                : 0;

        public MarchData? LocalSlotMarchTo(NodeInfo node) => state.LocalPlayerSlotMarches.Find(march => march.Destination == node);

        internal MarchData? LocalMarchInSlot(int slotIndex) => state.LocalPlayerSlotMarches.Find(march => march.SlotIndex == slotIndex);

        /// <summary>Whether the player with this id has a march to the node, finished or not.</summary>
        internal bool HasMarchTo(int sourcePlayerId, NodeInfo node)
        {
            foreach (var march in state.Marches.Values)
                if (march.SourcePlayerId == sourcePlayerId && march.Destination == node)
                    return true;
            return false;
        }

        internal IEnumerable<MarchData> GetIncomingMarchesToNode(NodeInfo node, bool botOnly) =>
            state.Marches.Values.Where(march =>
                march.Destination == node && state.IsMarchInProcess(march) && (!botOnly || state.Players[march.SourcePlayerId].IsBot)
            );

        internal PlayerData OwnerOf(int outpostId) => state.Players[state.Outposts[outpostId].OwnerId];

        public bool IsLocalPlayerOutpost(int outpostId) => state.OwnerOf(outpostId).IsLocalPlayer;

        internal CastleNodeData CastleOf(int playerId) => state.Castles.Values.First(castle => castle.OwnerId == playerId);

        internal Cell? GetNodeLocation(NodeInfo node) =>
            node.Type switch
            {
                NodeType.Castle => state.Castles.GetValueOrDefault(node.Id)?.Location,
                NodeType.Outpost => state.Outposts.GetValueOrDefault(node.Id)?.Location,
                NodeType.Resource => state.ResourceMissions.GetValueOrDefault(node.Id)?.Location,
                NodeType.Battle => state.BattleMissions.GetValueOrDefault(node.Id)?.Location,
                NodeType.GoldenChest => state.GoldenChestMissions.GetValueOrDefault(node.Id)?.Location,
                _ => null,
            };

        /// <summary>Adds a march whose duration depends on its distance.</summary>
        public MarchData AddMarch(int sourcePlayerId, NodeInfo node, DateTime start)
        {
            MarchData march = new()
            {
                Id = GenerateId(state.Marches.Keys),
                SourcePlayerId = sourcePlayerId,
                DestinationNodeType = node.Type,
                DestinationNodeId = node.Id,
                StartTimestamp = start.ToUnixTimestamp(),
                FinishTimestamp = (start + state.CalcMarchDuration(sourcePlayerId, node)).ToUnixTimestamp(),
            };
            return state.Marches[march.Id] = march;
        }

        /// <summary>
        /// Allows a difference of one millisecond, because the saved time is rounded and may lie just before the start of a new march.
        /// </summary>
        internal bool IsMarchStarted(MarchData march) => state.Timestamp + 0.001 >= march.StartTimestamp;

        internal bool IsMarchInProcess(MarchData march) => !march.IsOver && state.IsMarchStarted(march);

        public TimeSpan CalcMarchDuration(int sourcePlayerId, NodeInfo node) =>
            CalcMarchDuration(state.CastleOf(sourcePlayerId).Location, state.GetNodeLocation(node) ?? default, state.Config);

        internal TimeSpan CalcMarchDuration(MarchData march) =>
            march.FinishTimestamp > march.StartTimestamp
                ? Span(march.FinishTimestamp - march.StartTimestamp)
                : state.CalcMarchDuration(march.SourcePlayerId, march.Destination);

        internal DateTime GetMarchFinishTime(MarchData march) =>
            march.FinishTimestamp > march.StartTimestamp
                ? march.FinishTimestamp.ToUtcDateTime()
                : march.StartTimestamp.ToUtcDateTime() + state.CalcMarchDuration(march);

        internal TimeSpan CalcMarchTimeLeft(MarchData march) =>
            TimeSpan.FromTicks(Math.Max(0, (state.GetMarchFinishTime(march) - state.Time).Ticks));

        /// <summary>The price in diamonds for ending the march now.</summary>
        internal int GetMarchSpeedUpCost(MarchData march)
        {
            var secondsLeft = (float)state.CalcMarchTimeLeft(march).TotalSeconds;
            var previous = Vector2.Zero;
            foreach (var pair in state.Config.MarchDurationToSpeedUpCostPairs)
            {
                Vector2 point = new(pair.MarchTimeLeftSeconds, pair.CostDiamonds);
                if (point.X > secondsLeft)
                    return (int)MathF.Ceiling(OnLine(previous, point, secondsLeft));
                previous = point;
            }
            return (int)previous.Y;
        }

        /// <summary>How a march on an outpost would end for the attacker, with the present powers.</summary>
        internal MarchOutcomePrediction GetMarchPrediction(MarchData march)
        {
            var outcome = Compare(state.Players[march.SourcePlayerId].ArmyPower, state.OwnerOf(march.DestinationNodeId).ArmyPower);
            return outcome == MarchOutcomePrediction.Uncertain && march.IsScheduled ? MarchOutcomePrediction.Win : outcome;
        }

        /// <summary>How an attack by the local player on this outpost would end now.</summary>
        public MarchOutcomePrediction GetAttackPrediction(int outpostId) =>
            Compare(state.LocalPlayer!.ArmyPower, state.OwnerOf(outpostId).ArmyPower);
    }

    static MarchOutcomePrediction Compare(SuperNumber attack, SuperNumber defence) =>
        ArePowersEqual(attack, defence) ? MarchOutcomePrediction.Uncertain
        : attack > defence ? MarchOutcomePrediction.Win
        : MarchOutcomePrediction.Lose;
}
