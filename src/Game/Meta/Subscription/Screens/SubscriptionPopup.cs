/*
 * Shows the membership's benefits and runs its purchase from tap to celebration. OnOpening resets
 * what an earlier purchase changed, fills in the content and listens for product list changes. A
 * tap locks the button and hands a callback to SubscriptionManager; failure unlocks the button for
 * another try, while success swaps the caption, plays the effects and closes the popup after a
 * delay.
 */
using Tumbrix.Gameplay.Boosters;
using Tumbrix.Meta.Rewards.Screens;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Subscription.Screens;

/// <summary>Sells the weekly membership.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
sealed class SubscriptionPopup : AbstractBackgroundScreenPopup
{
    const float CelebrationSeconds = 2;
    const float RowHeight = 250;

    Picture idleRays = null!;
    Picture crown = null!;
    Sparks successSparks = null!;
    RewardRow rewards = null!;
    SubscriptionRewardPreview noAdsPreview = null!;
    Element boosters = null!;
    Button purchaseButton = null!;

    [Inject]
    readonly SubscriptionManager subscriptionManager = null!;

    [Inject]
    readonly BoostersManager boostersManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    protected override Element Sketch() =>
        Stack(
            DriftingBackdrop(),
            Column(
                    Space(),
                    Title("SUBSCRIPTION_TITLE").Wide(760),
                    Stack(idleRays = Rays(700), crown = Icon("offer/crown").Sized(816, 456), successSparks = Sparks()),
                    Benefit(Strong("SUBSCRIPTION_EVERY_DAY").Align(Anchor.Left).Grow(), rewards = Insert<RewardRow>()),
                    Benefit(
                        Icon("ui/no-ads", 116),
                        Strong("PRODUCT_NO_ADS").Align(Anchor.Left).Grow(),
                        noAdsPreview = Insert<SubscriptionRewardPreview>()
                    ),
                    boosters = Benefit(
                        Icon("booster/double-damage", 116),
                        Icon("booster/shield", 116),
                        Text("SUBSCRIPTION_BOOSTERS").Align(Anchor.Left).Grow()
                    ),
                    Space(),
                    purchaseButton = BigPush(Onward, "SUBSCRIPTION_JOIN")
                        .Wide(760)
                        .OnTap(OnPurchaseSubscription)
                        .Also(it => it.Price.Amount.InPoints(64)),
                    Note("SUBSCRIPTION_TEXT_GOOGLE")
                )
                .Pad()
                .Grow(),
            CloseButton = IconPush(Quit, "ui/close").OnEscape().Pin(Anchor.TopRight, Sizes.Edge, Sizes.Edge)
        );

    /// <summary>
    /// Fills in the content without the resets and the signal listener of OnOpening.
    /// </summary>
    public override void Sample() => Show();

    protected override void OnOpening()
    {
        base.OnOpening();
        // A successful purchase leaves the button locked and the rays hidden, so both are restored
        // in case the same popup is opened again.
        purchaseButton.IsInteractable = true;
        idleRays.IsShown = true;
        Show();
        // The price can arrive or change while the popup is already showing, so it is written
        // again on each signal.
        WhileOpen.Add(signalHub.Get<OnIAPProductsListChangedSignal>(), UpdateLocalizedPrice);
    }

    static Picture Benefit(params ReadOnlySpan<Element> parts) => Card("dark", parts).Gaps(16).High(RowHeight);

    void Show()
    {
        rewards.Show(subscriptionManager.GetNewSubscriptionRewards().ToSuperNumber(), this);
        noAdsPreview.SetAsDescription(Localization.GetTranslation("PRELEVEL_STARTER_OFFER_INFO_V2"));
        // Boosters are a benefit of the membership only for a player who can't get them otherwise.
        boosters.IsShown = !boostersManager.CanShowBoosters;
        UpdateLocalizedPrice();
    }

    void UpdateLocalizedPrice()
    {
        // Also replaces the welcome text that a successful purchase leaves on the button.
        purchaseButton.Caption.Say("SUBSCRIPTION_JOIN");
        purchaseButton.PricedPerWeek(subscriptionManager);
    }

    void OnPurchaseSubscription()
    {
        // Locked before the request starts, so that a second tap can't begin another purchase
        // while the first is pending.
        purchaseButton.IsInteractable = false;
        subscriptionManager.OnPurchaseSubscription(OnPurchaseSubscriptionCompleted);
    }

    void OnPurchaseSubscriptionCompleted(bool isSuccess)
    {
        // The answer can come after the popup was closed or destroyed. Nothing here needs updating
        // then, since OnOpening unlocks the button the next time.
        if (!this.IsAlive() || !IsVisible)
            return;
        if (!isSuccess)
        {
            HapticsController.PlayDeny();
            purchaseButton.IsInteractable = true;
            return;
        }
        // The button stays locked from here on, so it can't be tapped again during the two seconds
        // before the popup closes.
        purchaseButton.Caption.Say("SUBSCRIPTION_WELCOME");
        purchaseButton.Price.Hidden();
        idleRays.IsShown = false;
        crown.Bump();
        successSparks.Throw();
        AudioManager.PlaySound("RankUp");
        CloseIn(CelebrationSeconds);
    }
}
