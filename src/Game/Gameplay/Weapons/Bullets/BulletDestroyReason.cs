namespace Tumbrix.Gameplay.Weapons.Bullets;

/// <summary>Why a bullet was removed. Destroy effects also read the number as a mask.</summary>
public enum BulletDestroyReason
{
    None = 0,
    Hit = 1,
    Lifetime = 2,
    OutOfScreen = 3,
}
