/*
 * Identifies the navigation bar's tabs by explicit numbers, which skip 1.
 */
namespace Tumbrix.Ui.Shared.Navigation;

public enum NavBarTabType
{
    Battle = 0,
    Leagues = 2,
    Shop = 3,
    Items = 4,
    Map = 5,
}
