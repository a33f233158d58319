namespace Tumbrix.Meta.Skins;

/// <summary>A value that a skin can change by a factor.</summary>
public enum GenericMultiplierType
{
    None = 0,
    SideBulletsDamage = 1,
    BulletsForwardSpeed = 2,
    RotarySawSpeed = 3,
    ShootingCooldown = 4,
}
