namespace Tumbrix.Gameplay.SpawnObjects;

/// <summary>What a projectile can hurt.</summary>
[Flags]
public enum CollidableEntities
{
    None = 0,
    Ball = 1,
    Boss = 2,
    Cannon = 4,
}
