using Tumbrix.Meta.MapEvent.Simulation;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.MapEvent;

/// <summary>The energy that actions on the map cost. The wallet also holds fractions of a unit.</summary>
public sealed class MapEnergyManager
{
    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly DataServerManager dataServerManager = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly TimeManager timeManager = null!;

    [Inject]
    readonly AnalyticsManager analyticsManager = null!;

    Routine? restoring;

    /// <summary>Raised with the seconds until the next unit of energy, or with 0 if no energy is being restored.</summary>
    public event Action<int>? OnEnergyTimerUpdated;

    public int CurrentEnergy => (int)MathF.Floor(Energy);
    public int FullEnergy => Config.FullEnergy;

    /// <summary>The gain that the refill popup shows.</summary>
    internal int GainOfRefill =>
        CurrentEnergy < FullEnergy ? Math.Min(Config.EnergyPerRefill, FullEnergy - CurrentEnergy) : Config.EnergyPerRefill;
    internal bool CanGetQuickRefill => QuickRefillsLeft > 0;
    internal int QuickRefillsLeft => Math.Max(0, Config.MaxRefillsPerDay - Record.QuickRefillsEarned);
    internal int SecondsToQuickRefill => (int)(Now.Date.AddDays(1) - Now).TotalSeconds;
    internal bool HasFreeClaim => FreeClaimCount > 0;
    internal int FreeClaimCount => Config.EnergyFreeRefillCount - Record.FreeRefillsClaimed;

    MapEventConfig Config => remoteConfigsManager.MapEventConfig;
    MapEnergyData Record => playerDataManager.Get<MapEnergyData>();
    float Energy => (float)inventoryManager.Get(InventoryType.MapEnergy);
    DateTime Now => timeManager.DateTime;

    internal void Activate() => UpdateTimerState();

    internal void Deactivate()
    {
        App.Stop(restoring);
        restoring = null;
        Guard.Raise(OnEnergyTimerUpdated, 0);
    }

    /// <param name="mapStart">The start of the map in Unix seconds, which is the same on every device that joins the map.</param>
    internal void ResetData(double mapStart)
    {
        Record.MapStart = mapStart;
        Record.QuickRefillLastClaimTime = Record.EnergyLastClaimTime = 0;
        Record.QuickRefillsEarned = Record.FreeRefillsClaimed = 0;
        Record.AccumulatingStarted = false;
        playerDataManager.Save<MapEnergyData>(tellCloud: false);
    }

    internal void SetFullEnergy()
    {
        inventoryManager.Set(InventoryType.MapEnergy, FullEnergy);
        UpdateTimerState();
    }

    internal void AddEnergy(int count, ItemPlacement itemPlacement)
    {
        inventoryManager.Add(InventoryType.MapEnergy, count, itemPlacement);
        UpdateTimer(forceFlush: true);
        UpdateTimerState();
    }

    internal void SpendEnergy(NodeType nodeType, int count, ItemPlacement placement)
    {
        if (inventoryManager.TrySpend(InventoryType.MapEnergy, count, placement, () => UpdateTimer(forceFlush: true)))
            analyticsManager.MapEventEnergySpend(nodeType, count);
        else
            Log.Warning("Not enough energy!");
        UpdateTimerState();
    }

    /// <summary>Grants one of the event's free refills, or one of the day's refills if no free one is left.</summary>
    internal void ClaimQuickRefill()
    {
        using (playerDataManager.SaveTogether())
        {
            RefreshTime();
            // Only the day's refills have a date in their name, because free refills are counted for each map.
            DateTime? day = HasFreeClaim ? null : Now;
            using (
                inventoryManager.OnceForDate($"energy of {Record.MapStart} {Record.FreeRefillsClaimed} {day:d} {Record.QuickRefillsEarned}")
            )
                inventoryManager.Add(InventoryType.MapEnergy, Config.EnergyPerRefill, ItemPlacement.map_event_energy_refill_claim);
            analyticsManager.MapEventEnergyRefill(
                HasFreeClaim ? AnalyticsManager.Currency.Free : AnalyticsManager.Currency.RV,
                Config.EnergyPerRefill
            );
            if (HasFreeClaim)
                Record.FreeRefillsClaimed++;
            else
                CountQuickRefills(Record.QuickRefillsEarned + 1);
            Save();
        }
        dataServerManager.dataManager.SavePendingData();
    }

    /// <summary>Makes the day's refills available again when a new UTC day has begun.</summary>
    internal void RefreshTime()
    {
        if (Now.Date > Record.QuickRefillLastClaimTime.ToUtcDateTime().Date)
            CountQuickRefills(0);
    }

    internal void Prepare()
    {
        if (Record.EnergyLastClaimTime == 0)
            Record.EnergyLastClaimTime = Now.ToUnixTimestamp();
    }

    void CountQuickRefills(int count)
    {
        Record.QuickRefillLastClaimTime = Math.Max(Record.QuickRefillLastClaimTime, Now.ToUnixTimestamp());
        Record.QuickRefillsEarned = count;
        Save();
    }

    void Save() => playerDataManager.Save<MapEnergyData>();

    void UpdateTimerState()
    {
        var isShort = Energy < FullEnergy;
        if (!isShort || !Record.AccumulatingStarted)
            Record.EnergyLastClaimTime = Now.ToUnixTimestamp();
        Record.AccumulatingStarted = isShort;
        Save();
        Deactivate();
        if (isShort)
            restoring = App.Start(Restore());
    }

    IEnumerator<Wait> Restore()
    {
        while (true)
        {
            UpdateTimer(forceFlush: false);
            yield return Constants.WaitOneSecond;
        }
    }

    void UpdateTimer(bool forceFlush)
    {
        var perSecond = Config.RestoreEnergyPerMinute / 60;
        if (!Record.AccumulatingStarted || perSecond <= 0)
        {
            Guard.Raise(OnEnergyTimerUpdated, 0);
            return;
        }

        // If the clock was put back, no energy is gained until it has caught up, and none is lost.
        var gained = Math.Max(0, timeManager.SecondsSince(Record.EnergyLastClaimTime)) * perSecond;
        var fraction = Energy - CurrentEnergy + gained;
        Guard.Raise(OnEnergyTimerUpdated, (int)MathF.Ceiling((1 - fraction % 1) / perSecond));
        if (!forceFlush && fraction < 1)
            return;

        using var oneWrite = playerDataManager.SaveTogether();
        var room = FullEnergy - inventoryManager.Get(InventoryType.MapEnergy);
        inventoryManager.Add(InventoryType.MapEnergy, SuperNumber.Min(gained, room), ItemPlacement.map_event_energy_accumulated);
        Record.EnergyLastClaimTime = Math.Max(Record.EnergyLastClaimTime, Now.ToUnixTimestamp());
        Record.AccumulatingStarted = CurrentEnergy < FullEnergy;
        Save();
    }
}
