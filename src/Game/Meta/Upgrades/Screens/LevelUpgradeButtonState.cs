namespace Tumbrix.Meta.Upgrades.Screens;

/// <summary>How the next power level can be paid for.</summary>
public enum LevelUpgradeButtonState
{
    Inactive = 0,
    Coins = 1,
    Rv = 2,
    RvWithCoins = 3,
    Vuvarur = 4,
    VuvarurWithCoins = 5,
    Maxed = 6,
}
