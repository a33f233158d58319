using Tumbrix.Gameplay.Levels.Tuning;

namespace Tumbrix.Gameplay.Modes.Blocks;

/// <summary>How long the levels of falling blocks are.</summary>
[NotYet("It has no rows.")]
public sealed class FallingBlocksLevelPresetsConfig : RemoteConfigs
{
    public LevelParams[] LevelParams = [];

    public override string MinVersion => "1.0.0.0";
}
