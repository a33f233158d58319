/*
 * Advances a map's clock in fixed steps and lets bots, chests and marches act in each one.
 * Simulate runs the steps for online play, a past absence or a prediction, while
 * ScheduleBeforeGoingOffline hands the same step loop to AbsencePlanner to plan the coming
 * absence. Each run carries its state, mode and UpdateRequested flag in a SimulationRun, and the
 * phases set the flag when something needs drawing or saving. The bots, attacks and arrivals share
 * one RandomStream, so the order of the phases also determines their random results.
 */
namespace Tumbrix.Meta.MapEvent.Simulation;

/// <summary>Moves a map forward in time, step by step. It keeps nothing that has to survive a restart.</summary>
public sealed class MapEventSimulationProcessor
{
    // With a step of 0 from a remote configuration, a run would never end.
    const double ShortestStepSeconds = 1;

    readonly ISimulationHost host;
    readonly RandomStream dice;
    readonly BotLives bots;
    readonly BotAttacks attacks;
    readonly TimeSpan onlineSimStep;
    readonly TimeSpan offlineSimStep;

    public MapEventSimulationProcessor(MapEventBotConfig botConfig, ISimulationHost host, RandomStream dice)
    {
        this.host = host;
        this.dice = dice;
        bots = new(dice);
        attacks = new(new BotTargeting(host, dice), dice);
        // The shortest interval among the presets sets the step for all bots: presets of 2 and 5
        // minutes give steps of 120 seconds. At least one preset must be configured, or Min
        // throws.
        onlineSimStep = Step(botConfig.BotPresets.Min(preset => preset.OnlineAttackStepDurationMinutes) * 60d);
        offlineSimStep = Step(botConfig.BotPresets.Min(preset => preset.OfflineAttackStepDurationHours) * 3600d);

        static TimeSpan Step(double seconds) => MapEventSimulationUtils.Span(Math.Max(ShortestStepSeconds, seconds));
    }

    /// <summary>Returns true when something has changed that has to be drawn and saved.</summary>
    public bool Simulate(MapEventSimulationState state, TimeSpan timeDelta, MapEventSimulationStateEvents events, SimulationMode mode)
    {
        // Presets must be valid before the first step, because starting a bot's period uses
        // PresetIndex as an array index.
        SimulationRun run = new(state, events, mode) { UpdateRequested = bots.EnsurePresets(state) };
        SimulateForPeriod(run, timeDelta);
        if (mode == SimulationMode.Offline)
            attacks.SpreadFirstOnlineAttempts(state);
        // Real runs drop marches that still lie in the future at the new time; a prediction leaves
        // them in place.
        if (mode != SimulationMode.OfflinePrediction)
            DeleteAllScheduledMarches(state);
        return run.UpdateRequested;
    }

    public void RegenerateActiveBotPlayers(MapEventSimulationState state) => bots.RegenerateActiveBotPlayers(state);

    /// <summary>Plans the attacks on the player for the coming absence, and predicts how they will end.</summary>
    public AbsenceForecast ScheduleBeforeGoingOffline(MapEventSimulationState state, TimeSpan timeTillFinish)
    {
        bots.EnsurePresets(state);
        // Marches left from an earlier plan go first, or they would stand beside the new ones.
        // Removing marches doesn't refresh the derived lists, so the Update after planning is
        // needed.
        DeleteAllScheduledMarches(state);
        var forecast = new AbsencePlanner(state, new BotTargeting(host, dice), dice, SimulateForPeriod).Plan(timeTillFinish);
        state.Update(validate: false, raiseEvents: true);
        return forecast;
    }

    static void DeleteAllScheduledMarches(MapEventSimulationState state) => state.RemoveMarches(march => !state.IsMarchStarted(march));

    /// <summary>
    /// True only in the step in which a mine becomes claimable: it can be claimed now but couldn't
    /// be one step ago. A mine left unclaimed therefore doesn't request an update in each later
    /// step.
    /// </summary>
    static bool HasMineBecomeDue(MapEventSimulationState state, TimeSpan step) =>
        state.Outposts.Keys.Any(id =>
            state.IsLocalPlayerOutpost(id) && state.CanClaimSpecialOutpost(id) && !state.CanClaimSpecialOutpost(id, -step)
        );

    void SimulateForPeriod(SimulationRun run, TimeSpan timeDelta)
    {
        var step = run.IsOnline ? onlineSimStep : offlineSimStep;
        // The last step is cut to what is left, so 25 minutes in steps of 10 run as 10, 10 and 5.
        // A zero or negative duration runs no step.
        for (var left = timeDelta; left > TimeSpan.Zero; left -= step)
            SimulateTimeStep(run, left < step ? left : step);
    }

    void SimulateTimeStep(SimulationRun run, TimeSpan step)
    {
        var isReal = run.Mode != SimulationMode.OfflinePrediction;
        // Time moves first, so the phases all see the end of the step. Missions and attacks come
        // before the period reset and count towards the old period. Chest odds are drawn after
        // spawning and before attacks, so bots never weigh a chest without its limits. A
        // prediction adds neither chests nor attacks.
        run.State.IncreaseTime(step);
        bots.DoMissions(run, step);
        if (run.IsOnline && HasMineBecomeDue(run.State, step))
            run.UpdateRequested = true;
        if (isReal && host.IsGoldenChestEnabled)
            SpawnDueChests(run);
        DrawChestOdds(run.State);
        if (isReal)
            attacks.Attempt(run);
        bots.ResetEndedPeriods(run);
        new MarchArrivals(run, host.IsServerUsed, dice).Resolve();
    }

    /// <summary>
    /// Adds at most one wave of chests in each step. The chests of a wave are shown faintly for one cooldown before anybody can go for
    /// them.
    /// </summary>
    void SpawnDueChests(SimulationRun run)
    {
        var state = run.State;
        var cooldown = state.Config.GoldenChest.RespawnCooldownHours * 3600d;
        var due = state.SpecialMissionsData.GoldChestLastLiteRespawnTimestamp + cooldown;
        if (due >= state.Timestamp)
            return;
        // Storing the due time instead of the current time keeps the rhythm and lets missed waves
        // catch up, one per step. With a cooldown of 8 hours, a last wave at 0 and the clock at
        // 20, this step's wave is dated 8 and opens at 16; the next step adds the one dated 16.
        state.SpecialMissionsData.GoldChestLastLiteRespawnTimestamp = due;
        foreach (var id in host.TrySpawnGoldenChests(state.Config.GoldenChest.ChestsCountPerRespawn))
            state.GoldenChestMissions[id].FullSpawnTimestamp = due + cooldown;
        run.UpdateRequested = true;
    }

    void DrawChestOdds(MapEventSimulationState state)
    {
        var setup = state.Config.GoldenChest;
        foreach (var chest in state.GoldenChestMissions.Values)
        {
            // Holds until a visibility time has been drawn, so later steps keep the first draw as
            // long as the configured delay isn't negative. The march limit works likewise: it is
            // drawn again only while it is below 1.
            if (chest.FullSpawnTimestamp > chest.BotVisibilityTimestamp)
                chest.BotVisibilityTimestamp =
                    chest.FullSpawnTimestamp
                    + 60d * dice.Range(setup.InvisibilityForBotsDurationMinutesMin, setup.InvisibilityForBotsDurationMinutesMax);
            if (chest.MaxIncomingBotMarches < 1)
                chest.MaxIncomingBotMarches = dice.Range(setup.MinBotMatchesCount, setup.MaxBotMatchesCount + 1);
        }
    }
}
