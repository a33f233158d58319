namespace Tumbrix.Gameplay.Cannon;

/// <summary>The weapon of a cannon that follows the main one.</summary>
public sealed class SatelliteCannonProperties
{
    public WeaponType WeaponType = WeaponType.Default;

    /// <summary>Fires at the lowest tier instead of the player's.</summary>
    public bool LockWithMinimumTier;
    public float BulletScale;
    public float DamageRatio = 1;
}
