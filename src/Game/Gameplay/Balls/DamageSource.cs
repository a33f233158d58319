namespace Tumbrix.Gameplay.Balls;

/// <summary>What hit or destroyed a ball.</summary>
[Flags]
public enum DamageSource
{
    None = 0,
    Projectile = 1,
    Missile = 2,
    Ground = 4,
    Barrier = 8,
}
