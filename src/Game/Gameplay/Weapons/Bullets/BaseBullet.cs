using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Fx.Vibration;
using Tumbrix.Gameplay.Surroundings;
using Tumbrix.Gameplay.Weapons.Configs;

namespace Tumbrix.Gameplay.Weapons.Bullets;

/// <summary>A pooled bullet. It remembers what it has hit, and can bounce off walls. Its manager moves and removes it.</summary>
public class BaseBullet : Component, IBullet
{
    const float ThinnestTrail = 0.1f;

    /// <summary>How much an enlarged bullet's picture grows, compared with its collider.</summary>
    const float ShownGrowth = 0.3f;

    static readonly BulletConfig unconfigured = new();

    /// <summary>The parent of the pictures, which can have another scale than the collider.</summary>
    [Given]
    public Transform Look = null!;

    /// <summary>This collider must be on the same object as the bullet, because balls look for the bullet there.</summary>
    [Given]
    public Collider Trigger = null!;
    public Trail? Trail;
    public string RickochetClipName = "";
    public HapticsActions BallHitAction;
    public HapticsActions WallHitAction;

    /// <summary>One of these pictures is picked at random for each shot.</summary>
    public SceneObject[] ViewVariants = [];

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    [Inject]
    readonly HapticsController hapticsController = null!;

    [Inject]
    readonly CustomBulletManager customBulletManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly EnvironmentColliderFitter environmentColliderFitter = null!;

    readonly HashSet<IHittableModel> hits = new(4);
    Component? bulletSender;
    float initialTrailWidth;

    internal event Action? OnSpawn;
    internal event Action? OnHit;
    internal event Action<BulletDestroyReason>? OnDestroyed;

    public int InstanceId { get; private set; }
    public BulletConfig Config { get; private set; } = unconfigured;
    public long InitialValue { get; private set; }
    public long Value { get; private set; }
    public Vector2 SpawnPosition { get; private set; }
    public float SpawnTime { get; private set; }
    public float Lifetime { get; private set; }
    public Vector3 DefaultScale { get; private set; }
    internal Vector3 TargetScale { get; private set; }
    public bool IsAlive { get; private set; }
    public int RicochetsCount { get; private set; }
    internal BulletState State { get; private set; }
    public BulletExtraMoveInfo ExtraMoveInfo { get; set; }
    public Transform Body => Transform;
    public int HitCount => hits.Count;
    public bool ReturnToCannon => Config.Movement is { ReturnToCannonAfterRicochets: true, RicochetsCount: > 0 } && RicochetsCount < 1;

    /// <summary>Seconds of game time since the bullet was fired.</summary>
    internal float Age => (float)Time.Now - SpawnTime;

    /// <summary>Always has length 1.</summary>
    internal Vector2 Direction { get; private set; } = Vector2.UnitY;

    protected override void OnCreate()
    {
        DefaultScale = Transform.LocalScale;
        initialTrailWidth = Trail?.StartWidth ?? 0;
    }

    protected override void OnTouchEnter(Collider other)
    {
        int layer = other.Object.Layer;
        if (layer is Layers.Wall or Layers.Ball && hapticsController.IsExtendedHapticsEnabled)
            hapticsController.PlayAction(layer == Layers.Wall ? WallHitAction : BallHitAction);
        if (!IsAlive || RicochetsCount < 1)
            return;

        if (layer == Layers.Wall)
            BounceOffWall(other.Transform.Up.XY);
        else if (layer == Layers.Ball && Config.Movement.RicochetsWithBalls)
        {
            if (other.Object.Above<ABallController>()?.Model is { IsImmortal: true })
                return;
            // This vector keeps its length on purpose: the bigger the ball, the more directly the bullet flies away from the ball's centre.
            Reflect((other.Transform.Position - Transform.Position).XY);
        }
        if (Age > remoteConfigsManager.GameCoreConfig.BoomerangRicochetTimeThreshold)
            RicochetsCount--;
    }

    public void Init(Component sender, int instanceId, long damage, BulletConfig config, Vector3 targetScale, int index, float lifetime)
    {
        Begin(instanceId, damage, config, targetScale);
        bulletSender = sender;
        Lifetime = lifetime;
        Trail?.Clear();
        Trail?.StartWidth = Math.Max(ThinnestTrail, initialTrailWidth * targetScale.X);

        int shown = ViewVariants.Length > 1 ? Rng.Look.Range(0, ViewVariants.Length) : 0;
        for (int i = 0; i < ViewVariants.Length; i++)
            ViewVariants[i].IsActive = i == shown;
        OnSpawn?.Invoke();
        OnFired();
    }

    internal void TurnTo(Vector2 direction)
    {
        if (direction.Normalized == Vector2.Zero)
            return;
        Direction = direction.Normalized;
        Transform.LocalAngle = Direction.Angle - 90;
    }

    public bool CanHit(IHittableModel target) => IsAlive && !hits.Contains(target);

    public void SetHit(IHittableModel target)
    {
        if (target.IsImmortal)
            return;
        hits.Add(target);
        OnHit?.Invoke();
    }

    public void SetValue(long damage) => Value = damage;

    public void SetBulletState(BulletState state)
    {
        if (!IsAlive || state == State)
            return;
        State = state;
        if (
            state == BulletState.Return
            && bulletSender is not null
            && customBulletManager.GetExtraBulletScale(bulletSender) is > 0 and var extra
        )
        {
            Transform.LocalScale = ScaleWith(extra, Config);
            ScaleLook();
        }
    }

    /// <summary>An extra scale of 0 leaves the bullet at its usual size.</summary>
    internal Vector3 ScaleWith(float extraScale, BulletConfig config) => DefaultScale * (extraScale * config.ReturnScaleMultiplier + 1);

    public virtual void Destroy(BulletDestroyReason reason)
    {
        Transform.LocalScale = DefaultScale;
        OnDestroyed?.Invoke(reason);
        IsAlive = false;
    }

    /// <summary>Called at the end of Init, once for each shot.</summary>
    protected virtual void OnFired() { }

    /// <summary>Resets the pooled bullet for a new shot.</summary>
    protected void Begin(int instanceId, long damage, BulletConfig? config, Vector3 scale)
    {
        InstanceId = instanceId;
        InitialValue = damage;
        Value = damage;
        Config = config ?? unconfigured;
        SpawnPosition = Transform.Position.XY;
        SpawnTime = (float)Time.Now;
        Lifetime = 0;
        RicochetsCount = Config.Movement.RicochetsCount;
        State = BulletState.Default;
        ExtraMoveInfo = default;
        IsAlive = true;
        Transform.LocalScale = TargetScale = scale;
        ScaleLook();
        hits.Clear();
        PassThrough(environmentColliderFitter.TopCollider2D);
        PassThrough(environmentColliderFitter.BottomCollider2D);
    }

    /// <summary>The picture of an enlarged bullet grows less than its collider, because many big pictures would hide the field.</summary>
    void ScaleLook()
    {
        float size = Transform.LocalScale.X / DefaultScale.X;
        float shown = size > 1 ? 1 + (size - 1) * ShownGrowth : size;
        Look.LocalScale = new((Config.ScaleOverride > 0.0001f ? Config.ScaleOverride : 1) * shown / size);
    }

    void PassThrough(Collider edge) => Physics.Ignore(Trigger, edge, on: !Config.Movement.RicochetsOnHorizontalWalls);

    void BounceOffWall(Vector2 normal)
    {
        signalHub.Get<WallHitSignal>().Dispatch(this);
        if (Vector2.Dot(Direction, normal) <= 0)
            Reflect(normal);
        if (RickochetClipName != "")
            audioManager.PlaySound(RickochetClipName);
    }

    void Reflect(Vector2 normal) => TurnTo(Vector2.Reflect(Direction, normal));
}
