namespace Tumbrix.Meta.MapEvent.Simulation;

/// <summary>When a bot's turn comes, it goes for a chest. If no chest is open to it, it may attack an outpost.</summary>
sealed class BotAttacks(BotTargeting targeting, RandomStream dice)
{
    public void Attempt(SimulationRun run)
    {
        var state = run.State;
        // In an absence, each bot's first attempt is timed from the last moment at which the player was online.
        if (run.IsOnline)
            state.BotPlayers.ForEach(bot => bot.BotSimulation.PreviousOfflineAttackAttemptTimestamp = state.Timestamp);

        foreach (var bot in state.BotPlayers.Where(bot => IsDue(run, bot) && HasFreeSlot(state, bot)))
            GoForChest(run, bot);

        var allSlots = state.BotPlayers.Sum(bot => bot.MarchSlotCount);
        var share = state.BotConfig.BotAttackTargeting.MaxAllowedMarchesPercentsOfAll / 100;
        var mostMarches = Math.Min(allSlots, Math.Max(1, (int)MathF.Ceiling(share * allSlots)));
        foreach (
            var bot in state.BotPlayers.Where(bot =>
                bot.BotSimulation.PeriodAttacksSent < bot.BotSimulation.PeriodAttacksMax && IsDue(run, bot)
            )
        )
            TryOutpost(run, bot, mostMarches);
    }

    /// <summary>Spreads the bots' first attempts after an absence. Otherwise all bots would set off at the same moment.</summary>
    public void SpreadFirstOnlineAttempts(MapEventSimulationState state)
    {
        var share = state.BotConfig.BotAttackTargeting.StartAttackDelayPercentsOfStep / 100;
        foreach (var bot in state.BotPlayers)
            bot.BotSimulation.PreviousOnlineAttackAttemptTimestamp =
                state.Timestamp + share * PresetOf(state, bot).OnlineAttackStepDurationMinutes * 60d * dice.Range(-1f, 1f);
    }

    static MapEventBotPreset PresetOf(MapEventSimulationState state, PlayerData bot) =>
        state.BotConfig.BotPresets[bot.BotSimulation.PresetIndex];

    static double AttemptTime(SimulationRun run, PlayerData bot) =>
        run.IsOnline
            ? bot.BotSimulation.PreviousOnlineAttackAttemptTimestamp + PresetOf(run.State, bot).OnlineAttackStepDurationMinutes * 60d
            : bot.BotSimulation.PreviousOfflineAttackAttemptTimestamp + PresetOf(run.State, bot).OfflineAttackStepDurationHours * 3600d;

    static bool IsDue(SimulationRun run, PlayerData bot) => run.State.Timestamp >= AttemptTime(run, bot);

    static bool HasFreeSlot(MapEventSimulationState state, PlayerData bot) =>
        state.Marches.Values.Count(march => march.SourcePlayerId == bot.Id && state.IsMarchInProcess(march)) < bot.MarchSlotCount;

    /// <summary>Records the attempt and returns the time at which it was due.</summary>
    static DateTime RecordAttempt(SimulationRun run, PlayerData bot)
    {
        var due = AttemptTime(run, bot).ToUtcDateTime();
        if (run.IsOnline)
            bot.BotSimulation.PreviousOnlineAttackAttemptTimestamp = run.State.Timestamp;
        else
            bot.BotSimulation.PreviousOfflineAttackAttemptTimestamp = run.State.Timestamp;
        return due;
    }

    /// <summary>Sends a march. If the player was away, the march starts at the time at which it was due.</summary>
    static void Send(SimulationRun run, PlayerData bot, NodeInfo target, DateTime due)
    {
        run.State.AddMarch(bot.Id, target, run.IsOnline ? run.State.Time : due);
        run.UpdateRequested = true;
    }

    static void GoForChest(SimulationRun run, PlayerData bot)
    {
        var leastContested = BotTargeting
            .ChestsOpenTo(run.State, bot)
            .OrderBy(chest => run.State.GetIncomingMarchesToNode(chest, botOnly: true).Count());
        if (leastContested.ToList() is [var target, ..])
            Send(run, bot, target, RecordAttempt(run, bot));
    }

    void TryOutpost(SimulationRun run, PlayerData bot, int mostMarches)
    {
        var state = run.State;
        var preset = PresetOf(state, bot);
        var wantsTo =
            dice.Unit()
            < (run.IsOnline ? preset.OnlineAttackProbabilityPerStepPercents : preset.OfflineAttackProbabilityPerStepPercents) / 100;
        var due = RecordAttempt(run, bot);
        if (!wantsTo || !HasFreeSlot(state, bot))
            return;
        if (state.Marches.Values.Count(march => state.IsMarchInProcess(march) && state.Players[march.SourcePlayerId].IsBot) >= mostMarches)
            return;

        // Bots don't choose the outposts of an absent player here: AbsencePlanner plans the attacks on them.
        var outposts = state.Outposts.Values.Where(outpost => run.IsOnline || !state.Players[outpost.OwnerId].IsLocalPlayer);
        if (!targeting.TryFindBotTarget(state, outposts, bot, ignorePower: false, includeChests: false, out var target))
            return;
        Send(run, bot, target, due);
        bot.BotSimulation.PeriodAttacksSent++;
        run.Events.OutpostMarchStartEvents.Add(new(due, bot.Id, target.Id, state.Outposts[target.Id].OwnerId));
    }
}
