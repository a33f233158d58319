/*
 * Supplies the daily variant of the quest manager. The base class runs the day, the refreshes and
 * the claims, and asks here for the configuration, the saved record, its cloud copy and the
 * placement for rewards. Its PrepareQuests calls CreateTracker for each objective, and the
 * trackers load and save through the same DailyQuestsData that the base class rebuilds.
 */
using Tumbrix.Meta.Quests.Trackers;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Quests;

/// <summary>The daily quests: their configuration, their record, and a tracker for each objective.</summary>
public sealed class DailyQuestTrackersManager : QuestTrackersManagerBase
{
    [Inject]
    readonly DataServerManager dataServerManager = null!;

    protected override QuestsConfigBase BaseConfig => Config;
    protected override QuestsDataBase BaseData => PlayerDataManager.Get<DailyQuestsData>();
    protected override BaseServerData BaseServerData => dataServerManager.Get<ServerDailyQuestsData>();
    protected override ItemPlacement Placement => ItemPlacement.daily_mission;

    DailyQuestsConfig Config => RemoteConfigsManager.DailyQuestsConfig;

    protected override void SaveData() => PlayerDataManager.Save<DailyQuestsData>();

    protected override IQuestTracker CreateTracker(QuestObjectiveType type)
    {
        // The record is passed as a function because a new day replaces it; a tracker that kept
        // the object would go on counting in the old one. The configuration is read once, when the
        // tracker is created.
        QuestSetup Setup(StandardQuestConfig config) => new(type, config, () => LoadStandardQuestData(type), SaveData);

        // PrepareQuests asks for each enum value except None, so an objective added without a case
        // here throws during preparation.
        return type switch
        {
            QuestObjectiveType.Login => new LoginQuestTracker(Setup(Config.LoginConfig)),
            QuestObjectiveType.CompleteLevels => new CompleteLevelsQuestTracker(Setup(Config.CompleteLevelsConfig)),
            QuestObjectiveType.CollectGold => new CollectGoldQuestTracker(Setup(Config.CollectGoldConfig)),
            QuestObjectiveType.SpendGold => new SpendGoldQuestTracker(Setup(Config.SpendGoldConfig)),
            QuestObjectiveType.KillEnemies => new KillEnemiesQuestTracker(Setup(Config.KillEnemiesConfig)),
            QuestObjectiveType.DealDamage => new DealDamageQuestTracker(Setup(Config.DealDamageConfig)),
            QuestObjectiveType.Revive => new ReviveQuestTracker(Setup(Config.ReviveConfig)),
            QuestObjectiveType.ClaimIdleReward => new ClaimIdleRewardQuestTracker(Setup(Config.ClaimIdleRewardConfig)),
            QuestObjectiveType.UpgradeEquipment => new UpgradeEquipmentQuestTracker(Setup(Config.UpgradeEquipmentConfig)),
            QuestObjectiveType.DestroyPowerBalls => new DestroyPowerBallsQuestTracker(Setup(Config.DestroyPowerBallsConfig)),
            QuestObjectiveType.UseBoosters => new UseBoostersQuestTracker(Setup(Config.UseBoostersConfig)),
            _ => throw new ArgumentOutOfRangeException(nameof(type), type, "No tracker counts this objective."),
        };
    }
}
