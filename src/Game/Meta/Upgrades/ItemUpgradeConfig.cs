using Tumbrix.Gameplay.Abilities;
using Tumbrix.Gameplay.Drones;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Ultimates;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Meta.Items;

namespace Tumbrix.Meta.Upgrades;

/// <summary>The rules for the power levels of items.</summary>
public sealed class ItemUpgradeConfig : RemoteConfigs
{
    [ShortKey("A")]
    public bool Enabled = true;

    [ShortKey("L")]
    public bool IsUpgradeLevelLimited = true;

    [ShortKey("M")]
    public int MaxUpgradeLevel = 549;

    /// <summary>While the upgrade panel is in view, another item must be this many levels weaker to replace the suggested one.</summary>
    [ShortKey("S")]
    public int LowestLevelItemPriorityStep = 5;

    [ShortKey("B")]
    public int TutorialMinLevel = 1;

    [ShortKey("C")]
    public int TutorialMaxLevel = 2;

    [ShortKey("D"), Replace]
    public SerializableDictionary<LevelType, ExcludedItemsConfig> ExcludedItemsForLevelTypes = [];
}

/// <summary>The items that the upgrade panel does not suggest before a special type of level.</summary>
public sealed class ExcludedItemsConfig
{
    [ShortKey("A")]
    public ItemType[] ExcludedItemTypes = [];

    [ShortKey("B")]
    public AbilityType[] ExcludedAbilityTypes = [];

    [ShortKey("C")]
    public WeaponType[] ExcludedWeaponTypes = [];

    [ShortKey("D")]
    public UltimateType[] ExcludedUltimateTypes = [];

    [ShortKey("E")]
    public DroneType[] ExcludedDroneTypes = [];

    [ShortKey("F")]
    public int[] ExcludedDefenceIds = [];
}
