namespace Tumbrix.Gameplay.SpawnObjects;

/// <summary>A kind of object that can be put on the field.</summary>
public enum SpawnObjectType
{
    RotarySaw = 0,
    PiggyBalloon = 1,
    Mine = 2,
    RotarySawTier5 = 3,
    Stunner = 4,
    Lightning = 5,
    Explosive = 6,
    Explosion = 7,
    Merger = 8,
    SpikedFloor = 9,
    DragonProjectile = 11,
    Flame = 12,
    Frost = 13,
    ChainLightning = 14,
    FrostBlades = 15,
    HuntersMark = 16,
}
