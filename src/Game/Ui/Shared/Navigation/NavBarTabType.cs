namespace Tumbrix.Ui.Shared.Navigation;

/// <summary>A tab of the navigation bar.</summary>
public enum NavBarTabType
{
    Battle = 0,
    Leagues = 2,
    Shop = 3,
    Items = 4,
    Map = 5,
}
