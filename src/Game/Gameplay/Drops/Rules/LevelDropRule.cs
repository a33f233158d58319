using Tumbrix.Gameplay.Perks;

namespace Tumbrix.Gameplay.Drops.Rules;

/// <summary>One of the things that a ball may be given to carry.</summary>
public sealed class LevelDropRule
{
    [ShortKey("A")]
    public LevelDropType DropType;

    /// <summary>The formula of the amount; for a perk, the number of its <see cref="PerkRarity"/>.</summary>
    [ShortKey("B")]
    public string AmountFormulaOrPerkRarity = "";

    [ShortKey("C")]
    public float Weight;
}
