/*
 * Plays a simulated map event on a fixed timetable of up to 21 visits over seven days.
 * PlayToTheEnd lets the map run offline up to each visit and then plays it minute by minute:
 * collect what is finished, start at most one action, buy upgrades, move the map on. Energy,
 * refills and metal are kept here, while marches, outposts and the player's level live in the
 * map's state. The map should be fresh, and PlayToTheEnd should run once for each map.
 */
using Tumbrix.Meta.MapEvent;
using Tumbrix.Meta.MapEvent.Simulation;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Autoplay.Maps;

/// <summary>
/// A player who visits a simulated map event in the morning, at noon and in the evening, never pays, and prefers outposts to missions.
/// </summary>
public sealed class MapVisitor(SimulatedMapEvent map)
{
    const int MinutesAVisit = 20;

    /// <summary>
    /// Scales each battle's reward instead of rolling for victory: a reward of 100 adds 90 metal.
    /// </summary>
    const float BattlesWon = 0.9f;
    static readonly double[] visitHours = [7.5, 13, 19.5];

    double energy;
    int refills;
    SuperNumber metal;

    /// <summary>The diamonds that the player has collected from mines.</summary>
    public int Diamonds { get; private set; }

    /// <summary>Called after every minute of play.</summary>
    public Action? Watched { get; init; }

    MapEventSimulationState State => map.State;
    MapEventConfig Config => State.Config;

    public void PlayToTheEnd()
    {
        energy = Config.FullEnergy;
        refills = Config.EnergyFreeRefillCount;
        // This adds to the slot count in the shared state, so a second call would add another
        // slot.
        State.LocalPlayer!.MarchSlotCount += Config.HasFreeExtraMarch ? 1 : 0;
        var visits = from day in Enumerable.Range(0, 7) from hour in visitHours select SimulatedMapEvent.Start.AddDays(day).AddHours(hour);
        // Visits are in order of time, so the first one that wouldn't end before the finish ends
        // the list. A visit at 19:30 needs a finish after 19:50.
        foreach (var visit in visits.TakeWhile(time => time.AddMinutes(MinutesAVisit) < map.Finish))
        {
            // Must come before the absence is simulated, while State.Time is still the end of the
            // last visit. Only this step applies the cap; refills and the minutes of a visit may
            // exceed it.
            energy = Math.Min(Config.FullEnergy, energy + (visit - State.Time).TotalMinutes * Config.RestoreEnergyPerMinute);
            map.StayAwayUntil(visit);

            for (var minute = 0; minute < MinutesAVisit; minute++)
                PlayAMinute();
        }
        map.StayAwayUntil(map.Finish);
    }

    void PlayAMinute()
    {
        Collect();
        // While any outpost can be won, missions are left alone, even if no slot or energy is
        // free. TrySpend stands last in the other branch, so that energy is only taken once there
        // is a slot and a target.
        if (!State.Outposts.Keys.Any(IsWithinHisPower))
            DoAMission();
        else if (
            State.IsLocalMarchSlotAvailable()
            && CanSpend(Config.OutpostMarchEnergyPrice)
            && Target() is { } outpost
            && TrySpend(Config.OutpostMarchEnergyPrice)
        )
            State.TryAddMarch(NodeType.Outpost, outpost.Id);
        Upgrade();
        energy += Config.RestoreEnergyPerMinute;
        map.Watch(TimeSpan.FromMinutes(1));
        Watched?.Invoke();
    }

    /// <summary>Returns the outpost with the most land for each minute of marching, among those that the player can still win.</summary>
    OutpostNodeData? Target() =>
        State
            .Outposts.Values.Where(outpost => IsWithinHisPower(outpost.Id))
            .Where(outpost => State.Time.AddMinutes(WayTo(outpost)) < map.Finish)
            .MaxBy(outpost => map.GetOutpostAreaPercent(outpost.Id) / WayTo(outpost));

    bool IsWithinHisPower(int outpostId) =>
        !State.IsLocalPlayerOutpost(outpostId)
        && State.GetAttackPrediction(outpostId) == MarchOutcomePrediction.Win
        && State.LocalSlotMarchTo(new(NodeType.Outpost, outpostId)) is null;

    /// <summary>
    /// Only asks, without using a refill. Any refill left counts as enough; TrySpend checks the
    /// real sum.
    /// </summary>
    bool CanSpend(int price) => energy >= price || refills > 0;

    /// <summary>
    /// In minutes. Target divides land by this, so 2 percent in 10 minutes beats 3 percent in 20.
    /// </summary>
    double WayTo(OutpostNodeData outpost) => State.CalcMarchDuration(State.LocalPlayer!.Id, new(NodeType.Outpost, outpost.Id)).TotalMinutes;

    void DoAMission()
    {
        // FirstOrDefault gives 0 when every cart already has a march, hence the test for an id
        // above 0.
        var cart = State.ResourceMissions.Keys.FirstOrDefault(id => State.LocalSlotMarchTo(new(NodeType.Resource, id)) is null);
        if (cart > 0 && State.IsLocalMarchSlotAvailable() && TrySpend(Config.ResourcesMarchEnergyPrice))
            State.TryAddMarch(NodeType.Resource, cart);
        else if (State.BattleMissions.Count > 0 && TrySpend(Config.BattleMarchEnergyPrice))
        {
            // A battle takes no march slot: its reward is booked at once and its node removed.
            metal += State.GetBattleReward(State.GetMissionsGeneration()) * BattlesWon;
            State.TryDeleteNodeAndIncomingMarches(NodeType.Battle, State.BattleMissions.Keys.First(), autoUpdate: true);
        }
        else if (State.AvailableMissionsCount == 0 && MissionRefreshUtils.GetCost(State) == 0)
        {
            // Reached only when the refresh costs nothing, so no diamonds need to be deducted.
            State.OnRefreshMissionsUsingDiamonds(State.Time, isFirstFree: true);
            map.Generator.RefreshMissions(State.Time);
        }
    }

    void Collect()
    {
        // The list is copied because deleting a node also removes marches. The reward is read
        // first, while the node still exists.
        foreach (var march in State.LocalPlayerSlotMarches.Where(march => march.IsOver).ToList())
        {
            metal += State.GetResourceMissionReward(march.DestinationNodeId);
            State.TryDeleteNodeAndIncomingMarches(march.DestinationNodeType, march.DestinationNodeId, autoUpdate: true);
        }
        foreach (var id in State.Outposts.Keys.Where(id => State.IsLocalPlayerOutpost(id) && State.CanClaimSpecialOutpost(id)))
        {
            var (type, amount) = State.GetSpecialOutpostClaimRewardAmount(id);
            State.SetSpecialOutpostClaimed(id);
            if (type == InventoryType.Diamond)
                Diamonds += (int)amount;
            else
                metal += amount;
        }
    }

    void Upgrade()
    {
        // The cost is asked anew for each level, since it may change with the level.
        while (metal >= State.GetLocalPlayerUpgradeCost(1))
        {
            metal -= State.GetLocalPlayerUpgradeCost(1);
            State.LocalPlayer!.Level++;
            State.LocalPlayer.ArmyPower = State.CalcLocalPlayerPower(0);
        }
    }

    bool TrySpend(int price)
    {
        // Uses at most one refill. With 5 energy, a price of 20 and a refill of 30, 15 remain. If
        // the refill isn't enough, its energy is kept and the result is false.
        if (energy < price && refills > 0)
        {
            refills--;
            energy += Config.EnergyPerRefill;
        }
        if (energy < price)
            return false;
        energy -= price;
        return true;
    }
}
