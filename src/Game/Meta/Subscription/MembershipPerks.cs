using Tumbrix.Gameplay.Cannon;
using Tumbrix.Meta.Advertising;

namespace Tumbrix.Meta.Subscription;

/// <summary>Turns adverts off for members, and takes back cannon skins that are marked as a subscription reward.</summary>
sealed class MembershipPerks
{
    const int PlainCannonId = 0;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly CannonManager cannonManager = null!;

    [Inject]
    readonly BannerNoAdsController bannerNoAdsController = null!;

    public void Grant()
    {
        // This comes before the signal, because the signal makes the shop check whether there are still adverts to remove.
        if (!TamsekKelto.IsPremium())
            TamsekKelto.SetPremiumPeriod(true);
        signalHub.Get<SubscriptionRefreshedSignal>().Dispatch();
        bannerNoAdsController.RefreshBanner();
    }

    public void TakeBack()
    {
        TamsekKelto.SetPremiumPeriod(false);
        RemoveSkins();
        bannerNoAdsController.RefreshBanner();
    }

    public void RemoveSkins()
    {
        var cannons = playerDataManager.Get<UnlockedCannonsData>();
        foreach (var skin in cannonManager.GetCannonMetaCollection().Collection.Where(meta => meta.IsSubscriptionReward))
        {
            if (cannons.UnlockedCannonIds.Remove(skin.Id) | cannons.BadgeSeenCannonIds.Remove(skin.Id))
                playerDataManager.Save<UnlockedCannonsData>();
            if (playerDataManager.Get<SkinData>().Get(SkinType.CannonSkin) == skin.Id)
                cannonManager.SelectCannon(PlainCannonId);
        }
        signalHub.Get<SubscriptionRefreshedSignal>().Dispatch();
    }
}
