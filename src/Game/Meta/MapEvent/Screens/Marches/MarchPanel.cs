/*
 * Shows the local player's march slots and turns taps on them into actions. Refresh fills the
 * visible slots from a simulation state, with GetMarchStateType choosing what each shows, and
 * OnUpdate moves the countdowns between refreshes. A tap leads to the node search, the slot
 * purchase, the speed-up bubble or the claim, depending on the slot. Callers name a march by its
 * id, which is looked up among the current items.
 */
using Tumbrix.Meta.MapEvent.Presenting;
using Tumbrix.Meta.MapEvent.Simulation;

namespace Tumbrix.Meta.MapEvent.Screens.Marches;

/// <summary>The row of the player's march slots. The last one may be for sale.</summary>
sealed class MarchPanel : View
{
    Repeat<MarchItem> slots = null!;
    MarchSpeedUpPanel marchSpeedUp = null!;

    [Inject]
    readonly DiContainer diContainer = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly TimeManager timeManager = null!;

    [Inject]
    readonly MapEventSimulationViewController mapEventSimulationViewController = null!;

    [Inject]
    readonly MapClaims mapClaims = null!;

    [Inject]
    readonly MapPurchases mapPurchases = null!;

    /// <summary>
    /// Items whose events are already handled. An item can be filled again by a later Refresh, and
    /// a second subscription would make one tap act twice.
    /// </summary>
    readonly HashSet<MarchItem> hooked = [];

    IReadOnlyList<MarchItem> Items => slots.Rows;

    protected override Element Sketch() =>
        Stack(slots = RepeatAcross<MarchItem>().Gaps(8), marchSpeedUp = Insert<MarchSpeedUpPanel>().Free().Hidden());

    /// <summary>
    /// The first matching arm wins. With 2 slots owned, an empty slot at index 2 is Purchasable,
    /// while an empty one at index 1 falls through to NoActive. The local player must not be null.
    /// </summary>
    public static MarchStateType GetMarchStateType(MapEventSimulationState state, int slotIndex) =>
        state.LocalMarchInSlot(slotIndex) switch
        {
            null when slotIndex >= state.LocalPlayer!.MarchSlotCount => MarchStateType.Purchasable,
            { DestinationNodeType: NodeType.Outpost } => MarchStateType.ActiveAttack,
            { DestinationNodeType: NodeType.Resource } march => march.IsOver
                ? MarchStateType.ClaimableCollect
                : MarchStateType.ActiveCollect,
            { DestinationNodeType: NodeType.GoldenChest, IsOver: false } => MarchStateType.ActiveChest,
            { DestinationNodeType: NodeType.GoldenChest } march => state.IsGoldenChestCapturedByLocalPlayer(march.DestinationNodeId)
                ? MarchStateType.ClaimableChest
                : MarchStateType.ClaimableFailedChest,
            _ => MarchStateType.NoActive,
        };

    public void Refresh(MapEventSimulationState state)
    {
        // Shows one slot more than the player owns, up to the maximum: with a maximum of 4, owning
        // 2 shows 3 slots, and owning 4 shows 4.
        var visible = Math.Min(state.LocalPlayer!.MarchSlotCount + 1, state.Config.MaxMarchSlotCount);
        slots.Fill(Enumerable.Range(0, visible), (item, slot) =>
            Hook(item).SetState(GetMarchStateType(state, slot), state.LocalMarchInSlot(slot))
        );
        // The bubble stays only over a running attack or collection. An id without a slot, such as
        // the initial -1, gives null, which also hides it.
        if (ItemOf(marchSpeedUp.MarchId)?.State is not (MarchStateType.ActiveAttack or MarchStateType.ActiveCollect))
            marchSpeedUp.Hide();
        // SetState has just reset the countdowns, so they are written again now instead of at the
        // next update.
        OnUpdate();
    }

    public void HighlightMarch(int marchId)
    {
        if (ItemOf(marchId) is { } item)
            uiManager.PointAt(item, fromBelow: false);
    }

    public void ShowSpeedUpPanel(int marchId)
    {
        if (ItemOf(marchId) is { } item)
            marchSpeedUp.Show(marchId, over: item);
    }

    public override void Sample() => Refresh(diContainer.Make<SampleMap>().State);

    // The countdowns follow the clock, because the simulation moves only every two seconds.
    protected override void OnUpdate()
    {
        // Takes the controller's current state, since no state is passed in between refreshes.
        var state = mapEventSimulationViewController.SimulationState;
        for (var index = 0; index < Items.Count; index++)
            if (Items[index] is { IsUnderWay: true, March: { } march } item)
                item.SetTimeLeft(state.GetMarchFinishTime(march) - timeManager.DateTime, state.CalcMarchDuration(march));
    }

    /// <summary>
    /// An empty slot yields a null id, which equals no number, so it is passed over.
    /// </summary>
    MarchItem? ItemOf(int marchId) => Items.FirstOrDefault(item => item.March?.Id == marchId);

    MarchItem Hook(MarchItem item)
    {
        if (!hooked.Add(item))
            return item;
        // The count already includes this item, so the first one becomes Slot1.
        item.Named(FormattableString.Invariant($"Slot{hooked.Count}"));
        item.Clicked += () => OnClicked(item);
        // The march is read at the time of the tap, so the handler still fits after the slot gets
        // another march. It isn't null here, because IconClicked is raised only while a march is
        // under way.
        item.IconClicked += () => mapEventSimulationViewController.MoveCameraToMarch(item.March!.Id);
        return item;
    }

    void OnClicked(MarchItem item)
    {
        // The states for empty slots come first, because the later branches read the march. What
        // reaches the last branch is over and can be claimed.
        if (item.State == MarchStateType.NoActive)
            mapEventSimulationViewController.ShowClosestMarchNode();
        else if (item.State == MarchStateType.Purchasable)
            mapPurchases.ShowUnlockMarchSlot();
        else if (item.IsUnderWay)
            ShowSpeedUpPanel(item.March!.Id);
        else
            mapClaims.ShowClaimNode(item.March!, item.Button.Box.WorldCenter);
    }
}
