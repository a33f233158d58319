using Tumbrix.Gameplay.Levels.Tuning;

namespace Tumbrix.Gameplay.Modes.Snake;

/// <summary>How long snakes are: their one preset is a single part.</summary>
public sealed class SnakeLevelPresetsConfig : RemoteConfigs
{
    [ShortKey("A"), Replace]
    public LevelParams[] LevelParams = [];

    public override string MinVersion => "3.9.0.0";

    public override string BuiltInJsonText =>
        """
            {"A":[
            {"C":1,"D":19,"E":64,"F":0.05,"G":true,"H":["Sn1_x1"]},
            {"C":20,"D":30,"E":75,"F":0,"G":true,"H":["Sn1_x1"]},
            {"C":31,"D":100,"E":80,"F":0,"G":true,"H":["Sn1_x1"]},
            {"C":31,"D":1000,"E":80,"F":0,"G":true,"H":["Sn1_x1"]},
            {"C":1001,"D":2000,"E":85,"F":0,"G":true,"H":["Sn1_x1"]},
            {"C":2001,"D":999999999,"E":90,"F":0.01,"G":true,"H":["Sn1_x1"]}]}
            """;
}
