namespace Tumbrix.Gameplay.Levels.Rewards;

/// <summary>The budget of a level mode that hands its rewards out ball by ball.</summary>
public abstract class BaseLevelRewardConfig : RemoteConfigs
{
    /// <summary>Read at the start, to decide whether the mode's services exist.</summary>
    [ShortKey("A")]
    public bool IsEnabled;

    /// <summary>Formulas for a level's total: the first whose range holds the level, else the last.</summary>
    [ShortKey("D"), Replace]
    public SerializableKeyValuePair<string, FromToLevel>[] CoinsRewards = [];

    [ShortKey("E"), Replace]
    public SerializableKeyValuePair<string, FromToLevel>[] DiamondsRewards = [];

    /// <summary>The content of the mode's chest, by a condition.</summary>
    [ShortKey("_R"), Replace]
    public SerializableKeyValuePair<string, CurrenciesReward[]>[] ChestReward = [];
}

/// <summary>A range of levels, both ends included.</summary>
public sealed class FromToLevel
{
    [ShortKey("A")]
    public int FromLevel;

    [ShortKey("B")]
    public int ToLevel;
}
