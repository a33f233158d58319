namespace Tumbrix.Meta.Revives;

/// <summary>The price of a revive.</summary>
static class ProgressiveReviveUtils
{
    /// <summary>The price in diamonds of the revive with this number, counted from 1.</summary>
    public static int GetCurrentReviveCost(ProgressiveReviveConfig config, int reviveCount) =>
        int.CreateSaturating(MathF.Pow(config.CostMultiplier, Mathf.Clamp(reviveCount - 1, 0, config.MaxMultiplyCount)) * config.StartCost);
}
