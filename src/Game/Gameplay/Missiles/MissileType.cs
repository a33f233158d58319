namespace Tumbrix.Gameplay.Missiles;

/// <summary>The kind of a missile. A missile has one; questions about counts combine several.</summary>
[Flags]
public enum MissileType
{
    None = 0,
    Common = 1,
    Extra = 2,
    Flame = 4,
    Frost = 8,
    ChainLightning = 16,
}
