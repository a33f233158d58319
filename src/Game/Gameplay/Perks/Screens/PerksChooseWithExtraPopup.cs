/*
 * Deals up to three free cards and an optional paid one, and lets them roll before they can be
 * taken. Show sets up an opening; Roll deals and starts the rolls, also for a reroll. Each card
 * reports back through OnRolled, which makes it free or gives it a price. A tap during the roll
 * only hurries the cards. Choosing runs through PerkChoicePopup, which calls OnChosen to shut
 * rerolling and refresh the counter.
 */
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Gameplay.Perks.Screens;

/// <summary>Lets the player choose a perk after a win. Sometimes there is an extra card that isn't free.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class PerksChooseWithExtraPopup : PerkChoicePopup<PerksChooseWithExtraPopupProperties>, IPreparedAtStart
{
    PerkChooseButton[] perkButtons = [];
    PerkChooseButtonExtra extraPerk = null!;
    Label or = null!;
    PerksRerollButton reroll = null!;
    AcquiredPerksCounter acquiredPerks = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    /// <summary>
    /// Before the first roll ends, the time since the last one counts as infinite, so the reaction
    /// check in OnCardTapped can't hold back a tap.
    /// </summary>
    double rolledAt = double.NegativeInfinity;

    public static bool IsPreparedAtStart => RemoteConfigs.GetItemOrDefault<ExtraPerkConfig>().IsEnabled;

    /// <summary>
    /// Evaluated anew on each use, so it reflects the cards that roll at that moment.
    /// </summary>
    IEnumerable<PerkChooseButton> RollingCards => Cards.OfType<PerkChooseButton>().Where(card => card.IsRolling);

    protected override Element Sketch()
    {
        var background = Stack().Cover().Solid().Named("Background").OnTap(FastForward);
        perkButtons = [.. Enumerable.Range(1, 3).Select(place => Insert<PerkChooseButton>().Named($"Perk{place}"))];
        return Stack(
            StageLight(),
            background,
            Column(
                    Title("PERKS_CHOOSE").Wide(1000),
                    acquiredPerks = Insert<AcquiredPerksCounter>(),
                    Space(76),
                    Row(perkButtons).Gaps(14),
                    or = Strong("PERKS_OR"),
                    extraPerk = Insert<PerkChooseButtonExtra>().Named("ExtraPerk"),
                    Space(8),
                    ClaimAllButton = Insert<PerksClaimAllButton>().Named("ClaimAll"),
                    reroll = Insert<PerksRerollButton>()
                )
                .Gaps(18)
                .Pad(0, 110, 0, 0)
        );
    }

    public override void Sample()
    {
        Show(PerkSamples.Offer, PerkSamples.Perk(PerkType.ChainLightningMissile, PerkRarity.Rare));
        FastForward();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        foreach (var card in perkButtons)
        {
            card.CardTapped = OnCardTapped;
            card.OnClicked += () => Choose(card);
        }
        // This handler doesn't call Press, so a tap on the extra card hurries the roll but starts
        // no payment.
        extraPerk.CardTapped = _ => FastForward();
        // A reroll would replace the extra card, so rerolling is disabled while that card's video runs.
        extraPerk.OnClicked += () => reroll.IsInteractable = !extraPerk.IsRewardedVideoState;
        extraPerk.OnCharged += OnExtraPerkCharged;
        reroll.Claim = OnRerollAllPerks;
    }

    protected override void OnOpening()
    {
        base.OnOpening();
        Show(Properties?.PerksData ?? [], Properties?.ExtraPerkData);
    }

    protected override void OnChosen()
    {
        // The base has ended the running rolls by now. Their last OnRolled switches the reroll on,
        // so it has to be switched off after them.
        reroll.IsInteractable = false;
        acquiredPerks.Refresh();
    }

    void Show(PerkData[] perks, PerkData? extra)
    {
        Roll(perks, extra);
        // A single perk hides claim-all even if the manager allows it, and the reroll button then
        // takes its place.
        ClaimAllButton.IsShown = perks.Length > 1 && PerksManager.CanClaimAll;
        ClaimAllButton.SetCanInteract(true);
        reroll.IsShown = !ClaimAllButton.IsShown;
        acquiredPerks.Refresh();
    }

    void Roll(PerkData[] perks, PerkData? extra)
    {
        Deal(perkButtons, perks, extraPerk, extra);
        or.IsShown = extra is not null;
        reroll.IsInteractable = false;
        // The index is given before hidden cards are left out. With two free cards and the extra
        // one, the indexes are 0, 1 and 3, and the rolls take 5, 6 and 8 steps.
        foreach (var (index, card) in perkButtons.Append(extraPerk).Index().Where(place => place.Item.IsShown))
            card.AnimateReroll(extraRolls: index, () => OnRolled(card));
    }

    void OnRolled(PerkChooseButton card)
    {
        rolledAt = Time.RealNow;
        // The card's button now takes the perk, and a double click that began while the card rolled doesn't know which one.
        DoubleClick.IgnoreSecond();
        // The extra card costs diamonds from Rare upwards and a video below that.
        if (card != extraPerk)
            card.SetState(RewardButtonState.Free);
        else if (card.PerkData.Rarity >= PerkRarity.Rare)
            card.SetState(RewardButtonState.Diamond, InventoryType.Diamond, remoteConfigsManager.ExtraPerkConfig.RareDiamondsCost);
        else
            card.OfferVideo();
        // The card that reports here no longer counts as rolling, so the last one to stop enables
        // the reroll.
        reroll.IsInteractable = !RollingCards.Any();
    }

    /// <summary>
    /// ToList fixes the set of cards before the first finish changes which ones are rolling.
    /// </summary>
    void FastForward() => RollingCards.ToList().ForEach(card => card.FastForwardReroll());

    void OnCardTapped(PerkButton card)
    {
        if (RollingCards.Any())
            FastForward();
        // Right after the cards have stopped, nobody has read them: the tap was meant to hurry them.
        else if (Time.RealNow - rolledAt >= Motions.ReactionSeconds)
            card.Press();
    }

    void OnExtraPerkCharged(ChargeResult result)
    {
        // Reached after a failed charge too, so rerolling comes back unless a card has been taken
        // in the meantime.
        reroll.IsInteractable = !HasChosen;
        if (result.Success)
            ChoosePaid(extraPerk, result);
    }

    bool OnRerollAllPerks(int price)
    {
        // Nothing has changed yet when this returns false: the old cards and RerollCost stay.
        if (HasChosen || !PerksManager.TryGetPerksForChoose(out var perks, preLevelPerks: false))
            return false;
        // A null extra is allowed; Roll then hides the extra card and the word above it.
        PerksManager.TryGetExtraPerkForChoose(perks, out var extra);
        PerksManager.KeepChoice(perks, extra);
        // Kept for the analytics report that is sent when a perk is taken.
        RerollCost = price;
        Roll(perks, extra);
        return true;
    }
}

public sealed class PerksChooseWithExtraPopupProperties(PerkData[] perksData, PerkData? extraPerkData) : GameScreenProperties
{
    internal PerkData[] PerksData => perksData;

    internal PerkData? ExtraPerkData => extraPerkData;
}
