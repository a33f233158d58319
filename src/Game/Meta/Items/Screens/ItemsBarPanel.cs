/*
 * Holds the three tabs of the selected item and decides which of them are unlocked. The store page
 * calls UpdateToggle with the entry before it sets a tab, and calls it again when the item
 * changes. That entry is kept, because a later tap needs it to choose the message that explains
 * why a tab has nothing to offer.
 */
using Tumbrix.Meta.Skins;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Navigation;
using Tumbrix.Ui.Shared.Toasts;

namespace Tumbrix.Meta.Items.Screens;

/// <summary>The tabs of an item's three sheets, shown in place of the navigation bar.</summary>
[OnLayer(ScreenLayer.Hud, LoadOnDemand = true)]
public sealed class ItemsBarPanel : BarPanel, IWarmedAtStart
{
    internal const string LevelUpgradeTab = "LevelUpgrade";
    internal const string TierUpgradeTab = "TierUpgrade";
    internal const string SkinsTab = "Skins";

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly ItemSkinsHelper itemSkinsHelper = null!;

    ItemEntry? entry;

    /// <summary>
    /// Either source is enough: with the setting off, a newly unlocked skin still enables the tab.
    /// </summary>
    internal bool SkinTabEnabled => remoteConfigsManager.UIConfig.SkinTabEnabled || itemSkinsHelper.IsAnyNewSkinsUnlocked();

    internal bool IsFor(AItemConfig item) => IsVisible && entry?.Config == item;

    protected override Element Sketch() =>
        Stack(
            Bar<ItemBarCursor>(
                Tab(LevelUpgradeTab, "sheet/power", "ITEMS_TAB_POWER"),
                Tab(TierUpgradeTab, "currency/star", "ITEMS_TAB_TIERS"),
                Tab(SkinsTab, "sheet/skins", "ITEMS_TAB_SKINS")
            )
        );

    /// <summary>Sets which tabs are unlocked for the item.</summary>
    internal void UpdateToggle(ItemEntry shown)
    {
        entry = shown;
        GetBarTab(LevelUpgradeTab).SetState(shown.IsOwned);
        // A locked item keeps only this tab; an owned defence is the one case that loses it.
        GetBarTab(TierUpgradeTab).SetState(shown is not { IsOwned: true, Kind: ItemType.Defence });
        GetBarTab(SkinsTab).SetState(shown is { IsOwned: true, Kind: ItemType.Weapon } && SkinTabEnabled);
    }

    public override void Sample()
    {
        GetBarTab(SkinsTab).SetState(isUnlocked: false);
        SetBarTab(LevelUpgradeTab, immediate: true, silent: true);
    }

    protected override void OnBarItemClicked(BarItem item)
    {
        base.OnBarItemClicked(item);
        // The order of the cases matters. A locked weapon's skins tab can't be clicked either, but
        // the player should read that the item must be unlocked first; only for an owned item does
        // CanClick decide.
        string? excuse = item.TabId switch
        {
            TierUpgradeTab => entry is { IsOwned: true, HasTiers: false } ? "COMING_SOON" : null,
            _ when entry is not { IsOwned: true } => "UNLOCK_ITEM_WARNING",
            _ => item.CanClick ? null : "COMING_SOON",
        };
        if (excuse is not null)
            TinyMessageUtils.ShowTinyMessage(UIManager, Localization.GetTranslation(excuse));
    }
}
