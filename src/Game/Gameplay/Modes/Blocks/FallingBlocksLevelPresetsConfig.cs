using Tumbrix.Gameplay.Levels.Tuning;

namespace Tumbrix.Gameplay.Modes.Blocks;

/// <summary>How long the levels of falling blocks are, and which presets fill them.</summary>
public sealed class FallingBlocksLevelPresetsConfig : RemoteConfigs
{
    [ShortKey("A"), Replace]
    public LevelParams[] LevelParams = [];

    public override string MinVersion => "1.0.0.0";
}
