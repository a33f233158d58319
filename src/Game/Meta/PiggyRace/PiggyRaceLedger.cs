/*
 * Writes the stages of the player's race into the saved record, and the results into the
 * inventory, the statistics and the analytics. The expected order is Enter on joining, Finish when
 * the place is known, Pay for the prize and Forget to make room for the next race. NoteTimes can
 * refresh the times in between. All methods work on the same Data, and SetState is what saves it.
 */
using Tumbrix.Meta.Leaderboards;
using Tumbrix.Meta.PiggyRace.Server;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.PiggyRace;

/// <summary>Keeps the player's record of a race, from joining it to taking the prize.</summary>
sealed class PiggyRaceLedger
{
    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly TimeManager timeManager = null!;

    [Inject]
    readonly StatManager statManager = null!;

    [Inject]
    readonly AnalyticsManager analyticsManager = null!;

    public ServerPiggyRaceData Data => playerDataManager.Get<ServerPiggyRaceData>();

    /// <summary>
    /// Races of the class PRO are reported as casual too, since only COMPETITIVE is singled out.
    /// </summary>
    string CategoryName => Data.Category == PiggyRaceCategory.COMPETITIVE ? "competitive" : "casual";

    /// <summary>
    /// Saves the whole record, so callers change the other fields first and let this call store
    /// them together.
    /// </summary>
    public void SetState(PiggyRaceEventState state)
    {
        Data.State = state;
        playerDataManager.Save<ServerPiggyRaceData>();
    }

    /// <summary>Sets the times without saving them.</summary>
    public void NoteTimes(PiggyRaceData race)
    {
        bool isOn = race.Status != PiggyRaceStatus.NO_EVENT;
        var timing = race.TimingData ?? new(0, 0);
        // The delta counts the seconds since the start, so it is subtracted from the present time.
        // Without an event the times go back to the smallest date.
        Data.StartingTime = isOn ? timeManager.DateTime.AddSeconds(-(double)timing.StartDeltaSeconds) : DateTime.MinValue;
        Data.PendingTime = isOn ? timeManager.DateTime.AddSeconds(race.SecondsUntilAutofill) : DateTime.MinValue;
        // Start deltas shrink to hours here: 172800 and 0 give 48. Missing timing data counts as
        // two zeros and gives 0.
        Data.EventDurationInHours = isOn ? ((float)timing.StartDeltaSeconds - timing.EndDeltaSeconds) / 3600 : 0;
    }

    public void Enter(PiggyRaceData race)
    {
        Data.IsStarted = true;
        Data.Category = race.RaceCategory;
        Data.Leaderboard = new();
        Data.RaceId = race.RaceId;
        SetState(PiggyRaceEventState.PlayerInEvent);
        analyticsManager.PiggyRaceStart(CategoryName);
    }

    public void Finish(int place)
    {
        SetState(PiggyRaceEventState.Claimable);
        long best = statManager.GetStat(StatType.PiggyRaceMaxTier);
        // The statistic holds the best place counted from 1, despite its name, and 0 means none
        // yet. Place index 4 is stored as 5 if the old value is 0 or 8, but not if it is 3.
        if (best == 0 || best > place + 1)
            statManager.SetStat(StatType.PiggyRaceMaxTier, place + 1);
    }

    public void Pay(Currencies<SuperNumber> reward, int place, int pool)
    {
        // The coins are read before the prize is added, so the report shows what the player
        // collected in the race.
        int coins = (int)inventoryManager.Get(InventoryType.PiggyCoin);
        analyticsManager.PiggyRaceFinish(CategoryName, place, coins, pool, (int)reward.Resources.GetValueOrDefault(InventoryType.Diamond));
        Data.ClaimedRaceId = Data.RaceId;
        Data.ClaimTime = timeManager.DateTime.ToUnixTimestamp();
        // The key contains the race's id, and the scope lasts to the end of the method, so it
        // covers every addition below.
        using var once = inventoryManager.Once($"{ItemPlacement.piggy_race} {Data.RaceId}");
        foreach (var (type, amount) in reward.Resources)
            inventoryManager.Add(type, amount, ItemPlacement.piggy_race);
    }

    /// <summary>
    /// RaceId, ClaimedRaceId and ClaimTime stay, so the record still tells which race was paid
    /// last.
    /// </summary>
    public void Forget()
    {
        Data.IsStarted = false;
        Data.Leaderboard = new();
        Data.StartDate = double.MaxValue;
        SetState(PiggyRaceEventState.NoEvent);
        // Removes the leftover piggy coins by adding their negative amount, so the next race
        // starts from zero.
        if (inventoryManager.Get(InventoryType.PiggyCoin) is var coins && coins > 0)
            inventoryManager.Add(InventoryType.PiggyCoin, -coins, ItemPlacement.tournament);
    }
}
