using Tumbrix.Gameplay.Drones;
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Fx.Vibration;
using Tumbrix.Meta.Items;

namespace Tumbrix.Gameplay.SpawnObjects.Mines;

/// <summary>The miner drone's mine. It drops to the floor, and explodes when a ball touches it or when its time is up.</summary>
sealed class MineController : BoostedSpawnObject
{
    const float FallSpeed = 10;

    static readonly FxEnum[] Explosions = [FxEnum.FxMineExplosion1, FxEnum.FxMineExplosion2, FxEnum.FxMineExplosion3];

    [Given]
    public MineProjectile Projectile = null!;

    [Given]
    public MineShockWave ShockWave = null!;

    /// <summary>Shows the size at which the blast starts, if the debug view is on.</summary>
    [Given]
    public SceneObject DebugCircle = null!;

    [Inject]
    readonly ItemsManager itemsManager = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    [Inject]
    readonly HapticsController hapticsController = null!;

    [Inject]
    readonly FxManager fxManager = null!;

    Routine? lifetime;
    SceneObject? mineAppearingVFX;
    int tier;

    /// <summary>Ignores the arguments: the tier is that of the equipped drone.</summary>
    public override void Init(int subTypeId, AItemConfig? itemConfig)
    {
        tier = itemsManager.GetEquippedItem<DroneItem>()?.GetLevel() - 1 ?? 0;
        var config = RemoteConfigsManager.MineConfigs.Configs.Row(tier);
        var drone = RemoteConfigsManager.MinerDroneConfig;
        DebugCircle.Asleep().Scaled(2 * config.ShockWaveDefaultRadius);
        ShockWave.Init(config, (long)DamageOf(config.DamageFormula, drone));
        Projectile.Arm(drone.MineColliderRadius);
        Projectile.Looks.Show(tier, isExtraDamage: false);
        if (IsDoubleDamage)
            OnDoubleDamage();
        if (drone.MineLifetime > 0)
            lifetime = this.DelayedCall(Explode, drone.MineLifetime);
        audioManager.PlaySound("MineDeploy");
        mineAppearingVFX = fxManager.GetMineAppearingVFX(Transform);
        mineAppearingVFX?.Transform.LocalPosition = Vector3.Zero;
    }

    public override void Dispose() => PutEffectAway();

    protected override void OnCreate() => Projectile.OnGetDamage += (_, _) => Explode();

    protected override void OnUpdate()
    {
        if (Transform.Position is { Y: > 0 } position)
            Transform.Position = position with { Y = Math.Max(0, position.Y - Time.SmoothDelta * Time.Scale * FallSpeed) };
    }

    protected override void OnDoubleDamage()
    {
        Projectile.Looks.Show(tier, isExtraDamage: true);
        ShockWave.DamageMultiplier = RemoteConfigsManager.BoostersConfig.BulletDamageMultiplier;
    }

    void Explode()
    {
        if (!Projectile.Object.IsActive)
            return;
        Stop(lifetime);
        PutEffectAway();
        // The explosion isn't a child of the mine, because the smoke lasts longer than the mine.
        fxManager.Pools.Pop(Explosions.ElementAtOrLast(tier), Transform.Position);
        Projectile.Object.IsActive = false;
        ShockWave.Activate();
        DebugCircle.IsActive = RemoteConfigsManager.MineConfigs.DebugViewEnabled;
        audioManager.PlaySound("MineExplosion");
        hapticsController.PlayAction(HapticsActions.MineExplode);
        OnDestroyObject();
    }

    void PutEffectAway()
    {
        fxManager.PushMineAppearingVFX(mineAppearingVFX);
        mineAppearingVFX = null;
    }
}
