using Tumbrix.Gameplay.Weapons.Configs;

namespace Tumbrix.Gameplay.Weapons.Bullets;

/// <summary>Makes, moves and removes bullets.</summary>
interface IBulletManager
{
    Task WarmUpTask { get; }

    /// <summary>Removes every live bullet at once.</summary>
    void ResetState();

    void CreateBullet(
        Component sender,
        long damage,
        Vector3 position,
        Vector3 direction,
        string viewId,
        BulletConfig config,
        int index,
        float delay,
        BulletExtraMoveInfo extraMove
    );
}
