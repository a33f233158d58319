namespace Tumbrix.Gameplay.PowerUps;

/// <summary>The kinds of power-up, and the treasure that a power-up ball can carry instead.</summary>
public enum PowerUpType
{
    None = 0,
    GhostCannon = 3,
    Freeze = 4,
    BridgeRepairKit = 5,
    Diamonds = 30,
    Coins = 40,
}
