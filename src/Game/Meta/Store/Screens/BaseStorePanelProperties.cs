using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Navigation;

namespace Tumbrix.Meta.Store.Screens;

/// <summary>The tab at which the store opens.</summary>
public class BaseStorePanelProperties(NavBarTabType tabType) : GameScreenProperties
{
    internal NavBarTabType TabType => tabType;
}
