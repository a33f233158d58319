/*
 * Builds the reminders for the map event and passes them one by one to a callback. The event's
 * state picks them: a single start reminder while the event is being teased, or progress, absence
 * and chest reminders while the player takes part. The iterators read the live simulation state as
 * the loop pulls from them. The absence reminders also need a forecast, which has to arrive
 * through SetScheduledMarches before TryScheduleAllMessages runs.
 */
using Tumbrix.Meta.MapEvent.Simulation;

namespace Tumbrix.Meta.MapEvent;

/// <summary>Turns the state of the event into reminders for the time that the player is away.</summary>
public sealed class MapEventLocalNotifications
{
    static readonly TimeSpan lastDay = TimeSpan.FromDays(1);

    [Inject]
    readonly TimeManager timeManager = null!;

    [Inject]
    readonly MapEventManager mapEventManager = null!;

    [Inject]
    readonly MapEnergyManager mapEnergyManager = null!;

    [Inject]
    readonly MapPeople mapPeople = null!;

    AbsenceForecast forecast = new();

    MapEventSimulationState State => mapEventManager.CurrentSimulationState;

    internal void SetScheduledMarches(AbsenceForecast absence) => forecast = absence;

    /// <param name="scheduleMessage">Takes the delay, the message's key, its text and its title.</param>
    public void TryScheduleAllMessages(Action<TimeSpan, string, string, string> scheduleMessage)
    {
        if (!mapEventManager.IsReady)
            return;
        foreach (var (delay, name, attacker) in Reminders())
            scheduleMessage(
                delay,
                $"MESSAGE_MAP_{name}",
                Localization.Format($"MESSAGE_MAP_{name}", attacker),
                Localization.Format($"MESSAGE_TITLE_MAP_{name}", attacker)
            );
        // Cleared only after the loop, because OfAbsence and IsLostBy read the attacks lazily
        // while it runs. The forecast's States stay.
        forecast.Attacks.Clear();
    }

    /// <summary>
    /// The last filter drops reminders that would come after the event's end: with 3 hours left, a
    /// mine that is ready in 5 hours gives none.
    /// </summary>
    IEnumerable<Reminder> Reminders() =>
        mapEventManager.State switch
        {
            EventState.Teasing when mapEventManager.IsEnoughLevel => [new(mapEventManager.StartTimer.Timer, "EVENT_STARTED")],
            EventState.PlayerInEvent when State.LocalPlayer is not null => OfProgress()
                .Concat(OfAbsence())
                .Concat(OfChests())
                .Where(reminder => reminder.Delay <= mapEventManager.FinishTimer.Timer),
            _ => [],
        };

    IEnumerable<Reminder> OfProgress()
    {
        // With 30 energy missing and 2 restored per minute, the delay is 15 minutes. The check of
        // the rate prevents a division by zero.
        if (mapEnergyManager.FullEnergy - mapEnergyManager.CurrentEnergy is > 0 and var missing && State.Config.RestoreEnergyPerMinute > 0)
            yield return new(TimeSpan.FromMinutes(missing / State.Config.RestoreEnergyPerMinute), "ENERGY_REFILLED");
        if (State.AvailableMissionsCount != State.MissionsPack.MissionsCount)
        {
            // Building the reminders can change the state here: a refresh time below 1 is set to
            // now before TimeToRefill reads the state.
            if (State.MissionsData.LastRefreshTime < 1)
                State.UpdateLastMissionsUpdateTime(timeManager.DateTime);
            yield return new(MissionRefreshUtils.TimeToRefill(State, timeManager.DateTime), "MISSIONS_REFRESHED");
        }
        foreach (var march in MarchesUnderWay(NodeType.Outpost))
            yield return new(State.CalcMarchTimeLeft(march), "PLAYER_MARCH_FINISHED");
        // With 30 hours left the delay is 6 hours. Under 24 hours it would be negative, so there
        // is no reminder.
        if (mapEventManager.FinishTimer.Timer >= lastDay)
            yield return new(mapEventManager.FinishTimer.Timer - lastDay, "EVENT_ALMOST_FINISHED");
    }

    IEnumerable<Reminder> OfAbsence()
    {
        if (mapEventManager.IsServerEvent)
            yield break;
        // The keys are march ids, and ids that the state no longer knows are skipped. Win means
        // that the attacker wins, so the player is told of a loss.
        foreach (var (id, outcome) in forecast.Attacks)
            if (State.Marches.TryGetValue(id, out var march))
                yield return new(
                    march.StartTimestamp.ToUtcDateTime() - State.Time,
                    outcome == MarchOutcomePrediction.Win ? "BOT_ATTACK_SUCCEED" : "BOT_ATTACK_FAILED",
                    mapPeople.NameOf(State.Players[march.SourcePlayerId])
                );

        foreach (
            var mine in State.Outposts.Values.Where(outpost => outpost.Type != OutpostType.Usual && State.IsLocalPlayerOutpost(outpost.Id))
        )
        {
            var delay = State.GetNextClaimTimerForSpecialOutpost(mine.Id);
            if (!State.CanClaimSpecialOutpost(mine.Id) && !IsLostBy(State.Time + delay, mine.Id))
                yield return new(delay, mine.Type == OutpostType.DiamondMine ? "DIAMOND_MINE_CLAIM" : "METAL_MINE_CLAIM");
        }
    }

    /// <summary>A forecast state leaves out the result of an attack that begins at the same time, so the attacks are checked too.</summary>
    bool IsLostBy(DateTime time, int outpost) =>
        forecast.States.Exists(state => state.Time <= time && !state.PlayerOutposts.Contains(outpost))
        || forecast.Attacks.Any(attack =>
            attack.Value == MarchOutcomePrediction.Win
            && State.Marches.TryGetValue(attack.Key, out var march)
            && march.DestinationNodeId == outpost
            && march.StartTimestamp.ToUtcDateTime() <= time
        );

    /// <summary>
    /// The march with the least time left to the same chest decides both text and delay. If the
    /// player needs 10 minutes and a rival 4, CHEST_FAIL is due after 4.
    /// </summary>
    IEnumerable<Reminder> OfChests() =>
        from march in MarchesUnderWay(NodeType.GoldenChest)
        let winner = State.Marches.Values.Where(other => other.Destination == march.Destination).MinBy(State.CalcMarchTimeLeft)!
        select new Reminder(State.CalcMarchTimeLeft(winner), winner == march ? "CHEST_SUCCESS" : "CHEST_FAIL");

    IEnumerable<MarchData> MarchesUnderWay(NodeType type) =>
        State.LocalPlayerMarchesAll.Where(march => !march.IsOver && march.DestinationNodeType == type);

    /// <summary>
    /// Name goes into the keys of both the text and the title, so a new reminder needs both entries
    /// in the localization.
    /// </summary>
    readonly record struct Reminder(TimeSpan Delay, string Name, string Attacker = "");
}
