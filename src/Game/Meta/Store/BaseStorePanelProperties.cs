namespace Tumbrix.Meta.Store;

/// <summary>The tab at which the store opens.</summary>
public class BaseStorePanelProperties(NavBarTabType tabType) : GameScreenProperties
{
    public NavBarTabType TabType => tabType;
}
