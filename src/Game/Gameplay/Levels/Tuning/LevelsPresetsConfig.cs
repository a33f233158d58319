namespace Tumbrix.Gameplay.Levels.Tuning;

/// <summary>The waves of balls of all levels, and the rows that choose the waves for most types of level.</summary>
public sealed class LevelsPresetsConfig : RemoteConfigs
{
    /// <summary>A level is built from the last row that matches its custom preset's id or, without a custom preset, its number.</summary>
    [ShortKey("B"), Replace]
    public LevelParams[] LevelParams = [];

    [ShortKey("T"), Replace]
    public LevelPreset[] LevelsPresets = [];
}
