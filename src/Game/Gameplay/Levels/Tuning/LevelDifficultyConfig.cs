namespace Tumbrix.Gameplay.Levels.Tuning;

/// <summary>How many upgrades the player is assumed to have at each level.</summary>
public sealed class LevelDifficultyConfig : RemoteConfigs
{
    /// <summary>When this is off, levels follow the upgrades that the player really has.</summary>
    [ShortKey("A")]
    public bool Enabled;

    /// <summary>If two rows share a level, the earlier row applies.</summary>
    [ShortKey("B"), Replace]
    public LevelDifficultyFrequency[] LevelDifficultyFrequencies = [];

    public override string MinVersion => "4.2.0.0";
    public override string BuiltInJsonText => LocalCopyText;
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
