using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Gameplay.Surroundings;

/// <summary>Reports the projectiles that land on one piece of the floor.</summary>
public sealed class FloorContact : Component
{
    internal event Action<IProjectile>? OnProjectile;

    protected override void OnTouchEnter(Collider other)
    {
        if (other.Object.Layer == Layers.Projectile && other.Object.Above<IProjectile>() is { } projectile)
            OnProjectile?.Invoke(projectile);
    }
}
