namespace Tumbrix.Meta.MapEvent.Simulation;

/// <summary>Plans the attacks on the absent player. Their outcome is predicted on a copy of the map.</summary>
sealed class AbsencePlanner(
    MapEventSimulationState real,
    BotTargeting targeting,
    RandomStream dice,
    Action<SimulationRun, TimeSpan> simulate
)
{
    readonly MapEventSimulationState predicted = new(real.Config, real.BotConfig, () => real.EventStartTime);
    readonly AbsenceForecast forecast = new();
    readonly List<PlayerData> usedBots = [];

    public AbsenceForecast Plan(TimeSpan timeTillFinish)
    {
        real.CopyTo(predicted);
        SimulationRun run = new(predicted, new(), SimulationMode.OfflinePrediction);
        var previous = TimeSpan.Zero;
        foreach (var wave in real.BotConfig.ScheduledWaves)
        {
            var due = MapEventSimulationUtils.Span(dice.Range(wave.MinHour, wave.MaxHour) * 3600d);
            if (due > timeTillFinish)
                break;
            simulate(run, due - previous);
            if (!TryPlanAttack())
                break;
            previous = due;
        }
        return forecast;
    }

    bool TryPlanAttack()
    {
        var held = dice.Shuffled(predicted.Outposts.Values.Where(outpost => predicted.IsLocalPlayerOutpost(outpost.Id)));
        forecast.States.Add(new(predicted.Time, held.ConvertAll(outpost => outpost.Id)));
        if (held.Count == 0 || ChooseAttacker() is not { } attacker)
            return false;
        usedBots.Add(attacker);
        if (!targeting.TryFindBotTarget(predicted, held, attacker, ignorePower: true, includeChests: false, out var target))
        {
            // The bot is already marching on every outpost of the player.
            Log.Warning("Impossible! Target must be found here");
            return false;
        }

        var march = real.AddMarch(attacker.Id, target, predicted.Time);
        march.IsScheduled = true;
        predicted.Marches[march.Id] = march.MakeCopy();
        forecast.Attacks[march.Id] = predicted.GetMarchPrediction(march);
        return true;
    }

    /// <summary>
    /// Chooses the bot just above the player by castle level, or just below if the player leads. Null when all bots have had their turn.
    /// </summary>
    PlayerData? ChooseAttacker()
    {
        var player = predicted.LocalPlayer!;
        var ranking = predicted
            .BotPlayers.Except(usedBots)
            .Select(bot => (Player: bot, Score: bot.Level + dice.Range(0f, 0.5f)))
            .Append((Player: player, Score: player.Level))
            .OrderByDescending(entry => entry.Score)
            .Select(entry => entry.Player)
            .ToList();
        var place = ranking.IndexOf(player);
        return ranking.ElementAtOrDefault(place == 0 ? 1 : place - 1);
    }
}
