using Tumbrix.Gameplay.Levels;

namespace Tumbrix.Gameplay.Weapons.Bullets;

/// <summary>
/// Fires and moves rows of plain bullets. Only turrets fire them, and only while <c>TurretConfig.IsNewLogic</c> is off.
/// </summary>
sealed class DefaultBulletManager : Component
{
    const int BaseBulletPower = 1;
    const float FirePowerPerUpgradeLevel = 0.1f;
    const float HighestY = 25;
    const float DestroyDelay = 0.03f;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly PlayerStatsManager playerStatsManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    readonly Dictionary<int, DefaultBullet> bullets = [];
    readonly List<int> discardedBulletIds = [];
    GameObjectPool ordinaryBulletPool = null!;
    GameObjectPool boostedBulletPool = null!;
    int firePowerLevel = 1;
    float damageMultiplier = 1;
    bool isDoubleDamaged;

    /// <summary>The fraction of a point of damage that is left over from the bullets so far.</summary>
    double owedPower;

    public IReadOnlyCollection<DefaultBullet> Bullets => bullets.Values;

    public void Init()
    {
        ordinaryBulletPool = BulletPools.Plain(remoteConfigsManager.PrefabReferences);
        boostedBulletPool = BulletPools.Boosted(remoteConfigsManager.PrefabReferences);
        // A manager that is created in the middle of a level has missed the state change that sets this value.
        firePowerLevel = playerStatsManager.GetPlayerAttack();
        signalHub.Get<BulletHitSignal>().AddListener(OnBulletHit, this);
        signalHub.Get<GameStateChangedSignal>().AddListener(OnGameStateChanged, this);
    }

    protected override void OnUpdate()
    {
        var config = remoteConfigsManager.GameCoreConfig;
        discardedBulletIds.Clear();
        foreach (var (id, bullet) in bullets)
        {
            var from = bullet.Transform.LocalPosition.XY;
            var to = from + bullet.Direction * config.BulletSpeed * Time.SmoothDelta;
            if (bullet.Angle == 0)
                to.X = Mathf.Lerp(
                    bullet.SpawnPosition.X,
                    bullet.TargetPosX,
                    Ease.InCirc.At(Mathf.Clamp01(from.Y / config.BulletCompleteVerticalMovementAtY))
                );
            bullet.Transform.LocalPosition = to.XYZ;
            // A bullet that is aimed sideways or down never gets to the top.
            if (Math.Max(Math.Abs(to.X), Math.Abs(to.Y)) > HighestY)
                discardedBulletIds.Add(id);
        }
        foreach (int id in discardedBulletIds)
            OnDestroyBullet(id);
    }

    public void SetDoubleDamagedActive(bool isActive) => isDoubleDamaged = isActive;

    public void SetDamageMultiplier(float multiplier) => damageMultiplier = multiplier;

    public void CreateBulletRow(Vector3 sourcePosition, int amount, float angle, float valueFactor)
    {
        var config = remoteConfigsManager.GameCoreConfig;
        var pool = isDoubleDamaged ? boostedBulletPool : ordinaryBulletPool;
        for (int i = 0; i < amount; i++)
        {
            var bullet = pool.Pop(sourcePosition.XY.XYZ).Get<DefaultBullet>()!;
            float targetX = sourcePosition.X + config.DistanceBetweenBullets * (i - (amount - 1) / 2f);
            bullet.Init(IdGenerator.GetNewId(), GetBulletValue(valueFactor), targetX, angle, config.BulletScale);
            bullets.Add(bullet.InstanceId, bullet);
        }
    }

    /// <summary>Returns the damage of the next bullet in whole points, and keeps the fraction for later bullets.</summary>
    public int GetBulletValue(float valueFactor)
    {
        owedPower += damageMultiplier * valueFactor * (FirePowerPerUpgradeLevel * firePowerLevel + BaseBulletPower);
        int value = (int)owedPower;
        owedPower %= 1;
        return value;
    }

    /// <summary>Makes the bullet harmless at once, and removes it a moment later.</summary>
    public void DestroyBullet(int bulletId, BulletDestroyReason reason)
    {
        if (bullets.GetValueOrDefault(bulletId) is not { IsAlive: true } bullet)
            return;
        signalHub.Get<BulletDestroyedSignal>().Dispatch(bullet);
        bullet.Destroy(reason);
        Tween.After(DestroyDelay, () => OnDestroyBullet(bulletId)).OnRealTime().TiedTo(Object);
    }

    void OnBulletHit(BulletHitInfo hitInfo) => OnDestroyBullet(hitInfo.Bullet.InstanceId);

    void OnGameStateChanged(GameState previous, GameState next)
    {
        if (next == GameState.Playing)
            firePowerLevel = playerStatsManager.GetPlayerAttack();
    }

    void OnDestroyBullet(int bulletId)
    {
        if (!bullets.Remove(bulletId, out var bullet))
            return;
        if (bullet.IsAlive)
            bullet.Destroy(BulletDestroyReason.None);
        BulletPools.Return(bullet);
    }
}
