using Tumbrix.Meta.Upgrades;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Items;

/// <summary>What the configurations of all items have in common.</summary>
public abstract class AItemConfig : RemoteConfigs, IItemPaidConfig
{
    public abstract Currencies<string>[] Prices { get; }
    public abstract int DisplayOrder { get; }
    public abstract int UserLevelToUnlock { get; }
    public abstract float StartStatValue { get; }

    /// <summary>The item's strength is its power level times this value.</summary>
    public abstract float UpgradeStatMultiplier { get; }

    /// <summary>The upgrade whose level stands for "{fs}" in this item's formulas.</summary>
    public abstract UpgradeType GetUpgradeType();
}
