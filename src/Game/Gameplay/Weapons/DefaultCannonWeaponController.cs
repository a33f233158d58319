/*
 * Fires without configurable barrels, choosing the bullets by cannon type. SetCannon stores the
 * cannon's parts and computes the fire rate, so it must come before Fire. Fire then returns one of
 * two endless routines: single configured bullets for satellites and for turrets with the new
 * logic, or rows of default bullets for the rest. Both wait according to the fire rate and finish
 * each shot in PlayBulletFire. Rows also depend on SetTouchedTime, because their size is worked
 * out from the firing time and the bullets already fired.
 */
using Tumbrix.Gameplay.Abilities.Turrets;
using Tumbrix.Gameplay.Balls.Modifiers;
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Weapons.Bullets;
using Tumbrix.Gameplay.Weapons.Configs;
using Tumbrix.Gameplay.Weapons.Looks;
using Tumbrix.Meta.Items;

namespace Tumbrix.Gameplay.Weapons;

/// <summary>The weapon of the turret, and of satellites without a weapon of their own.</summary>
public sealed class DefaultCannonWeaponController : IMainWeaponController
{
    const int SatelliteBulletId = 100;
    const float ShortestInterval = 0.05f;

    /// <summary>At this many bullets a second or more, only every second row makes a sound, and single bullets make none.</summary>
    const float BusyRate = 6;

    [Inject]
    readonly CustomBulletManager customBulletManager = null!;

    [Inject]
    readonly DefaultBulletManager defaultBulletManager = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    [Inject]
    readonly PlayerStatsManager playerStatsManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly ExtraDamageManager extraDamageManager = null!;

    [Inject]
    readonly TurretAbilityController turretAbilityController = null!;

    Component host = null!;
    CannonModel cannonModel = null!;
    Transform bulletAnchor = null!;
    Animator? animator;
    Transform? flashTransform;
    WeaponViewController? weaponView;
    /// <summary>
    /// A cached rate: a change in the stats or tier behind it counts only after RefreshFireRate.
    /// </summary>
    float bulletsPerSecond;
    float bulletAngle;
    float touchedTime;
    int totalSpawnedBullets;
    int totalSpawnedBulletRows;

    /// <summary>Raised at each shot of a cannon that has an animator.</summary>
    public event Action? OnFire;

    public string FireSoundName { get; set; } = "Fire";
    public WeaponConfig? WeaponConfig { get; private set; }
    public MultiplyCombiner DamageMultiplyCombiner { get; set; } = new();

    /// <summary>
    /// At 40 bullets a second, 1 / 40 = 0.025 s is raised to 0.05 s. Rows make up for this by
    /// holding about 2 bullets each, but single bullets stay at 20 a second or fewer.
    /// </summary>
    Wait WaitBetweenBulletRows => Wait.Seconds(Math.Max(1 / bulletsPerSecond, ShortestInterval));

    public void SetCannon(Component host, CannonModel model, Animator? weaponAnimator, Transform bulletsAnchor, Transform? flash)
    {
        this.host = host;
        cannonModel = model;
        animator = weaponAnimator;
        bulletAnchor = bulletsAnchor;
        flashTransform = flash;
        RefreshFireRate();
    }

    public void SetCannon(CannonModel model, CannonFireController host)
    {
        // No animator is passed on this path, so OnFire isn't raised; a shot shows through the
        // kick of the weapon view instead.
        SetCannon(host, model, weaponAnimator: null, host.BulletAnchor, flash: null);
        weaponView = host.WeaponViewController;
        weaponView.SetCurrentWeapon(WeaponsPrefabsCollection.DefaultViewId, immediate: false, null);
        host.WheelViewController.SetCurrentWheel(WeaponsPrefabsCollection.DefaultViewId, immediate: false, null);
    }

    /// <summary>
    /// WeaponConfig stays null for an unknown id. Firing doesn't read it, so the weapon still
    /// works.
    /// </summary>
    public void Init(int weaponId, Func<int> getTier) => WeaponConfig = remoteConfigsManager.WeaponsConfig.Find(weaponId);

    public void RefreshView(bool immediate, Action? callback) { }

    public void Enable() { }

    public void Disable() { }

    public void SetTouchedTime(float time) => touchedTime = time;

    public void SetBulletAngle(float angle) => bulletAngle = angle;

    /// <summary>
    /// A turret's DamageCooldown of 0.25 s gives 4 bullets a second; a turret without a current
    /// tier uses the player's rate. Running routines read the result at their next wait.
    /// </summary>
    internal void RefreshFireRate() =>
        bulletsPerSecond = cannonModel.Type switch
        {
            CannonType.Satellite => (float)remoteConfigsManager.GameCoreConfig.ExtraCannonFireSpeed.Compute(),
            CannonType.Turret when turretAbilityController.CurrentTierConfig is { } tier => 1 / tier.DamageCooldown,
            _ => playerStatsManager.GetPlayerFireSpeed(),
        };

    /// <summary>Fires until the routine is stopped.</summary>
    public IEnumerator<Wait> Fire() =>
        cannonModel.Type switch
        {
            CannonType.Satellite => FireSingles(SatelliteBulletId, null),
            CannonType.Turret when turretAbilityController is { Config.IsNewLogic: true, CurrentTierConfig: { } tier } => FireSingles(
                tier.BulletId,
                turretAbilityController.Config
            ),
            _ => FireRows(),
        };

    /// <summary>
    /// Time and bullet count must be cleared together. If the old count stayed with a new time,
    /// rows would hold fire until the time caught up.
    /// </summary>
    public void FinishFire()
    {
        touchedTime = 0;
        totalSpawnedBullets = 0;
        totalSpawnedBulletRows = 0;
    }

    /// <summary>A slow frame fires a wider row, so that no bullet is lost.</summary>
    IEnumerator<Wait> FireRows()
    {
        // Clears what an earlier routine left, in case it was stopped without FinishFire.
        FinishFire();
        while (true)
        {
            yield return WaitBetweenBulletRows;
            // Bullets due so far minus bullets already fired: at 10 a second, 0.57 s with 4 fired
            // gives 5 - 4 = 1. The dropped fraction isn't lost, because the total is computed
            // afresh for each row.
            int amount = (int)(touchedTime * bulletsPerSecond) - totalSpawnedBullets;
            if (amount <= 0)
                continue;
            // Booster and multiplier are set again before each row, so a change during firing
            // applies from the next row.
            defaultBulletManager.SetDoubleDamagedActive(extraDamageManager.IsBoosted);
            defaultBulletManager.SetDamageMultiplier(DamageMultiplyCombiner.GetMultiplier());
            defaultBulletManager.CreateBulletRow(bulletAnchor.Position, amount, bulletAngle, valueFactor: 1);
            totalSpawnedBullets += amount;
            totalSpawnedBulletRows++;
            PlayBulletFire();
        }
    }

    IEnumerator<Wait> FireSingles(int bulletId, AItemConfig? item)
    {
        var bullet = remoteConfigsManager.BulletsConfig.Get(bulletId);
        // Computed once, so a change in the formula's inputs counts only after Fire is called
        // again. The booster, in contrast, is checked at each shot.
        double damage = bullet.DamageFormula.ComputeForItem(item);
        while (true)
        {
            yield return WaitBetweenBulletRows;
            var (viewId, boost) = extraDamageManager.IsBoosted
                ? (bullet.HotViewId, remoteConfigsManager.BoostersConfig.BulletDamageMultiplier)
                : (bullet.ViewId, 1);
            // An angle of 0 fires along the positive Y axis.
            var direction = Vector2.UnitY.Rotated(bulletAngle).XYZ;
            // Damage is cut to a whole number but is at least 1: 1.7 with a boost of 2 gives 3,
            // and 0.4 without a boost gives 1.
            customBulletManager.CreateBullet(
                host,
                Math.Max(1, (long)(boost * damage)),
                bulletAnchor.Position,
                direction,
                viewId,
                bullet,
                index: 0,
                delay: 0,
                default
            );
            PlayBulletFire();
        }
    }

    void PlayBulletFire()
    {
        float size = Rng.Look.Range(0.5f, 1.25f);
        // A negative X scale mirrors the flash without changing its size.
        flashTransform?.LocalScale = new(Rng.Look.Range(0, 2) == 0 ? -size : size, size, size);
        (weaponView?.CurrentWeapon as BaseWeaponView)?.Kick();
        if (animator is not null)
        {
            animator.Play("Fire");
            OnFire?.Invoke();
        }
        // Satellites are silent at any rate. For rows at 10 bullets a second, rows 1, 3 and 5
        // sound, while 2 and 4 don't.
        if (cannonModel.Type != CannonType.Satellite && (totalSpawnedBulletRows % 2 == 1 || bulletsPerSecond < BusyRate))
            audioManager.PlaySound(FireSoundName);
    }
}
