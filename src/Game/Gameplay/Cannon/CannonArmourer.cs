/*
 * Gives a cannon its weapons according to its type and satellite properties. Arm picks one of
 * three ways: the equipped weapon plus four missile weapons, a chosen satellite weapon, or a plain
 * extra one. All main weapons go through Mount, which ties them to the host and model. A satellite
 * with a chosen weapon is finished only in OnSatelliteDressed, once its look is ready.
 */
using Tumbrix.Gameplay.Cannon.Satellites;
using Tumbrix.Gameplay.Missiles;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Meta.Items;

namespace Tumbrix.Gameplay.Cannon;

/// <summary>Mounts the weapons of the main cannon or of a satellite.</summary>
sealed class CannonArmourer(CannonFireController host, CannonModel model)
{
    [Inject]
    readonly DiContainer diContainer = null!;

    [Inject]
    readonly ItemsManager itemsManager = null!;

    [Inject]
    readonly WeaponsManager weaponsManager = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    WeaponsFireController Weapons => host.WeaponsFireController;

    public void Arm()
    {
        if (model.Type == CannonType.Main)
            ArmMainCannon();
        else if (model.SatelliteProperties is { WeaponType: not WeaponType.None } properties)
            ArmSatellite(properties);
        else
            ArmPlainSatellite();
    }

    /// <summary>
    /// Takes whatever controller the manager holds now, so calling it again swaps the main weapon
    /// and leaves the alternative ones alone.
    /// </summary>
    public void MountEquippedWeapon() => Mount(weaponsManager.WeaponController);

    void ArmMainCannon()
    {
        MountEquippedWeapon();
        Weapons.MainWeapon?.RefreshView(immediate: true, null);
        MountAlternative<MissileWeaponController>();
        MountAlternative<FlameMissileWeaponController>();
        MountAlternative<FrostMissileWeaponController>();
        MountAlternative<ChainLightningMissileWeaponController>();
    }

    void ArmPlainSatellite()
    {
        Mount(weaponsManager.CreateExtraController());
        // The cannon comes from a pool, and may have carried a weapon with bullets of another size.
        weaponsManager.BulletManager?.SetExtraBulletScale(host, 0);
        // A satellite that joins in the middle of a level has to obey the player at once.
        if (gameStateManager.ActiveState == GameState.Playing)
            host.EnableUserControl();
    }

    void ArmSatellite(SatelliteCannonProperties properties)
    {
        // The enum's number is the weapon's ID in the item data.
        int weaponId = (int)properties.WeaponType;
        if (itemsManager.GetAllItems<WeaponItem>().FirstOrDefault(item => item.WeaponData.WeaponID == weaponId) is not { } weaponItem)
        {
            Log.Error($"Can't find weapon with ID {properties.WeaponType}");
            // Clears any weapon the cannon still carries. No dressing callback follows, so the
            // steps in OnSatelliteDressed are left out.
            Mount(null);
            return;
        }
        // The level is passed as a function and counts from 0: weapon level 5 gives 4, and a
        // satellite locked to the minimum tier gives 0.
        Mount(
            weaponsManager.GetExtraWeaponController(weaponId, () => properties.LockWithMinimumTier ? 0 : weaponItem.WeaponData.Level - 1)
        );
        Weapons.MainWeapon?.RefreshView(immediate: false, () => OnSatelliteDressed(properties));
    }

    void OnSatelliteDressed(SatelliteCannonProperties properties)
    {
        // The cannon may have gone back to the pool while its look was loading.
        if (!host.IsOn)
            return;
        Weapons.Enable();
        weaponsManager.BulletManager?.SetExtraBulletScale(host, properties.BulletScale);
        // Only a CustomCannonWeaponController has spawners to set here; for another weapon, or
        // none, the loop is empty and the damage ratio is not applied.
        foreach (var spawner in (Weapons.MainWeapon as CustomCannonWeaponController)?.Spawners ?? [])
            spawner.SetBulletDamageRatio(properties.DamageRatio);
        if (gameStateManager.ActiveState == GameState.Playing)
            host.EnableUserControl();
    }

    /// <summary>
    /// Null is allowed and leaves the cannon without a main weapon.
    /// </summary>
    void Mount(IMainWeaponController? weapon)
    {
        Weapons.MainWeapon = weapon;
        weapon?.SetCannon(model, host);
    }

    /// <summary>
    /// Makes a new weapon through the container, so that its injected fields are filled, and adds
    /// it beside those already in the list.
    /// </summary>
    void MountAlternative<T>()
        where T : class, IAlternativeWeaponController, new()
    {
        var weapon = diContainer.Make<T>();
        weapon.Init(model);
        Weapons.AlternativeWeapons.Add(weapon);
    }
}
