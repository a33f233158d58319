using Tumbrix.Gameplay.Abilities;
using Tumbrix.Gameplay.Boosters;
using Tumbrix.Gameplay.Drones;
using Tumbrix.Gameplay.Drops;
using Tumbrix.Gameplay.Perks;
using Tumbrix.Gameplay.PowerUps;
using Tumbrix.Gameplay.Ultimates;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Upgrades;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Core.Mappings;

/// <summary>
/// The values that mean the same thing in different enumerations. If an enumeration has no such value, its field is <c>None</c>.
/// </summary>
public sealed class MultiEnumMappingEntry
{
    public AbilityType AbilityType;
    public WeaponType WeaponType = WeaponType.None;
    public UltimateType UltimateType;
    public DroneType DroneType;
    public ItemType ItemType;
    public UpgradeType UpgradeType;
    public InventoryType InventoryType;
    public LevelDropType LevelDropType;
    public PowerUpType PowerUpType;
    public PerkType PerkType;
    public PerkBonusType PerkBonusType;
    public BoostersType BoostersType = BoostersType.None;
}
