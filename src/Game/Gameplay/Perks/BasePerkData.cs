namespace Tumbrix.Gameplay.Perks;

/// <summary>A perk's kind and rarity.</summary>
public class BasePerkData
{
    public PerkType Type;
    public PerkRarity Rarity = PerkRarity.Common;

    public override string ToString() => $"{Type} ({Rarity.ToString()[0]})";
}
