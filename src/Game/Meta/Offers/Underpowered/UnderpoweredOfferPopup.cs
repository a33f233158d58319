/*
 * Shows the pack's rewards, value and price, and takes the player to the purchase. OnOpening fills
 * the screen from Properties through Show, and a purchase runs through UnderpoweredOffersManager,
 * whose callback either leaves the popup open or replaces it with the rewards popup. The first
 * press on close opens the leave popup instead of closing, and a saved flag lets later presses
 * close at once.
 */
using Tumbrix.Meta.Offers.Screens;
using Tumbrix.Meta.Purchases;
using Tumbrix.Meta.Rewards.Screens;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Offers.Underpowered;

sealed class UnderpoweredOfferPopupProperties : GameScreenProperties
{
    public string ProductId { get; init; } = "";
    public int OfferValue { get; init; } = 200;
    public Currencies<SuperNumber> Rewards { get; init; } = new();
}

/// <summary>
/// Sells a pack to a player whose items are too weak. When the player closes the popup for the first time ever, another popup asks for
/// confirmation.
/// </summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
sealed class UnderpoweredOfferPopup : CloseableScreen<UnderpoweredOfferPopupProperties>
{
    OfferHero hero = null!;
    OfferRewardsList rewardsList = null!;
    Button purchaseButton = null!;

    [Inject]
    readonly UnderpoweredOffersManager underpoweredOffersManager = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    /// <summary>
    /// Blocks both closing and buying while the question is on its way or open, so that neither
    /// happens behind it.
    /// </summary>
    bool IsAsking => UIManager.IsOpenPending<UnderpoweredOfferLeavePopup>();

    protected override Element Sketch() =>
        Stack(
            Closeable(
                Panel(
                        "OFFER_POWER_TITLE",
                        hero = Insert<OfferHero>().Picturing("offer/power"),
                        Text("OFFER_POWER_TEXT"),
                        rewardsList = Insert<OfferRewardsList>(),
                        purchaseButton = BigPush(Onward, "").OnTap(OnPurchaseClicked)
                    )
                    .Dark()
                    .Ribboned("orange")
            )
        );

    public override void Sample()
    {
        // OfferValue isn't set here, so the sample shows the default of 200 rather than the value
        // from the config.
        Properties = new() { ProductId = ProductIds.UnderpoweredOfferId, Rewards = underpoweredOffersManager.GetRewards() };
        Show(Properties);
    }

    protected override void OnOpening()
    {
        base.OnOpening();
        Show(Properties!);
    }

    /// <summary>
    /// Makes the button usable at each opening, whatever state an earlier purchase left it in.
    /// </summary>
    protected override void OnOpened() => purchaseButton.IsInteractable = true;

    protected override void CloseButtonClicked()
    {
        if (IsAsking)
            return;
        var data = playerDataManager.Get<UnderpoweredOffersData>();
        if (data.UnderpoweredOfferLeavePopupShown)
        {
            base.CloseButtonClicked();
            return;
        }
        // The flag is saved before the question opens, so a player who quits while it is on screen
        // isn't asked again.
        using (playerDataManager.SaveTogether())
        {
            data.UnderpoweredOfferLeavePopupShown = true;
            playerDataManager.Save<UnderpoweredOffersData>();
        }
        // Leaving calls UI_Close directly and so doesn't pass through CloseButtonClicked again. No
        // OnStay is given, because staying needs nothing more than closing the question.
        UIManager.Open<UnderpoweredOfferLeavePopup>(new UnderpoweredOfferLeaveProperties { OnLeave = UI_Close }).Forget();
    }

    void Show(UnderpoweredOfferPopupProperties offer)
    {
        rewardsList.SetRewards(offer.Rewards);
        rewardsList.ScrollToTop();
        hero.ShowValue(offer.OfferValue);
        purchaseButton.Caption.Text = TamsekKelto.GetLocalizedProductPrice(offer.ProductId);
    }

    void OnPurchaseClicked()
    {
        // The offer is captured here, so the callback below shows the rewards of this purchase
        // even if Properties has changed by then.
        if (IsAsking || Properties is not { } offer)
            return;
        // Stops a second tap from starting another purchase before the first one has reported
        // back.
        purchaseButton.IsInteractable = false;
        underpoweredOffersManager.PurchaseOffer(offer.ProductId, isBought =>
        {
            // The answer may come after the screen is gone, so the button is touched only while
            // the screen is alive. The rewards don't depend on this check.
            if (this.IsAlive())
                purchaseButton.IsInteractable = true;
            if (isBought)
                OnPurchaseCompleted(offer.Rewards);
        });
    }

    /// <summary>
    /// Only shows the rewards. The manager's ClaimOfferProduct is what adds them to the inventory.
    /// </summary>
    void OnPurchaseCompleted(Currencies<SuperNumber> rewards)
    {
        UI_Close();
        UIManager.Open<RewardsClaimPopup>(new RewardsGenericPopupProperties { Rewards = rewards }).Forget();
    }
}
