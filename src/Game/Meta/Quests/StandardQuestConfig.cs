using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Quests;

/// <summary>The target and the reward of one objective.</summary>
public sealed class StandardQuestConfig
{
    [ShortKey("C")]
    public InventoryType RewardType;

    /// <summary>The player gets this amount or the result of <see cref="RewardFormula"/>, whichever is larger.</summary>
    [ShortKey("D")]
    public long RewardAmount;

    [ShortKey("E")]
    public string RewardFormula = "";

    [ShortKey("F")]
    public LevelDependentField<long> ObjectiveTargetAmount = new();

    /// <summary>If this field has any values, <see cref="ObjectiveTargetAmount"/> is ignored.</summary>
    [ShortKey("G")]
    public LevelDependentField<string> ObjectiveTargetFormula = new();
}
