/*
 * Divides the event into windows of one cooldown each, counted from EventStartTime and not from
 * the last claim. ClaimWindowEdge finds the start or the end of the present window; the start
 * decides whether a mine can be claimed, the end gives the countdown. SetSpecialOutpostClaimed
 * checks neither the type nor the window, so call CanClaimSpecialOutpost first.
 */
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.MapEvent.Simulation;

/// <summary>
/// The owner of a mine can collect its yield once in each period of the event, but not in the period in which the mine was captured.
/// </summary>
public static class MineRules
{
    // With a cooldown of 0 from a remote configuration, there would be no periods, and the simulation would fail.
    const float ShortestCooldownHours = 1f / 60;

    extension(MapEventSimulationState state)
    {
        public bool IsOutpostClaimable(int outpostId) => state.Outposts[outpostId].Type != OutpostType.Usual;

        public bool CanClaimSpecialOutpost(int outpostId, TimeSpan timeOffset = default)
        {
            if (!state.IsOutpostClaimable(outpostId))
                return false;
            var outpost = state.Outposts[outpostId];
            var windowStart = state.ClaimWindowEdge(outpostId, state.Time + timeOffset, Math.Floor).ToUnixTimestamp();
            // Both comparisons are strict: a claim or capture at the very start of the window
            // already blocks it.
            return outpost.LastSpecialClaimTimestamp < windowStart && outpost.LastCaptureTimestamp < windowStart;
        }

        // Gives zero exactly on an edge, where rounding up changes nothing, and TimeSpan.MaxValue
        // for an outpost that never pays.
        internal TimeSpan GetNextClaimTimerForSpecialOutpost(int outpostId) =>
            state.IsOutpostClaimable(outpostId)
                ? state.ClaimWindowEdge(outpostId, state.Time, Math.Ceiling) - state.Time
                : TimeSpan.MaxValue;

        public void SetSpecialOutpostClaimed(int outpostId)
        {
            state.Outposts[outpostId].LastSpecialClaimTimestamp = state.Timestamp;
            state.Update(validate: false, raiseEvents: true);
        }

        // Metal follows the mission generation at the time of the call, while diamonds are a fixed
        // amount.
        public (InventoryType Type, SuperNumber Amount) GetSpecialOutpostClaimRewardAmount(int outpostId) =>
            state.Outposts[outpostId].Type switch
            {
                OutpostType.DiamondMine => (InventoryType.Diamond, state.Config.DiamondOutpostsSetup.RewardAmount),
                OutpostType.MetalMine => (
                    InventoryType.MapMetal,
                    state.GetResourcesReward(state.GetMissionsGeneration()) * state.Config.MetalOutpostsSetup.RewardAmount
                ),
                _ => (InventoryType.None, 0),
            };

        DateTime ClaimWindowEdge(int outpostId, DateTime time, Func<double, double> round)
        {
            var mine =
                state.Outposts[outpostId].Type == OutpostType.DiamondMine
                    ? state.Config.DiamondOutpostsSetup
                    : state.Config.MetalOutpostsSetup;
            var cooldown = TimeSpan.FromHours(Math.Max(ShortestCooldownHours, mine.RespawnCooldownHours));
            // With a cooldown of 8 hours, 19 hours into the event is 2.375 windows: Floor gives
            // hour 16, Ceiling hour 24, so 5 hours are left.
            return state.EventStartTime + cooldown * round((time - state.EventStartTime) / cooldown);
        }
    }
}
