/*
 * Hosts the shop page and the items page in one screen and shows at most one of them, as
 * CurrentTab says. Opening the screen, new properties and ChangeStoreTabSignal all lead to
 * SwitchTab, which closes the page that was shown and opens the next. Closing the screen switches
 * back to Battle, so that the next opening runs the page's OnOpened again.
 */
using Tumbrix.Meta.Advertising;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Items.Screens;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Navigation;
using Tumbrix.Ui.Shared.SideButtons;

namespace Tumbrix.Meta.Store.Screens;

/// <summary>The screen with the pages of the shop and the items.</summary>
[OnLayer(ScreenLayer.Panels, order: 50)]
public sealed class StorePanel : GameScreen<BaseStorePanelProperties>
{
    ShopTabContent shopTab = null!;
    ItemsTabContentNew itemsTab = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly BannerNoAdsController bannerNoAdsController = null!;

    [Inject]
    readonly UISideButtonsController uiSideButtonsController = null!;

    /// <summary>
    /// True until the first request of an opening is served, so that the shop jumps to its section
    /// then and scrolls there on later requests.
    /// </summary>
    bool scrollInstant = true;

    internal NavBarTabType CurrentTab { get; private set; } = NavBarTabType.Battle;

    public bool IsPageShown => CurrentTab is NavBarTabType.Shop or NavBarTabType.Items;

    /// <summary>False if the screen was opened at the map's tab.</summary>
    internal bool MoveCamera { get; private set; }

    protected override Element Sketch() =>
        Stack(shopTab = Insert<ShopTabContent>().Cover().Hidden(), itemsTab = Insert<ItemsTabContentNew>().Cover().Hidden());

    public ShopTabContent GetShopTab() => shopTab;

    internal ItemsTabContentNew GetItemsTab() => itemsTab;

    public void SwitchTab(NavBarTabType type)
    {
        // Asking for the tab that is already shown must not run OnOpened a second time.
        if (type == CurrentTab)
            return;
        var previous = ContentOf(CurrentTab);
        // Set before the callbacks, so that code run by OnClosed or OnOpened already sees the new
        // tab.
        CurrentTab = type;
        previous?.Hidden().OnClosed();
        ContentOf(type)?.Hidden(false).OnOpened();
    }

    /// <summary>Does nothing unless the shop is shown.</summary>
    public void SetShopSubSection(ShopSection section)
    {
        if (shopTab.Object.IsActiveInTree)
            shopTab.ScrollTo(section, scrollInstant);
    }

    public void SwitchToItemWithSkin(AItemConfig? item, string? skinId)
    {
        SwitchTab(NavBarTabType.Items);
        itemsTab.SelectItem(item, skinId);
    }

    public void UpdateShopTab() => shopTab.UpdatePanels();

    public override void Sample() => SwitchTab(NavBarTabType.Shop);

    // The pages are prepared behind the splash, so that the player's first tap doesn't wait for them.
    protected override void OnCreated()
    {
        shopTab.Prepare();
        itemsTab.Prepare();
    }

    protected override void OnOpening()
    {
        bannerNoAdsController.TemporaryHideBanner();
        WhileOpen.Add(signalHub.Get<ChangeStoreTabSignal>(), OnChangeStoreTab);
        // Must run before scrollInstant is cleared below, or the first scroll would not be
        // instant.
        ShowWhatWasAskedFor();
        uiSideButtonsController.ClosePanel(removeAllButtons: false);
        scrollInstant = false;
    }

    protected override void OnPropertiesUpdated() => ShowWhatWasAskedFor();

    protected override void OnClosing()
    {
        uiSideButtonsController.OpenPanel();
        scrollInstant = true;
    }

    protected override void OnClosed()
    {
        bannerNoAdsController.CancelTemporaryHideBanner();
        SwitchTab(NavBarTabType.Battle);
    }

    /// <summary>
    /// Null for a tab without a page here, which is why SwitchTab uses null-conditional calls.
    /// </summary>
    StoreTabContent? ContentOf(NavBarTabType type) => Array.Find<StoreTabContent>([shopTab, itemsTab], content => content.TabType == type);

    void ShowWhatWasAskedFor()
    {
        SwitchTab(Properties?.TabType ?? NavBarTabType.Shop);
        MoveCamera = CurrentTab != NavBarTabType.Map;
        // Both the kind of properties and the tab must match; otherwise only the tab is switched.
        // Without properties the shop opens.
        if (Properties is ItemStorePanelProperties { TabType: NavBarTabType.Items } items)
            SwitchToItemWithSkin(items.SelectedItem, items.SelectedItemSkinId);
        else if (Properties is ShopStorePanelProperties { TabType: NavBarTabType.Shop } shop)
        {
            // Works only after SwitchTab, because SetShopSubSection ignores a shop page that isn't
            // active.
            SetShopSubSection(shop.ShopSection);
            shopTab.ScreenSource = shop.ShopScreenSource;
        }
    }

    void OnChangeStoreTab(NavBarTabType tabType, Enum? section)
    {
        SwitchTab(tabType);
        if (section is ShopSection shopSection)
            SetShopSubSection(shopSection);
    }
}
