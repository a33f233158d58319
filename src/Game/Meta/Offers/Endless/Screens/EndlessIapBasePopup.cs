/*
 * Shows a ladder with four rows that are used again and again: the current step, two previews and
 * a spare one below. RefreshItems puts the rows in their resting state, starting from the
 * manager's current step. After a claim, OnSlotClaimed starts Swap, which unlocks the second row,
 * slides the rows up, moves the old first row to the end and refreshes them all. Meanwhile
 * WaitForClaim keeps a tap for later and OnUpdate leaves the rows alone. Closing the popup or
 * another claim cuts the sequence short.
 */
using Tumbrix.Meta.Store;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Offers.Endless.Screens;

/// <summary>Shows a ladder of rewards, with the player's current step and the next steps.</summary>
public abstract class EndlessIapBasePopup(string title, string picture) : AbstractBackgroundScreenPopup
{
    const int ShownRows = 3;
    const float RowPitch = 330;
    const float UnlockDelay = 0.2f;
    /// <summary>
    /// Counted from the claim and includes UnlockDelay, so Swap waits 0.2 s and then 0.5 - 0.2 =
    /// 0.3 s. It must not be smaller than UnlockDelay.
    /// </summary>
    const float DelayAfterClaim = 0.5f;
    const float MoveUpSeconds = 0.4f;
    const float ReturnSeconds = 0.3f;
    const float Overshoot = 60;

    /// <summary>
    /// Kept from top to bottom: a row's index is its distance from the current step.
    /// </summary>
    readonly List<EndlessIapSlotItem> slotItems = [];
    Countdown timer = null!;
    LadderTrack track = null!;

    [Inject]
    readonly AnalyticsManager analyticsManager = null!;

    Routine? swappingRoutine;
    EndlessIapSlotItem? nextSlot;
    EndlessIapSlotItem? clickedSlot;

    public abstract EndlessIapBaseManager EndlessIapManager { get; }

    /// <summary>Holds the rewards and messages that float in front of the ladder.</summary>
    internal Element FloatingRewardHolder { get; private set; } = null!;

    protected override Element Sketch() =>
        Stack(
            DriftingBackdrop(),
            Column(
                    Title(title).Wide(740).High(110),
                    Stack(Rays(520), Icon(picture).Sized(646, 361), timer = Countdown().Large().Pin(Anchor.TopLeft, -170, 30)),
                    Text("ENDLESS_HINT").High(100),
                    track = Insert<LadderTrack>(),
                    Stack([.. Enumerable.Range(0, ShownRows + 1).Select(_ => NewRow())]).Sized(1000, RowPitch * ShownRows)
                )
                .Pad()
                .Grow(),
            FloatingRewardHolder = Stack().Cover(),
            CloseButton = IconPush(Quit, "ui/close").OnEscape().Pin(Anchor.TopRight, Sizes.Edge, Sizes.Edge)
        );

    public override void Sample()
    {
        EndlessIapManager.Data.RewardIndex = 2;
        timer.Show(TimeSpan.FromHours(46));
        RefreshItems();
    }

    /// <summary>Fills the rows. The first can be claimed, the next two are only shown, and the fourth waits to slide in.</summary>
    internal void RefreshItems()
    {
        var ladder = EndlessIapManager;
        track.Show(ladder.Config.Slots, ladder.CurrentRewardIndex);
        foreach (var (index, row) in slotItems.Index())
        {
            // Near the top of the ladder some rows have no step and are hidden. With 6 slots and
            // index 4, the first two rows show the last two steps.
            var slot = ladder.Config.Slots.ElementAtOrDefault(ladder.CurrentRewardIndex + index);
            row.IsShown = slot is not null;
            row.Box.Position = PlaceOf(index);
            if (slot is null)
                continue;
            row.Init(slot);
            row.SetClaimable(isOn: index == 0, isEnabled: index < ShownRows);
        }
    }

    internal void OnSlotClaimed()
    {
        // The earlier sequence has to end first, or two routines would move the same rows.
        TryStopSequence();
        if (IsVisible)
            swappingRoutine = Start(Swap());
    }

    /// <summary>Remembers a tap that comes while the rows move up. Returns whether the tapped row is being unlocked.</summary>
    internal bool WaitForClaim(EndlessIapSlotItem slot)
    {
        // A later tap replaces an earlier one, and a tap outside the sequence clears it. Since
        // nextSlot is null except during the unlocking, the result is false at other times.
        clickedSlot = swappingRoutine?.IsRunning == true ? slot : null;
        return slot == nextSlot;
    }

    protected override void OnOpening()
    {
        base.OnOpening();
        RefreshItems();
        timer.BindTimer(EndlessIapManager.EventEndTimer);
        analyticsManager.EndlessRewardsClaimed(EndlessIapManager.GetAnalyticsContextProperties(slot: null, shorten: true));
    }

    protected override void OnClosed()
    {
        timer.UnbindTimer();
        TryStopSequence();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        // A late delivery or another device may move the ladder on.
        if (IsVisible && swappingRoutine?.IsRunning != true && slotItems[0].IsOutdated)
            RefreshItems();
    }

    static Vector2 PlaceOf(int index) => new(0, -index * RowPitch);

    EndlessIapSlotItem NewRow() =>
        Insert<EndlessIapSlotItem>().Sized(1000, RowPitch - Sizes.Gap).Pin(Anchor.Top).Named($"Step{slotItems.Count}").Also(slotItems.Add);

    void TryStopSequence()
    {
        nextSlot = clickedSlot = null;
        // Stopping the routine doesn't stop movements it has already started, so these are ended
        // row by row.
        swappingRoutine?.Stop();
        foreach (var row in slotItems)
            Tween.KillAll(row.Box);
    }

    IEnumerator<Wait> Swap()
    {
        yield return Wait.Seconds(UnlockDelay);
        nextSlot = slotItems[1];
        nextSlot.SetUnlockAnimState();
        yield return Wait.Seconds(DelayAfterClaim - UnlockDelay);
        nextSlot.SetTransitToClaimableAnimState();
        for (int i = 1; i < slotItems.Count; i++)
            MoveUp(slotItems[i].Box, PlaceOf(i - 1));
        // Covers both parts of MoveUp, 0.4 s up and 0.3 s back, so the rows are at rest before
        // they change places in the list.
        yield return Wait.Seconds(MoveUpSeconds + ReturnSeconds);
        // Must come before RefreshItems. The row that slid to the top then keeps its place and
        // receives the current step, while the old first row, which didn't move, is sent to the
        // bottom.
        SwapFirstAndLastSlotsInList();
        RefreshItems();
        HapticsController.PlayEmphasis(0.45f, 0.15f);
        yield return Wait.Seconds(ReturnSeconds);
        // Copied because the field is cleared before the delayed action reads the tap.
        var tapped = clickedSlot;
        nextSlot = clickedSlot = null;
        // The tap is repeated after this routine has ended, because a claim stops the routine.
        Tween.After(0, () => tapped?.RepeatTap()).TiedTo(Object);
    }

    /// <summary>
    /// Goes 60 past the target and then settles back on it.
    /// </summary>
    static void MoveUp(Box row, Vector2 place) =>
        row.MoveTo(place + new Vector2(0, Overshoot), MoveUpSeconds)
            .OnComplete(() => row.MoveTo(place, ReturnSeconds).Ease(Ease.InOutSine));

    void SwapFirstAndLastSlotsInList()
    {
        slotItems.Add(slotItems[0]);
        slotItems.RemoveAt(0);
        foreach (var (index, row) in slotItems.Index())
        {
            Tween.KillAll(row.Box);
            row.Named($"Step{index}");
        }
    }
}
