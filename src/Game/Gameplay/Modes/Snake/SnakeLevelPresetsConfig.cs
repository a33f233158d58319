using Tumbrix.Gameplay.Levels.Tuning;

namespace Tumbrix.Gameplay.Modes.Snake;

/// <summary>Sets how long snakes are: a snake gets more parts until the level's capacity is reached.</summary>
public sealed class SnakeLevelPresetsConfig : RemoteConfigs
{
    [ShortKey("A"), Replace]
    public LevelParams[] LevelParams = [];

    public override string MinVersion => "3.9.0.0";
    public override string BuiltInJsonText => LocalCopyText;
}
