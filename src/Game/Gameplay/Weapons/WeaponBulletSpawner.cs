using Tumbrix.Gameplay.Balls.Modifiers;
using Tumbrix.Gameplay.Weapons.Bullets;
using Tumbrix.Gameplay.Weapons.Configs;
using Tumbrix.Gameplay.Weapons.Looks;
using Tumbrix.Meta.Skins;

namespace Tumbrix.Gameplay.Weapons;

/// <summary>Fires one barrel of a weapon, and reloads its magazine. All times are in game time.</summary>
/// <param name="index">0 is the main barrel, the others are side barrels.</param>
public sealed class WeaponBulletSpawner(int index, WeaponBulletSpawnerConfig config, WeaponMount mount)
{
    const float ReloadRecovery = 0.1f;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly CustomBulletManager customBulletManager = null!;

    [Inject]
    readonly ExtraDamageManager extraDamageManager = null!;

    [Inject]
    readonly GenericMultiplierManager genericMultiplierManager = null!;

    readonly WeaponAmmoConfig ammoConfig = config.Ammo ?? new();
    BulletConfig bulletConfig = null!;
    ShotLayout layout = null!;
    int[] bulletOrder = [];
    double bulletDamage;
    double lastShotTime;
    float initialDelayBetweenShots;
    float currentDelayBetweenShots;
    int shotIndex;
    int currentReloadCount;
    Routine? firingRoutine;
    Routine? reloadingRoutine;

    /// <summary>The look that this barrel animates, if any.</summary>
    internal IWeaponView? CurrentView { get; init; }
    internal WeaponAmmoModule? Ammo { get; private set; }
    internal bool IsFiring { get; private set; }
    internal bool IsReloading { get; private set; }

    /// <summary>Seconds of reloading left.</summary>
    internal float ReloadTimer { get; private set; }
    internal double DamageRatio { get; private set; } = 1;

    string BulletViewId =>
        !string.IsNullOrWhiteSpace(mount.CustomBulletViewId) ? mount.CustomBulletViewId
        : extraDamageManager.IsBoosted ? bulletConfig.HotViewId
        : bulletConfig.ViewId;

    public void SetBulletDamageRatio(double damageRatio) => DamageRatio = damageRatio;

    /// <summary>Loads the magazine and works out the formulas, whose results hold until the next call.</summary>
    internal void Enable()
    {
        if (ammoConfig.IsEnabled)
            (Ammo ??= new(ammoConfig.StartAmount, ammoConfig.MaxAmount)).CurrentAmount = ammoConfig.StartAmount;
        currentReloadCount = 0;
        IsReloading = false;

        bulletConfig = remoteConfigsManager.BulletsConfig.Get(config.BulletTypeId);
        bulletOrder = [.. Enumerable.Range(0, Math.Max(config.GetBulletsPerShot(mount.Weapon), 0))];
        layout = new(config, bulletOrder.Length);
        bulletDamage = bulletConfig.GetDamage(mount.Weapon);
        initialDelayBetweenShots = config.GetDelayBetweenShots(mount.Weapon);
    }

    internal void Disable() => StopReloading();

    internal void StartFiring()
    {
        if (IsFiring)
            return;
        IsFiring = true;
        shotIndex = 0;
        CurrentView?.StartFiring();
        firingRoutine = mount.Host.Start(Firing());
    }

    /// <summary>Stops firing. A reload that is under way goes on.</summary>
    internal void FinishFiring()
    {
        if (!IsFiring)
            return;
        IsFiring = false;
        CurrentView?.StopFiring();
        firingRoutine?.Stop();
    }

    IEnumerator<Wait> Firing()
    {
        // Tapping must not fire faster than holding.
        while (Time.Now < lastShotTime + currentDelayBetweenShots)
            yield return Wait.Frame;
        lastShotTime = Time.Now;

        while (true)
        {
            currentDelayBetweenShots =
                initialDelayBetweenShots * genericMultiplierManager.GetMultiplier(GenericMultiplierType.ShootingCooldown);
            if (CurrentView is { IsReloading: true })
            {
                CurrentView.StopReloading();
                yield return Wait.Seconds(ReloadRecovery);
            }
            while (ProcessReload() || mount.IsFireMuted())
            {
                yield return Wait.Frame;
                lastShotTime = Time.Now;
            }
            if (!mount.FireAnchor.IsAlive())
                yield break;

            Shot();
            Ammo?.CurrentAmount -= 1;
            CurrentView?.Shot();
            lastShotTime = Time.Now;
            yield return Wait.Seconds(currentDelayBetweenShots);
        }
    }

    void Shot()
    {
        shotIndex++;
        double damage = bulletDamage * DamageRatio * mount.DamageMultiplyCombiner.GetMultiplier();
        if (index != 0)
            damage *= genericMultiplierManager.GetMultiplier(GenericMultiplierType.SideBulletsDamage);
        var anchor = mount.FireAnchor.Position.XY;
        var viewId = BulletViewId;

        // The order is random, so that the bullets with an extra point of damage aren't always on the same side.
        bulletOrder.Shuffle();
        foreach (int i in bulletOrder)
        {
            customBulletManager.CreateBullet(
                mount.Host,
                mount.SpareDamage.ProcessWithSpareDamage(damage, (float)(Time.Now - lastShotTime), currentDelayBetweenShots),
                layout.GetSpawnPosition(anchor, i, shotIndex).XYZ,
                layout.GetSpawnDirection(i).XYZ,
                viewId,
                bulletConfig,
                index: bulletOrder.Length == 1 ? -1 : i,
                delay: 0,
                layout.GetExtraMover(i)
            );
        }
    }

    /// <summary>Starts a reload if the magazine is empty. Returns whether the barrel is reloading.</summary>
    bool ProcessReload()
    {
        if (IsReloading || Ammo is not { IsEmpty: true })
            return IsReloading;
        IsReloading = true;
        ReloadTimer = ammoConfig.ReloadTime;
        CurrentView?.StartReloading();
        reloadingRoutine = mount.Host.Start(Reloading(Ammo));
        return true;
    }

    IEnumerator<Wait> Reloading(WeaponAmmoModule ammo)
    {
        // When no reload is left, the barrel counts as reloading, and doesn't fire, until it is enabled again.
        if (ammoConfig.IsMaxReloadCountEnabled && currentReloadCount >= ammoConfig.MaxReloadCount)
            yield break;
        while (ReloadTimer > 0)
        {
            yield return Wait.EndOfFrame;
            ReloadTimer = Math.Max(ReloadTimer - Time.Delta, 0);
            ammo.CurrentAmount = Mathf.FloorToInt((1 - ReloadTimer / ammoConfig.ReloadTime) * ammo.MaxAmount);
        }
        currentReloadCount++;
        ammo.SetFull();
        StopReloading();
    }

    void StopReloading()
    {
        if (!IsReloading)
            return;
        IsReloading = false;
        CurrentView?.StopReloading();
        reloadingRoutine?.Stop();
    }
}
