namespace Tumbrix.Gameplay.Weapons.Bullets;

/// <summary>How big the boxes of plain bullets are, from 0 to 1.</summary>
public sealed class DefaultBulletColliderManager : IInitializable
{
    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    internal float ColliderSize { get; private set; }

    public void Init() => ResetCustomSize();

    public void SetCustomSize(float size) => ColliderSize = size;

    public void ResetCustomSize() => ColliderSize = remoteConfigsManager.GameCoreConfig.BulletColliderSize;
}
