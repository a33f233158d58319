using Tumbrix.Meta.Rewards.Screens;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Subscription.Screens;

/// <summary>Sells the weekly membership.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
sealed class SubscriptionPopup : AbstractBackgroundScreenPopup
{
    const float CelebrationSeconds = 2;

    Picture idleRays = null!;
    Picture crown = null!;
    Sparks successSparks = null!;
    RewardRow rewards = null!;
    SubscriptionRewardPreview noAdsPreview = null!;
    Button purchaseButton = null!;

    [Inject]
    readonly SubscriptionManager subscriptionManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    Tween closing;

    protected override Element Sketch() =>
        Stack(
            DriftingBackdrop(),
            Column(
                    Space(),
                    Title("SUBSCRIPTION_TITLE").Wide(760),
                    Stack(idleRays = Rays(700), crown = Icon("offer/crown").Sized(816, 456), successSparks = Sparks()),
                    Tile(Heading("SUBSCRIPTION_EVERY_DAY"), rewards = Insert<RewardRow>()).Pad(28).FullWidth(),
                    Card(
                        "dark",
                        Icon("ui/no-ads", 110),
                        Strong("PRODUCT_NO_ADS"),
                        Space(),
                        noAdsPreview = Insert<SubscriptionRewardPreview>()
                    ),
                    Card("dark", Icon("booster/random", 110), Text("SUBSCRIPTION_BOOSTERS").Align(Anchor.Left).Grow()),
                    Space(),
                    purchaseButton = BigPush(Onward, "SUBSCRIPTION_JOIN").Wide(760).Sounding(null).OnTap(OnPurchaseSubscription),
                    Note("SUBSCRIPTION_TEXT_GOOGLE")
                )
                .Pad()
                .Grow(),
            CloseButton = IconPush(Quit, "ui/close").OnEscape().Pin(Anchor.TopRight, Sizes.Edge, Sizes.Edge)
        );

    public override void Sample() => Show();

    protected override void OnOpening()
    {
        base.OnOpening();
        purchaseButton.IsInteractable = true;
        idleRays.IsShown = true;
        Show();
        signalHub.Get<OnIAPProductsListChangedSignal>().AddListener(UpdateLocalizedPrice);
    }

    protected override void OnClosing()
    {
        base.OnClosing();
        closing.Kill();
        signalHub.Get<OnIAPProductsListChangedSignal>().RemoveListener(UpdateLocalizedPrice);
    }

    void Show()
    {
        rewards.Show(subscriptionManager.GetNewSubscriptionRewards().ToSuperNumber(), this);
        noAdsPreview.SetAsDescription(Localization.GetTranslation("PRELEVEL_STARTER_OFFER_INFO_V2"));
        UpdateLocalizedPrice();
    }

    void UpdateLocalizedPrice()
    {
        if (subscriptionManager.GetPriceForSubscription() is var price && !string.IsNullOrWhiteSpace(price))
            purchaseButton.Caption.Say("SUBSCRIPTION_DAYS", price);
    }

    void OnPurchaseSubscription()
    {
        purchaseButton.IsInteractable = false;
        HapticsController.PlayButtonPress();
        AudioManager.PlaySound("Button");
        subscriptionManager.OnPurchaseSubscription(OnPurchaseSubscriptionCompleted);
    }

    void OnPurchaseSubscriptionCompleted(bool isSuccess)
    {
        if (!this.IsAlive() || !IsVisible)
            return;
        if (!isSuccess)
        {
            HapticsController.PlayDeny();
            purchaseButton.IsInteractable = true;
            return;
        }
        purchaseButton.Caption.Say("SUBSCRIPTION_WELCOME");
        idleRays.IsShown = false;
        crown.Bump();
        successSparks.Throw();
        AudioManager.PlaySound("RankUp");
        closing = Tween.After(CelebrationSeconds, UI_Close).OnRealTime().TiedTo(Object);
    }
}
