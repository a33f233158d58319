namespace Tumbrix.Gameplay.Levels.Tuning;

/// <summary>The waves of balls, and the rows that choose waves for all types of level without rows of their own.</summary>
public sealed class LevelsPresetsConfig : RemoteConfigs
{
    /// <summary>A level is built from the last row whose range includes it, or from the last row with its custom preset's id.</summary>
    [ShortKey("B"), Replace]
    public LevelParams[] LevelParams = [];

    [ShortKey("T"), Replace]
    public LevelPreset[] LevelsPresets = [];
}
