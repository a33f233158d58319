namespace Tumbrix.Gameplay.Drops.Rules;

/// <summary>A drop that a ball carries until it bursts.</summary>
public sealed class BaseLevelDrop(LevelDropType type, int subType, int amount)
{
    [ShortKey("A")]
    public LevelDropType Type = type;

    /// <summary>The rarity of a perk, 0 for anything else.</summary>
    [ShortKey("B")]
    public int SubType = subType;

    [ShortKey("C")]
    public int Amount = amount;

    public BaseLevelDrop(LevelDropType type, int amount)
        : this(type, 0, amount) { }
}
