namespace Tumbrix.Gameplay.Levels.Tuning;

/// <summary>Decides which type each level has.</summary>
public sealed class LevelsOrderConfig : RemoteConfigs
{
    /// <summary>The last entry whose first level has been reached applies.</summary>
    [ShortKey("R"), Replace]
    public LevelOrderRules[] LevelOrderRules = [];

    public bool HasLevelType(int levelTypeToFind) =>
        LevelOrderRules?.Any(block => block.Rules?.Any(rule => ((int)rule.LevelType & levelTypeToFind) != 0) == true) == true;
}

/// <summary>The rules from <see cref="FromLevel"/> on. The first rule that matches a level and whose type is switched on applies.</summary>
public sealed class LevelOrderRules
{
    [ShortKey("F")]
    public int FromLevel;

    [ShortKey("R")]
    public LevelTypeRule[] Rules = [];
}

/// <summary>When a type of level first comes, and how often it comes again.</summary>
public sealed class LevelTypeRule
{
    [ShortKey("T")]
    public LevelType LevelType;

    [ShortKey("F")]
    public int StartFromLevel;

    /// <summary>After how many levels the type comes again. 0 means never, and -1 means on every level.</summary>
    [ShortKey("E")]
    [Within(-1)]
    public int RepeatEachLevel;

    internal bool Matches(int level) =>
        level == StartFromLevel
        || (level > StartFromLevel && (RepeatEachLevel == -1 || (RepeatEachLevel > 0 && (level - StartFromLevel) % RepeatEachLevel == 0)));
}
