/*
 * Carries the wanted shop section and the screen source to the store panel, and passes the tab on
 * to the base class.
 */
using Tumbrix.Ui.Shared.Navigation;

namespace Tumbrix.Meta.Store.Screens;

public sealed class ShopStorePanelProperties(NavBarTabType tabType, ShopScreenSource shopScreenSource, ShopSection section)
    : BaseStorePanelProperties(tabType)
{
    internal ShopScreenSource ShopScreenSource => shopScreenSource;
    internal ShopSection ShopSection => section;
}
