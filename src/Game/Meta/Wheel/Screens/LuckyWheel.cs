/*
 * Lays out prizes as sectors of a disc and turns the disc until a given slot is under the flap.
 * SetSlots has to run before PlaySpin, because it creates the sectors and sets the slot count that
 * the spin uses. Two rotations add up: the animator turns the outer wheel, and this class tilts
 * the disc inside it, for the resting position and for the catch-up at the start of a spin. The
 * result is decided by the caller, and the wheel only shows it.
 */
using Tumbrix.Meta.Rewards;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Wheel.Screens;

/// <summary>A wheel with any number of slots, knobs between them, and a flap at the top.</summary>
sealed class LuckyWheel : View
{
    const float RimSize = 920;
    const float KnobRadius = 422;
    const float CatchUpSeconds = 0.5f;

    static readonly Color EvenColor = Color.Hex(0x3FA0FF);
    static readonly Color OddColor = Color.Hex(0xA070FF);
    static readonly Color SecondSpecialColor = Color.Hex(0xFFB43B);

    Element disc = null!;
    Element sectorsContainer = null!;
    Element knobsContainer = null!;
    LuckyWheelSpinAnimator spinAnimator = null!;

    [Inject]
    readonly InventoryTypeCollection inventoryTypeCollection = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    /// <summary>
    /// Grows to the largest slot count so far. Spare sectors and knobs are hidden and used again
    /// later.
    /// </summary>
    readonly List<(LuckyWheelSector Sector, Picture Knob)> slots = [];
    int slotCount;
    /// <summary>
    /// The catch-up turn of the disc. It has to be killed before anything else sets the disc's
    /// tilt.
    /// </summary>
    Tween turn;

    /// <summary>
    /// Already false when the callback of PlaySpin runs, because the animator clears its spin
    /// first.
    /// </summary>
    public bool IsSpinning => spinAnimator.IsSpinning;

    protected override Element Sketch()
    {
        // The sectors lie below the rim and the knobs above it. All three are inside the disc, so
        // they turn together, while the hub and the flap are outside the wheel and stay still.
        var wheel = Stack(disc = Stack(sectorsContainer = Stack(), Icon("wheel/rim", RimSize), knobsContainer = Stack().Cover()));
        var handle = Icon("wheel/flap").Sized(120, 304).Straddle(Anchor.Top, y: -28);
        spinAnimator = Object.Add<LuckyWheelSpinAnimator>(animator =>
        {
            animator.Wheel = wheel.Transform;
            animator.Handle = handle.Transform;
        });
        return Stack(wheel, Icon("wheel/hub", 190), handle);
    }

    /// <param name="onPreview">Called with the tapped slot, and with true if its extra prize was tapped.</param>
    public void SetSlots(IReadOnlyList<SlotReward> rewards, Action<int, bool> onPreview)
    {
        // Clears the outer wheel's angle, so that only the disc's tilt decides what is under the
        // flap.
        spinAnimator.ResetRotation();
        slotCount = rewards.Count;
        while (slots.Count < slotCount)
            slots.Add((Views.Make<LuckyWheelSector>(sectorsContainer.Transform), NewKnob()));

        // With 8 slots, each takes 45 degrees. Math.Max prevents a division by zero when there are
        // no rewards.
        float angle = 360f / Math.Max(1, slotCount);
        // A catch-up turn that is still running would overwrite the tilt set next.
        turn.Kill();
        // The disc is turned by half a slot, so that the middle of the first prize is under the flap.
        disc.Tilted(angle / 2);
        foreach (var (index, (sector, knob)) in slots.Index())
        {
            sector.IsShown = index < slotCount;
            knob.IsShown = index < slotCount;
            if (index >= slotCount)
                continue;
            // Angles here run anticlockwise from the right, so 90 is the top and subtracting goes
            // clockwise. With 8 slots, knob 2 is at 90 - 90 = 0 degrees, on the right, where
            // sector 2 begins after its tilt of -90.
            knob.Box.Position = Vector2.FromAngle(90 - angle * index) * KnobRadius;
            sector.Tilted(-angle * index).SetAngleSize(angle);
            sector.SetColor(ColorOf(rewards, index));
            sector.SetOnPreviewClick(isExtra => onPreview(index, isExtra));
            ShowPrize(sector, rewards[index]);
        }
    }

    public LuckyWheelSector GetSectorForSlot(int index) => slots[index].Sector;

    public void PlaySpin(int resultIndex, Action onFinish)
    {
        // Every spin starts at angle 0. So that the disc doesn't jump there, it turns to 0 while the spin begins.
        float from = disc.Transform.LocalAngle + spinAnimator.Wheel.LocalAngle;
        // The start angle must be read before the animator's PlaySpin, which sets the wheel to 0.
        // Suppose the last of 8-slot spins ended on slot 2: the disc is at 0 and the wheel at
        // -247.5, which DeltaAngle turns into 112.5. The disc starts there and looks unmoved.
        turn.Kill();
        turn = Tween.Value(Mathf.DeltaAngle(0, from), 0, CatchUpSeconds, angle => disc.Tilted(angle)).OnRealTime().TiedTo(Object);
        // The target is reached with the disc at tilt 0, so the catch-up has to end before the
        // wheel stops.
        spinAnimator.PlaySpin(resultIndex, slotCount, () =>
        {
            GetSectorForSlot(resultIndex).PlayWinFx();
            onFinish();
        });
    }

    public void TrySkipAnimation() => spinAnimator.SkipSpin();

    /// <summary>
    /// The callback of PlaySpin is not called, so the caller has to finish the spin's work itself.
    /// </summary>
    public void Stop() => spinAnimator.ResetRotation();

    public override void Sample() =>
        SetSlots(
            [
                new(InventoryType.None, 0, IsFreeRevive: true),
                new(InventoryType.Coin, 1500, IsFreeRevive: false),
                new(InventoryType.BoosterShield, 1, IsFreeRevive: false),
                new(InventoryType.Diamond, 5, IsFreeRevive: false),
                new(InventoryType.Coin, 250, IsFreeRevive: true),
                new(InventoryType.Diamond, 10, IsFreeRevive: false),
            ],
            (_, _) => { }
        );

    /// <summary>A slot with a revive is golden, and darker if the slot before it has a revive too.</summary>
    static Color ColorOf(IReadOnlyList<SlotReward> rewards, int index) =>
        !rewards[index].IsFreeRevive ? (index % 2 == 0 ? EvenColor : OddColor)
        : index > 0 && rewards[index - 1].IsFreeRevive ? SecondSpecialColor
        : Yellow;

    Picture NewKnob()
    {
        var knob = Icon("wheel/knob", 56);
        knobsContainer.With(knob);
        return knob.Straddle(Anchor.Center);
    }

    string? SpriteOf(InventoryType type) => inventoryTypeCollection.GetInfo(type)?.RewardSprite;

    /// <summary>
    /// With a revive, the life takes the main place and the currency moves to the small extra row.
    /// The extra row is hidden if there is no revive or the currency has no sprite.
    /// </summary>
    void ShowPrize(LuckyWheelSector sector, SlotReward reward)
    {
        string amount = RewardTexts.Amount(reward.Type, reward.Amount);
        if (!reward.IsFreeRevive)
            sector.SetPrize(SpriteOf(reward.Type) ?? "", amount);
        else
            sector.SetPrize(SpriteOf(InventoryType.ExtraLife) ?? "", remoteConfigsManager.BridgeDefenceConfig.IsEnabled ? "HP" : "x1");
        sector.SetExtra(reward.IsFreeRevive ? SpriteOf(reward.Type) : null, amount);
    }
}
