using static Tumbrix.Meta.Store.Screens.ShopWindow;

namespace Tumbrix.Meta.Store.Screens.Sections;

/// <summary>Tickets for real money.</summary>
sealed class VuvarurShopSection : ShopSectionView
{
    const int PackCount = 4;

    VuvarurPackButton[] packs = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    public override ShopSection Section => ShopSection.Vuvarur;
    public override bool IsOffered => remoteConfigsManager.VuvarurConfig.VuvarurEnabled;

    protected override Element Sketch() =>
        Shelf(
            "pink",
            "VUVARUR_HEADER",
            Note("SHOP_TICKETS_TEXT"),
            Space(4),
            Grid(PackCount, packs = [.. Enumerable.Range(0, PackCount).Select(_ => Insert<VuvarurPackButton>())]).Gaps(16).Wide(Width)
        );

    public override void Prepare() => OnShow();

    public override void OnShow()
    {
        var config = remoteConfigsManager.VuvarurConfig;
        foreach (var (index, pack) in new[] { config.VuvarurPack1, config.VuvarurPack2, config.VuvarurPack3, config.VuvarurPack4 }.Index())
            packs[index]
                .Show(
                    index + 1,
                    pack.Key,
                    pack.Value,
                    index == PackCount - 1 && remoteConfigsManager.StoreConfig.ShowVuvarurBestValueBadge
                );
    }
}
