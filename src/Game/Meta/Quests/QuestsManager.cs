namespace Tumbrix.Meta.Quests;

/// <summary>Starts the daily quests, and turns their events into the game's signals.</summary>
public sealed class QuestsManager : IInitializable
{
    [Inject]
    readonly DiContainer diContainer = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly TimeManager timeManager = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    internal event Action? OnQuestsPrepared;

    public bool IsPrepared { get; private set; }

    /// <summary>Null until the quests are first prepared.</summary>
    public DailyQuestTrackersManager? Daily { get; private set; }

    /// <summary>The number of quests that are done but not claimed, including the master quest.</summary>
    internal int ClaimableCount =>
        Daily is null
            ? 0
            : Daily.ActiveQuestTrackers.Count(quest => quest.State == QuestStateType.Claimable)
                + (Daily.MasterQuestTracker.State == QuestStateType.Claimable ? 1 : 0);

    public void Init() => App.Start(Prepare());

    /// <summary>Starts the quests again after the player's data was wiped.</summary>
    public void ResetQuestsAfterReload()
    {
        if (Daily is null)
            return;
        IsPrepared = false;
        Daily.DeactivateAll();
        App.Start(Prepare());
    }

    IEnumerator<Wait> Prepare()
    {
        yield return Wait.Until(() => timeManager.IsCached && gameStateManager.ActiveState != GameState.None);
        if (Daily is null)
            CreateDaily();
        else
            Daily.Refresh(forceRefresh: false);
        IsPrepared = true;
        OnQuestsPrepared?.Invoke();
    }

    void CreateDaily()
    {
        Daily = diContainer.Make<DailyQuestTrackersManager>();
        Daily.PrepareQuests();
        Daily.OnQuestRefreshed += signalHub.Get<DailyQuestsRefreshed>().Dispatch;
        Daily.OnQuestCompleted += signalHub.Get<DailyQuestCompleted>().Dispatch;
        Daily.OnQuestClaimed += signalHub.Get<DailyQuestClaimed>().Dispatch;
        Daily.OnMasterQuestCompleted += signalHub.Get<DailyMasterQuestCompleted>().Dispatch;
        Daily.OnMasterQuestClaimed += signalHub.Get<DailyMasterQuestClaimed>().Dispatch;
    }
}
