using Tumbrix.Meta.Items;
using Tumbrix.Meta.Upgrades;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Gameplay.Abilities;

/// <summary>What the configurations of all abilities have in common.</summary>
public abstract class AAbilityConfig()
    : AGearConfig(levelToUnlock: 0, PriceTable.Of(InventoryType.Diamond, "0", "100", "400", "800", "1600"))
{
    /// <summary>Whether the ability fires as soon as the gauge is full, without waiting for the finger to lift.</summary>
    [ShortKey("A")]
    public bool AutoActivation;

    [ShortKey("_B")]
    public int OrderToDisplay;

    public abstract AbilityType Type { get; }

    public override int DisplayOrder => OrderToDisplay;
    public override string MinVersion => "3.3.0.0";

    public override UpgradeType GetUpgradeType() => ItemType.Ability.GetUpgradeType((int)Type);

    /// <summary>The row of a tier, counted from 0.</summary>
    public abstract AbilityTierConfig TierAt(int tierIndex);

    /// <summary>The damage that a formula gives, at least 1, with <paramref name="levelOffset"/> power levels more than now.</summary>
    internal long DamageOf(string formula, int levelOffset)
    {
        using var preview = FormulaCalculator.Instance!.Preview(levelOffset);
        return Math.Max(1, (long)formula.ComputeForItem(this));
    }
}
