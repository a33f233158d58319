/*
 * Gives each objective its own StandardQuestConfig, which DailyQuestTrackersManager hands to the
 * matching tracker. A new objective needs a field here as well as an enum value and a case in
 * CreateTracker.
 */
namespace Tumbrix.Meta.Quests;

/// <summary>The daily quests, with the target and the reward of each objective.</summary>
public sealed class DailyQuestsConfig : QuestsConfigBase
{
    /// <summary>
    /// The short keys run from A to K without repeats, so a new field needs a letter of its own.
    /// </summary>
    [ShortKey("A")]
    public StandardQuestConfig LoginConfig = new();

    [ShortKey("B")]
    public StandardQuestConfig CompleteLevelsConfig = new();

    [ShortKey("C")]
    public StandardQuestConfig CollectGoldConfig = new();

    [ShortKey("D")]
    public StandardQuestConfig SpendGoldConfig = new();

    [ShortKey("E")]
    public StandardQuestConfig KillEnemiesConfig = new();

    [ShortKey("F")]
    public StandardQuestConfig DealDamageConfig = new();

    [ShortKey("G")]
    public StandardQuestConfig ReviveConfig = new();

    [ShortKey("H")]
    public StandardQuestConfig ClaimIdleRewardConfig = new();

    [ShortKey("I")]
    public StandardQuestConfig UpgradeEquipmentConfig = new();

    [ShortKey("J")]
    public StandardQuestConfig DestroyPowerBallsConfig = new();

    [ShortKey("K")]
    public StandardQuestConfig UseBoostersConfig = new();
}
