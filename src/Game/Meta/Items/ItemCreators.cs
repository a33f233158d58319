/*
 * Creates the item object for an id, with one static class for each kind covered here, and binds
 * it to its configuration before returning it. Creating an item neither stores nor equips it:
 * ItemsManager adds the result to the player's record.
 */
using Tumbrix.Gameplay.Abilities;
using Tumbrix.Gameplay.Drones;
using Tumbrix.Gameplay.Modes.Bridge;
using Tumbrix.Gameplay.Weapons;

namespace Tumbrix.Meta.Items;

public static class WeaponItemCreator
{
    /// <summary>
    /// The id is not checked against a list here, unlike in the other creators.
    /// </summary>
    public static WeaponItem CreateWeapon(int weaponID) => new CustomWeaponItem(weaponID).WithConfig();
}

public static class AbilityItemCreator
{
    /// <summary>
    /// The type argument is written out because the arms have different classes, from which the
    /// compiler can't infer a common one.
    /// </summary>
    public static AbilityItem CreateAbility(AbilityType abilityType) =>
        ItemExtensions.WithConfig<AbilityItem>(
            abilityType switch
            {
                AbilityType.ShockWave => new ShockWaveItem(),
                AbilityType.Barrier => new BarrierItem(),
                AbilityType.Laser => new LaserBeamItem(),
                AbilityType.Turret => new TurretItem(),
                _ => throw new ArgumentOutOfRangeException(nameof(abilityType)),
            }
        );
}

public static class DroneItemCreator
{
    /// <summary>
    /// An id without an arm throws, so a new drone needs one before ItemsManager can add it.
    /// </summary>
    public static DroneItem CreateItem(int droneId) =>
        ItemExtensions.WithConfig<DroneItem>(
            droneId switch
            {
                (int)DroneType.Miner => new MinerDroneItem(),
                (int)DroneType.Twins => new TwinsDroneItem(),
                (int)DroneType.Merger => new MergerDroneItem(),
                StunnerDroneItem.Id => new StunnerDroneItem(),
                CatcherDroneItem.Id => new CatcherDroneItem(),
                _ => throw new ArgumentOutOfRangeException(nameof(droneId)),
            }
        );
}

static class DefenceItemCreator
{
    public static DefenceItem CreateItem(int defenceId) =>
        defenceId == BridgeDefenceItem.Id ? new BridgeDefenceItem().WithConfig() : throw new ArgumentOutOfRangeException(nameof(defenceId));
}
