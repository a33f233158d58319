using Tumbrix.Meta.Items;
using Tumbrix.Ui.Shared.Navigation;

namespace Tumbrix.Meta.Store.Screens;

/// <summary>The item and the skin that the items tab is asked to show. Both are optional.</summary>
public sealed class ItemStorePanelProperties(NavBarTabType tabType, AItemConfig? selectedItem, string? selectedItemSkinId)
    : BaseStorePanelProperties(tabType)
{
    internal AItemConfig? SelectedItem => selectedItem;
    internal string? SelectedItemSkinId => selectedItemSkinId;
}
