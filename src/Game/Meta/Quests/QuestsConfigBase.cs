using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Quests;

/// <summary>A set of quests, and the time after which new ones are drawn.</summary>
public abstract class QuestsConfigBase : RemoteConfigs
{
    [ShortKey("BA")]
    public bool IsEnabled;

    [ShortKey("BB")]
    public int LevelToUnlock = 1;

    /// <summary>The hour at which a day of quests begins. In spite of the field's name, it is local time, not UTC.</summary>
    [ShortKey("BC")]
    public float RefreshUtcTimeHour;

    [ShortKey("BD")]
    public float RefreshDurationHours = 24;

    /// <summary>At most one quest is drawn from each pool.</summary>
    [ShortKey("BE")]
    public QuestPoolConfig[] Pools = [];

    [ShortKey("BF")]
    public MasterQuestConfig MasterQuest = new();
}

public sealed class QuestPoolConfig
{
    [ShortKey("A")]
    public QuestObjectiveType[] ObjectiveVariants = [];
}

/// <summary>The chest for claiming all quests of a day.</summary>
public sealed class MasterQuestConfig
{
    [ShortKey("A")]
    public bool IsEnabled;

    /// <summary>The entry of <see cref="InventoryType.BoosterRandom"/> says how many boosters are drawn.</summary>
    [ShortKey("B")]
    public Currencies<int> Rewards = new();

    [ShortKey("C"), Replace]
    public List<InventoryType> BoosterTypes = [];

    [ShortKey("E")]
    public bool CanDuplicateBoosters = true;

    /// <summary>The coins that replace the boosters while boosters are locked.</summary>
    [ShortKey("F")]
    public string BoosterCoinsFormula = "{clc}*0.25";

    [ShortKey("G")]
    public int CoinsMinReward = 50;
}
