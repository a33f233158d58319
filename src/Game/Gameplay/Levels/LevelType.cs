namespace Tumbrix.Gameplay.Levels;

/// <summary>The kind of a level. A level has a single type; configurations can combine several.</summary>
[Flags]
public enum LevelType
{
    None = 0,
    Default = 1,
    BossEight = 2,
    BossFloat = 4,
    BossRoll = 8,
    DestroyableFloor = 16,
    Snake = 32,
    MapEvent = 64,
    Dragon = 128,
    FallingBlocks = 256,
}
