namespace Tumbrix.Gameplay.SpawnObjects;

/// <summary>The damage family of a projectile. Perks can raise a family's damage, and shorten the cooldown of flames.</summary>
[Flags]
public enum ProjectileType
{
    None = 0,
    SpikedFloor = 64,
    Flame = 256,
    Frost = 512,
    FrostBlades = 1024,
    ChainLightning = 2048,
    All = -1,

    // No projectile asks ExtraDamageManager for these, so a bonus for one of them has no effect.
    Bullet = 1,
    Explosion = 2,
    Explosive = 4,
    Lightning = 8,
    Merger = 16,
    Mine = 32,
    RotarySaw = 128,
}
