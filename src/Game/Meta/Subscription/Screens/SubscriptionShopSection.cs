/*
 * Puts the subscription's banner into the shop as a section of its own. The section is on offer
 * only while the level is above the shop's limit and no subscription is active; Prepare passes on
 * to the banner that Sketch has created.
 */
using Tumbrix.Meta.Store;
using Tumbrix.Meta.Store.Screens;

namespace Tumbrix.Meta.Subscription.Screens;

/// <summary>Offers the membership in the shop to a player who has none.</summary>
sealed class SubscriptionShopSection : ShopSectionView
{
    StoreSubscriptionButton banner = null!;

    [Inject]
    readonly SubscriptionManager subscriptionManager = null!;

    public override ShopSection Section => ShopSection.Subscription;
    public override bool IsOffered => subscriptionManager.CanShowInShop && !subscriptionManager.IsSubscriptionActive;

    protected override Element Sketch() => banner = Insert<StoreSubscriptionButton>().Wide(ShopWindow.Width);

    public override void Prepare() => banner.Prepare();
}
