namespace Tumbrix.Meta.Quests;

/// <summary>The day's quests. A merge keeps those of the later day, or the greater progress if the day is the same.</summary>
sealed class ServerDailyQuestsData : ServerData<ServerDailyQuestsData, DailyQuestsData>
{
    public double LastRefreshTimestamp { get; set; }
    public double LastSeenTimestamp { get; set; }
    public MasterQuestData MasterQuest { get; set; } = new();
    public DataDictionary<QuestObjectiveType, StandardQuestData> StandardActiveQuestDatas { get; set; } = [];

    /// <summary>The quests' timestamps are in local time already, so they need no conversion.</summary>
    static DateTime Day(double timestamp) => timestamp.ToUtcDateTime().Date;

    protected override void Merge(DailyQuestsData local, ServerDailyQuestsData cloud, bool isMergeAccounts)
    {
        KeepLarger(ref local.LastSeenTimestamp, cloud.LastSeenTimestamp);
        var daysAhead = Day(cloud.LastRefreshTimestamp).CompareTo(Day(local.LastRefreshTimestamp));
        if (daysAhead > 0)
        {
            local.LastRefreshTimestamp = cloud.LastRefreshTimestamp;
            local.MasterQuest = cloud.MasterQuest;
            local.StandardActiveQuestDatas = cloud.StandardActiveQuestDatas;
        }
        else if (daysAhead == 0)
        {
            local.MasterQuest.IsClaimed |= cloud.MasterQuest.IsClaimed;
            foreach (var (objective, quest) in local.StandardActiveQuestDatas)
            {
                if (cloud.StandardActiveQuestDatas.Get(objective) is not { } other)
                    continue;
                quest.IsClaimed |= other.IsClaimed;
                quest.CurrentObjectiveValue = SuperNumber.Max(quest.CurrentObjectiveValue, other.CurrentObjectiveValue);
            }
        }
    }
}
