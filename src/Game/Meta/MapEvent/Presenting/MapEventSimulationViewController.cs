/*
 * Connects the running simulation to the open map. Bind draws everything once and then listens, so
 * each update of the simulation redraws the view, the castle's pin and the panel, while a change
 * of metal redraws the pin alone. Taps arrive from the view, or from Visit after a camera move,
 * and are handed on to the march offers, the claims or the panel according to the node's type and
 * the player's marches. Unbind ends the listening and must follow each Bind.
 */
using Tumbrix.Meta.MapEvent.Screens;
using Tumbrix.Meta.MapEvent.Screens.OnNodes;
using Tumbrix.Meta.MapEvent.Simulation;
using Tumbrix.Meta.MapEvent.World;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Toasts;

namespace Tumbrix.Meta.MapEvent.Presenting;

/// <summary>Redraws the open map when the simulation changes, and decides what a tap on a node does.</summary>
public sealed class MapEventSimulationViewController
{
    const float GlideSeconds = 0.2f;
    const float QuickGlideSeconds = 0.1f;

    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly MapCameraController mapCameraController = null!;

    [Inject]
    readonly RunningMap runningMap = null!;

    [Inject]
    readonly MapEventScreens mapEventScreens = null!;

    [Inject]
    readonly MapMarchOffers mapMarchOffers = null!;

    [Inject]
    readonly MapClaims mapClaims = null!;

    [Inject]
    readonly MapPurchases mapPurchases = null!;

    [Inject]
    readonly MapOutpostNews mapOutpostNews = null!;

    readonly Subscriptions subscriptions = new();

    public MapEventSimulationState SimulationState => runningMap.State;
    public MapEventView MapView { get; private set; } = null!;
    /// <summary>
    /// Looked up on each use, so the panel has to be open whenever a member that touches it runs.
    /// </summary>
    internal MapPanel MapPanel => uiManager.GetScreen<MapPanel>()!;

    internal void Bind(MapEventView mapView)
    {
        // The view is set before the first redraw, which reads it. That redraw is needed because
        // the events report only later changes.
        MapView = mapView;
        RefreshAll();
        subscriptions.Add(signalHub.Get<InventoryChangedSignal>(), OnInventoryChanged);
        SimulationState.OnUpdated += RefreshAll;
        MapView.NodeClicked += OnNodeViewClicked;
    }

    /// <summary>
    /// Call it while the same simulation is still running and the panel is still open. The state is
    /// read afresh here, so after a switch the handler would stay on the old one.
    /// </summary>
    internal void Unbind()
    {
        subscriptions.Clear();
        SimulationState.OnUpdated -= RefreshAll;
        MapView.NodeClicked -= OnNodeViewClicked;
        MapPanel.IndicatorPanel.StopRefreshing();
    }

    /// <summary>
    /// Jumps there without a glide. The local player must have a castle, and the view must already
    /// have drawn it.
    /// </summary>
    internal void MoveCameraToLocalPlayerCastle() =>
        mapCameraController.MoveToPosition(MapView.Castles[SimulationState.LocalPlayerCastle!.Id].PositionWorld, duration: 0);

    internal void ShowEventPopups(MapEventSimulationStateEvents events) => mapOutpostNews.Tell(events);

    internal void OnNodeViewClicked(NodeView view)
    {
        // The node may have gone while the camera was on its way to it.
        if (MapView.GetNodeView(view.Node) != view)
            return;
        // The order of the cases matters. The player's own outposts are handled before marches are
        // looked up, and battles before the slot check, so a battle can be offered even when each
        // slot is taken. A node with a march on its way shows that march, and only then does a
        // free slot decide between an offer and a hint.
        if (view is CastleHoldingNodeView)
            ShowCastle(view);
        else if (view is OutpostHoldingNodeView outpost && SimulationState.IsLocalPlayerOutpost(view.Id))
            mapClaims.ShowPlayerOutpostInfo(outpost);
        else if (view is BattleMissionNodeView)
            mapMarchOffers.ShowMarchStartInfo(view);
        else if (SimulationState.LocalSlotMarchTo(view.Node) is { } march)
            ShowMarch(march, view);
        else if (SimulationState.IsLocalMarchSlotAvailable())
            mapMarchOffers.ShowMarchStartInfo(view);
        else
            TryShowMarchPanelHint();
    }

    /// <summary>Moves the camera to a node, and then does what a tap on it does.</summary>
    public void Visit(NodeView view)
    {
        // While the camera does not allow clicks the visit is dropped, not queued.
        if (mapCameraController.IsAllowedToClickByCamera)
            mapCameraController.MoveToPosition(view.PositionWorld, GlideSeconds, () => OnNodeViewClicked(view));
    }

    internal void MoveCameraToMarch(int marchId)
    {
        if (MapView.Marches.Items.TryGetValue(marchId, out var march))
            mapCameraController.MoveToPosition(march.PositionWorld, QuickGlideSeconds);
    }

    internal void ShowSpawnedChest(int chestId)
    {
        // The chest must already have a view, or the lookup throws.
        mapCameraController.MoveToPosition(MapView.GoldenChests.Items[chestId].PositionWorld, GlideSeconds);
        mapEventScreens.Toast("MAP_CHEST_SPAWNED_MESSAGE");
    }

    /// <summary>Visits the nearest outpost or resource that the player could march to, or else the nearest battle.</summary>
    internal void ShowClosestMarchNode() =>
        ShowClosest([
            .. MapView.Outposts.Values.Where(outpost => !SimulationState.IsLocalPlayerOutpost(outpost.Id)),
            .. MapView.Resources.Items.Values,
        ]);

    /// <summary>
    /// Outposts are left out here, but a battle is still visited if no resource qualifies.
    /// </summary>
    internal void OnSearchMissionClicked() => ShowClosest(MapView.Resources.Items.Values);

    void ShowClosest(IEnumerable<NodeView> goals)
    {
        var home = SimulationState.LocalPlayerCastle!.Location;
        // Only goals with the usual pin count, while battles are taken whatever their pin. With
        // neither, the missions button is highlighted instead.
        var closest = Nearest(goals.Where(view => view.PinState == PinStateType.Usual)) ?? Nearest(MapView.Battles.Items.Values);
        if (closest is null)
            MapPanel.MapMissionsPanel.HighlightButton();
        else
            Visit(closest);

        // Squared distances rank the same as real ones: 3 and 4 cells away gives 25, which beats 6
        // and 0 with 36. An empty sequence gives null, which lets the caller fall back.
        NodeView? Nearest(IEnumerable<NodeView> views) =>
            views.MinBy(view => MapEventSimulationUtils.SquaredDistance(view.PositionOnGrid, home));
    }

    void RefreshAll()
    {
        // The view is brought up to date first, because the pin and the panel work with its nodes.
        MapView.Refresh(SimulationState, runningMap.OnlineStatusUpdater);
        RefreshCastlePin();
        MapPanel.Refresh(SimulationState, MapView);
    }

    /// <summary>
    /// The pin depends on the player's metal as well as on the simulation, so it is also redrawn
    /// when only the metal changes.
    /// </summary>
    void RefreshCastlePin() => MapView.RefreshLocalCastlePin(SimulationState, inventoryManager.Get(InventoryType.MapMetal));

    void OnInventoryChanged(InventoryType type, SuperNumber previous, SuperNumber current)
    {
        if (type == InventoryType.MapMetal)
            RefreshCastlePin();
    }

    void ShowCastle(NodeView castle)
    {
        if (castle.Id == SimulationState.LocalPlayerCastle!.Id)
            MapPanel.Open<MapPlayerInfoPanel>(castle).RefreshForLocalPlayer(SimulationState, mapPurchases.UpgradeLocalPlayer);
        else
            mapEventScreens.Toast("MAP_CANT_ATTACK_CASTLES");
    }

    void ShowMarch(MarchData march, NodeView goal)
    {
        // An arrived march waits on the map until a tap claims it. One still under way shows its
        // time left and the offer to speed it up.
        if (march.IsOver)
        {
            mapClaims.ShowClaimNode(march, goal.PositionWorld);
            return;
        }
        var timeLeft = TimerUtils.GetTranslationTimer(SimulationState.CalcMarchTimeLeft(march), TimerFormat.TwoFromDayToSecond);
        TinyMessageUtils.ShowTinyMessage(uiManager, $"{Localization.GetTranslation("MAP_MARCH_ARRIVES_IN")}: {timeLeft}");
        MapPanel.MarchPanel.ShowSpeedUpPanel(march.Id);
    }

    void TryShowMarchPanelHint()
    {
        var marches = SimulationState.LocalPlayerSlotMarches;
        // A finished march comes first, since it can be claimed without buying anything. With two
        // busy slots out of a maximum of three, the player is offered another slot. With three out
        // of three, the first march is highlighted and the toast says the slots are full.
        if (marches.Find(march => march.IsOver) is { } waiting)
            MapPanel.MarchPanel.HighlightMarch(waiting.Id);
        else if (SimulationState.LocalPlayer!.MarchSlotCount < SimulationState.Config.MaxMarchSlotCount)
        {
            mapEventScreens.Toast("MAP_NOT_ENOUGH_MARCH_SLOTS");
            mapPurchases.ShowUnlockMarchSlot();
        }
        else if (marches.Count > 0)
        {
            MapPanel.MarchPanel.HighlightMarch(marches[0].Id);
            mapEventScreens.Toast("MAP_MARCH_SLOTS_ARE_FULL");
        }
    }
}
