using Tumbrix.Gameplay.Drops;
using Tumbrix.Gameplay.Drops.Rules;
using Tumbrix.Meta.Rewards;

namespace Tumbrix.Gameplay.Levels.Rewards;

/// <summary>The rewards of levels with a snake or with falling blocks.</summary>
public abstract class BaseLevelRewardConfig : RemoteConfigs
{
    /// <summary>If this is off when the game starts, the mode's services don't exist.</summary>
    [ShortKey("A")]
    public bool IsEnabled;

    /// <summary>Formulas for the coins of a level. The first formula whose range contains the level applies, or else the last.</summary>
    [ShortKey("D"), Replace]
    public SerializableKeyValuePair<string, FromToLevel>[] CoinsRewards = [];

    [ShortKey("E"), Replace]
    public SerializableKeyValuePair<string, FromToLevel>[] DiamondsRewards = [];

    /// <summary>What the mode's chest can hold. The key of an entry is the formula of its condition.</summary>
    [ShortKey("_R"), Replace]
    public SerializableKeyValuePair<string, CurrenciesReward[]>[] ChestReward = [];

    /// <summary>
    /// The first rule with coins says which balls carry coins; the same holds for diamonds. Rules with neither add random drops.
    /// </summary>
    [ShortKey("H"), Replace]
    public LevelDropSpawnRules[] DropRules = [];

    /// <summary>The drops to pick from when a rule's own random pick gives nothing.</summary>
    [ShortKey("Q"), Replace]
    public LevelDropRule[] NextDropRules = [];
}

/// <summary>Says which balls of a level carry drops, and which drops they carry.</summary>
public sealed class LevelDropSpawnRules
{
    /// <summary>4 means every fourth ball, -1 means every ball, and 0 means only <see cref="StartFromBall"/>.</summary>
    [ShortKey("A")]
    [Within(-1)]
    public int SpawnDropEachBalls = 4;

    [ShortKey("B")]
    public int StartFromBall;

    [ShortKey("C")]
    public LevelDropRule[] LevelDrops = [];

    /// <summary>A rule that repeats also matches balls before <see cref="StartFromBall"/>.</summary>
    internal bool Matches(int ball) => SpawnDropEachBalls == 0 ? ball == StartFromBall : (ball - StartFromBall) % SpawnDropEachBalls == 0;

    internal bool Has(LevelDropType type) => LevelDrops.Any(drop => drop.DropType == type);
}

/// <summary>A range of levels, both ends included.</summary>
public sealed class FromToLevel
{
    [ShortKey("A")]
    public int FromLevel;

    [ShortKey("B")]
    public int ToLevel;
}
