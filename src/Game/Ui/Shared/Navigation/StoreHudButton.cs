/*
 * Turns taps on a navigation tab into changes of the store panel and gives subclasses a badge that
 * they can refresh. OnStart attaches OnTapped to the button, so a subclass must have set Button by
 * then, and BadgeComponent before the first Refresh. OnTapped then chooses by the panel's
 * visibility and the tab's type whether to open, switch or close the panel. The badge also steers
 * the store, because a tap reads its visibility to choose the section shown.
 */
using Tumbrix.Gameplay.Fx.Vibration;
using Tumbrix.Meta.Offers.Endless;
using Tumbrix.Meta.PiggyRace;
using Tumbrix.Meta.Store;
using Tumbrix.Meta.Store.Screens;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Ui.Shared.Navigation;

/// <summary>The base class of the tabs in the navigation bar. A tap can open, switch or close the store.</summary>
public abstract class StoreHudButton(NavBarTabType tabType) : LiveView
{
    [Inject]
    protected readonly IUiManager UIManager = null!;

    [Inject]
    protected readonly RemoteConfigsManager RemoteConfigsManager = null!;

    [Inject]
    readonly HapticsController hapticsController = null!;

    [Inject]
    readonly ServerPiggyRaceManager serverPiggyRaceManager = null!;

    [Inject]
    readonly EndlessIapEventsManager endlessIapEventsManager = null!;

    internal NavBarTabType TabType => tabType;
    public Button Button { get; protected set; } = null!;
    public virtual bool CanClick => true;

    protected Badge BadgeComponent { get; set; } = null!;

    /// <summary>
    /// Null means no teasing, and each caller then substitutes its own section: None when the store
    /// opens, Chests when it switches.
    /// </summary>
    ShopSection? TeasedSection =>
        BadgeComponent.IsShown && RemoteConfigsManager.AdsConfig.EnableShopTeaserNoAdsAfterPurchase
            ? ShopSection.NoAdsAnyPurchaseTeasing
            : null;

    public virtual void RefreshBadge() => BadgeComponent.IsShown = false;

    protected override void OnStart() => Button.Tapped += OnTapped;

    protected override void Refresh() => RefreshBadge();

    /// <summary>
    /// Only subscribes; the badge isn't refreshed until a matching item changes.
    /// </summary>
    protected void RefreshBadgeWithWallet(Subscriptions subscriptions) =>
        subscriptions.Add(SignalHub.Get<InventoryChangedSignal>(), OnInventoryChanged);

    void OnInventoryChanged(InventoryType type, SuperNumber before, SuperNumber after)
    {
        if (type == InventoryType.Coin || type.IsCurrencyForItems() || type.IsChestKey())
            RefreshBadge();
    }

    void OnTapped()
    {
        if (!CanClick)
        {
            hapticsController.PlayAction(HapticsActions.UITapLocked);
            return;
        }
        if (UIManager.GetScreen<StorePanel>() is not { IsVisible: true } store)
            OpenStore();
        else if (tabType == NavBarTabType.Battle)
            CloseStore();
        else
            SwitchStore(store);
    }

    /// <summary>
    /// Only Shop and Items open the panel; a tap on another tab while it is hidden opens nothing
    /// here.
    /// </summary>
    void OpenStore()
    {
        var source = new ShopScreenSource(nameof(StorePanel), nameof(NavBarPanel));
        if (tabType == NavBarTabType.Shop)
            UIManager.Open<StorePanel>(new ShopStorePanelProperties(tabType, source, TeasedSection ?? ShopSection.None)).Forget();
        else if (tabType == NavBarTabType.Items)
            UIManager.Open<StorePanel>(new ItemStorePanelProperties(tabType, null, null)).Forget();
    }

    void SwitchStore(StorePanel store)
    {
        store.SwitchTab(tabType);
        // Without a badge, the panel keeps whatever section SwitchTab left.
        if (tabType == NavBarTabType.Shop && BadgeComponent.IsShown)
            store.SetShopSubSection(TeasedSection ?? ShopSection.Chests);
    }

    void CloseStore()
    {
        UIManager.Close<StorePanel>();
        serverPiggyRaceManager.TryShowButton();
        endlessIapEventsManager.UpdateEvent();
    }
}
