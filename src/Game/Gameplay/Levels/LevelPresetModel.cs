using Tumbrix.Gameplay.Levels.Tuning;

namespace Tumbrix.Gameplay.Levels;

/// <summary>One wave of the level: its configuration, and the balls that are still to come.</summary>
public sealed class LevelPresetModel(LevelPreset config)
{
    public readonly LevelPreset Config = config;
    public List<int> BallIds = [];
    public Queue<int> BallValues = [];

    /// <summary>Only falling blocks use positions.</summary>
    public Queue<Cell> BallPositions = [];
}
