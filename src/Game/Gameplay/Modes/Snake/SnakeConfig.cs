using Tumbrix.Gameplay.Levels.Rewards;

namespace Tumbrix.Gameplay.Modes.Snake;

/// <summary>The levels in which the balls come as a snake.</summary>
[NotYet("Only what the spawner and the freeze ask.")]
public sealed class SnakeConfig : BaseLevelRewardConfig
{
    /// <summary>Seconds until a freeze has slowed the snake fully.</summary>
    [ShortKey("Z")]
    public float FreezeDuration = 2;

    public override string MinVersion => "1.0.0.0";
}
