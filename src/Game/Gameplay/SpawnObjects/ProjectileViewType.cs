namespace Tumbrix.Gameplay.SpawnObjects;

/// <summary>The looks of a projectile.</summary>
[Flags]
public enum ProjectileViewType
{
    None = 0,
    Default = 1,
    LatestTier = 2,
    DoubleDamage = 4,
}
