/*
 * Derives the player's attack and fire speed from the equipped items and their upgrade levels. The
 * four level getters share LevelOf and differ only in the item type they pass. GetPlayerAttack
 * takes the highest of the four, and the fire speed builds on it. No result is kept here, so each
 * call reads the equipment afresh.
 */
using Tumbrix.Gameplay.Abilities;
using Tumbrix.Gameplay.Drones;
using Tumbrix.Gameplay.Ultimates;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Upgrades;

namespace Tumbrix.Gameplay.Levels;

/// <summary>The player's strength, which depends on the best piece of equipment.</summary>
public sealed class PlayerStatsManager
{
    [Inject]
    readonly UpgradeManager upgradeManager = null!;

    [Inject]
    readonly ItemsManager itemsManager = null!;

    [Inject]
    readonly AbilityManager abilityManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    internal float GetCurrentWeaponLevel(out UpgradeType upgradeType) => LevelOf<WeaponItem>(out upgradeType);

    internal float GetCurrentAbilityLevel(out UpgradeType upgradeType) => LevelOf<AbilityItem>(out upgradeType);

    internal float GetCurrentUltimateLevel(out UpgradeType upgradeType) => LevelOf<UltimateItem>(out upgradeType);

    internal float GetCurrentDroneLevel(out UpgradeType upgradeType) => LevelOf<DroneItem>(out upgradeType);

    /// <summary>
    /// The best level counts, not the sum, and the cast cuts off the fraction only after the
    /// comparison: 7.9 and 3 give 7.
    /// </summary>
    public int GetPlayerAttack() =>
        (int)
            Math.Max(
                Math.Max(GetCurrentWeaponLevel(out _), GetCurrentAbilityLevel(out _)),
                Math.Max(GetCurrentUltimateLevel(out _), GetCurrentDroneLevel(out _))
            );

    public int GetPlayerFireSpeed() => remoteConfigsManager.GameCoreConfig.CannonStartFireSpeed + GetPlayerAttack();

    /// <summary>
    /// The attack counts twice, because the fire speed already contains it: attack 7 and a start
    /// speed of 10 give 7 + 17 = 24.
    /// </summary>
    public int GetPlayerAttackAndFireSpeed() => GetPlayerAttack() + GetPlayerFireSpeed();

    /// <summary>The percent that the equipped ability adds to the player's power.</summary>
    internal float GetAbilityMultiplier() => abilityManager.GetCurrentAbilityBallMultiplier();

    float LevelOf<T>(out UpgradeType upgradeType)
        where T : AItem
    {
        // With nothing equipped, the type becomes None and the level 0, so an empty slot can't win
        // against an upgraded one.
        var config = itemsManager.GetEquippedItem<T>()?.BaseConfig;
        upgradeType = config?.GetUpgradeType() ?? UpgradeType.None;
        return config == null ? 0 : config.UpgradeStatMultiplier * upgradeManager.GetUpgradeLevel(upgradeType);
    }
}
