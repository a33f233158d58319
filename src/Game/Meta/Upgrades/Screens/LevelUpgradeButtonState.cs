namespace Tumbrix.Meta.Upgrades.Screens;

/// <summary>Whether and how the player can pay for the next level of an upgrade.</summary>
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
