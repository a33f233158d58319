/*
 * Identifies a perk by kind and rarity, printed like "ExtraDamage (C)".
 */
namespace Tumbrix.Gameplay.Perks;

public class BasePerkData
{
    public PerkType Type;
    public PerkRarity Rarity = PerkRarity.Common;

    public override string ToString() => $"{Type} ({Rarity.ToString()[0]})";
}
