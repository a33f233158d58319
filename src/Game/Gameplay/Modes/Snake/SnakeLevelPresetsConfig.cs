using Tumbrix.Gameplay.Levels.Tuning;

namespace Tumbrix.Gameplay.Modes.Snake;

/// <summary>How long snakes are. Their preset is a single part, which repeats until the level's capacity is full.</summary>
public sealed class SnakeLevelPresetsConfig : RemoteConfigs
{
    [ShortKey("A"), Replace]
    public LevelParams[] LevelParams = [];

    public override string MinVersion => "3.9.0.0";
    public override string BuiltInJsonText => LocalCopyText;
}
