namespace Tumbrix.Gameplay.Weapons.Bullets;

/// <summary>Why a bullet was removed. As a mask, OutOfScreen includes Hit and Lifetime.</summary>
public enum BulletDestroyReason
{
    None = 0,
    Hit = 1,
    Lifetime = 2,
    OutOfScreen = 3,
}
