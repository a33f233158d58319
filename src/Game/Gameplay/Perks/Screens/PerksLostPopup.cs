/*
 * Sells perks back after a lost level. OnOpening reads the kept perks, and Show turns them into
 * offers, each paired with a card. A successful charge marks its offer as taken, returns the perk
 * and calls Refresh, which updates the cards and their prices. Refresh calls ClosePopup once the
 * allowed number is bought, and the skip button can call it earlier. OnClosing reports the offers
 * and runs the action from the properties.
 */
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.LevelFlow.Hud;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Nesting;

namespace Tumbrix.Gameplay.Perks.Screens;

/// <summary>
/// Lets the player buy some perks back after a lost level. It closes when the player gives up the rest or has bought as many as allowed.
/// </summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class PerksLostPopup : CloseableScreen<PerksLostPopupProperties>
{
    const float CloseDelay = 0.5f;
    /// <summary>
    /// Leaves room for the lost animation, which takes at most 0.15 + 0.28 + 0.12 + 0.09 + 0.22 =
    /// 0.86 s.
    /// </summary>
    const float CloseDelayWithAnimation = 1;

    Label headerHintText = null!;
    Repeat<PerkLostButton> perkButtons = null!;
    Button skipButton = null!;

    [Inject]
    readonly PerksManager perksManager = null!;

    [Inject]
    readonly AnalyticsManager analyticsManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    /// <summary>
    /// Show adds an entry for each offered perk, and Missing relies on finding one.
    /// </summary>
    readonly Dictionary<PerkData, List<PerkData>> dependencies = [];
    /// <summary>
    /// In the same order as the cards, because Refresh pairs the two by position.
    /// </summary>
    List<PerkCostData> offers = [];
    int mostToKeep;
    /// <summary>
    /// True from the moment closing is decided until the next Show.
    /// </summary>
    bool isDone;

    public PerksLostPopup()
    {
        RequiresInventoryAbove = true;
        ActiveHudPanels = InventoryHudType.Diamond | InventoryHudType.Vuvarur;
    }

    public IReadOnlyList<PerkLostButton> Cards => perkButtons.Rows;

    int ClaimedAmount => offers.Count(offer => offer.IsTaken);

    public override Color BackgroundColor => Velvet;

    protected override Element Sketch() =>
        Stack(
            StageLight(),
            Column(
                Title("PERKS_LOST_TITLE").Wide(1000),
                headerHintText = Text().Wide(940),
                Space(90),
                perkButtons = RepeatAcross<PerkLostButton>().Gaps(14),
                Space(30),
                skipButton = Push(Quit, "PERKS_LET_GO").Wide(480).OnTap(ClosePopup)
            )
        );

    public override void Sample()
    {
        var perks = PerkSamples.Offer;
        // The last sample perk needs the first, so the gallery also shows a locked card.
        Show(
            [.. perks.Select(perk => KeyValuePair.Create(perk, new PerkKeeping(Kept: true, perk == perks[^1] ? [perks[0]] : [])))],
            mostToKeep: 3
        );
    }

    /// <summary>The perks on offer are read here, because <see cref="PerksManager"/> forgets them right after this call.</summary>
    protected override void OnOpening()
    {
        // Masks out the LevelScore panel and leaves the other active panels on.
        InventoryHudController.ShowPanels(InventoryHudController.GetActivePanels() & ~InventoryHudType.LevelScore);
        base.OnOpening();
        var held = perksManager.PerksKeeperData ?? [];
        Log.Info($"Saved:\n{string.Join(", ", held.Where(perk => perk.Value.Kept).Select(perk => perk.Key))}");
        Log.Info($"Lost:\n{string.Join(", ", held.Where(perk => !perk.Value.Kept).Select(perk => perk.Key))}");
        Show(
            [.. held.Where(perk => perk.Value.Kept)],
            remoteConfigsManager.PerksLostConfig.GetPerksAmount(perksManager.PerksBeforeDeathCount).PerksToSelect
        );
    }

    protected override void OnClosing()
    {
        base.OnClosing();
        // Covers the offers that were not bought too; each report says whether its perk was taken.
        analyticsManager.OnPerksRegain([.. offers.Select(offer => offer.ToReport(perksManager))]);
        Properties?.OnClose();
    }

    /// <summary>Gives up whatever has not been bought.</summary>
    public void ClosePopup()
    {
        // The skip button and Refresh can both get here, and a second pass would replay the
        // animations and start another closing routine.
        if (isDone)
            return;
        isDone = true;
        skipButton.IsInteractable = false;
        // Locked cards count as lost too. If each card is collected, there is no sound and the
        // shorter delay applies.
        PerkLostButton[] lost = [.. Cards.Where(card => card.State != RewardButtonState.Collected)];
        Array.ForEach(lost, card => card.PlayLostAnimation());
        if (lost.Length > 0)
            AudioManager.PlaySound("PerkLost");
        Start(CloseAfter(lost.Length > 0 ? CloseDelayWithAnimation : CloseDelay));
    }

    void Show(KeyValuePair<PerkData, PerkKeeping>[] offered, int mostToKeep)
    {
        isDone = false;
        // Capped so that the limit can be reached: with 3 allowed and 2 offered, the popup closes
        // after the second purchase.
        this.mostToKeep = Math.Min(mostToKeep, offered.Length);
        offers = [.. offered.Select(perk => new PerkCostData(perk.Key))];
        dependencies.Clear();
        foreach (var (perk, keeping) in offered)
            dependencies[perk] = keeping.Dependencies;

        headerHintText.Say(
            offers.Count switch
            {
                1 => "PERK_LOST_HEADER_HINT_ONE",
                2 => "PERK_LOST_HEADER_HINT_TWO",
                _ => "PERK_LOST_HEADER_HINT_MANY",
            }
        );
        skipButton.IsInteractable = true;
        // Cards have to exist before Refresh, which sets their states and prices.
        perkButtons.Fill(offers, Fill);
        Refresh();
    }

    void Fill(PerkLostButton card, PerkCostData offer, int index)
    {
        card.Named($"Perk{index + 1}").Show(offer.PerkData);
        card.CardTapped = OnPerkClicked;
        card.Charged = OnPerkButtonCharged;
    }

    void Refresh()
    {
        skipButton.Caption.Say(ClaimedAmount == 0 ? "PERKS_LET_GO" : "CONTINUE");
        skipButton.Purpose = ClaimedAmount == 0 ? Quit : Onward;
        foreach (var (card, offer) in Cards.Zip(offers))
        {
            // A charge can still succeed after the player has let go. Its card then turns to
            // collected, but the others get no new price, which would bring lost cards back to
            // life.
            if (offer.IsTaken)
                card.SetState(RewardButtonState.Collected, newPrice: null);
            else if (!isDone)
                Price(card);
        }
        // With no offers the limit is 0, so 0 >= 0 closes the popup as soon as it has been filled.
        if (ClaimedAmount >= mostToKeep)
            ClosePopup();
    }

    void Price(PerkLostButton card)
    {
        // The price follows the number of perks bought so far, not the card, so a purchase can
        // change what the remaining cards cost. Only the first resource of a price is used.
        var price = remoteConfigsManager.PerksLostConfig.Prices.ElementAtOrLast(ClaimedAmount)?.ToSuperNumber().Resources.Take(1).ToArray()
            ?? [];
        // Missing perks come before the price: the card stays locked until they are bought, and
        // the Refresh after each purchase checks again.
        if (Missing(card.PerkData).Count > 0)
            card.SetState(RewardButtonState.Locked, newPrice: null);
        else if (price is [{ Key: InventoryType.Vuvarur }])
            card.OfferVideo();
        else
            card.SetState(RewardButtonState.Diamond, price);
    }

    /// <summary>The perks that have to be bought back before this one. Another perk of the same kind and rarity will do.</summary>
    List<PerkData> Missing(PerkData perk) =>
        [
            .. dependencies[perk]
                .DistinctBy(needed => (needed.Type, needed.Rarity))
                .Where(needed =>
                    !offers.Exists(offer => offer.IsTaken && offer.PerkData.Type == needed.Type && offer.PerkData.Rarity == needed.Rarity)
                ),
        ];

    void OnPerkClicked(PerkButton card)
    {
        // Missing is worked out at the tap, so the bubble leaves out what has been bought since
        // the popup opened.
        if (card.State == RewardButtonState.Locked)
            UIManager
                .Open<PerkDependenciesNestedPopup>(
                    new PerkDependenciesNestedPopupProperties(NestedPopupProperties.At(card, this), Missing(card.PerkData))
                )
                .Forget();
    }

    void OnPerkButtonCharged(PerkLostButton card, ChargeResult result)
    {
        // Drops a failed charge, and one whose offer is already taken or no longer listed, so that
        // a perk isn't handed out twice.
        if (!result.Success || offers.Find(offer => offer.PerkData == card.PerkData) is not { IsTaken: false } bought)
            return;
        bought.IsTaken = true;
        bought.SetCost(result);
        perksManager.TryAddPerks([bought.PerkData]);
        // The perk has been paid for, so it is handed over before this check. Only the sound and
        // the cards need a popup that still exists.
        if (!this.IsAlive())
            return;
        AudioManager.PlaySound("PerkTaken");
        card.SetShineState(false);
        Refresh();
    }

    IEnumerator<Wait> CloseAfter(float seconds)
    {
        yield return Wait.RealSeconds(seconds);
        // Waits for an open or pending dependency bubble to go, because it is anchored to a card
        // of this popup.
        yield return Wait.Until(() => !UIManager.IsOpenPending<PerkDependenciesNestedPopup>());
        UI_Close();
    }
}

/// <summary>Holds the action that runs when <see cref="PerksLostPopup"/> begins to close.</summary>
public sealed class PerksLostPopupProperties(Action onClose) : GameScreenProperties
{
    internal Action OnClose => onClose;
}
