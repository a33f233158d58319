using Tumbrix.Meta.Items;
using Tumbrix.Ui.Shared.Navigation;

namespace Tumbrix.Meta.Store.Screens;

/// <summary>Opens the items tab at an item and a skin, or at none.</summary>
public sealed class ItemStorePanelProperties(NavBarTabType tabType, AItemConfig? selectedItem, string? selectedItemSkinId)
    : BaseStorePanelProperties(tabType)
{
    internal AItemConfig? SelectedItem => selectedItem;
    internal string? SelectedItemSkinId => selectedItemSkinId;
}
