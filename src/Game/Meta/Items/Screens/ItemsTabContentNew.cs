/*
 * Runs the store's item page. A tap in a grid arrives in OnItemSelected, which stores the entry,
 * opens the tab bar and picks the first sheet; taps on the tabs go through OnTabSelected to the
 * same ShowSheet. At most one sheet is current, and it takes the place of the navigation bar until
 * CloseSheet brings that bar back. Signals heard while the page is open mostly just mark the grids
 * as stale, and OnLateUpdate redraws them. OnOpened and OnClosed must pair up, since the first
 * adds the subscriptions and the second clears them.
 */
using Tumbrix.Meta.Items.Screens.Sheets;
using Tumbrix.Meta.Skins.Screens;
using Tumbrix.Meta.Store.Screens;
using Tumbrix.Meta.Upgrades;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Navigation;

namespace Tumbrix.Meta.Items.Screens;

/// <summary>The store's page of items: a chest, a grid for each kind, and over them the sheets of the item that was tapped.</summary>
public sealed class ItemsTabContentNew : StoreTabContent
{
    const float HudHeight = 150;
    const float NavBarHeight = 180;

    Scroll list = null!;
    ChestSection chestSection = null!;
    ItemToggleSection[] grids = null!;
    ItemLevelUpgradeSectionNew levelSheet = null!;
    ItemTierUpgradeSectionNew tierSheet = null!;
    ItemSkinSection skinSheet = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly UpgradeManager upgradeManager = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly ItemsManager itemsManager = null!;

    [Inject]
    readonly DataServerManager dataServerManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    readonly Subscriptions subscriptions = new();
    /// <summary>
    /// The item tapped last. It is kept when its sheet closes, and is null only until the first
    /// tap.
    /// </summary>
    ItemEntry? selected;
    /// <summary>
    /// Null until an item has been selected, and kept after the bar is closed; callers therefore
    /// test for null, not for visibility.
    /// </summary>
    ItemsBarPanel? bar;
    bool areGridsStale;

    public override NavBarTabType TabType => NavBarTabType.Items;

    /// <summary>The open sheet; null while only the grids are shown.</summary>
    internal ItemSubTabSectionBase? Sheet { get; private set; }

    protected override Element Sketch()
    {
        // The grids appear on the page in this order.
        ItemType[] kinds = [ItemType.Weapon, ItemType.Ability, ItemType.Ultimate, ItemType.Drone, ItemType.Defence];
        grids = [.. kinds.Select(kind => Insert<ItemToggleSection>().Of(kind).Also(it => it.OnItemSelected += OnItemSelected))];
        return Stack(
            Backdrop(),
            Stack(list = Scroll([chestSection = Insert<ChestSection>(), .. grids]).Gaps(36).Pad(Sizes.Edge, 36, Sizes.Edge, 80).Grow())
                .Cover()
                .Pad(0, HudHeight, 0, NavBarHeight),
            Surface("ui/card-dark").Sized(Screen.Width + 80, HudHeight + 60).Pin(Anchor.Top, y: -50).Solid(),
            levelSheet = Sheeted<ItemLevelUpgradeSectionNew>(),
            tierSheet = Sheeted<ItemTierUpgradeSectionNew>(),
            skinSheet = Sheeted<ItemSkinSection>()
        );

        // The sheets start hidden and lie over the grids. A sheet that is dismissed from within
        // reports back here, so that the bars are swapped as well.
        T Sheeted<T>()
            where T : ItemSubTabSectionBase, new() => Insert<T>().Cover().Hidden().Also(it => it.OnDismissed += CloseSheet);
    }

    public override void Prepare()
    {
        foreach (var grid in grids)
            grid.Fill();
    }

    public override void OnOpened()
    {
        chestSection.IsShown = remoteConfigsManager.UIConfig.ChestSectionEnabled;
        foreach (var grid in grids)
            grid.OnOpened();
        signalHub.Get<ChangeStoreTabSignal>().Dispatch(NavBarTabType.Items, null);
        subscriptions.Add(signalHub.Get<InventoryChangedSignal>(), OnInventoryChanged);
        // The grids alone depend on this, so a flag will do. Unlocking or raising a tier can also
        // change which tabs are allowed, so those signals go to OnItemsChanged.
        subscriptions.Add(signalHub.Get<UpgradedSignal>(), (_, _, _) => areGridsStale = true);
        subscriptions.Add(signalHub.Get<UpgradedItem>(), _ => OnItemsChanged());
        subscriptions.Add(signalHub.Get<ItemUnlockedSignal>(), (_, _) => OnItemsChanged());
        subscriptions.Add(signalHub.Get<ChangeCurrentItem>(), _ => areGridsStale = true);
        subscriptions.Add(signalHub.Get<ItemSkinEquippedSignal>(), (_, _) => areGridsStale = true);

        // The navigation bar and the sheet's tabs share one place, so the sheet closes when the navigation bar opens.
        subscriptions.Add(signalHub.Get<OnNavBarShow>(), CloseSheet);
        dataServerManager.OnMergeCompleted += OnCloudMerged;
        // This is a plain event and not a signal, so its removal is hooked to Clear; one call then
        // drops all that OnOpened added.
        subscriptions.OnClear(() => dataServerManager.OnMergeCompleted -= OnCloudMerged);
    }

    public override void OnClosed()
    {
        // Cleared first, because CloseSheet opens the navigation bar, and the page should no
        // longer react to that.
        subscriptions.Clear();
        CloseSheet();
        foreach (var sheet in (ItemSubTabSectionBase[])[levelSheet, tierSheet, skinSheet])
            sheet.Vanish();
        foreach (var grid in grids)
            grid.OnClosed();
    }

    /// <param name="skinId">Set this to open a weapon's skins.</param>
    public void SelectItem(AItemConfig? item, string? skinId)
    {
        // Without the skins setting, a request for a skin does nothing at all; the item isn't
        // selected either.
        if (skinId is not null && !remoteConfigsManager.UIConfig.SkinTabEnabled)
            return;
        // The query is lazy, so it stops at the first grid that has the item. Selecting there
        // raises OnItemSelected, so by the next lines selected and bar are set and a first sheet
        // is already showing.
        if (grids.Select(grid => grid.SelectItem(item)).FirstOrDefault(toggle => toggle is not null) is not { } found)
            return;
        list.Reveal(found);
        // Replaces the sheet that the selection has just opened. For another kind, or a weapon not
        // yet owned, that first sheet stays.
        if (skinId is not null && selected is { Kind: ItemType.Weapon, IsOwned: true })
            ShowSheet(ItemsBarPanel.SkinsTab, immediate: true);
    }

    // A purchase changes the wallet and the item in several steps; the grids are refreshed once, after all of them.
    protected override void OnLateUpdate()
    {
        if (!areGridsStale)
            return;
        areGridsStale = false;
        foreach (var grid in grids)
            grid.UpdateUI();
    }

    /// <summary>
    /// Covers a page that is destroyed while still open, when OnClosed may not have run.
    /// </summary>
    protected override void OnDestroy() => subscriptions.Clear();

    void OnItemSelected(ItemEntry entry)
    {
        selected = entry;
        // Removed before it is added again below; otherwise each further tap on an item would add
        // a handler, and one change of tab would show the sheet several times.
        bar?.OnTabSelected -= OnTabSelected;
        bar = uiManager.OpenSync<ItemsBarPanel>();
        if (bar is null)
            return;
        bar.OnTabSelected += OnTabSelected;
        bar.UpdateToggle(entry);
        // For example, an owned weapon that lacks shards for its next tier opens on power if the
        // coins cover a level. A locked item below the top tier opens on tiers, where it can be
        // unlocked.
        ShowSheet(OpensOnPower(entry) ? ItemsBarPanel.LevelUpgradeTab : ItemsBarPanel.TierUpgradeTab, immediate: false);
    }

    /// <summary>The power sheet opens first if no tier is left, or if the player can afford a power level but no tier.</summary>
    bool OpensOnPower(ItemEntry entry) =>
        entry.IsAtTopTier
        || (
            entry.IsOwned
            && entry.UpgradeType != UpgradeType.None
            && !itemsManager.CanBuyTierUpgrade(entry.Config, entry.Item)
            && inventoryManager.CanAfford(InventoryType.Coin, upgradeManager.GetUpgradeCost(entry.UpgradeType))
        );

    void OnTabSelected(string previous, string next) => ShowSheet(next, immediate: false);

    void ShowSheet(string tabId, bool immediate)
    {
        if (selected is null || bar is null)
            return;
        ItemSubTabSectionBase next = tabId switch
        {
            ItemsBarPanel.LevelUpgradeTab => levelSheet,
            ItemsBarPanel.TierUpgradeTab => tierSheet,
            _ => skinSheet,
        };
        // Set silently, because a raised OnTabSelected would lead straight back into this method.
        bar.SetBarTab(tabId, immediate, silent: true);
        // The same sheet may be asked for again with another item; it then stays up and Show fills
        // it anew.
        if (Sheet != next)
            Sheet?.Hide();
        Sheet = next;
        uiManager.Close<NavBarPanel>(skipTransition: true);
        next.Show(selected);
    }

    void CloseSheet()
    {
        if (Sheet is not { } sheet)
            return;
        // Emptied before anything else happens. Hiding the sheet or opening the navigation bar can
        // call this method again, and the second call must end at the check above.
        Sheet = null;
        sheet.Hide();
        bar?.OnTabSelected -= OnTabSelected;
        uiManager.Close<ItemsBarPanel>(skipTransition: true);
        uiManager.Open<NavBarPanel>(skipTransition: true).Forget();
    }

    /// <summary>
    /// The |= keeps a mark set earlier in the frame, which a change in some unrelated currency
    /// would otherwise wipe out.
    /// </summary>
    void OnInventoryChanged(InventoryType type, SuperNumber before, SuperNumber after) =>
        areGridsStale |= type == InventoryType.Coin || type.IsCurrencyForItems();

    void OnItemsChanged()
    {
        areGridsStale = true;
        if (selected is not null)
            bar?.UpdateToggle(selected);
    }

    void OnCloudMerged()
    {
        OnItemsChanged();
        // A merge can replace the saved progress under an open sheet, so the sheet is updated at
        // once, along with the grids and tabs.
        Sheet?.UpdateUI();
    }
}
