/*
 * Lays out the free diamonds button and one button per id in DiamondPackIds in a grid of three
 * columns. OnShow then applies the config: it hides or shows the slight pack, places the ultimate
 * pack and redraws the packs.
 */
using Tumbrix.Meta.Purchases;
using static Tumbrix.Meta.Store.Screens.ShopWindow;

namespace Tumbrix.Meta.Store.Screens.Sections;

/// <summary>Offers diamonds for a video and for real money.</summary>
sealed class DiamondsShopSection : ShopSectionView
{
    Element grid = null!;
    Element ownRow = null!;
    StoreDiamondPackButton[] packs = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    public override ShopSection Section => ShopSection.Diamonds;
    public override bool IsOffered => true;

    /// <summary>
    /// This position and the last one below rely on the order of DiamondPackIds, so reordering the
    /// ids would apply the settings to the wrong packs.
    /// </summary>
    StoreDiamondPackButton SlightPack => packs[1];
    StoreDiamondPackButton UltimatePack => packs[^1];

    protected override Element Sketch() =>
        Shelf(
            "cyan",
            "DIAMONDS",
            grid = Grid(3, Insert<FreeDiamondsButton>())
                .With(packs = [.. ProductIds.DiamondPackIds.Select(id => Insert<StoreDiamondPackButton>().Of(id))])
                .Gaps(Sizes.Gap)
                .Wide(Width),
            ownRow = Stack().Even().Wide(Width).Pad(0, 20, 0, 0)
        );

    public override void Prepare() => OnShow();

    public override void OnShow()
    {
        var config = remoteConfigsManager.DiamondsPacksConfig;
        SlightPack.IsShown = config.IsSlightPackEnabled;
        // The separate row is visible just when it holds the ultimate pack. The next step puts the
        // pack there or back into the grid, so the setting can change either way between showings.
        ownRow.IsShown = config.IsUltimateDoubleSize;
        (config.IsUltimateDoubleSize ? ownRow : grid).With(UltimatePack);
        UltimatePack.SetDoubleSize(config.IsUltimateDoubleSize);
        UltimatePack.SetBestValueStatus(remoteConfigsManager.StoreConfig.ShowDiamondsBestValueBadge);
        foreach (var pack in packs)
            pack.Refresh();
    }
}
