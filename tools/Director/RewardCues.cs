using Tumbrix.Meta.Quests;

namespace Tumbrix.Director;

/// <summary>Script commands for quests and other rewards.</summary>
sealed class RewardCues(Stage stage) : ICues
{
    const int MostTaps = 20;

    static DailyQuestTrackersManager Quests => ProjectContext.Container.Get<QuestsManager>().Daily!;

    /// <summary>Starts the game again as a player who has done all of today's quests.</summary>
    public void FinishQuests()
    {
        var save = ProjectContext.Container.Get<PlayerDataManager>();
        foreach (var (_, quest) in save.Get<DailyQuestsData>().StandardActiveQuestDatas)
            quest.CurrentObjectiveValue = quest.MaxObjectiveValue;
        save.Save<DailyQuestsData>();
        stage.Restart(secondsLater: 0);
    }

    /// <summary>Taps the claim button of the first finished quest in the open popup.</summary>
    public void ClaimQuest()
    {
        var quest = Quests.ActiveQuestTrackers.First(quest => quest.State == QuestStateType.Claimable);
        stage.Driver.Tap($"Quest{quest.ObjectiveType}/ClaimButton");
    }

    /// <summary>Taps <paramref name="what"/> again and again until <paramref name="until"/> appears.</summary>
    public void TapUntil(string what, string until)
    {
        for (int taps = 0; taps < MostTaps && !stage.Driver.Sees(until); taps++)
        {
            stage.Driver.Tap(what);
            stage.Driver.Wait(0.3f);
        }
        stage.Driver.Expect(until);
    }

    public void ExpectQuestsClaimed(int count)
    {
        int claimed = Quests.ActiveQuestTrackers.Count(quest => quest.State == QuestStateType.Claimed);
        if (claimed != count)
            throw new DriverException($"Not {count} quests are claimed, but {claimed}.");
    }
}
