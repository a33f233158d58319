/*
 * Builds the coins shelf, with the free coins button above a grid of three columns. The grid gets
 * one button for each value of StoreCoinsType, in the enum's order, so a new value there adds a
 * button here.
 */
using static Tumbrix.Meta.Store.Screens.ShopWindow;

namespace Tumbrix.Meta.Store.Screens.Sections;

/// <summary>The shop's section with coins, which cost diamonds or a video.</summary>
sealed class CoinsShopSection : ShopSectionView
{
    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    public override ShopSection Section => ShopSection.Coins;
    public override bool IsOffered => remoteConfigsManager.StoreCoinsConfig.Enabled;

    protected override Element Sketch() =>
        Shelf(
            "orange",
            "COINS",
            Insert<StoreFreeCoinsButton>(),
            Space(4),
            Grid(3, [.. Enum.GetValues<StoreCoinsType>().Select(size => Insert<StoreCoinsButton>().Of(size))]).Wide(Width)
        );
}
