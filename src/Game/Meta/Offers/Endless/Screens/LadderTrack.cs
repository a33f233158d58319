namespace Tumbrix.Meta.Offers.Endless.Screens;

/// <summary>Shows all steps on a ladder of rewards in one row. Later steps are pale, and the current one has a ring.</summary>
sealed class LadderTrack : View
{
    Label place = null!;
    Repeat<LadderBead> beads = null!;

    protected override Element Sketch() =>
        Pill(place = Strong().Wide(132), beads = RepeatAcross<LadderBead>().Gaps(0).Grow(), Icon("chest/gold", 76))
            .Pad(24, 6, 20, 6)
            .Sized(1000, 84);

    public void Show(EndlessIapSlot[] slots, int current)
    {
        beads.Fill(slots, (bead, slot, index) => bead.Show(slot.UnlockMode, index - current));
        place.Text = FormattableString.Invariant($"{Math.Min(current + 1, slots.Length)}/{slots.Length}");
    }

    public override void Sample() => Show(new EndlessIap1Config().Slots, 2);
}

/// <summary>One step on a <see cref="LadderTrack"/>: a star if it costs money, round otherwise.</summary>
sealed class LadderBead : View
{
    const float AheadAlpha = 0.4f;

    Picture bead = null!;
    Element ring = null!;

    protected override Element Sketch() =>
        Stack(bead = Icon("ui/round-green", 20).Straddle(Anchor.Center), ring = Icon("ui/ring", 32).Straddle(Anchor.Center))
            .High(40)
            .Grow();

    /// <param name="ahead">How many steps the bead is ahead of the player; negative if it is behind.</param>
    public void Show(EnslessIapSlotUnlockMode mode, int ahead)
    {
        bead.Sprite = mode switch
        {
            EnslessIapSlotUnlockMode.Paid => "currency/star",
            EnslessIapSlotUnlockMode.Rv => "ui/round-blue",
            _ => "ui/round-green",
        };
        float size = mode == EnslessIapSlotUnlockMode.Paid ? 24 : 18;
        bead.Sized(size, size).Faded(ahead > 0 ? AheadAlpha : 1);
        ring.IsShown = ahead == 0;
    }
}
