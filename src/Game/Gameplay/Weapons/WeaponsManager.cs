/*
 * Keeps the main cannon's weapon in step with the equipped item and the game's state. Init makes
 * the bullet manager, sees to it that a weapon is equipped and subscribes to the signals. Later
 * changes of items or state lead to Refresh, which sets ActiveWeapon and passes its id to
 * SetWeapon. That method retires the old controller, makes the new one and hands its view a
 * callback that arms it. SetWeapon leaves ActiveWeapon alone, so the mounted controller can differ
 * from it.
 */
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.SpawnObjects;
using Tumbrix.Gameplay.Ultimates;
using Tumbrix.Gameplay.Weapons.Bullets;
using Tumbrix.Gameplay.Weapons.Configs;
using Tumbrix.Meta.Items;

namespace Tumbrix.Gameplay.Weapons;

/// <summary>Decides which weapon the main cannon carries, and hands out its controller, its bullets and its figures.</summary>
public sealed class WeaponsManager : IInitializable
{
    const int DefaultWeaponId = (int)WeaponEnumId.Default;
    const int LaserWeaponId = 1000;

    [Inject]
    readonly ItemsManager itemsManager = null!;

    [Inject]
    readonly DiContainer diContainer = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly CannonManager cannonManager = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly GameUIStates gameUIStates = null!;

    SceneObject weaponsRoot = null!;
    DefaultBulletManager? defaultBulletManager;
    LaserCannonWeaponController? laserController;
    /// <summary>
    /// Shows and arms a weapon that was mounted during a pause or the offer of a revive; null when
    /// none is waiting.
    /// </summary>
    Action? showOnResume;

    /// <summary>
    /// Controllers from GetWeaponController hold this same combiner, so its multipliers outlast a
    /// change of weapon.
    /// </summary>
    public MultiplyCombiner DamageMultiplyCombiner { get; } = new();

    /// <summary>The equipped weapon, or one that was picked up for this level.</summary>
    public WeaponItem? ActiveWeapon { get; private set; }
    public IMainWeaponController? WeaponController { get; private set; }
    public CustomBulletManager? BulletManager { get; private set; }
    public Task BulletManagerWarmUpTask => BulletManager?.WarmUpTask ?? Task.CompletedTask;

    WeaponFigures Figures => field ??= diContainer.Make<WeaponFigures>();
    WeaponSpawnObjects SpawnObjects => field ??= diContainer.Make<WeaponSpawnObjects>();

    public void Init()
    {
        weaponsRoot = new("WeaponsRoot");
        BulletManager = diContainer.CreateFromNewComponent<CustomBulletManager>(weaponsRoot);
        BulletManager.Init();

        CheckNeedAddDefaultWeapon();
        // A cannon skin other than 0 also brings back the default weapon, even if another one is
        // equipped.
        if (itemsManager.GetEquippedItem<WeaponItem>() is null || playerDataManager.Get<SkinData>().Get(SkinType.CannonSkin) != 0)
            SetDefaultWeapon();
        Refresh();

        // The listeners come last, so equipping the default weapon above can't reach OnItemChanged
        // before the first mount.
        signalHub.Get<GameStateChangedSignal>().AddListener(OnGameStateChanged);
        signalHub.Get<EquippedItem>().AddListener(OnItemChanged);
        signalHub.Get<UpgradedItem>().AddListener(OnItemChanged);
        signalHub.Get<ItemSkinEquippedSignal>().AddListener((item, _) => OnItemChanged(item));
    }

    /// <summary>Mounts the equipped weapon on the main cannon.</summary>
    public void Refresh() => Refresh(enableWeapon: true, immediate: false);

    void Refresh(bool enableWeapon, bool immediate)
    {
        // This also ends the use of a weapon that was only picked up, since the equipped one takes
        // its place.
        ActiveWeapon = itemsManager.GetEquippedItem<WeaponItem>() ?? EquipDefaultWeapon();
        SetWeapon(ActiveWeapon.WeaponData.WeaponID, enableWeapon, immediate);
    }

    /// <summary>Mounts a weapon without equipping it. For null, the default weapon is equipped and mounted.</summary>
    public void Refresh(WeaponItem? weaponItem)
    {
        ActiveWeapon = weaponItem ?? EquipDefaultWeapon();
        SetWeapon(ActiveWeapon.WeaponData.WeaponID, enableWeapon: true, immediate: false);
        // The spawn objects are built from ActiveWeapon, so it has to be set before this call.
        RefreshSpawnObjects();
    }

    /// <summary>During a pause or the offer of a revive, the new weapon stays disabled and unseen until play goes on.</summary>
    public void SetWeapon(int weaponId, bool enableWeapon, bool immediate, Func<int>? overridenTierGetter = null)
    {
        var trigger = cannonManager.GetMainCannon()?.CannonFireController;
        trigger?.DisableMainWeaponControl(stopFire: true);
        // The old controller must be shut down before the next one is fetched. The reference is
        // overwritten below, and for the laser both can be the same object, which would otherwise
        // be disabled after its new setup.
        WeaponController?.FinishFire();
        WeaponController?.Disable();
        var weapon = WeaponController = GetWeaponController(weaponId, overridenTierGetter);
        // Without a main cannon the new controller is still kept, but it gets no view and isn't
        // enabled here.
        if (trigger is null)
            return;

        trigger.InitMainWeapon();
        // In the menu or after a level the view changes at once, whatever the caller asked for,
        // while during play the caller's choice counts. In other states the view isn't refreshed
        // now.
        bool isInMenu = gameStateManager.ActiveState == GameState.LevelComplete || gameUIStates.CurrentState is MenuUIState;
        if (isInMenu || gameStateManager.ActiveState == GameState.Playing)
            weapon.RefreshView(immediate || isInMenu, Arm);
        // Each call that gets here overwrites the waiting step, so only the last weapon mounted
        // during a pause appears. With weapon A and then B mounted, resuming shows B.
        showOnResume = gameStateManager.ActiveState is GameState.Paused or GameState.SecondChance
            ? () => weapon.RefreshView(immediate, Arm)
            : null;

        void Arm()
        {
            // Another weapon may have been mounted before the view calls back, and arming this one
            // would then enable a controller that is no longer in use.
            if (weapon != WeaponController)
                return;
            weapon.Enable();
            // Otherwise the controller is enabled, but the cannon isn't told to fire it.
            if (enableWeapon)
                trigger.EnableMainWeaponControl(fire: true);
        }
    }

    /// <summary>Returns a new controller, except for the laser, whose controller is shared.</summary>
    internal IMainWeaponController GetWeaponController(int weaponId, Func<int>? overridenTierGetter = null)
    {
        IMainWeaponController weapon =
            weaponId == LaserWeaponId
                ? laserController ??= diContainer.Make<LaserCannonWeaponController>()
                : diContainer.Make<CustomCannonWeaponController>();
        weapon.DamageMultiplyCombiner = DamageMultiplyCombiner;
        // This runs for the shared laser controller too, so each request for it replaces the tier
        // getter given before. Without a getter of the caller's, the tier follows ActiveWeapon.
        weapon.Init(weaponId, overridenTierGetter ?? GetCurrentWeaponTier);
        return weapon;
    }

    /// <summary>Returns the controller for a satellite with a weapon of its own.</summary>
    public IMainWeaponController GetExtraWeaponController(int weaponId, Func<int>? overridenTierGetter) =>
        GetWeaponController(weaponId, overridenTierGetter);

    /// <summary>Makes the controller for the turret, or for a satellite without a weapon of its own.</summary>
    public DefaultCannonWeaponController CreateExtraController()
    {
        // Made on the first call only, so a game without extra controllers doesn't create it.
        if (defaultBulletManager is null)
        {
            defaultBulletManager = diContainer.CreateFromNewComponent<DefaultBulletManager>(weaponsRoot);
            defaultBulletManager.Init();
        }
        var weapon = diContainer.Make<DefaultCannonWeaponController>();
        // The main controllers hold the shared combiner itself, whereas each extra one gets a new
        // combiner built on it.
        weapon.DamageMultiplyCombiner = new NestedMultiplyCombiner(DamageMultiplyCombiner);
        return weapon;
    }

    /// <summary>The current tier, counted from 0.</summary>
    internal int GetCurrentWeaponTier() => ActiveWeapon?.GetLevel() - 1 ?? 0;

    public void OnRecharged() => WeaponController?.OnRecharged();

    /// <summary>
    /// Callers count levels from 1 and the calculator counts tiers from 0, so level 3 becomes tier
    /// 2.
    /// </summary>
    public float GetDamage(WeaponConfig? config, int tierLevel, int upgradeLevelOffset) =>
        Figures.Damage(config, tierLevel - 1, upgradeLevelOffset);

    public float GetDamagePerSecond(WeaponConfig? config, int tierLevel, int upgradeLevelOffset) =>
        Figures.DamagePerSecond(config, tierLevel - 1, upgradeLevelOffset);

    /// <summary>The damage per second of <see cref="ActiveWeapon"/>, even while an ultimate's gun replaces it.</summary>
    public float GetDamagePerSecond(int upgradeLevelOffset) =>
        Figures.DamagePerSecond(ActiveWeapon?.Config, GetCurrentWeaponTier(), upgradeLevelOffset);

    public float GetBulletsPerSecond(WeaponConfig? config, int tierLevel, int upgradeLevelOffset) =>
        Figures.BulletsPerSecond(config, tierLevel - 1, upgradeLevelOffset);

    public float GetBulletsPerSecond() => Figures.BulletsPerSecond(ActiveWeapon?.Config, GetCurrentWeaponTier(), 0);

    /// <summary>
    /// Takes a tier that already counts from 0, unlike GetDamage, so nothing is subtracted.
    /// </summary>
    internal float GetShotsPerSecond(WeaponConfig? config, int tierIndex, int upgradeLevelOffset) =>
        Figures.ShotsPerSecond(config, tierIndex, upgradeLevelOffset);

    internal void RefreshSpawnObjects() => SpawnObjects.Refresh(ActiveWeapon);

    public SpawnObjectType? TryGetCustomSpawnType(WeaponConfig config) => SpawnObjects.TryGetCustomSpawnType(config);

    public void CheckNeedAddDefaultWeapon()
    {
        if (!itemsManager.HasItemByWeaponID(DefaultWeaponId))
            itemsManager.AddWeaponItem(DefaultWeaponId);
    }

    public void SetDefaultWeapon() => EquipDefaultWeapon();

    WeaponItem EquipDefaultWeapon()
    {
        // First throws when nothing matches, so the default weapon has to be among the items
        // before the search.
        CheckNeedAddDefaultWeapon();
        var weapon = itemsManager.GetAllItems<WeaponItem>().First(item => item.WeaponData.WeaponID == DefaultWeaponId);
        itemsManager.EquipItem(weapon);
        return weapon;
    }

    void OnItemChanged(IItem item)
    {
        // A change of an ultimate remounts the weapon as well; other kinds of item leave the
        // cannon as it is.
        if (item is not (WeaponItem or UltimateItem))
            return;
        // Goes first because it sets ActiveWeapon, which the spawn objects are then built from.
        Refresh();
        RefreshSpawnObjects();
    }

    void OnGameStateChanged(GameState previous, GameState next)
    {
        // Changes of state that aren't listed leave the weapon alone.
        switch (previous, next)
        {
            case (GameState.StartPlay, GameState.Playing):
                // Mounts the equipped weapon with firing switched on, as play begins.
                Refresh();
                break;
            case (GameState.Paused or GameState.SecondChance, GameState.Playing):
                // Null if no weapon was mounted during the break; the weapon from before then
                // stays as it is. The step is dropped afterwards so that it runs only once.
                showOnResume?.Invoke();
                showOnResume = null;
                break;
            case (_, GameState.LevelComplete):
            case (GameState.GameOver or GameState.LevelComplete, GameState.Waiting or GameState.StartPlay):
                // The weapon is mounted without being told to fire. The view is asked to change at
                // once on the way back to Waiting or StartPlay, but not on entering LevelComplete.
                Refresh(enableWeapon: false, immediate: next != GameState.LevelComplete);
                RefreshSpawnObjects();
                break;
            // If a reset or the cloud has equipped a weapon behind the splash screen, the cannon does not show that weapon yet.
            case (GameState.None or GameState.Reload, GameState.Waiting):
                Refresh();
                RefreshSpawnObjects();
                break;
            case (GameState.None, GameState.StartPlay):
                // Only the objects are refreshed here, as the weapon itself is mounted again when
                // StartPlay turns into Playing.
                RefreshSpawnObjects();
                break;
        }
    }
}
