namespace Tumbrix.Meta.Quests;

/// <summary>What a quest asks for. The numbers are saved.</summary>
public enum QuestObjectiveType
{
    None = 0,
    Login = 1,
    CompleteLevels = 2,
    CollectGold = 3,
    SpendGold = 4,
    KillEnemies = 5,
    DealDamage = 6,
    Revive = 7,
    ClaimIdleReward = 8,
    UpgradeEquipment = 9,
    DestroyPowerBalls = 10,
    UseBoosters = 11,
}
