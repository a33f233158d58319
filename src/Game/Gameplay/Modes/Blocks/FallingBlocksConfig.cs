using Tumbrix.Gameplay.Levels.Rewards;

namespace Tumbrix.Gameplay.Modes.Blocks;

/// <summary>The levels in which rows of blocks come down.</summary>
[NotYet("Only its switch is read.")]
public sealed class FallingBlocksConfig : BaseLevelRewardConfig
{
    public override string MinVersion => "1.0.0.0";
}
