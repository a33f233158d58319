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
        StandardQuestData Load() => LoadStandardQuestData(type);
        return type switch
        {
            QuestObjectiveType.Login => new LoginQuestTracker(Config.LoginConfig, Load, SaveData),
            QuestObjectiveType.CompleteLevels => new CompleteLevelsQuestTracker(Config.CompleteLevelsConfig, Load, SaveData),
            QuestObjectiveType.CollectGold => new CollectGoldQuestTracker(Config.CollectGoldConfig, Load, SaveData),
            QuestObjectiveType.SpendGold => new SpendGoldQuestTracker(Config.SpendGoldConfig, Load, SaveData),
            QuestObjectiveType.KillEnemies => new KillEnemiesQuestTracker(Config.KillEnemiesConfig, Load, SaveData),
            QuestObjectiveType.DealDamage => new DealDamageQuestTracker(Config.DealDamageConfig, Load, SaveData),
            QuestObjectiveType.Revive => new ReviveQuestTracker(Config.ReviveConfig, Load, SaveData),
            QuestObjectiveType.ClaimIdleReward => new ClaimIdleRewardQuestTracker(Config.ClaimIdleRewardConfig, Load, SaveData),
            QuestObjectiveType.UpgradeEquipment => new UpgradeEquipmentQuestTracker(Config.UpgradeEquipmentConfig, Load, SaveData),
            QuestObjectiveType.DestroyPowerBalls => new DestroyPowerBallsQuestTracker(Config.DestroyPowerBallsConfig, Load, SaveData),
            QuestObjectiveType.UseBoosters => new UseBoostersQuestTracker(Config.UseBoostersConfig, Load, SaveData),
            _ => throw new ArgumentOutOfRangeException(nameof(type), type, "No tracker counts this objective."),
        };
    }
}
