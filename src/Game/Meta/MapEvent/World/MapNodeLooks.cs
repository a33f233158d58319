/*
 * Copies the simulation state onto the node views. Show places the view and then branches on its
 * type; a view of a type without a branch gets just its position. Owner gathers what a label needs
 * about a player, and PinOf turns the local player's march to a node into a pin state. No result
 * is kept here, so Show must run again after the state changes.
 */
using Tumbrix.Meta.MapEvent.Server;
using Tumbrix.Meta.MapEvent.Simulation;

namespace Tumbrix.Meta.MapEvent.World;

/// <summary>Decides what each node shows: its owner, its pin, its timer.</summary>
sealed class MapNodeLooks(MapEventSimulationState state, MapPeople people, MapOnlineStatusUpdaterBase onlineStatuses)
{
    /// <summary>
    /// The online status stays null for neutral owners and the local player, which makes the label
    /// hide its dot.
    /// </summary>
    public MapOwner Owner(PlayerData player) =>
        new(
            player,
            people.NameOf(player),
            people.AvatarOf(player),
            people.ColorOf(player),
            player.IsNeutral || player.IsLocalPlayer ? null : onlineStatuses.GetBotOnlineStatus(player.Id)
        );

    public void Show(NodeView view)
    {
        // The position comes first because an outpost's SetOwnerData reads it to tell the citadel
        // from other outposts. A node without a location in the state keeps its old position.
        view.SetGridPosition(state.GetNodeLocation(view.Node) ?? view.PositionOnGrid);
        if (view is CastleHoldingNodeView castle)
            ShowCastle(castle);
        else if (view is OutpostHoldingNodeView outpost)
            ShowOutpost(outpost);
        else if (view is GoldenChestMissionNodeView chest)
            ShowChest(chest);
        else if (view is ResourceMissionNodeView)
            view.SetPinState(PinOf(view, whenOver: PinStateType.Finished));
    }

    PinStateType PinOf(NodeView view, PinStateType whenOver) =>
        state.LocalSlotMarchTo(view.Node) switch
        {
            null => PinStateType.Usual,
            { IsOver: true } => whenOver,
            _ => PinStateType.Unavailable,
        };

    void ShowCastle(CastleHoldingNodeView view)
    {
        if (state.Players.TryGetValue(state.Castles[view.Id].OwnerId, out var owner))
            view.SetOwnerData(Owner(owner));
        else
            view.SetNoOwner();
    }

    void ShowOutpost(OutpostHoldingNodeView view)
    {
        var owner = state.OwnerOf(view.Id);
        var isMyMine = owner.IsLocalPlayer && state.IsOutpostClaimable(view.Id);
        view.SetOwnerData(Owner(owner), state.Outposts[view.Id].Type);
        view.SetPinState(PinOf(view, whenOver: PinStateType.Usual));
        // A march under way keeps the pin visible even if the prediction is a loss. PinState is
        // read here, so SetPinState must come before.
        view.IsPinVisible =
            !owner.IsLocalPlayer
            && (view.PinState == PinStateType.Unavailable || state.GetAttackPrediction(view.Id) != MarchOutcomePrediction.Lose);
        // This repaints the plate that SetOwnerData has just coloured, so it has to follow that
        // call.
        view.IsOpenToAttack = view is { IsPinVisible: true, PinState: PinStateType.Usual };
        view.IsClaimPinVisible = isMyMine && state.CanClaimSpecialOutpost(view.Id);
        view.IsUnderAttack = owner.IsLocalPlayer && state.GetIncomingMarchesToNode(view.Node, botOnly: false).Any();
        // The timer and the claim pin exclude each other; both need a claimable outpost of the
        // local player.
        view.IsTimerVisible = isMyMine && !view.IsClaimPinVisible;
        if (view.IsTimerVisible)
            view.SetTimer(state.GetNextClaimTimerForSpecialOutpost(view.Id));
    }

    void ShowChest(GoldenChestMissionNodeView view)
    {
        // Null and zero both fail this pattern, so such a chest counts as already there.
        if (state.TimeToFullSpawn(view.Id) is { Ticks: > 0 } timeLeft)
        {
            view.ShowComing(timeLeft);
            return;
        }
        view.Show(isThere: true, isFree: state.GoldenChestMissions[view.Id].OwnerId < 0);
        view.SetPinState(
            PinOf(view, state.IsGoldenChestCapturedByLocalPlayer(view.Id) ? PinStateType.Finished : PinStateType.FinishedFail)
        );
    }
}
