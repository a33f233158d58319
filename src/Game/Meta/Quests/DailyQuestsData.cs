using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Quests;

public sealed class DailyQuestsData : QuestsDataBase;

/// <summary>One day's quests. Times are seconds since 1970 on the local wall clock.</summary>
public abstract class QuestsDataBase : ISavedRecord
{
    public double LastRefreshTimestamp;
    public double LastSeenTimestamp;
    public MasterQuestData MasterQuest = new();
    public DataDictionary<QuestObjectiveType, StandardQuestData> StandardActiveQuestDatas = [];
}

/// <summary>The chest for finishing the day's quests.</summary>
public sealed class MasterQuestData
{
    public bool IsClaimed;
    public Currencies<SuperNumber> Rewards = new();
}

/// <summary>One quest's progress, with the target and reward that were fixed when it started.</summary>
public sealed class StandardQuestData
{
    public bool IsStarted;
    public bool IsClaimed;
    public SuperNumber CurrentObjectiveValue;
    public SuperNumber MaxObjectiveValue;
    public InventoryType RewardType;
    public SuperNumber RewardAmount;
}
