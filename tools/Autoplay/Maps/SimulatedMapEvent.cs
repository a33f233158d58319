/*
 * Builds a map event's state, generator and processor, and acts as the processor's host. The
 * constructor fills the map; after that, time moves only through StayAwayUntil, for absences, and
 * Watch, for play. Both end in Simulate, which runs the processor, refreshes the missions if a new
 * period has begun and then updates the state.
 */
using Tumbrix.Meta.MapEvent;
using Tumbrix.Meta.MapEvent.Simulation;

namespace Tumbrix.Autoplay.Maps;

/// <summary>A whole map event that runs without the rest of the game.</summary>
public sealed class SimulatedMapEvent : ISimulationHost
{
    /// <summary>
    /// A fixed midnight instead of the real clock, so that runs can be repeated. MapVisitor counts
    /// its visiting hours from here.
    /// </summary>
    internal static readonly DateTime Start = new(2027, 1, 4, 0, 0, 0, DateTimeKind.Utc);

    readonly MapEventSimulationProcessor processor;

    public SimulatedMapEvent(int seed, MapLayout layout)
    {
        // The generator and the processor draw from this one stream, so an extra draw in either
        // shifts all later ones.
        RandomStream dice = new(seed);
        Layout = layout;
        State = new(RemoteConfigs.GetItemOrDefault<MapEventConfig>(), RemoteConfigs.GetItemOrDefault<MapEventBotConfig>(), () => Start);
        Generator = new(
            State,
            layout,
            new(["Rival"], BotAvatarCount: 1, LocalPlayerThemeId: 1, NeutralPlayerThemeId: 0, RivalThemeIds: [2]),
            dice
        );
        processor = new(State.BotConfig, this, dice);
        Generator
            .SetTime(Start)
            .FillNodesFromLayout()
            .FillWithRandomOutpostNeutralPlayers()
            .FillWithLocalPlayer(new())
            .FillWithRandomCastlePlayers();
        // Sets the last respawn back by a full cooldown, so that it has just run out at the start.
        // A cooldown of 8 hours gives 16:00 on the day before.
        State.SpecialMissionsData.GoldChestLastLiteRespawnTimestamp = Start
            .AddHours(-State.Config.GoldenChest.RespawnCooldownHours)
            .ToUnixTimestamp();
        Generator.FillWithMissingMissions(0, State.MissionsPack.MissionsCount).FinishAndUpdate();
    }

    public MapLayout Layout { get; }
    public MapEventSimulationState State { get; }
    public MapEventSimulationGenerator Generator { get; }
    public DateTime Finish => Start.AddHours(State.Config.EventDurationHours);

    /// <summary>
    /// The player's place in the ranking, counted from 1. Of players with equal land, the one with the stronger army is ahead.
    /// </summary>
    public int Place =>
        1
        + State.BotPlayers.Count(bot =>
            (ShareOf(bot), (double)bot.ArmyPower).CompareTo((ShareOf(State.LocalPlayer!), (double)State.LocalPlayer!.ArmyPower)) > 0
        );

    bool ISimulationHost.IsServerUsed => false;
    bool ISimulationHost.IsGoldenChestEnabled => State.Config.GoldenChest.IsEnabled;

    /// <summary>
    /// Takes the map's name from the same configuration that the constructor reads, which keeps
    /// layout and state matched.
    /// </summary>
    public static MapLayout LoadLayout() =>
        ContentData.Load<MapLayout>($"Maps/{RemoteConfigs.GetItemOrDefault<MapEventConfig>().MapViewName}");

    public float ShareOf(PlayerData player) => Layout.GetControlPercent(State, player.Id);

    /// <summary>Simulates the player's absence until this time, or until the finish if the event ends earlier.</summary>
    public void StayAwayUntil(DateTime time)
    {
        // The schedule covers the rest of the event, even if this absence ends sooner.
        processor.ScheduleBeforeGoingOffline(State, Finish - State.Time);
        Simulate((time < Finish ? time : Finish) - State.Time, SimulationMode.Offline);
        processor.RegenerateActiveBotPlayers(State);
    }

    /// <summary>
    /// Unlike StayAwayUntil, this doesn't stop at the finish, so the caller must keep within it.
    /// </summary>
    internal void Watch(TimeSpan duration) => Simulate(duration, SimulationMode.Online);

    public float GetOutpostAreaPercent(int outpostId) => Layout.GetOutpostAreaPercent(outpostId);

    List<int> ISimulationHost.TrySpawnGoldenChests(int count) => Generator.FillWithGoldenChests(count);

    void Simulate(TimeSpan duration, SimulationMode mode)
    {
        processor.Simulate(State, duration, new(), mode);
        // Checked once after the whole duration, so even a long absence brings at most one refresh
        // here. The update follows, so that it includes the new missions.
        if (State.TryBeginMissionPeriod(State.Time))
            Generator.RefreshMissions(State.Time);
        State.Update(validate: false, raiseEvents: true);
    }
}
