namespace Tumbrix.Gameplay.Levels.Tuning;

/// <summary>The waves of balls, and the rows that choose the waves for most types of level.</summary>
public sealed class LevelsPresetsConfig : RemoteConfigs
{
    /// <summary>
    /// The last matching row applies. A level with a custom preset is looked up by the preset's id, and any other level by its number.
    /// </summary>
    [ShortKey("B"), Replace]
    public LevelParams[] LevelParams = [];

    [ShortKey("T"), Replace]
    public LevelPreset[] LevelsPresets = [];
}
