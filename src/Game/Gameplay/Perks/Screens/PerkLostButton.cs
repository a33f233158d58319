/*
 * Adds two things to a perk card: it passes each charge result on together with the card itself,
 * and it plays a lost animation made of a random pause, a shake, a bounce, the switch to grey and
 * a fade. The animation leaves the card changed, and OnDisable puts it back so that the card can
 * be shown again.
 */
using Tumbrix.Meta.Advertising;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Gameplay.Perks.Screens;

/// <summary>The card of a perk that can be bought back. The card turns grey when the perk is lost for good.</summary>
public sealed class PerkLostButton : PerkButton
{
    const float FadeTime = 0.22f;
    const float LostAlpha = 0.4f;

    Element lostFooter = null!;
    Tween lostSequence;

    public PerkLostButton()
    {
        RvTag = RewardedVideoTag.PerksLostOnDefeat;
        Placement = ItemPlacement.perk_reclaim;
        OnCharged += result => Charged?.Invoke(this, result);
    }

    /// <summary>
    /// A single delegate that is assigned, so refilling a card replaces the handler instead of
    /// adding a second one.
    /// </summary>
    internal Action<PerkLostButton, ChargeResult>? Charged { get; set; }

    protected override Element Sketch() =>
        base.Sketch().With(lostFooter = Sticker("red", Strong("PERK_LOST").Wide(230)).Straddle(Anchor.Bottom, y: 90).Tilted(6).Hidden());

    /// <summary>Disables the button, and plays the animation that turns the card grey.</summary>
    internal void PlayLostAnimation()
    {
        SetState(RewardButtonState.Inactive, newPrice: null);
        Body.Faded(1);
        lostSequence.Kill();
        // The random pause of up to 0.15 s keeps several lost cards from shaking in step.
        lostSequence = Tween
            .Sequence()
            .AppendInterval(Rng.Look.Range(0, 0.15f))
            .Append(Body.Transform.PunchRotation(new(0, 0, 8), 0.28f, vibrato: 12, elasticity: 0.5f))
            .Append(Body.Transform.ScaleTo(1.08f, 0.12f).Ease(Ease.OutBack))
            .Append(Body.Transform.ScaleTo(1, 0.09f).Ease(Ease.InQuad))
            .AppendCallback(TurnGrey)
            .Append(Tween.Value(1, LostAlpha, FadeTime, alpha => Body.Faded(alpha)).Ease(Ease.InQuad))
            .OnRealTime()
            .TiedTo(Object);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        // Killed first, or a running sequence could grey or fade the card again after the reset.
        lostSequence.Kill();
        lostFooter.Hidden().Rest();
        Button.Faded(1);
        Body.Greyed(false).Faded(1).Tilted(0).Rest();
    }

    void TurnGrey()
    {
        Body.Greyed();
        Button.Faded(0);
        lostFooter.Arrive();
    }
}
