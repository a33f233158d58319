/*
 * Lists the store's config and services for injection; the controller of the progressive rewards
 * is bound only under the condition that its config is enabled.
 */
using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Meta.Store;

sealed class StoreBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        Config<StoreDiamondsForAdsConfig>(77),
        New<StoreDiamondsForAdsController>(78),
        New<StoreChestForAdsController>(79),
        New<StoreCoinsForAdsController>(80),
        New<StoreShardsForAdsController>(81),
        New<DiamondPacksManager>(82),
        New<StoreProgressiveRewardsController>(83).When<StoreProgressiveRewardsConfig>(c => c.Enabled),
        New<DailyShardOffers>(380),
    ];
}
