namespace Tumbrix.Gameplay.Weapons.Bullets;

/// <summary>Why a bullet was removed. The numbers can be combined into a mask of reasons.</summary>
public enum BulletDestroyReason
{
    None = 0,
    Hit = 1,
    Lifetime = 2,
    OutOfScreen = 3,
}
