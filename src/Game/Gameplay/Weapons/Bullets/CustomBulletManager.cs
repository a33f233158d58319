/*
 * Runs the life of bullets that are driven by a BulletConfig, keeping the live ones in a
 * dictionary by instance id. Init has to come before the first shot, because it builds the pools
 * and subscribes to the hit signals. CreateBullet packs a shot into an Order, and Create, at once
 * or after a delay, takes a pooled bullet, sets it up, registers it and announces it. OnUpdate
 * then flies the registered bullets, while hit signals lower their damage or end them. Every
 * ending goes through DestroyBullet, which hands the bullet back to its pool.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Weapons.Configs;
using Tumbrix.Meta.Skins;

namespace Tumbrix.Gameplay.Weapons.Bullets;

/// <summary>Creates, moves and removes all bullets that have a configuration, and lowers their damage after hits.</summary>
public sealed class CustomBulletManager : Component
{
    const string DefaultViewType = "bullet_view_default";
    const string DefaultBoostedViewType = "bullet_view_default_hot";

    /// <summary>
    /// Limits on the absolute local X and Y: a bullet at X = -10 still flies, one at -10.1 is
    /// removed.
    /// </summary>
    const float FarthestX = 10;
    const float FarthestY = 30;

    /// <summary>How near to the cannon a returning bullet is caught.</summary>
    const float CatchDistance = 1;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly CannonManager cannonManager = null!;

    [Inject]
    readonly GenericMultiplierManager genericMultiplierManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly PrefabReferences prefabReferences = null!;

    [Inject]
    readonly GenericBulletPoolDatabase genericBulletPoolDatabase = null!;

    readonly Dictionary<int, BaseBullet> bullets = [];
    /// <summary>
    /// Ids are gathered during the loop in OnUpdate and destroyed after it, because a listener to
    /// the destroy signal could fire a new bullet, and adding to the dictionary would break the
    /// enumeration.
    /// </summary>
    readonly List<int> bulletIdsToDestroy = [];
    readonly Dictionary<Component, float> extraBulletScales = [];
    GameObjectPool defaultBulletPool = null!;
    GameObjectPool boostedDefaultBulletPool = null!;
    GenericBulletPoolService genericBulletPoolService = null!;

    /// <summary>
    /// Already complete until Init replaces it, so awaiting it earlier waits for nothing.
    /// </summary>
    public Task WarmUpTask { get; private set; } = Task.CompletedTask;
    public IReadOnlyCollection<BaseBullet> Bullets => bullets.Values;

    internal void Init()
    {
        defaultBulletPool = BulletPools.Plain(prefabReferences);
        boostedDefaultBulletPool = BulletPools.Boosted(prefabReferences);
        genericBulletPoolService = new(genericBulletPoolDatabase);
        WarmUpTask = genericBulletPoolService.WarmUpAsync(genericBulletPoolDatabase.Entries.Select(entry => entry.Identifier));
        signalHub.Get<BulletHitSignal>().AddListener(OnBulletHit, this);
        signalHub.Get<WallHitSignal>().AddListener(DecreaseBulletDamage, this);
    }

    protected override void OnUpdate()
    {
        float forwardFactor = genericMultiplierManager.GetMultiplier(GenericMultiplierType.BulletsForwardSpeed);
        // With no main cannon, returning bullets head for (0, 0).
        var home = cannonManager.GetMainCannon()?.Transform.Position.XY ?? default;
        bulletIdsToDestroy.Clear();
        foreach (var (id, bullet) in bullets)
        {
            if (!Fly(bullet, forwardFactor, home))
                bulletIdsToDestroy.Add(id);
        }
        for (int i = 0; i < bulletIdsToDestroy.Count; i++)
            DestroyBullet(bulletIdsToDestroy[i], BulletDestroyReason.None);
    }

    public void CreateBullet(
        Component sender,
        long damage,
        Vector3 position,
        Vector3 direction,
        string viewId,
        BulletConfig config,
        int index,
        float delay,
        BulletExtraMoveInfo extraMove
    )
    {
        Order order = new(sender, damage, position.XY, direction.XY, viewId, config, index, extraMove);
        // A delayed shot reads its sender's extra scale and the level type only when the delay
        // ends.
        if (delay > 0)
            CreateLater(order, delay);
        else
            Create(order);
    }

    internal void DestroyBullet(int bulletId, BulletDestroyReason reason)
    {
        // Removing first makes a second call for the same id do nothing, so a bullet can't be put
        // in its pool twice.
        if (!bullets.Remove(bulletId, out var bullet))
            return;
        bullet.Destroy(reason);
        signalHub.Get<BulletDestroyedSignal>().Dispatch(bullet);
        // The pool gets the bullet last, so that no new shot can reuse it before its end has been
        // announced.
        BulletPools.Return(bullet);
    }

    /// <summary>Removes all bullets, also those that still wait for their delay.</summary>
    public void ResetState()
    {
        StopAll();
        foreach (int id in bullets.Keys.ToArray())
            DestroyBullet(id, BulletDestroyReason.None);
    }

    internal float GetExtraBulletScale(Component sender) => extraBulletScales.GetValueOrDefault(sender);

    public void SetExtraBulletScale(Component sender, float scale) => extraBulletScales[sender] = scale;

    /// <summary>A look that doesn't exist is replaced by the plain bullet.</summary>
    GameObjectPool GetBulletPool(string viewId) =>
        viewId switch
        {
            DefaultViewType => defaultBulletPool,
            DefaultBoostedViewType => boostedDefaultBulletPool,
            _ => genericBulletPoolService.GetPool(viewId) ?? defaultBulletPool,
        };

    // This is a method of its own, so that only delayed bullets pay for the closure.
    void CreateLater(Order order, float delay) => this.DelayedCall(() => Create(order), delay);

    void Create(in Order order)
    {
        var config = order.Config;
        var bullet = GetBulletPool(order.ViewId).Pop(order.Position.XYZ).Get<BaseBullet>()!;
        bullet.TurnTo(order.Direction);

        // A bullet that returns to the cannon grows only on its way back.
        var scale = bullet.ScaleWith(config.Movement.ReturnToCannonAfterRicochets ? 0 : GetExtraBulletScale(order.Sender), config);
        // Without an enabled lifetime the bullet gets 0, which Fly takes as no limit.
        float lifetime = config.Lifetime is { IsEnabled: true } span ? Rng.Range(span.MinDuration, span.MaxDuration) : 0;
        bullet.Init(order.Sender, IdGenerator.GetNewId(), order.Damage, config, scale, order.Index, lifetime);
        bullet.ExtraMoveInfo = order.ExtraMove;
        // Has to follow Init, because ScaleValue works from the damage that Init is given.
        if (LevelTypeMultiplier(config) is { } multiplier)
            ScaleValue(bullet, multiplier);

        // Registered before the signal, so that a listener can already destroy the bullet by its
        // id.
        bullets.Add(bullet.InstanceId, bullet);
        signalHub.Get<BulletSpawnSignal>().Dispatch(bullet);
    }

    /// <summary>
    /// Keys are bit flags, and the first entry that shares a bit with the level type wins: for
    /// level type 2, an entry with key 3 hides a later one with key 2. Null leaves the damage as it
    /// is.
    /// </summary>
    float? LevelTypeMultiplier(BulletConfig config)
    {
        if (config.BaseLevelTypeDamageMultiplier is not { } multipliers || levelManager.Model is not { } level)
            return null;
        foreach (var entry in multipliers)
        {
            if ((entry.Key & level.Parameters.LevelType) != 0)
                return entry.Value;
        }
        return null;
    }

    /// <summary>Returns false when the bullet's flight is over.</summary>
    static bool Fly(BaseBullet bullet, float forwardFactor, Vector2 home)
    {
        var movement = bullet.Config.Movement;
        bool returns = bullet.ReturnToCannon;
        // The bullet is aimed anew each frame, so it follows a cannon that moves.
        if (returns)
        {
            bullet.TurnTo(home - bullet.Transform.LocalPosition.XY);
            bullet.SetBulletState(BulletState.Return);
        }
        DirectionalBulletMoveSystem.ProcessBullet(
            bullet,
            Time.Delta,
            movement.Speed * (returns ? movement.ReturnToCannonSpeedFactor : forwardFactor)
        );

        var position = bullet.Transform.LocalPosition.XY;
        bool isOut = Math.Abs(position.X) > FarthestX || Math.Abs(position.Y) > FarthestY;
        bool isSpent = bullet.Lifetime > 0 && bullet.Age >= bullet.Lifetime;
        return !isOut && !isSpent && !(returns && Vector2.Distance(position, home) < CatchDistance);
    }

    void OnBulletHit(BulletHitInfo hitInfo)
    {
        if (hitInfo.Bullet.Config.HitEffects.Destroy)
            DestroyBullet(hitInfo.Bullet.InstanceId, BulletDestroyReason.Hit);
        else
            DecreaseBulletDamage(hitInfo.Bullet);
    }

    /// <summary>The damage of the next hit depends on the ricochets so far, or on the hits if the bullet can't ricochet.</summary>
    static void DecreaseBulletDamage(IBullet bullet)
    {
        var ricochets = bullet.Config.Movement.RicochetsCount;
        var steps = bullet.Config.HitEffects.DecreasingDamage;
        // With 3 ricochets configured and 2 left, the step is 1; without ricochets, the second
        // target hit also gives 1. Past the end of the list, the bullet keeps the damage it has.
        int step = ricochets > 0 ? ricochets - bullet.RicochetsCount : bullet.HitCount - 1;
        if (bullet.IsAlive && step >= 0 && step < steps.Length)
            ScaleValue(bullet, steps[step]);
    }

    /// <summary>
    /// Factors apply to InitialValue and don't compound: from 100, a factor of 0.5 and then 0.2
    /// gives 50 and then 20, not 10. Halves round to the even number, so 2.5 becomes 2.
    /// </summary>
    static void ScaleValue(IBullet bullet, float factor) => bullet.SetValue((long)MathF.Round(factor * bullet.InitialValue));

    readonly record struct Order(
        Component Sender,
        long Damage,
        Vector2 Position,
        Vector2 Direction,
        string ViewId,
        BulletConfig Config,
        int Index,
        BulletExtraMoveInfo ExtraMove
    );
}
