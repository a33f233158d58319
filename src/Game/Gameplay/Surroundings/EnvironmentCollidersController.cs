using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Gameplay.Surroundings;

/// <summary>The floor of the field, whatever the theme. A broken bridge takes it away.</summary>
public sealed class EnvironmentCollidersController : Component
{
    public FloorContact[] Floors = [];

    public bool IsActive { get; private set; } = true;

    /// <summary>Without it balls and drops fall through.</summary>
    public bool BounceOnFloor { get; set; } = true;

    internal event Action<IProjectile>? OnProjectileHitGround;

    protected override void OnCreate()
    {
        foreach (var floor in Floors)
            floor.OnProjectile += projectile => OnProjectileHitGround?.Invoke(projectile);
    }

    public void SetFloorState(bool isActive)
    {
        IsActive = isActive;
        foreach (var floor in Floors)
            floor.Object.IsActive = isActive;
    }
}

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
