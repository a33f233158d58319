namespace Tumbrix.Gameplay.Weapons.Bullets;

/// <summary>Keeps the size of plain bullets' colliders, from 0 for the smallest to 1 for the largest.</summary>
public sealed class DefaultBulletColliderManager : IInitializable
{
    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    internal float ColliderSize { get; private set; }

    public void Init() => ResetCustomSize();

    public void SetCustomSize(float size) => ColliderSize = size;

    public void ResetCustomSize() => ColliderSize = remoteConfigsManager.GameCoreConfig.BulletColliderSize;
}
