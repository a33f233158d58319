/*
 * Sells castle upgrades, march slots, march speed-ups and mission refreshes. Castle upgrades cost
 * map metal and go straight to the inventory, while the rest cost diamonds and pass through
 * CanPay, which opens the shop when the balance is too low. Apart from speed-ups, the goods are
 * granted by a callback given to the inventory's spending call. The grants change the shared
 * simulation state and then call its Update, so that listeners learn of the change.
 */
using Tumbrix.Gameplay.Fx.Vibration;
using Tumbrix.Meta.MapEvent.Screens.Marches;
using Tumbrix.Meta.MapEvent.Screens.Missions;
using Tumbrix.Meta.MapEvent.Screens.Refills;
using Tumbrix.Meta.MapEvent.Simulation;
using Tumbrix.Meta.Store;
using Tumbrix.Meta.Store.Screens;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Toasts;

namespace Tumbrix.Meta.MapEvent.Presenting;

/// <summary>Handles the player's purchases on the map, such as castle upgrades and march slots.</summary>
sealed class MapPurchases
{
    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly TimeManager timeManager = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    [Inject]
    readonly HapticsController hapticsController = null!;

    [Inject]
    readonly AnalyticsManager analyticsManager = null!;

    [Inject]
    readonly MapEventManager mapEventManager = null!;

    [Inject]
    readonly MapEventStatus mapEventStatus = null!;

    [Inject]
    readonly MapEventScreens mapEventScreens = null!;

    [Inject]
    readonly MapEventSimulationViewController mapEventSimulationViewController = null!;

    /// <summary>What the next march slot costs in diamonds; 0 if the slot is a gift.</summary>
    public int ExtraMarchPrice
    {
        get
        {
            // Counts the paid slots so far. With 2 starting slots and a free extra one, 2 slots
            // give -1, so the next is a gift; 3 slots give 0, the first price in the list. Past
            // the end of the list, the last price repeats, so the list must not be empty.
            var bought = State.LocalPlayer!.MarchSlotCount - Config.StartMarchSlotCount - (Config.HasFreeExtraMarch ? 1 : 0);
            return bought < 0 ? 0 : Config.ExtraMarchPrice[Math.Min(bought, Config.ExtraMarchPrice.Length - 1)];
        }
    }

    /// <summary>
    /// A free refresh brings no chests; RefreshMissions applies the same rule by comparing the paid
    /// refresh count.
    /// </summary>
    public bool DoesRefreshBringChests => mapEventStatus.Record.IsGoldenChestEnabled && MissionRefreshUtils.GetCost(State) > 0;

    MapEventSimulationState State => mapEventManager.CurrentSimulationState;
    MapEventConfig Config => State.Config;

    public bool CanAfford(int diamonds) => inventoryManager.CanAfford(InventoryType.Diamond, diamonds);

    /// <summary>Takes the diamonds and runs <paramref name="grant"/>. If the player has too few diamonds, the shop opens instead.</summary>
    public bool TryPay(int diamonds, ItemPlacement placement, string screenName, Action grant)
    {
        if (!CanPay(diamonds, screenName))
            return false;
        return inventoryManager.TrySpend(InventoryType.Diamond, diamonds, placement, grant);
    }

    public void UpgradeLocalPlayer()
    {
        // Cost and power are worked out before the purchase, because RaiseCastle changes the level
        // and power. The same values then serve the payment, the toast and the analytics.
        var cost = State.GetLocalPlayerUpgradeCost(1);
        var power = State.CalcLocalPlayerPower(1);
        // The key joins the event's start hour with the current level, so it changes with each
        // upgrade: after "from 4" comes "from 5". The scope has to be open before the spending
        // call.
        using var once = inventoryManager.Once($"castle of {mapEventStatus.StartHour} from {State.LocalPlayer!.Level}");
        if (!inventoryManager.TrySpend(InventoryType.MapMetal, cost, ItemPlacement.map_event_castle_upgrade, () => RaiseCastle(power)))
        {
            hapticsController.PlayDeny();
            Tell("NOT_ENOUGH_METAL");
            // Too little metal leads to the missions button instead of the shop.
            mapEventSimulationViewController.MapPanel.MapMissionsPanel.HighlightButton();
            return;
        }
        audioManager.PlaySound("MapCastleUpgrade");
        Tell("MAP_ARMY_POWER_INCREASED", power.ToLine());
        analyticsManager.MapEventTownUpgraded(State, cost);

        // Only one toast is shown at a time, because the toasts of several quick taps would pile up over the buttons.
        void Tell(string key, params object?[] values) =>
            TinyMessageUtils.ShowTinyMessage(uiManager, Localization.Format(key, values), topic: nameof(UpgradeLocalPlayer));
    }

    public void ShowUnlockMarchSlot()
    {
        // At the maximum slot count nothing opens. The popup receives AddMarchSlot as its
        // callback, and the price is taken in TryBuyMarchSlot.
        if (State.LocalPlayer!.MarchSlotCount < Config.MaxMarchSlotCount)
            uiManager.Open<MapExtraMarchPopup>(new ScreenWithCallbackProperties(AddMarchSlot)).Forget();
    }

    public bool TryBuyMarchSlot(int price, Action grant)
    {
        // The slot count in the key sets one purchase apart from the next, as the level does for
        // castle upgrades.
        using var once = inventoryManager.Once($"march of {mapEventStatus.StartHour} after {State.LocalPlayer!.MarchSlotCount}");
        return TryPay(price, ItemPlacement.map_event_add_march, nameof(MapExtraMarchPopup), grant);
    }

    /// <summary>Takes the price after the march has been sped up, not before.</summary>
    public bool TrySpeedUp(MarchData march)
    {
        // A second tap must not charge the player again.
        if (march.IsSpedUp)
            return true;
        // The cost is fixed here and passed to the callback, so the player pays the amount that
        // was checked.
        var cost = State.GetMarchSpeedUpCost(march);
        if (!CanPay(cost, nameof(MarchSpeedUpPanel)))
            return false;
        mapEventManager.SpeedUpLocalPlayerMarch(march.Id, isHurried =>
        {
            if (isHurried)
                PayForSpeedUp(march, cost);
        });
        // True means that the player could pay and the speed-up was requested. If the callback
        // reports failure, nothing is charged.
        return true;
    }

    public bool TryRefreshMissions()
    {
        // Read before the refresh, which moves the refresh counters, so that the analytics report
        // the price actually paid.
        var cost = MissionRefreshUtils.GetCost(State);
        using var once = inventoryManager.Once($"missions of {mapEventStatus.StartHour} after {State.MissionsData.TotalRefreshCount}");
        if (!TryPay(cost, ItemPlacement.map_event_missions_refresh, nameof(MapMissionsSubPanel), RefreshMissions))
            return false;
        analyticsManager.MapEventMissionsRefresh(cost);
        return true;
    }

    bool CanPay(int diamonds, string screenName)
    {
        if (CanAfford(diamonds))
            return true;
        hapticsController.PlayDeny();
        uiManager.Open<ShopInGamePopup>(new ShopInGamePopupProperties(ShopSection.Diamonds, instant: true, screenName)).Forget();
        return false;
    }

    void RaiseCastle(SuperNumber power)
    {
        State.LocalPlayer!.ArmyPower = power;
        State.LocalPlayer.Level++;
        // Updating last lets listeners see the new power and the new level together.
        State.Update(validate: false, raiseEvents: true);
    }

    void AddMarchSlot()
    {
        State.LocalPlayer!.MarchSlotCount++;
        State.Update(validate: false, raiseEvents: true);
        mapEventScreens.Toast("MAP_MARCH_SLOT_ADDED");
    }

    void PayForSpeedUp(MarchData march, int cost)
    {
        using var oneWrite = playerDataManager.SaveTogether();
        // The march is already faster at this point, so the diamonds are simply deducted;
        // TrySpeedUp checked the balance before it asked for the speed-up.
        inventoryManager.Add(InventoryType.Diamond, -cost, ItemPlacement.map_event_march_speedup);
        State.Update(validate: false, raiseEvents: true);
        analyticsManager.MapEventMarchSpeedup(State, march.DestinationNodeType, cost, march.Id);
    }

    void RefreshMissions()
    {
        // Kept to find out below whether this refresh counted as paid: 2 before and 3 after means
        // paid, 2 and 2 means free, and a free one ends without chests.
        var paidBefore = State.MissionsData.PaidRefreshCount;
        audioManager.PlaySound("MapMissionsRefresh");
        State.OnRefreshMissionsUsingDiamonds(timeManager.DateTime, Config.FirstMissionsRefreshIsFree);
        mapEventManager.RefreshMissions();
        if (!mapEventStatus.Record.IsGoldenChestEnabled || State.MissionsData.PaidRefreshCount == paidBefore)
            return;
        // The pattern needs at least one new chest. If several appear, the view shows just the
        // first, after the state has been updated with them all.
        if (mapEventManager.GenerateGoldenChests(Config.GoldenChest.ChestsCountPerMissionRefresh) is not [var first, ..])
            return;
        State.Update(validate: false, raiseEvents: true);
        mapEventSimulationViewController.ShowSpawnedChest(first);
    }
}
