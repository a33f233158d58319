/*
 * Adds a plus to a wallet counter and takes a tap on it to the right place in the store.
 * RefreshPlus works out the plus and whether the counter takes touches, and it runs on Refresh,
 * when the navigation bar shows or hides, and when SetPlusIconState is called. OnButtonClicked
 * first deals with an open map, then leaves the rest to OpenStore. The sealed classes at the end
 * only choose the currency, icon and store section.
 */
using Tumbrix.Meta.Chests.Screens;
using Tumbrix.Meta.MapEvent;
using Tumbrix.Meta.MapEvent.Screens.OnNodes;
using Tumbrix.Meta.Store;
using Tumbrix.Meta.Store.Screens;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Navigation;
using Tumbrix.Ui.Shared.Nesting;
using Tumbrix.Ui.Shared.SideButtons;

namespace Tumbrix.Ui.LevelFlow.Hud.Counters;

/// <summary>A counter that can have a plus, which leads to the store.</summary>
abstract class ShopResourceInventoryView(InventoryType type, InventoryHudType hudType, string icon, ShopSection section)
    : CurrencyWithIconInventoryView(type, hudType, icon)
{
    [Inject]
    readonly StatManager statManager = null!;

    [Inject]
    readonly UISideButtonsController uiSideButtonsController = null!;

    [Inject]
    readonly NestedScreenTracker nestedScreenTracker = null!;

    [Inject]
    readonly MapEventManager? mapEventManager;

    bool isPlusAllowed = true;

    bool ShowPlus => isPlusAllowed && section != ShopSection.None;

    /// <summary>
    /// Coins also need their part of the store to be enabled. For the other sections, a visible
    /// navigation bar is enough.
    /// </summary>
    bool LeadsToStore =>
        UIManager.IsVisible<NavBarPanel>() && (section != ShopSection.Coins || RemoteConfigsManager.StoreCoinsConfig.Enabled);

    protected override Element Sketch() => base.Sketch().Also(_ => Face.OnPlus(OnButtonClicked));

    public void SetPlusIconState(bool canShowPlus)
    {
        // The choice is kept in the field, so later refreshes respect it too.
        isPlusAllowed = canShowPlus;
        RefreshPlus();
    }

    protected override void Listen(Subscriptions subscriptions)
    {
        base.Listen(subscriptions);
        subscriptions.Add(SignalHub.Get<OnNavBarShow>(), RefreshPlus);
        subscriptions.Add(SignalHub.Get<OnNavBarHide>(), RefreshPlus);
    }

    protected override void Refresh()
    {
        base.Refresh();
        RefreshPlus();
    }

    void RefreshPlus()
    {
        // The plus appears from the second game played: with GamesPlayed at 1 it is still hidden.
        Face.IsPlusShown = LeadsToStore && ShowPlus && statManager.GetStat(StatType.GamesPlayed) > 1;
        // In a level, a finger on a counter must still steer the cannon.
        Face.Solid(LeadsToStore);
    }

    void OnButtonClicked()
    {
        nestedScreenTracker.CloseAllNestedScreens();
        // If the map can be left, TryLeaveMap has already chosen the shop tab, and control goes on
        // to OpenStore, which picks the section.
        if (mapEventManager?.IsMapOpened == true && !TryLeaveMap())
            OpenShopPopup();
        else if (ShowPlus)
            OpenStore();
    }

    bool TryLeaveMap()
    {
        // An open popup keeps the player on the map, unless one of these three is visible.
        bool canLeave =
            !UIManager.IsAnyPopupOpened
            || UIManager.IsVisible<MapMessageNestedPopup>()
            || UIManager.IsVisible<MapOutpostNestedPopup>()
            || UIManager.IsVisible<OpenChestPopupNew>();
        if (canLeave)
            UIManager.GetScreen<NavBarPanel>()?.SetTab(NavBarTabType.Shop);
        return canLeave;
    }

    void OpenStore()
    {
        var store = UIManager.GetScreen<StorePanel>() is { IsVisible: true } open ? open : null;
        if (UIManager.IsAnyPopupOpened)
        {
            // Over a popup, the store opens as a popup too. If the store or the chest popup is
            // already visible, nothing more opens.
            if (store is null && !UIManager.IsVisible<OpenChestPopupNew>())
                OpenShopPopup();
        }
        else if (store is not null)
        {
            store.SwitchTab(NavBarTabType.Shop);
            store.SetShopSubSection(section);
        }
        else
        {
            var source = new ShopScreenSource(nameof(StorePanel), GetType().Name);
            UIManager.Open<StorePanel>(new ShopStorePanelProperties(NavBarTabType.Shop, source, section)).Forget();
            uiSideButtonsController.ClosePanel(removeAllButtons: false);
        }
    }

    void OpenShopPopup() =>
        UIManager.Open<ShopInGamePopup>(new ShopInGamePopupProperties(ShopSection.None, instant: false, GetType().Name)).Forget();
}

sealed class CoinsInventoryView()
    : ShopResourceInventoryView(InventoryType.Coin, InventoryHudType.Coin, "currency/coin", ShopSection.Coins);

sealed class DiamondsInventoryView()
    : ShopResourceInventoryView(InventoryType.Diamond, InventoryHudType.Diamond, "currency/diamond", ShopSection.Diamonds);

sealed class VuvarurInventoryView()
    : ShopResourceInventoryView(InventoryType.Vuvarur, InventoryHudType.Vuvarur, "currency/ticket", ShopSection.Vuvarur);

/// <summary>
/// With ShopSection.None, ShowPlus is false whatever SetPlusIconState is given, so this counter has
/// no plus.
/// </summary>
sealed class ExtraLifeInventoryView()
    : ShopResourceInventoryView(InventoryType.ExtraLife, InventoryHudType.ExtraLife, "currency/life", ShopSection.None);
