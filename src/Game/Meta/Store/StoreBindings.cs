using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Meta.Store;

sealed class StoreBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        New<StoreDiamondsForAdsController>(78),
        New<DiamondPacksManager>(82),
    ];
}
