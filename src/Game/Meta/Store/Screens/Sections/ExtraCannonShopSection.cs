/*
 * Shows a banner for the extra cannon while the saved purchase data says that the player doesn't
 * own it. Sketch makes the price button without a product, and OnShow gives it ExtraCannonId, so
 * the button must not be relied on before that.
 */
using Tumbrix.Meta.Purchases;
using static Tumbrix.Meta.Store.Screens.ShopWindow;

namespace Tumbrix.Meta.Store.Screens.Sections;

/// <summary>Offers the extra cannon until it is bought.</summary>
sealed class ExtraCannonShopSection : ShopSectionView
{
    IAPButtonVisual buy = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    public override ShopSection Section => ShopSection.ExtraCannon;
    public override bool IsOffered => !playerDataManager.Get<PurchaseData>().ExtraCannonEveryLevel;

    protected override Element Sketch() =>
        Banner(
            "yellow",
            Icon("pack/extra-cannon").Sized(240, 210),
            Column(Strong("PRODUCT_EXTRA_CANNON"), Note("SHOP_EXTRA_CANNON_TEXT").Outlined().Align(Anchor.Left)),
            buy = ProductButton()
        );

    public override void OnShow() => buy.Init(ProductIds.ExtraCannonId);
}
