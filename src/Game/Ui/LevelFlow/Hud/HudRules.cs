/*
 * Turns a snapshot of the game's state into sets of counters, joined as flags. The caller fills
 * the properties once, then asks InMenu or InLevel for the set to show, and IsCentred for the
 * row's place in the menu. When and IfDropped give None for a counter that doesn't apply, and None
 * adds nothing to the set.
 */
using Tumbrix.Gameplay.Drops;
using static Tumbrix.Ui.LevelFlow.Hud.InventoryHudType;

namespace Tumbrix.Ui.LevelFlow.Hud;

/// <summary>Decides which counters are shown on each tab of the menu and in each phase of a level.</summary>
sealed record HudRules
{
    public bool IsFirstStart { get; init; }
    public bool HasExtraLives { get; init; }
    public bool HasKeys { get; init; }

    /// <summary>Whether the player is in a piggy race and has coins for it.</summary>
    public bool HasPiggyCoins { get; init; }

    /// <summary>Whether a running level shows what was collected in it instead of the wallet.</summary>
    public bool HasLevelCurrencies { get; init; }
    public bool IsMapLevel { get; init; }
    public IReadOnlyList<LevelDropType> Drops { get; init; } = [];

    InventoryHudType Lives => When(HasExtraLives, ExtraLife);

    /// <summary>
    /// The order of the cases matters: the first start hides everything on each tab, even the map.
    /// A null tab gets the default set without the settings and keys.
    /// </summary>
    public InventoryHudType InMenu(UIState? tab) =>
        tab switch
        {
            _ when IsFirstStart => None,
            LeagueUIState => None,
            MapUIState => MapMetal | MapEnergy | MapArmyPower | Diamond | Vuvarur,
            _ => Coin
                | Diamond
                | Lives
                | Vuvarur
                | When(tab is BattleUIState, InventoryHudType.Settings)
                | When(tab is ShopUIState && HasKeys, KeyChestFree | KeyChestPremium),
        };

    public bool IsCentred(UIState? tab) => tab is MapUIState || (tab is ShopUIState && HasKeys);

    /// <summary>
    /// For example, a level that isn't on the map, drops coins and has level currencies gives
    /// LevelCoins | LevelDiamonds | LevelScore | Pause while in progress. IsFirstStart and HasKeys
    /// play no part here, and an unlisted phase shows nothing.
    /// </summary>
    public InventoryHudType InLevel(UIState phase) =>
        phase switch
        {
            StartUIState start => When(!start.IntroEnabled, IfDropped(LevelDropType.Coin, Coin))
                | (IsMapLevel ? MapMetal : Diamond)
                | Vuvarur,
            InProgressUIState => IfDropped(LevelDropType.Coin, HasLevelCurrencies ? InventoryHudType.LevelCoins : Coin)
                | When(IsMapLevel, MapMetal)
                | When(!IsMapLevel, HasLevelCurrencies ? LevelDiamonds : Diamond)
                | When(HasPiggyCoins, IfDropped(LevelDropType.PiggyCoin, PiggyCoin))
                | LevelScore
                | Pause,
            SecondChanceUIState => Diamond | Vuvarur | LevelScore | Lives,
            FinishUIState finish => IfDropped(LevelDropType.Coin, Coin)
                | IfDropped(LevelDropType.MapMetal, MapMetal)
                | Diamond
                | Vuvarur
                | When(finish.IsWin, Lives),
            _ => None,
        };

    static InventoryHudType When(bool holds, InventoryHudType counters) => holds ? counters : None;

    /// <summary>
    /// The drops are empty by default, so a counter that depends on one stays hidden until the
    /// caller sets them.
    /// </summary>
    InventoryHudType IfDropped(LevelDropType drop, InventoryHudType counter) => When(Drops.Contains(drop), counter);
}
