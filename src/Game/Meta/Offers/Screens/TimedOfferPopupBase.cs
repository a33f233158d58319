/*
 * Lays out an offer popup, fills it from the offer in Properties and carries a purchase through to
 * the claim popup. Opening calls Show, and a tap on the price goes through OnPurchaseClicked to
 * the queue manager, whose answer arrives in OnPurchaseAnswered. That method closes the popup if
 * needed and calls OnPurchaseCompleted after a success. Two separate locks guard the price button:
 * its own IsInteractable during a purchase, and a CanvasGroup during the first moments after
 * opening. Subclasses add to this through TopRows, Prize, Show and OnPurchaseCompleted.
 */
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Offers.Sources;
using Tumbrix.Meta.Rewards.Screens;
using Tumbrix.Meta.Store.Screens;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Navigation;
using Tumbrix.Ui.Shared.Queueing;
using Tumbrix.Ui.Shared.Sequencer;

namespace Tumbrix.Meta.Offers.Screens;

/// <summary>Shows a timed offer and sells it.</summary>
/// <param name="picture">The sprite above the rewards.</param>
public abstract class TimedOfferPopupBase(string title, string colour, string picture)
    : CloseableScreen<TimedOfferBaseProperties>,
        ISkipsPopupQueueFill
{
    OfferHero hero = null!;
    OfferRewardsList rewardsList = null!;
    Countdown timer = null!;
    Button purchaseButton = null!;

    [Inject]
    readonly TimedOffersQueueManager timedOffersQueueManager = null!;

    [Inject]
    readonly TimedOffersScreenManager timedOffersScreenManager = null!;

    [Inject]
    readonly ShardsTimedOffersSourceManager shardsTimedOffersSourceManager = null!;

    [Inject]
    readonly InventoryTypeCollection inventoryTypeCollection = null!;

    readonly MoveTweenClip moveTween = new() { Finish = Vector3.Zero, Duration = Motions.ArriveSeconds };
    /// <summary>
    /// True from the tap until the store's answer. Meanwhile OnOfferRemoved leaves the popup open,
    /// and OnOpened keeps the button off.
    /// </summary>
    bool isBuying;

    /// <summary>
    /// Properties must be set before this is read, either by opening the popup with an offer or by
    /// ShowSample.
    /// </summary>
    protected TimedOfferInfo Offer => Properties!.Offer;

    /// <summary>The sprite on the pedestal; null for none.</summary>
    protected virtual string? Prize => null;
    protected string? ShardSprite => inventoryTypeCollection.GetInfo(Offer.Shard)?.RewardSprite;

    UniTweener OpenTweener =>
        field ??= Object.Add<UniTweener>(tweener =>
            tweener.Groups = [
                [moveTween],
            ]
        );

    /// <summary>
    /// TopRows is called from here, so rows that a subclass stores in fields exist by the time Show
    /// fills them. The price caption stays empty until Show sets it.
    /// </summary>
    protected override Element Sketch() =>
        Stack(
            Closeable(
                Panel(
                        title,
                        hero = Insert<OfferHero>().Picturing(picture),
                        rewardsList = Insert<OfferRewardsList>().BeginningWith(TopRows()),
                        Row(Strong("OFFER_ENDS_IN"), timer = Countdown().Large()).Gaps(16),
                        purchaseButton = BigPush(Onward, "").OnTap(OnPurchaseClicked)
                    )
                    .Gaps(Sizes.Gap)
                    .Dark()
                    .Ribboned(colour)
            )
        );

    /// <summary>What the offer holds besides currencies.</summary>
    protected virtual Element[] TopRows() => [];

    protected override void OnOpening()
    {
        FlyInFromSideButton();
        base.OnOpening();
        // Blocks the button before the popup is visible; OnOpened lifts the block after a delay.
        SetCanBuy(false);
        AudioManager.PlaySound("DialogOpen");
        Show();
        // OnClosing must undo this subscription, or a closed popup would go on reacting to removed
        // offers.
        timedOffersQueueManager.OnActiveOfferRemoved += OnOfferRemoved;
    }

    // The popup may open by itself with its price button where the menu has PLAY, so the button ignores taps at first.
    protected override void OnOpened()
    {
        purchaseButton.IsInteractable = !isBuying;
        Tween.After(Motions.ReactionSeconds, () => SetCanBuy(true)).OnRealTime().TiedTo(Object);
    }

    protected override void OnClosing()
    {
        base.OnClosing();
        timer.UnbindTimer();
        timedOffersQueueManager.OnActiveOfferRemoved -= OnOfferRemoved;
    }

    /// <summary>
    /// An override has to call this too, or the timer, rewards and price stay unset.
    /// </summary>
    protected virtual void Show()
    {
        timer.BindTimer(Offer.Timer);
        rewardsList.SetRewards(Offer.Rewards);
        rewardsList.ScrollToTop();
        hero.ShowValue(Offer.OfferValue);
        hero.ShowPrize(Prize);
        purchaseButton.Caption.Text = TamsekKelto.GetLocalizedProductPrice(Offer.ProductId);
    }

    protected void ShowSample(TimedOfferType type, InventoryType shard = InventoryType.None)
    {
        Properties = OfferSamples.Offer(type, shard);
        Show();
    }

    protected virtual void OnPurchaseCompleted(TimedOfferInfo bought) =>
        UIManager
            .Open<RewardsClaimPopup>(
                new RewardsGenericPopupProperties { Rewards = bought.Rewards, OnClosed = () => GoToItem(bought.Shard) }
            )
            .Forget();

    protected void OpenItem(AItemConfig? item, string? skinId) =>
        UIManager.Open<StorePanel>(new ItemStorePanelProperties(NavBarTabType.Items, item, skinId)).Forget();

    /// <summary>
    /// Runs when the claim popup closes. For an offer without shards it does nothing, so the player
    /// stays where they were.
    /// </summary>
    void GoToItem(InventoryType shardType)
    {
        if (shardType.IsAnyShard())
            OpenItem(shardsTimedOffersSourceManager.ItemOf(shardType), skinId: null);
    }

    /// <summary>
    /// Uses the CanvasGroup and not the button's own flag, so that the end of the delay can't
    /// unlock a button that a purchase has locked.
    /// </summary>
    void SetCanBuy(bool canBuy) => purchaseButton.Ensure<CanvasGroup>().IsInteractable = canBuy;

    void FlyInFromSideButton()
    {
        // Without a side button there is no point to start from, so the popup opens without the
        // flight.
        if (timedOffersScreenManager.GetOfferSideButton(Offer.Type) is not { } button)
            return;
        OpenTweener.Kill();
        OpenTweener.OnRealTime = true;
        // The button's position is converted to the space of the popup's parent, because the tween
        // runs in local coordinates and ends at zero.
        moveTween.Start = Transform.Parent!.PointToLocal(button.Transform.Position);
        OpenTweener.Restart();
    }

    void OnPurchaseClicked()
    {
        // Held in a local, so that the answer concerns the offer that was tapped even if
        // Properties changes in the meantime.
        var offer = Offer;
        // The reward popup must name what was on screen, even if the player's level has changed the rewards by then.
        var shown = offer.Rewards;
        isBuying = true;
        purchaseButton.IsInteractable = false;
        timedOffersQueueManager.PurchaseOffer(offer.Type, offer.Id, isBought =>
        {
            offer.Rewards = shown;
            OnPurchaseAnswered(offer, isBought);
        });
    }

    void OnPurchaseAnswered(TimedOfferInfo offer, bool isBought)
    {
        isBuying = false;
        // The answer can come after the popup has been destroyed, and then the button must not be
        // touched.
        if (this.IsAlive())
            purchaseButton.IsInteractable = true;
        UIManager.Close<RewardSourcesPopupNew>();
        // Removals were ignored during the purchase, so this catches up with them. A failed
        // purchase leaves the popup open while the offer is still active, and closes it if the
        // offer ended meanwhile.
        if (timedOffersQueueManager.GetActiveOfferByType(offer.Type) != offer || isBought)
            UI_Close();
        if (isBought)
            OnPurchaseCompleted(offer);
    }

    void OnOfferRemoved(TimedOfferInfo removed)
    {
        // During a purchase the decision to close is left to OnPurchaseAnswered.
        if (removed.Type == Offer.Type && !isBuying)
            UI_Close();
    }
}
