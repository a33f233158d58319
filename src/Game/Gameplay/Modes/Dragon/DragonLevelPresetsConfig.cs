using Tumbrix.Gameplay.Levels.Tuning;

namespace Tumbrix.Gameplay.Modes.Dragon;

/// <summary>How long dragon levels are, and which flocks come in them.</summary>
public sealed class DragonLevelPresetsConfig : RemoteConfigs
{
    [ShortKey("A"), Replace]
    public LevelParams[] LevelParams = [];

    public override string MinVersion => "3.9.0.0";

    public override string BuiltInJsonText =>
        """
            {"A":[
            {"C":1,"D":19,"E":50,"F":0,"G":true,"H":["SDx3Min1","MDx3Min1"]},
            {"C":20,"D":39,"E":50,"F":0,"G":true,"H":["SDx3Min2","MDx3Min1","SDx3Min2","MDx3Min1","SDx3Min2","MDx3Min1"]},
            {"C":40,"D":59,"E":50,"F":0,"G":true,"H":["SDx3Min3","MDx3Min1","SDx3Min3","MDx3Min1","SDx3Min3","MDx3Min1"]},
            {"C":60,"D":100,"E":50,"F":0,"G":true,"H":["SDx3Min3","MDx3Min2","SDx3Min3","MDx3Min2","SDx3Min3","MDx3Min2"]},
            {"C":101,"D":1000,"E":50,"F":0.056,"G":true,"H":["SDx3Min3","MDx3Min3","SDx3Min3","MDx3Min3","SDx3Min3","MDx3Min3"]},
            {"C":1001,"D":2000,"E":101,"F":0.04,"G":true,"H":["SDx3Min3","MDx3Min3","SDx3Min3","MDx3Min3","SDx3Min3","MDx3Min3"]},
            {"C":2001,"D":999999999,"E":141,"F":0,"G":true,"H":["SDx3Min3","MDx3Min3","SDx3Min3","MDx3Min3","SDx3Min3","MDx3Min3"]}
            ]}
            """.ReplaceLineEndings("");
}
