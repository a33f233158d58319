using Tumbrix.Gameplay.Levels.Tuning;

namespace Tumbrix.Gameplay.Modes.Snake;

/// <summary>How long snake levels are.</summary>
[NotYet("It has no rows.")]
public sealed class SnakeLevelPresetsConfig : RemoteConfigs
{
    public LevelParams[] LevelParams = [];

    public override string MinVersion => "1.0.0.0";
}
