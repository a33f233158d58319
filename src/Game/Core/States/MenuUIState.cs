/*
 * Builds the menu's branch of the interface state tree. The constructor registers one child for
 * each tab, and each time the menu is entered, the base class moves it to the battle tab,
 * whichever tab was current when the menu was left.
 */
namespace Tumbrix.Core.States;

/// <summary>The menu between levels, with a child for each tab.</summary>
public sealed class MenuUIState : UIState
{
    public MenuUIState()
    {
        Shop = Add<ShopUIState>();
        League = Add<LeagueUIState>();
        Battle = Add<BattleUIState>();
        Map = Add<MapUIState>();
        Item = Add<ItemsUIState>();
        DefaultStateType = typeof(BattleUIState);
    }

    public ShopUIState Shop { get; }
    public LeagueUIState League { get; }
    public BattleUIState Battle { get; }
    public MapUIState Map { get; }
    public ItemsUIState Item { get; }
}

public sealed class ShopUIState : UIState;

public sealed class LeagueUIState : UIState;

public sealed class BattleUIState : UIState;

public sealed class MapUIState : UIState;

public sealed class ItemsUIState : UIState;
