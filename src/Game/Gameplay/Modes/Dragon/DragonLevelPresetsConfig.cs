using Tumbrix.Gameplay.Levels.Tuning;

namespace Tumbrix.Gameplay.Modes.Dragon;

/// <summary>How long dragon levels are.</summary>
[NotYet("It has no rows.")]
public sealed class DragonLevelPresetsConfig : RemoteConfigs
{
    public LevelParams[] LevelParams = [];

    public override string MinVersion => "1.0.0.0";
}
