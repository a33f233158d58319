/*
 * Adds one offset to the timestamps of marches, outposts, chests, bots and missions, so that the
 * spans between those already set stay the same. The state's Timestamp and EventStartTime are not
 * shifted here.
 */
namespace Tumbrix.Meta.MapEvent.Simulation;

static class MapTimes
{
    /// <summary>Shifts the times of everything on the map. A time of 0 or -1 stays, because it isn't set yet.</summary>
    public static void Move(MapEventSimulationState state, double seconds)
    {
        foreach (var march in state.Marches.Values)
        {
            Move(ref march.StartTimestamp);
            Move(ref march.FinishTimestamp);
        }
        foreach (var outpost in state.Outposts.Values)
        {
            Move(ref outpost.LastCaptureTimestamp);
            Move(ref outpost.LastSpecialClaimTimestamp);
        }
        foreach (var chest in state.GoldenChestMissions.Values)
        {
            Move(ref chest.FullSpawnTimestamp);
            Move(ref chest.BotVisibilityTimestamp);
        }
        Move(ref state.SpecialMissionsData.GoldChestLastLiteRespawnTimestamp);
        foreach (var player in state.Players.Values)
        {
            Move(ref player.BotSimulation.PeriodStartTimestamp);
            Move(ref player.BotSimulation.PreviousOnlineAttackAttemptTimestamp);
            Move(ref player.BotSimulation.PreviousOfflineAttackAttemptTimestamp);
        }
        Move(ref state.MissionsData.LastRefreshTime);
        Move(ref state.MissionsData.LastPaidRefreshTime);
        Move(ref state.MissionsData.LastResetRefreshTime);

        // The fields are passed by ref, so the sum lands in the objects themselves. With an offset
        // of 60, 100 becomes 160, while 0 and -1 get 0 added.
        void Move(ref double time) => time += time > 0 ? seconds : 0;
    }
}
