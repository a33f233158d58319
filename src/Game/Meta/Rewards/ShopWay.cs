using Tumbrix.Meta.Store;
using Tumbrix.Meta.Store.Screens;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Navigation;

namespace Tumbrix.Meta.Rewards;

/// <summary>Opens a section of the shop from anywhere in the menu.</summary>
public static class ShopWay
{
    /// <param name="previousScreen">The screen that is reported as the origin of a purchase in the shop.</param>
    public static void GoToShop(this IUiManager uiManager, ShopSection section, string previousScreen = "")
    {
        var source = new ShopScreenSource(nameof(StorePanel), previousScreen);
        if (uiManager.GetScreen<StorePanel>() is not { IsVisible: true } store)
        {
            uiManager.Open<StorePanel>(new ShopStorePanelProperties(NavBarTabType.Shop, source, section)).Forget();
            return;
        }
        store.SwitchTab(NavBarTabType.Shop);
        store.SetShopSubSection(section);
        store.GetShopTab().ScreenSource = source;
    }
}
