using Tumbrix.Meta.Store;

namespace Tumbrix.Ui.Shared.Navigation;

/// <summary>The shop's tab, with a second badge for free shards.</summary>
sealed class NavBarShopItem() : NavBarItem(NavBarTabType.Shop, "nav/shop")
{
    // The badge for free shards is left of the tab's middle, to leave room for the usual badge. Further left, the screen would cut it off.
    const float FreeX = -24;
    static readonly Vector2 FreeSize = new(128, 50);

    Element freeBadge = null!;

    [Inject]
    readonly TabBadges tabBadges = null!;

    [Inject]
    readonly StoreProgressiveRewardsController? storeProgressiveRewardsController;

    protected override Element Sketch() =>
        base.Sketch()
            .With(
                freeBadge = Sticker("green", Small("FREE"))
                    .Pad(12, 2)
                    .Sized(FreeSize.X, FreeSize.Y)
                    .Straddle(Anchor.Top, FreeX, RestingBadge.Y)
                    .Hidden()
            );

    public override void RefreshBadge()
    {
        freeBadge.IsShown = CanClick && tabBadges.HasFreeShards;
        BadgeComponent.IsShown = CanClick && tabBadges.HasShopBadge;
        BadgeComponent.ShowAsVideo(!tabBadges.HasChestKey);
    }

    protected override void PlaceBadges(Vector2 corner)
    {
        base.PlaceBadges(corner);
        freeBadge.Straddle(Anchor.Top, FreeX, corner.Y);
    }

    protected override void OnStart()
    {
        base.OnStart();
        storeProgressiveRewardsController?.Init();
    }

    // At midnight there are new free shards, and the menu may be open then.
    protected override void OnUpdate()
    {
        if (freeBadge.IsShown != (CanClick && tabBadges.HasFreeShards))
            RefreshBadge();
    }

    protected override void Listen(Subscriptions subscriptions)
    {
        RefreshBadgeWithWallet(subscriptions);
        subscriptions.Add(SignalHub.Get<StoreDiamondsForAdsAvailabilityChanged>(), RefreshBadge);
        subscriptions.Add(SignalHub.Get<StoreChestsForAdsAvailabilityChanged>(), RefreshBadge);
        subscriptions.Add(SignalHub.Get<StoreCoinsForAdsAvailabilityChanged>(), RefreshBadge);
        subscriptions.Add(SignalHub.Get<StoreShardsForAdsAvailabilityChanged>(), RefreshBadge);
        subscriptions.Add(SignalHub.Get<FreeShopShardsRefreshed>(), RefreshBadge);
        storeProgressiveRewardsController?.AvailabilityChanged += RefreshBadge;
        subscriptions.OnClear(() => storeProgressiveRewardsController?.AvailabilityChanged -= RefreshBadge);
    }
}
