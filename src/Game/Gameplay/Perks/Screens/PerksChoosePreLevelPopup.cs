/*
 * Deals up to three free perks from its properties and leaves choosing, reporting and closing to
 * PerkChoicePopup. Sketch builds the cards and the claim-all button, OnCreated wires them, and
 * each opening deals anew.
 */
using Tumbrix.Ui.Shared;

namespace Tumbrix.Gameplay.Perks.Screens;

/// <summary>Lets the player choose a perk before the level.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class PerksChoosePreLevelPopup : PerkChoicePopup<PerksChoosePreLevelPopupProperties>, IPreparedAtStart
{
    PerkButton[] perkButtons = [];

    public static bool IsPreparedAtStart => RemoteConfigs.GetItemOrDefault<PerksConfig>().Enabled;

    protected override Element Sketch()
    {
        // The slots are built once. Deal hides those without a perk, so two perks leave Perk3
        // hidden.
        perkButtons = [.. Enumerable.Range(1, 3).Select(place => Insert<PerkButton>().Named($"Perk{place}"))];
        return Stack(
            StageLight(),
            Column(
                Title("PERKS_CHOOSE").Wide(1000),
                Text("PERKS_LAST_A_RUN").Wide(1000),
                Space(90),
                Row(perkButtons).Gaps(14),
                Space(30),
                ClaimAllButton = Insert<PerksClaimAllButton>().Named("ClaimAll")
            )
        );
    }

    public override void Sample() => Show(PerkSamples.Offer);

    protected override void OnCreated()
    {
        base.OnCreated();
        foreach (var card in perkButtons)
        {
            card.CardTapped = tapped => tapped.Press();
            // Added in OnCreated and not in OnOpening, where each opening would add one more
            // handler to the same card.
            card.OnClicked += () => Choose(card);
        }
    }

    protected override void OnOpening()
    {
        base.OnOpening();
        Show(Properties?.PerksData ?? []);
        foreach (var (index, card) in Cards.Index())
            card.Arrive(index * Motions.Stagger);
    }

    void Show(PerkData[] perks)
    {
        ClaimAllButton.SetCanInteract(true);
        // Deal has to come before the loop, because Cards lists only what has been dealt.
        Deal(perkButtons, perks);
        foreach (var card in Cards)
            card.SetState(RewardButtonState.Free);
    }
}

public sealed class PerksChoosePreLevelPopupProperties(PerkData[] perksData) : GameScreenProperties
{
    internal PerkData[] PerksData => perksData;
}
