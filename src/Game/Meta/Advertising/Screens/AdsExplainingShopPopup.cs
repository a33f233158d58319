/*
 * Builds a panel of fixed texts with a button to continue. It takes no properties and reports no
 * answer, so opening it needs no preparation and closing it has no further effect here.
 */
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Advertising.Screens;

/// <summary>Explains the shop's promise that any purchase ends the adverts.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class AdsExplainingShopPopup : CloseableScreen
{
    protected override Element Sketch() =>
        Stack(
            Closeable(
                Panel(
                    "PRODUCT_NO_ADS",
                    Icon("offer/no-ads").Sized(680, 380),
                    Text("ADS_EXPLAINING_SHOP_TEXT"),
                    Note("PRELEVEL_STARTER_OFFER_INFO_V2"),
                    Closeable(BigPush(Onward, "CONTINUE"))
                )
            )
        );
}
