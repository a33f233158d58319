namespace Tumbrix.Gameplay.PowerUps;

/// <summary>What a power-up ball carries.</summary>
public enum PowerUpType
{
    None = 0,
    GhostCannon = 3,
    Freeze = 4,
    BridgeRepairKit = 5,
    Diamonds = 30,
    Coins = 40,
}
