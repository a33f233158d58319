using Tumbrix.Meta.Purchases;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Navigation;
using Tumbrix.Ui.Shared.Toasts;

namespace Tumbrix.Meta.Store.Screens;

/// <summary>Builds the elements that the shop's sections have in common.</summary>
public static class ShopWindow
{
    public const float Width = 1000;
    public const string DiamondIcon = "currency/diamond";

    /// <summary>A section of the shop: a ribbon with the title, and the goods below it.</summary>
    internal static Element Shelf(string colour, string title, params ReadOnlySpan<Element> goods) =>
        Column(Ribbon(colour, Heading(title)).AtLeast(620)).With(goods).Gaps(20).Wide(Width);

    /// <summary>One of several packs in a row: an amount, a picture, and further elements such as a button below them.</summary>
    internal static Picture Pack(string colour, Element amount, Picture picture, params ReadOnlySpan<Element> foot) =>
        Tile(colour, amount, Lit(picture), Space()).With(foot).Gaps(4).Pad(16, 22, 16, 24).FullWidth();

    /// <summary>An offer as wide as the shop: a picture, a description and a button.</summary>
    public static Picture Banner(string colour, Picture picture, Element words, Element button) =>
        Card(colour, Lit(picture), words.Gaps(4).Align(Anchor.Left).Grow(), button).Gaps(20).Wide(Width);

    /// <summary>A button with the store's price of a product. A tap buys the product through the shop that the button stands in.</summary>
    internal static IAPButtonVisual ProductButton() =>
        Insert<IAPButtonVisual>()
            .Also(it => it.OnClicked += button => button.Object.Above<ShopTabContent>()?.OnPurchaseButtonPressed(button));

    internal static Picture BestValue() => Sticker("red", Small("SHOP_BEST_VALUE")).Straddle(Anchor.Top, y: -6).Tilted(3);

    /// <summary>A green check mark with a text. It replaces a button when there is nothing left to get.</summary>
    public static Element Done(string key) => Row(Icon("ui/check-green", 64), Strong(key)).Gaps(6).High(124);

    /// <summary>Says that the player has too few diamonds. In the store screen, the diamond packs also scroll into view.</summary>
    internal static void TellOfMissingDiamonds(this IUiManager uiManager, Element asker)
    {
        if (asker.Object.Above<ShopInGamePopup>() is null && uiManager.GetScreen<StorePanel>() is { IsVisible: true } store)
        {
            store.SwitchTab(NavBarTabType.Shop);
            store.SetShopSubSection(ShopSection.Diamonds);
        }
        TinyMessageUtils.ShowTinyMessage(uiManager, Localization.GetTranslation("NOT_ENOUGH_DIAMONDS"));
    }

    static Element Lit(Picture picture) => Stack(Icon("fx/glow").Cover(-30).Faded(0.7f), picture);
}
