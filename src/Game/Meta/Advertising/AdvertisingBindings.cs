/*
 * Lists the advertising services for injection; AdsExplainingController depends on a configuration
 * switch, so GameAdsManager holds it as nullable.
 */
using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Meta.Advertising;

sealed class AdvertisingBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        Config<VuvarurConfig>(50),
        New<BannerNoAdsController>(76),
        New<GameAdsManager>(170),
        New<AdsExplainingController>(172).When<AdsConfig>(c => c.ShowAdsExplainingPopup),
    ];
}
