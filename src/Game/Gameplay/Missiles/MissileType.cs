namespace Tumbrix.Gameplay.Missiles;

/// <summary>The kind of a missile. Each missile has one kind. Several kinds can be combined to count their missiles together.</summary>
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
