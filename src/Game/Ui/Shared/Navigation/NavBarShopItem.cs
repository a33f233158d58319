using Tumbrix.Meta.Store;

namespace Tumbrix.Ui.Shared.Navigation;

/// <summary>The shop's tab, with a badge of its own for free shards.</summary>
public sealed class NavBarShopItem() : NavBarItem(NavBarTabType.Shop, "nav/shop", "NAVBAR_SHOP")
{
    Element freeBadge = null!;

    [Inject]
    readonly TabBadges tabBadges = null!;

    [Inject]
    readonly StoreProgressiveRewardsController? storeProgressiveRewardsController;

    protected override Element Sketch() =>
        base.Sketch().With(freeBadge = Sticker("green", Small("FREE")).Straddle(Anchor.Top, y: -6).Hidden());

    public override void RefreshBadge()
    {
        freeBadge.IsShown = CanClick && tabBadges.HasFreeShards;
        BadgeComponent.IsShown = CanClick && tabBadges.HasShopBadge;
    }

    protected override void OnStart()
    {
        base.OnStart();
        storeProgressiveRewardsController?.Init();
    }

    protected override void Listen(Subscriptions subscriptions)
    {
        RefreshBadgeWithWallet(subscriptions);
        subscriptions.Add(signalHub.Get<StoreDiamondsForAdsAvailabilityChanged>(), RefreshBadge);
        subscriptions.Add(signalHub.Get<StoreChestsForAdsAvailabilityChanged>(), RefreshBadge);
        subscriptions.Add(signalHub.Get<StoreCoinsForAdsAvailabilityChanged>(), RefreshBadge);
        subscriptions.Add(signalHub.Get<StoreShardsForAdsAvailabilityChanged>(), RefreshBadge);
        subscriptions.Add(signalHub.Get<FreeShopShardsRefreshed>(), RefreshBadge);
        storeProgressiveRewardsController?.AvailabilityChanged += RefreshBadge;
        subscriptions.OnClear(() => storeProgressiveRewardsController?.AvailabilityChanged -= RefreshBadge);
    }
}
