namespace Tumbrix.Gameplay.Perks.Projectiles;

/// <summary>The looks of a projectile.</summary>
[Flags]
public enum ProjectileViewType
{
    None = 0,
    Default = 1,
    LatestTier = 2,
    DoubleDamage = 4,
}
