namespace Tumbrix.Meta.MapEvent.Simulation;

/// <summary>What bots do besides marching: they get a preset, start new periods, do missions and upgrade their castles.</summary>
sealed class BotLives(RandomStream dice)
{
    HashSet<int> currentlyActiveBots = [];

    /// <summary>Gives all bots new presets if any bot has no valid preset. Returns whether it did.</summary>
    public bool EnsurePresets(MapEventSimulationState state)
    {
        var isNeeded = state.BotPlayers.Exists(bot => (uint)bot.BotSimulation.PresetIndex >= state.BotConfig.BotPresets.Length);
        if (isNeeded)
            RegenerateBotPresets(state);
        return isNeeded;
    }

    /// <summary>Chooses the bots that do missions faster while the player is in the game.</summary>
    public void RegenerateActiveBotPlayers(MapEventSimulationState state)
    {
        var count = (int)MathF.Ceiling(Mathf.Clamp01(state.BotConfig.ActiveBotsRatioPercents / 100) * state.BotPlayers.Count);
        currentlyActiveBots = [.. dice.Shuffled(state.BotPlayers).Take(count).Select(bot => bot.Id)];
    }

    public void ResetEndedPeriods(SimulationRun run)
    {
        var state = run.State;
        foreach (var bot in state.BotPlayers)
        {
            if (state.Timestamp < bot.BotSimulation.PeriodStartTimestamp + state.BotConfig.PeriodDurationHours * 3600d)
                continue;
            ResetBotPeriod(state, bot);
            run.UpdateRequested = true;
        }
    }

    public void DoMissions(SimulationRun run, TimeSpan step)
    {
        var config = run.State.BotConfig;
        foreach (var bot in run.State.BotPlayers)
        {
            var life = bot.BotSimulation;
            var haste = run.IsOnline && currentlyActiveBots.Contains(bot.Id) ? config.OnlineMissionsGrowFactor : 1;
            var perHour = (double)life.PeriodMissionsMax / config.PeriodDurationHours * haste;
            life.PeriodMissionsCompletedRaw = Math.Min(life.PeriodMissionsMax, life.PeriodMissionsCompletedRaw + perHour * step.TotalHours);
            if ((int)life.PeriodMissionsCompletedRaw <= life.PeriodMissionsCompleted)
                continue;
            while (life.PeriodMissionsCompleted < (int)life.PeriodMissionsCompletedRaw)
                CompleteMission(run.State, bot);
            UpgradeCastle(run.State, bot);
            run.UpdateRequested = true;
        }
    }

    static void CompleteMission(MapEventSimulationState state, PlayerData bot)
    {
        var life = bot.BotSimulation;
        var generation = state.GetBotMissionsGenerationByCompletedCount(life.TotalMissionsCompleted);
        var reward = state.GetResourcesReward(generation);
        life.Metals += reward;
        // A long absence brings very many of these lines, so their text is built only if the console shows them.
        if (Log.Printed == LogLevel.Info)
            Log.Info(
                $"[MapEvent] Bot upgraded. Bot Id: {bot.Id}. generationIndex: {generation}. reward: {reward.ToLine()}. Missions: {life.PeriodMissionsCompleted}/{life.PeriodMissionsMax}"
            );
        life.TotalMissionsCompleted++;
        life.PeriodMissionsCompleted++;
    }

    static void UpgradeCastle(MapEventSimulationState state, PlayerData bot)
    {
        while (state.GetUpgradeCost(bot.Level + 1) is var cost && cost > 0 && bot.BotSimulation.Metals >= cost)
        {
            bot.BotSimulation.Metals -= cost;
            bot.Level++;
            bot.ArmyPower = state.CalcPlayerPower(bot.Level);
        }
    }

    void RegenerateBotPresets(MapEventSimulationState state)
    {
        var configured = state.BotConfig.BotPresets;
        MapEventBotPreset[] presets = [.. configured.OrderBy(preset => preset.MinCount)];
        var sizes = BotPresetShares.Deal(presets, state.BotPlayers.Count, dice);
        var dealt = presets.SelectMany((preset, index) => Enumerable.Repeat(preset, sizes[index]));
        foreach (var (bot, preset) in dice.Shuffled(state.BotPlayers).Zip(dealt))
        {
            bot.BotSimulation.PresetIndex = Array.IndexOf(configured, preset);
            bot.BotSimulation.PreviousOnlineAttackAttemptTimestamp =
                state.Timestamp + preset.OnlineAttackStepDurationMinutes * 60d * dice.Range(-0.5f, 0.5f);
            // Without this, the first march of a bot that has never tried to attack would be dated 1970 and arrive at once.
            bot.BotSimulation.PreviousOfflineAttackAttemptTimestamp = Math.Max(
                bot.BotSimulation.PreviousOfflineAttackAttemptTimestamp,
                state.Timestamp - preset.OfflineAttackStepDurationHours * 3600d
            );
            ResetBotPeriod(state, bot);
        }
    }

    /// <summary>
    /// Starts a new period. The random numbers depend on the bot and its last period, so restarting the game doesn't change them.
    /// </summary>
    void ResetBotPeriod(MapEventSimulationState state, PlayerData bot)
    {
        var life = bot.BotSimulation;
        var preset = state.BotConfig.BotPresets[life.PresetIndex];
        var mostSlots = state.Config.MaxMarchSlotCount;
        dice.Seed(unchecked(bot.Id + (int)(long)life.PeriodStartTimestamp));
        life.PeriodStartTimestamp = state.Timestamp;
        life.PeriodMissionsCompleted = 0;
        life.PeriodMissionsCompletedRaw = 0;
        life.PeriodAttacksSent = 0;
        life.PeriodMissionsMax = dice.Range(preset.MinMissionsPerPeriod, preset.MaxMissionsPerPeriod);
        life.PeriodAttacksMax = dice.Range(preset.MinAttacksPerPeriod, preset.MaxAttacksPerPeriod);
        var slotShare = Mathf.Clamp01(dice.Range(preset.MinMarchSlotPercentsOfMax, preset.MaxMarchSlotPercentsOfMax) / 100f);
        bot.MarchSlotCount = Math.Max(1, (int)MathF.Ceiling(slotShare * mostSlots));
    }
}
