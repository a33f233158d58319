namespace Tumbrix.Gameplay.Perks;

/// <summary>A perk as the list of collected perks shows it.</summary>
sealed class PerkViewData : BasePerkData
{
    public int Count;
    public float Bonus;

    public PerkViewData(PerkType type, float bonus, int count, PerkRarity rarity)
    {
        Type = type;
        Bonus = bonus;
        Count = count;
        Rarity = rarity;
    }
}
