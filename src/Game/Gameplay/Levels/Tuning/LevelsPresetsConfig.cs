namespace Tumbrix.Gameplay.Levels.Tuning;

/// <summary>The waves of balls of all types of level, and the choice of waves for ordinary levels.</summary>
public sealed class LevelsPresetsConfig : RemoteConfigs
{
    /// <summary>An ordinary level is built from the last row that holds it.</summary>
    [ShortKey("B"), Replace]
    public LevelParams[] LevelParams = [];

    [ShortKey("T"), Replace]
    public LevelPreset[] LevelsPresets = [];
}
