namespace Tumbrix.Gameplay.Levels.Tuning;

/// <summary>The waves of balls that ordinary levels are filled with.</summary>
public sealed class LevelsPresetsConfig : RemoteConfigs
{
    /// <summary>The last row that holds a level applies.</summary>
    [ShortKey("B"), Replace]
    public LevelParams[] LevelParams = [];

    [ShortKey("T"), Replace]
    public LevelPreset[] LevelsPresets = [];
}
