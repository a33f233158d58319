namespace Tumbrix.Meta.Offers.Endless.Screens;

/// <summary>The whole ladder at a glance: a bead for each step, green where it is free, and the player's place.</summary>
sealed class LadderTrack : View
{
    Repeat<LadderBead> beads = null!;
    Label place = null!;

    protected override Element Sketch() => Pill(beads = RepeatAcross<LadderBead>().Gaps(3), Space(), place = Strong()).Sized(1000, 84);

    public void Show(EndlessIapSlot[] slots, int current)
    {
        beads.Fill(slots, (bead, slot, index) => bead.Show(slot.UnlockMode, index - current));
        place.Text = FormattableString.Invariant($"{Math.Min(current + 1, slots.Length)}/{slots.Length}");
    }

    public override void Sample() => Show(new EndlessIap1Config().Slots, 1);
}

/// <summary>One step on a <see cref="LadderTrack"/>: round where it is free, a star where it costs.</summary>
sealed class LadderBead : View
{
    Picture bead = null!;

    protected override Element Sketch() => Stack(bead = Icon("ui/round-green", 24).Straddle(Anchor.Center)).Sized(23, 40);

    /// <param name="ahead">How many steps it lies before the player; negative behind him.</param>
    public void Show(EnslessIapSlotUnlockMode mode, int ahead)
    {
        bead.Sprite = mode switch
        {
            EnslessIapSlotUnlockMode.Paid => "currency/star",
            EnslessIapSlotUnlockMode.Rv => "ui/round-blue",
            _ => "ui/round-green",
        };
        float size =
            ahead == 0 ? 42
            : mode == EnslessIapSlotUnlockMode.Paid ? 32
            : 22;
        bead.Sized(size, size).Greyed(ahead < 0).Faded(ahead < 0 ? 0.4f : 1);
    }
}
