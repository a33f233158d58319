/*
 * Listens to the quest signals and sends an analytics event for each, adding the objective and
 * target where a single quest is concerned. Only the day's report is filtered, by comparing the
 * day's start with the one reported last.
 */
namespace Tumbrix.Meta.Quests;

/// <summary>Reports which quests the player gets, completes and claims.</summary>
sealed class QuestAnalytics : IInitializable
{
    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly AnalyticsManager analyticsManager = null!;

    [Inject]
    readonly QuestsManager questsManager = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    /// <summary>
    /// The start of the day last reported, or null before the first report. It lives in memory
    /// only, so a restart forgets it.
    /// </summary>
    double? reportedDay;

    public void Init()
    {
        signalHub.Get<DailyQuestsRefreshed>().AddListener(ReportDay);
        signalHub.Get<DailyQuestCompleted>().AddListener(quest => Report("daily_mission_complete", quest));
        signalHub.Get<DailyQuestClaimed>().AddListener(quest => Report("daily_mission_claim", quest));
        signalHub.Get<DailyMasterQuestCompleted>().AddListener(() => analyticsManager.SendWithLevel("daily_mission_chest_complete"));
        signalHub.Get<DailyMasterQuestClaimed>().AddListener(_ => analyticsManager.SendWithLevel("daily_mission_chest_claim"));
    }

    /// <summary>Reports a new day's quests. Also called after a merge with the cloud, when they may have been reported already.</summary>
    void ReportDay()
    {
        double day = playerDataManager.Get<DailyQuestsData>().LastRefreshTimestamp;
        // A day without active quests is not marked as reported, so a later signal can still
        // report it once quests exist.
        if (day == reportedDay || questsManager.Daily?.ActiveQuestTrackers is not [_, ..] quests)
            return;
        reportedDay = day;
        analyticsManager.SendWithLevel(
            "daily_mission_refresh",
            new() { ["missions"] = string.Join(',', quests.Select(quest => quest.ObjectiveType)) }
        );
    }

    void Report(string name, IQuestTracker quest) =>
        analyticsManager.SendWithLevel(name, new() { ["mission"] = quest.ObjectiveType, ["target"] = (double)quest.MaxObjectiveValue });
}
