using Tumbrix.Gameplay.Levels;
using Tumbrix.Ui.LevelFlow.Hud;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Gameplay.Perks.Screens;

/// <summary>The base of the popups in which the player chooses perks.</summary>
public abstract class PerkChoicePopup<TProps> : CloseableScreen<TProps>
    where TProps : GameScreenProperties
{
    /// <summary>Leaves time to see which card was taken.</summary>
    const float LingerSeconds = 0.45f;

    [Inject]
    protected readonly PerksManager PerksManager = null!;

    [Inject]
    readonly AnalyticsManager analyticsManager = null!;

    readonly OrderedDictionary<PerkButton, PerkCostData> perksCostData = [];

    protected PerkChoicePopup()
    {
        RequiresInventoryAbove = true;
        ActiveHudPanels = InventoryHudType.Diamond | InventoryHudType.Vuvarur;
    }

    /// <summary>The cards that show a perk.</summary>
    public IReadOnlyList<PerkButton> Cards => perksCostData.Keys;

    public bool HasChosen { get; private set; }

    /// <summary>
    /// The cards have no panel behind them. Without this colour, the text of the screen below would show between the cards.
    /// </summary>
    public override Color BackgroundColor => Velvet;

    protected PerksClaimAllButton ClaimAllButton { get; set; } = null!;

    /// <summary>The price of the last reroll since the popup opened, if there was any.</summary>
    protected int? RerollCost { get; set; }

    protected override void OnCreated() =>
        ClaimAllButton.Claim = () => EquipPerks([.. Cards.Where(card => !perksCostData[card].IsExtraPerk)]);

    protected override void OnOpening()
    {
        base.OnOpening();
        HasChosen = false;
        RerollCost = null;
    }

    protected void Deal(IReadOnlyList<PerkButton> cards, PerkData[] perks, PerkButton? extraCard = null, PerkData? extraPerk = null)
    {
        perksCostData.Clear();
        foreach (var (index, card) in cards.Index())
            Fill(card, perks.ElementAtOrDefault(index), isExtra: false);
        if (extraCard is not null)
            Fill(extraCard, extraPerk, isExtra: true);
    }

    protected void Choose(PerkButton card)
    {
        if (!HasChosen)
            EquipPerks([card]);
    }

    /// <summary>Gives the player a paid perk, even if another card was taken while the video ran.</summary>
    protected void ChoosePaid(PerkButton card, ChargeResult charge)
    {
        perksCostData[card].SetCost(charge);
        EquipPerks([card]);
    }

    protected virtual void OnChosen() { }

    void Fill(PerkButton card, PerkData? perk, bool isExtra)
    {
        card.IsShown = perk is not null;
        if (perk is null)
            return;
        perksCostData[card] = new(perk, isExtra);
        card.Show(perk);
    }

    void EquipPerks(PerkButton[] chosen)
    {
        PerkCostData[] taken = [.. chosen.Select(card => perksCostData[card]).Where(offer => !offer.IsTaken)];
        Array.ForEach(taken, offer => offer.IsTaken = true);
        foreach (var (card, offer) in perksCostData)
        {
            (card as PerkChooseButton)?.FastForwardReroll();
            card.SetState(offer.IsTaken ? RewardButtonState.Collected : RewardButtonState.Inactive, newPrice: null);
        }

        analyticsManager.OnPerksChosen(
            [.. perksCostData.Values.Select(offer => offer.ToReport(PerksManager))],
            RerollCost is not null,
            RerollCost ?? 0
        );
        PerksManager.TryAddPerks([.. taken.Select(offer => offer.PerkData)]);
        AudioManager.PlaySound("PerkTaken");
        ClaimAllButton.SetCanInteract(false);
        if (!HasChosen)
            Start(CloseSoon());
        HasChosen = true;
        OnChosen();
    }

    IEnumerator<Wait> CloseSoon()
    {
        yield return Wait.RealSeconds(LingerSeconds);
        UI_Close();
    }
}
