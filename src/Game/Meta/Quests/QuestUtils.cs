using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Quests;

/// <summary>Turns a quest's configuration into a target and a reward.</summary>
static class QuestUtils
{
    const int LargestExactTarget = 50;

    static readonly (double Below, double Step)[] Steps =
    [
        (1_000, 50),
        (10_000, 100),
        (100_000, 500),
        (1_000_000, 2_500),
        (5_000_000, 5_000),
        (double.PositiveInfinity, 10_000),
    ];

    public static SuperNumber GetObjectiveTargetValue(StandardQuestConfig config, int level) =>
        config.ObjectiveTargetFormula is { AnyValue: true } formulas ? formulas.GetValue(level).Compute()
        : config.ObjectiveTargetAmount is { AnyValue: true } amounts ? amounts.GetValue(level)
        : 0;

    public static (InventoryType Type, SuperNumber Amount) GetReward(StandardQuestConfig config) =>
        (
            config.RewardType,
            SuperNumber.Max(string.IsNullOrEmpty(config.RewardFormula) ? 0 : config.RewardFormula.Compute(), config.RewardAmount)
        );

    /// <summary>Rounds a target up to a number that reads well.</summary>
    public static SuperNumber RoundValue(SuperNumber value)
    {
        if (value <= LargestExactTarget)
            return value;
        // Big numbers come with a tiny rounding error, which must not lift a round number by a whole step.
        double exact = Math.Round((double)value, 5);
        double step = Array.Find(Steps, row => exact < row.Below).Step;
        return step * Math.Ceiling(exact / step);
    }
}
