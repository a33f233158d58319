namespace Tumbrix.Gameplay.Perks;

/// <summary>How good a perk is; a higher number counts as better. The numbers are saved.</summary>
public enum PerkRarity
{
    Common = 10,
    Uncommon = 20,
    Rare = 30,
    Snake = 90,
    FallingBlocks = 91,
}
