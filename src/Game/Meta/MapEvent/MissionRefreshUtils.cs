using Tumbrix.Meta.MapEvent.Simulation;

namespace Tumbrix.Meta.MapEvent;

/// <summary>Says when new missions come by themselves, and what it costs to get them at once.</summary>
public static class MissionRefreshUtils
{
    internal static int GetCurrentRefreshCost(MapEventConfig config, int refreshCount) =>
        (int)(
            config.MissionsRefreshStartCost
            * MathF.Pow(config.MissionsRefreshCostMultiplier, Math.Max(0, Math.Min(refreshCount, config.MissionsRefreshMaxMultiplyCount)))
        );

    public static int GetCost(MapEventSimulationState state) =>
        state.Config.FirstMissionsRefreshIsFree && !state.MissionsData.FreeRefreshClaimed
            ? 0
            : GetCurrentRefreshCost(state.Config, state.MissionsData.PaidRefreshCount);

    /// <summary>Returns true if new missions are due.</summary>
    public static bool TryBeginMissionPeriod(this MapEventSimulationState state, DateTime now)
    {
        var missions = state.MissionsData;
        if (missions.LastRefreshTime < 1)
        {
            state.UpdateLastMissionsUpdateTime(now);
            return false;
        }
        if (now.Date > missions.LastResetRefreshTime.ToUtcDateTime().Date)
        {
            missions.PaidRefreshCount = 0;
            missions.LastResetRefreshTime = now.ToUnixTimestamp();
        }
        if (TimeToRefill(state, now) > TimeSpan.Zero)
            return false;
        // The new missions pay better only if the player has no old ones left.
        if (state.AvailableMissionsCount == 0 && state.MissionsPack.MissionsCount > 0)
            missions.TotalRefreshCount++;
        missions.PaidRefreshCount = 0;
        return true;
    }

    /// <summary>The time until new missions come by themselves. Zero or negative when they are due.</summary>
    internal static TimeSpan TimeToRefill(MapEventSimulationState state, DateTime now)
    {
        var period = Math.Max(1d, state.Config.RefreshMissionsEachSeconds);
        var anchor = state.MissionsData.LastRefreshTime;
        var periodsServed = Math.Truncate((state.MissionsData.LastPaidRefreshTime - anchor) / period) + 1;
        return TimeSpan.FromSeconds(anchor + periodsServed * period - now.ToUnixTimestamp());
    }
}
