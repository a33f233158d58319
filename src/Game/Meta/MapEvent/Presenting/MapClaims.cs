/*
 * Turns a tap on a finished march's goal or on the player's own outpost into a payout or an
 * information bubble. The simulation supplies the amounts, and MapPayouts flies the icon and
 * records the debt. The change to the map is handed over as a callback, so that it is saved
 * together with that debt. Callers check beforehand that the march is over and that the outpost
 * belongs to the player.
 */
using Tumbrix.Meta.MapEvent.Screens;
using Tumbrix.Meta.MapEvent.Screens.OnNodes;
using Tumbrix.Meta.MapEvent.Simulation;
using Tumbrix.Meta.MapEvent.World;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.MapEvent.Presenting;

/// <summary>Pays out the rewards of finished marches and the yield of the player's mines.</summary>
sealed class MapClaims
{
    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    [Inject]
    readonly AnalyticsManager analyticsManager = null!;

    [Inject]
    readonly RunningMap runningMap = null!;

    [Inject]
    readonly MapPayouts mapPayouts = null!;

    MapEventSimulationState State => runningMap.State;

    /// <param name="from">Where the reward's flight starts.</param>
    public void ShowClaimNode(MarchData march, Vector3 from)
    {
        var node = march.Destination;
        // A claimed node is deleted as its reward takes off, so a second tap during the flight
        // ends here and pays nothing.
        if (node.Type is not (NodeType.Resource or NodeType.GoldenChest) || State.GetNodeLocation(node) is null)
            return;
        audioManager.PlaySound("MapClaim");
        // Read before the flight starts, because the amounts are looked up by node id and the
        // callback deletes the node.
        var (type, amount, placement) = RewardOf(march);
        mapPayouts.Fly(from, type, amount, placement, () => State.TryDeleteNodeAndIncomingMarches(node.Type, node.Id, autoUpdate: true));
        if (node.Type == NodeType.Resource)
            analyticsManager.MapEventMissionComplete(State, isBattleMission: false, amount);
    }

    public void ShowPlayerOutpostInfo(OutpostHoldingNodeView outpost)
    {
        // An outpost that yields nothing to claim shows only its share of the map, with an empty
        // message.
        if (!State.IsOutpostClaimable(outpost.Id))
        {
            ShowBubble(outpost, message: "", onClosed: null);
            return;
        }
        var (type, amount) = State.GetSpecialOutpostClaimRewardAmount(outpost.Id);
        var isDiamonds = type == InventoryType.Diamond;
        if (State.CanClaimSpecialOutpost(outpost.Id))
        {
            var placement = isDiamonds ? ItemPlacement.map_event_diamond_mine : ItemPlacement.map_event_metal_mine;
            // Marking the outpost as claimed happens inside the payout's save, so the next tap
            // finds it waiting and shows the time left.
            mapPayouts.Fly(outpost.PositionWorld, type, amount, placement, () => State.SetSpecialOutpostClaimed(outpost.Id));
            return;
        }
        var wait = State.GetNextClaimTimerForSpecialOutpost(outpost.Id).ToPrettyTimeFormat();
        // Held back for as long as the bubble is open, and released only by the bubble's close
        // callback.
        outpost.IsTimerHeldBack = true;
        ShowBubble(
            outpost,
            Localization.Format(isDiamonds ? "MAP_DIAMOND_CLAIM_INFO" : "MAP_METAL_CLAIM_INFO", amount.ToLine(), wait),
            () => outpost.IsTimerHeldBack = false
        );
    }

    (InventoryType Type, SuperNumber Amount, ItemPlacement Placement) RewardOf(MarchData march)
    {
        if (march.DestinationNodeType == NodeType.Resource)
            return (
                InventoryType.MapMetal,
                State.GetResourceMissionReward(march.DestinationNodeId),
                ItemPlacement.map_event_resources_reward
            );
        // Whether the local player captured the chest decides both the amount and the placement. A
        // march that was sped up but came too late still counts as a fail, because that case is
        // tested first.
        var isFirst = State.IsGoldenChestCapturedByLocalPlayer(march.DestinationNodeId);
        var (type, amount) = State.GetChestReward(isFirst);
        var placement =
            !isFirst ? ItemPlacement.map_event_chest_fail
            : march.IsSpedUp ? ItemPlacement.map_event_chest_speedup
            : ItemPlacement.map_event_chest_win;
        return (type, amount, placement);
    }

    void ShowBubble(NodeView outpost, string message, Action? onClosed)
    {
        var share = MapLeaderboardItem.Percent(runningMap.GetOutpostAreaPercent(outpost.Id));
        uiManager
            .Open<MapOutpostNestedPopup>(
                new MapOutpostNestedPopupProperties(message, share, outpost.CanvasPivot, uiManager.GetScreen<MapPanel>()!, onClosed)
            )
            .Forget();
    }
}
