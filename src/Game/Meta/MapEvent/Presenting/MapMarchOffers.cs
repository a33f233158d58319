/*
 * Offers a march or a battle for a map node and carries it out once the player accepts.
 * ShowMarchStartInfo opens the panel that suits the node and hands it a callback to Go, which
 * checks the node and the energy again and then branches to March or Fight. The two pay at
 * different moments: a march pays after it has been sent, a battle before its level starts. The
 * simulation state is fetched anew at each use, so the checks in Go see the map as it is when the
 * player accepts.
 */
using Tumbrix.Gameplay.Fx.Vibration;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.MapEvent.Screens;
using Tumbrix.Meta.MapEvent.Screens.OnNodes;
using Tumbrix.Meta.MapEvent.Screens.Refills;
using Tumbrix.Meta.MapEvent.Simulation;
using Tumbrix.Meta.MapEvent.World;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.MapEvent.Presenting;

/// <summary>Opens the panel that offers a march or a battle, and takes the energy when the player accepts.</summary>
sealed class MapMarchOffers
{
    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    [Inject]
    readonly HapticsController hapticsController = null!;

    [Inject]
    readonly AnalyticsManager analyticsManager = null!;

    [Inject]
    readonly StartGameplayController startGameplayController = null!;

    [Inject]
    readonly MapEventManager mapEventManager = null!;

    [Inject]
    readonly MapEnergyManager mapEnergyManager = null!;

    [Inject]
    readonly MapEventScreens mapEventScreens = null!;

    MapEventSimulationState State => mapEventManager.CurrentSimulationState;
    MapPanel MapPanel => uiManager.GetScreen<MapPanel>()!;

    public void ShowMarchStartInfo(NodeView view)
    {
        // The pattern also fails on null, so a chest with no waiting time left goes on to the
        // normal panel below.
        if (view is GoldenChestMissionNodeView chest && State.TimeToFullSpawn(view.Id) is { Ticks: > 0 } timeLeft)
        {
            ShowChestIsComing(chest, timeLeft);
            return;
        }
        // The arms are tried from top to bottom, so both mine types must stand before the plain
        // outpost arm, which would match them too. A view type without an arm of its own gets the
        // battle panel.
        WorldEnergyPanelBase panel = view switch
        {
            OutpostHoldingNodeView { OutpostType: OutpostType.DiamondMine } => MapPanel.Open<MapMarchDiamondsStartPanel>(view),
            OutpostHoldingNodeView { OutpostType: OutpostType.MetalMine } => MapPanel.Open<MapMarchMetalsStartPanel>(view),
            OutpostHoldingNodeView => MapPanel.Open<MapMarchStartPanel>(view),
            ResourceMissionNodeView => MapPanel.Open<MapResourcesMarchStartPanel>(view),
            GoldenChestMissionNodeView => MapPanel.Open<MapGoldenChestMarchStartPanel>(view),
            _ => MapPanel.Open<MapBattleStartPanel>(view),
        };
        var node = view.Node;
        panel.Refresh(State, node, () => Go(node, panel));
    }

    void ShowChestIsComing(GoldenChestMissionNodeView chest, TimeSpan timeLeft)
    {
        var message = Localization.Format("MAP_CHEST_TIMER", timeLeft.ToPrettyTimeFormat());
        // The chest's own timer is hidden while the popup shows the same time. The popup's
        // callback brings it back, unless the chest's pin is visible by then.
        chest.IsTimerVisible = false;
        uiManager
            .Open<MapMessageNestedPopup>(
                new MapMessageNestedPopupProperties(message, chest.CanvasPivot, MapPanel, () => chest.IsTimerVisible = !chest.IsPinVisible)
            )
            .Forget();
    }

    void Go(NodeInfo node, WorldEnergyPanelBase panel)
    {
        var price = panel.EnergyPrice;
        panel.Close();
        // The map can change while the panel is open. A node that no longer has a location ends
        // the attempt here, before any energy is taken.
        if (State.GetNodeLocation(node) is null)
            return;
        // Energy equal to the price is enough: with a price of 5, a player with 5 goes on, and one
        // with 4 gets the refill popup.
        if (mapEnergyManager.CurrentEnergy < price)
        {
            hapticsController.PlayDeny();
            audioManager.PlaySound("MapNoEnergy");
            uiManager.Open<MapEnergyRefillPopup>().Forget();
        }
        else if (node.Type == NodeType.Battle)
            Fight(node, price);
        else
            March(node, price);
    }

    void March(NodeInfo node, int price)
    {
        using var oneWrite = playerDataManager.SaveTogether();
        // Energy is spent in the callback and only if the march was sent, so a refused march costs
        // nothing.
        mapEventManager.SendLocalPlayerMarch(node, isSent =>
        {
            if (isSent)
                OnMarchSent(node.Type, price);
        });
    }

    void OnMarchSent(NodeType goal, int price)
    {
        // The goal decides the spending placement and the feedback: outposts get a sound and a
        // toast, resource nodes a pending pin, and other goals just pay.
        var isAttack = goal == NodeType.Outpost;
        mapEnergyManager.SpendEnergy(
            goal,
            price,
            isAttack ? ItemPlacement.map_event_outpost_march : ItemPlacement.map_event_resources_march
        );
        if (isAttack)
        {
            audioManager.PlaySound("MapMarchStart");
            mapEventScreens.Toast("MAP_MARCH_SENT");
        }
        else if (goal == NodeType.Resource)
            MapPanel.MapMissionsPanel.AddPendingResourcesPin();
    }

    void Fight(NodeInfo node, int price)
    {
        // Read before the level starts, so that OnBattleOver can report the gain: 120 before and
        // 150 after gives 30.
        var metalBefore = inventoryManager.Get(InventoryType.MapMetal);
        using (playerDataManager.SaveTogether())
        {
            mapEnergyManager.SpendEnergy(NodeType.Battle, price, ItemPlacement.map_event_battle_mission);
            // The node is removed before the battle begins, so it is gone whatever the result. The
            // callback below ignores its argument for the same reason: the outcome changes nothing
            // here.
            State.TryDeleteNodeAndIncomingMarches(node.Type, node.Id, autoUpdate: true);
        }
        startGameplayController.StartMapBattle(LevelType.MapEvent, _ => OnBattleOver(metalBefore));
    }

    void OnBattleOver(SuperNumber metalBefore)
    {
        // The pin needs an opened map, but the analytics event is sent either way.
        if (mapEventManager.IsMapOpened)
            MapPanel.MapMissionsPanel.AddPendingBattlePin();
        analyticsManager.MapEventMissionComplete(State, isBattleMission: true, inventoryManager.Get(InventoryType.MapMetal) - metalBefore);
    }
}
