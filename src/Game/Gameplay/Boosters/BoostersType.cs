namespace Tumbrix.Gameplay.Boosters;

/// <summary>A booster chosen before a level.</summary>
public enum BoostersType
{
    None = -1,
    SplitBullets = 0,
    ExtraCannon = 1,
    Shield = 2,
    DoubleDamage = 3,
    FastCharge = 4,
    DestroyExplosion = 5,
    HuntersMark = 6,
}
