/*
 * Sells the starter pack in a popup while a level start or an interstitial waits for it to end.
 * OnOpening fills in the rewards and the price. Closing without a purchase completes the flow in
 * OnClosed; after a purchase, the flow stays open until the claim popup closes or fails to show.
 */
using Tumbrix.Meta.Purchases;
using Tumbrix.Meta.Rewards.Screens;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Offers.Screens;

/// <summary>The starter pack, and what is called when its popup is over.</summary>
public sealed class PreLevelStarterPackPopupProperties : GameScreenProperties
{
    bool isFlowCompleted;

    public int OfferId { get; init; }
    public string ProductId { get; init; } = "";
    public Currencies<SuperNumber> Rewards { get; init; } = new();
    public Action? OnFlowCompleted { get; init; }

    /// <summary>Runs <see cref="OnFlowCompleted"/> at the first call. Further calls do nothing.</summary>
    internal void CompleteFlow()
    {
        if (isFlowCompleted)
            return;
        // Set before the callback runs, so that a call made from inside it does nothing.
        isFlowCompleted = true;
        OnFlowCompleted?.Invoke();
    }
}

/// <summary>
/// Shows the starter pack at the start of a level or before an interstitial. However the popup ends, its <c>OnFlowCompleted</c> is called
/// once.
/// </summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class PreLevelStarterPackPopup : CloseableScreen<PreLevelStarterPackPopupProperties>
{
    OfferRewardsList rewardsList = null!;
    Button purchaseButton = null!;

    [Inject]
    readonly TimedOffersQueueManager timedOffersQueueManager = null!;

    bool isBought;

    protected override Element Sketch() =>
        Stack(
            Closeable(
                Panel(
                        "OFFER_STARTER_TITLE",
                        Insert<OfferHero>(),
                        rewardsList = Insert<OfferRewardsList>().BeginningWith(Insert<NoAdsRow>()),
                        purchaseButton = BigPush(Onward, "").OnTap(OnPurchaseClicked)
                    )
                    .Dark()
            )
        );

    public override void Sample() =>
        Show(new() { ProductId = ProductIds.TimedOfferStarterPackId, Rewards = OfferSamples.Rewards(InventoryType.ShardWeaponDefault) });

    protected override void OnOpening()
    {
        base.OnOpening();
        // Clears what an earlier showing may have left, including a button blocked by a purchase.
        isBought = false;
        purchaseButton.IsInteractable = true;
        Show(Properties!);
    }

    protected override void OnClosed()
    {
        // After a purchase, the claim popup takes over the duty to complete the flow.
        if (!isBought)
            Properties?.CompleteFlow();
    }

    void Show(PreLevelStarterPackPopupProperties offer)
    {
        rewardsList.SetRewards(offer.Rewards);
        purchaseButton.Caption.Text = TamsekKelto.GetLocalizedProductPrice(offer.ProductId);
    }

    void OnPurchaseClicked()
    {
        // Held in a local, so that the answer is matched to the offer that was tapped even if
        // Properties has changed by then.
        var offer = Properties!;
        purchaseButton.IsInteractable = false;
        timedOffersQueueManager.PurchaseOffer(TimedOfferType.StarterPack, offer.OfferId, result =>
        {
            if (this.IsAlive())
                purchaseButton.IsInteractable = true;
            // Runs even if the popup is gone, so a late success still leads to the claim. After a
            // failure, the popup stays open for another try unless the starter pack is no longer
            // on offer.
            if (result)
                OnPurchaseCompleted(offer);
            else if (!timedOffersQueueManager.AnyActiveOfferOfType(TimedOfferType.StarterPack))
                UI_Close();
        });
    }

    void OnPurchaseCompleted(PreLevelStarterPackPopupProperties offer)
    {
        // Must come before UI_Close. Otherwise, OnClosed would complete the flow, and the level or
        // interstitial would start before the rewards are shown.
        isBought = true;
        UI_Close();
        var claim = new RewardsGenericPopupProperties
        {
            Rewards = offer.Rewards,
            OnClosed = offer.CompleteFlow,
            OnFailedToShow = offer.CompleteFlow,
        };
        UIManager.Open<RewardsClaimPopup>(claim).Forget();
    }
}
