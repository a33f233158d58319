/*
 * Plays the daily map visit, using manager calls to finish, join, open and close the event, and
 * taps for what happens on the map itself. Visit fights first, then March spends metal on the
 * castle and sends one march. The battles' outcomes go back to the caller, and the list is empty
 * when the level is too low or the map does not open.
 */
using Tumbrix.Desktop.Autoplay;
using Tumbrix.Meta.MapEvent;
using Tumbrix.Meta.MapEvent.Presenting;
using Tumbrix.Meta.MapEvent.Simulation;
using Tumbrix.Meta.MapEvent.World;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Player.Days;

/// <summary>The reference player's one visit a day to the map: a few battles, his castle, the nearest land, and the prize.</summary>
sealed class MapErrand(Driver driver, Career career)
{
    const int BattlesADay = 3;

    static MapEventManager Event => ProjectContext.Container.Get<MapEventManager>();
    static MapEventSimulationViewController Map => ProjectContext.Container.Get<MapEventSimulationViewController>();

    public List<LevelOutcome> Visit()
    {
        if (!Event.IsEnoughLevel)
            return [];
        driver.Until(() => Event.HasConnection, what: "The map's calendar");
        driver.Wait(0.1f);
        // A past event is finished before the next is joined, and the map is opened only after
        // that.
        Event.FinishEvent(onFinish: null);
        Event.JoinEvent(isServer: false, onFinish: null);
        Event.OpenMap();
        if (!Event.IsMapOpened)
            return [];
        // ToList fixes the choice of camps before a fight can change the missions. The list is
        // filled here, so the battles are over before March begins.
        List<LevelOutcome> battles = [.. Event.CurrentSimulationState.BattleMissions.Keys.Take(BattlesADay).ToList().Select(Fight)];
        March();
        Event.CloseMap();
        return battles;
    }

    LevelOutcome Fight(int camp)
    {
        Tap(Map.MapView.Battles.Items[camp], "MarchButton");
        return career.FightBattle();
    }

    void March()
    {
        var state = Event.CurrentSimulationState;
        var wallet = ProjectContext.Container.Get<InventoryManager>();
        // The cost is asked anew for each pass, as it can change with the castle's level. The loop
        // ends only when the metal no longer suffices, so it relies on the tap to spend some.
        while (wallet.CanAfford(InventoryType.MapMetal, state.GetLocalPlayerUpgradeCost(1)))
            Tap(Map.MapView.Castles[state.LocalPlayerCastle!.Id], "MapPlayerInfoPanel/UpgradeButton");
        var open = Map.MapView.Outposts.Values.Where(outpost => outpost is { IsPinVisible: true, PinState: PinStateType.Usual });
        // Nearest means the shortest march, not the shortest distance. With no open outpost there
        // is no minimum, and no march starts.
        if (
            state.IsLocalMarchSlotAvailable()
            && open.MinBy(outpost => state.CalcMarchDuration(state.LocalPlayer!.Id, outpost.Node)) is { } nearest
        )
            Tap(nearest, "MarchButton");
    }

    void Tap(NodeView node, string button)
    {
        // An open popup could cover the map or the button, so popups are closed first.
        Career.ClosePopups();
        Map.Visit(node);
        driver.Tap(button);
    }
}
