namespace Tumbrix.Meta.Skins;

/// <summary>A weapon figure that a skin can scale.</summary>
public enum GenericMultiplierType
{
    None = 0,
    SideBulletsDamage = 1,
    BulletsForwardSpeed = 2,
    RotarySawSpeed = 3,
    ShootingCooldown = 4,
}
