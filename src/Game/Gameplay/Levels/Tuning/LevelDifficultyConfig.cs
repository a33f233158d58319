namespace Tumbrix.Gameplay.Levels.Tuning;

/// <summary>How many upgrades each level takes the player to have.</summary>
public sealed class LevelDifficultyConfig : RemoteConfigs
{
    /// <summary>Off, levels follow the upgrades that the player really has.</summary>
    [ShortKey("A")]
    public bool Enabled;

    /// <summary>Neighbours share their boundary level, where the earlier row applies.</summary>
    [ShortKey("B"), Replace]
    public LevelDifficultyFrequency[] LevelDifficultyFrequencies = [];

    public override string MinVersion => "4.2.0.0";

    public override string BuiltInJsonText =>
        """
            {"A":true,"B":[
            {"A":1,"B":2,"C":7,"D":0},
            {"A":2,"B":11,"C":2.4,"D":7},
            {"A":11,"B":17,"C":1.3,"D":28.6},
            {"A":17,"B":20,"C":1.3,"D":36.4},
            {"A":20,"B":25,"C":0.9,"D":40.3},
            {"A":25,"B":38,"C":1.4,"D":44.8},
            {"A":38,"B":60,"C":2,"D":63},
            {"A":60,"B":100,"C":1.55,"D":107},
            {"A":100,"B":200,"C":0.52,"D":169},
            {"A":200,"B":300,"C":0.6,"D":221},
            {"A":300,"B":500,"C":0.55,"D":281},
            {"A":500,"B":750,"C":0.331,"D":391},
            {"A":750,"B":1100,"C":0.14,"D":473.75},
            {"A":1100,"B":1600,"C":0.055,"D":522.75},
            {"A":1600,"B":999999,"C":0.0001,"D":550.25}
            ]}
            """;
}

/// <summary>A straight stretch of the difficulty curve.</summary>
public sealed class LevelDifficultyFrequency
{
    [ShortKey("A")]
    public int MinLevel = 1;

    [ShortKey("B")]
    public int MaxLevel = 10;

    [ShortKey("C")]
    public float UpgradesIncreaseEachLevel = 1;

    [ShortKey("D")]
    public float StartUpgradesDifficulty = 1;
}
