/*
 * Plays a map visit through the screens, with the event's state deciding how far it gets. Run
 * clears a finished event, joins a new one if it can, and goes on only if the player is then in an
 * event. Battles come first, and each outcome is handed to the callback at once; March then spends
 * metal and sends one march.
 */
using Tumbrix.Autoplay;
using Tumbrix.Meta.MapEvent;
using Tumbrix.Meta.MapEvent.Presenting;
using Tumbrix.Meta.MapEvent.Screens;
using Tumbrix.Meta.MapEvent.Simulation;
using Tumbrix.Meta.MapEvent.World;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Player.Errands;

/// <summary>Takes the prize, joins the event, fights a few battles, upgrades the castle and marches to the nearest outpost.</summary>
sealed class MapErrand(Wayfinder wayfinder, Action<LevelOutcome> fought) : Errand(wayfinder)
{
    const int BattlesAVisit = 3;

    static MapEventManager Event => Get<MapEventManager>();
    static MapEventSimulationViewController Map => Get<MapEventSimulationViewController>();

    public override void Run()
    {
        if (!Event.IsEnoughLevel)
            return;
        Driver.Until(() => Event.HasConnection, what: "The map's calendar");
        // A finished event must leave that state first, since only CanJoin leads to joining below.
        Wayfinder.TapInMenu(() => Event.State != EventState.Finished, "The map's prize", "MapTab");
        Wayfinder.GoToMenu();
        if (Event.State == EventState.CanJoin)
            Join();
        // The state is read again here, because Join may just have changed it. With no event to
        // play, the errand ends.
        if (Event.State != EventState.PlayerInEvent)
            return;
        Wayfinder.TapInMenu(() => Wayfinder.IsOnMap, "The map", "MapTab");
        // The camps are copied first, because a battle can change the missions while the loop
        // runs.
        foreach (int camp in Event.CurrentSimulationState.BattleMissions.Keys.Take(BattlesAVisit).ToList())
        {
            Tap(Map.MapView.Battles.Items[camp], "MarchButton");
            fought(new Career(Wayfinder).FightBattle());
        }
        March();
    }

    void Join()
    {
        Wayfinder.Open<MapEventLaunchScreen>("MapTab");
        Driver.Tap("MAP_JOIN");
        // The tutorial popup is the sign that joining went through, so the state is not read
        // before it appears.
        Driver.Until(nameof(MapTutorialPopup));
    }

    void March()
    {
        var state = Event.CurrentSimulationState;
        // The cost is asked again after each upgrade, and only spending metal ends the loop.
        while (Wallet.CanAfford(InventoryType.MapMetal, state.GetLocalPlayerUpgradeCost(1)))
            Tap(Map.MapView.Castles[state.LocalPlayerCastle!.Id], "MapPlayerInfoPanel/UpgradeButton");
        var open = Map.MapView.Outposts.Values.Where(outpost => outpost is { IsPinVisible: true, PinState: PinStateType.Usual });
        // The march that takes the least time wins. If no outpost is open, nothing is tapped.
        if (
            state.IsLocalMarchSlotAvailable()
            && open.MinBy(outpost => state.CalcMarchDuration(state.LocalPlayer!.Id, outpost.Node)) is { } nearest
        )
            Tap(nearest, "MarchButton");
    }

    /// <summary>Moves the map to a place, selects the place, and then taps a button.</summary>
    void Tap(NodeView node, string button)
    {
        // A battle or an upgrade can leave another screen in front, so the way back to the map
        // comes before each selection.
        Wayfinder.GoOnUntil(() => Wayfinder.IsOnMap, "The map");
        Map.Visit(node);
        Driver.Tap(button);
    }
}
