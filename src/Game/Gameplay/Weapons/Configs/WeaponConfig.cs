using Tumbrix.Meta.Items;
using Tumbrix.Meta.Upgrades;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Gameplay.Weapons.Configs;

/// <summary>One weapon with its tiers.</summary>
public sealed class WeaponConfig : AItemConfig
{
    [ShortKey("W")]
    public int Id = 1;

    /// <summary>Offered as an item; the guns of ultimates are not.</summary>
    [ShortKey("A")]
    public bool IsAvailable = true;

    /// <summary>By the item's level minus 1.</summary>
    [ShortKey("T")]
    public WeaponTierConfig[] Tiers = [];

    [ShortKey("U")]
    public int LevelToUnlock = 2;

    [ShortKey("S")]
    public float StartStat;

    [ShortKey("P")]
    public float UpgradeStat = 1;

    /// <summary>The price of the weapon, then that of each further tier.</summary>
    [ShortKey("_A")]
    public Currencies<string>[] UpgradePrices = [];

    [ShortKey("_B")]
    public int OrderToDisplay;

    public override Currencies<string>[] Prices => UpgradePrices;
    public override int DisplayOrder => OrderToDisplay;
    public override int UserLevelToUnlock => LevelToUnlock;
    public override float StartStatValue => StartStat;
    public override float UpgradeStatMultiplier => UpgradeStat;

    public override UpgradeType GetUpgradeType() => ItemType.Weapon.GetUpgradeType(Id);

    /// <summary>The tier of that index, or the nearest that there is.</summary>
    internal WeaponTierConfig TierAt(int tierIndex) => Tiers[Math.Clamp(tierIndex, 0, Tiers.Length - 1)];
}
