/*
 * Bit flags for a projectile's look: Default with DoubleDamage is 5.
 */
namespace Tumbrix.Gameplay.SpawnObjects;

[Flags]
public enum ProjectileViewType
{
    None = 0,
    Default = 1,
    LatestTier = 2,
    DoubleDamage = 4,
}
