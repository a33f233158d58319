using Tumbrix.Gameplay.Levels.Tuning;

namespace Tumbrix.Gameplay.Modes.Dragon;

/// <summary>How long dragon levels are, and which presets fill them.</summary>
public sealed class DragonLevelPresetsConfig : RemoteConfigs
{
    [ShortKey("A"), Replace]
    public LevelParams[] LevelParams = [];

    public override string MinVersion => "3.9.0.0";
    public override string BuiltInJsonText => LocalCopyText;
}
