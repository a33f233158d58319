/*
 * Turns what happens on the map into analytics events, as extension methods of AnalyticsManager
 * that all send through SendWithLevel. Events about the castle, marches, missions done and the
 * finish pass their fields through Castle, which adds the player's level and march slots; the
 * others send only their own fields. Values are read at the moment of the call, so an event sent
 * after a change reports the new state.
 */
using Tumbrix.Meta.MapEvent.Simulation;

namespace Tumbrix.Meta.MapEvent;

public static class MapEventAnalytics
{
    /// <summary>
    /// Copies the given fields, so the caller's dictionary stays as it was, and a field with one of
    /// these two names would be overwritten. Without a local player both values are 0 and the event
    /// is still sent.
    /// </summary>
    static Dictionary<string, object> Castle(MapEventSimulationState state, Dictionary<string, object> more) =>
        new(more) { ["base_level"] = state.LocalPlayer?.Level ?? 0, ["march_slots"] = state.LocalPlayer?.MarchSlotCount ?? 0 };

    extension(AnalyticsManager analytics)
    {
        public void MapEventImpression(bool isNavBar) =>
            analytics.SendWithLevel("mapevent_impression", new() { ["is_nav_bar"] = isNavBar });

        internal void MapEventStart(bool isServer) => analytics.SendWithLevel("mapevent_start", new() { ["is_server"] = isServer });

        // An index of 0 is sent as placement 1. Territories are counted from the outposts that are
        // the player's at this moment, so the state must still hold the map.
        internal void MapEventFinish(MapEventSimulationState state, MapLeaderboardTable table) =>
            analytics.SendWithLevel(
                "mapevent_finish",
                Castle(
                    state,
                    new()
                    {
                        ["placement"] = table.PlayerIndex + 1,
                        ["territories"] = state.Outposts.Keys.Count(state.IsLocalPlayerOutpost),
                        ["marches"] = state.OutpostsData.MarchSentCount,
                        ["missions"] = state.MissionsData.CompletedCount,
                    }
                )
            );

        internal void MapEventMissionComplete(MapEventSimulationState state, bool isBattleMission, SuperNumber metalEarned) =>
            analytics.SendWithLevel(
                "mapevent_mission_complete",
                Castle(state, new() { ["is_battle"] = isBattleMission, ["metal"] = SuperNumber.AnalyticsDecimalAbs(metalEarned) })
            );

        // The type follows from the cost alone: MapEventDriver passes 0 when a new mission period
        // begins, which is sent as Free.
        internal void MapEventMissionsRefresh(int cost) =>
            analytics.SendWithLevel("mapevent_mission_refresh", new() { ["cost"] = cost, ["type"] = cost == 0 ? "Free" : "Diamond" });

        internal void MapEventMarchSpeedup(MapEventSimulationState state, NodeType nodeType, int cost, int marchId) =>
            analytics.SendWithLevel(
                "mapevent_march_speedup",
                Castle(
                    state,
                    new()
                    {
                        ["node_type"] = nodeType,
                        ["cost"] = cost,
                        ["march_id"] = marchId,
                    }
                )
            );

        internal void MapEventMarchSlotAdded(MapEventSimulationState state, int cost) =>
            analytics.SendWithLevel("mapevent_march_slot_added", Castle(state, new() { ["cost"] = cost }));

        internal void MapEventTownUpgraded(MapEventSimulationState state, SuperNumber upgradeCost) =>
            analytics.SendWithLevel(
                "mapevent_base_upgraded",
                Castle(state, new() { ["cost"] = SuperNumber.AnalyticsDecimalAbs(upgradeCost) })
            );

        // MapEnergyManager calls this before it counts the refill, because its choice of currency
        // depends on whether a free claim is still left.
        internal void MapEventEnergyRefill(AnalyticsManager.Currency currency, int amount) =>
            analytics.SendWithLevel("mapevent_energy_refill", new() { ["currency"] = currency, ["amount"] = amount });

        // Sent only after the wallet could pay the amount.
        internal void MapEventEnergySpend(NodeType nodeType, int amount) =>
            analytics.SendWithLevel("mapevent_energy_spend", new() { ["node_type"] = nodeType, ["amount"] = amount });
    }
}
