namespace Tumbrix.Gameplay.SpawnObjects;

/// <summary>The field in which the merger drone catches balls.</summary>
[NotYet("There are no drones; the effects only tell it from other projectiles.")]
public abstract class MergerProjectile : Component
{
    public bool CanCatch => false;
    public ProjectileViewType ViewType => ProjectileViewType.Default;
}
