using Tumbrix.Gameplay.Weapons.Configs;

namespace Tumbrix.Gameplay.Weapons.Bullets;

/// <summary>A fired bullet. The object is pooled: one life runs from <see cref="Init"/> to <see cref="Destroy"/>.</summary>
public interface IBullet
{
    int InstanceId { get; }
    BulletConfig Config { get; }

    /// <summary>The damage from which <see cref="Value"/> is calculated.</summary>
    long InitialValue { get; }

    /// <summary>The damage of the next hit.</summary>
    long Value { get; }
    Vector2 SpawnPosition { get; }
    float SpawnTime { get; }

    /// <summary>The bullet's lifetime in seconds. 0 means no limit.</summary>
    float Lifetime { get; }
    Vector3 DefaultScale { get; }
    Transform Body { get; }
    bool IsAlive { get; }

    /// <summary>How many different targets the bullet has hit. Immortal targets are not counted.</summary>
    int HitCount { get; }

    /// <summary>How many ricochets are left.</summary>
    int RicochetsCount { get; }
    bool ReturnToCannon { get; }
    BulletExtraMoveInfo ExtraMoveInfo { get; set; }

    void Init(Component sender, int instanceId, long damage, BulletConfig config, Vector3 targetScale, int index, float lifetime);
    void SetHit(IHittableModel target);
    bool CanHit(IHittableModel target);
    void Destroy(BulletDestroyReason reason);
    void SetValue(long damage);
    void SetBulletState(BulletState state);
}
