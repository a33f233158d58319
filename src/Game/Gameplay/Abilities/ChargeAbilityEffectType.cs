namespace Tumbrix.Gameplay.Abilities;

/// <summary>The effect that plays on the cannon while the ability's gauge is full.</summary>
public enum ChargeAbilityEffectType
{
    Default = 0,
    GravityRay1 = 1,
    GravityRay2 = 2,
    GravityRay3 = 3,
    Barrier1_2 = 4,
    Barrier3 = 5,
    Barrier4_5 = 6,
    Turret1 = 7,
}
