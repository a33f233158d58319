using Tumbrix.Meta.MapEvent.Simulation;

namespace Tumbrix.Meta.MapEvent.Server;

/// <summary>Decides which players the map shows as online.</summary>
abstract class MapOnlineStatusUpdaterBase
{
    protected const float MaxMinutesFromActionForOnline = 15;

    protected Dictionary<int, bool> OnlineStatuses { get; } = [];

    /// <summary>Updates who is online. Returns true when the map has to be drawn again.</summary>
    public abstract bool Refresh(MapEventSimulationState state, MapEventReply? serverData);

    public virtual void Clear() => OnlineStatuses.Clear();

    public bool GetBotOnlineStatus(int playerId) => OnlineStatuses.GetValueOrDefault(playerId);
}

/// <summary>A bot is online for a while after it has sent a march.</summary>
sealed class MapBotOnlineStatusUpdater : MapOnlineStatusUpdaterBase
{
    readonly Dictionary<int, double> botLastActionTime = [];

    public override bool Refresh(MapEventSimulationState state, MapEventReply? serverData)
    {
        foreach (var march in state.Marches.Values.Where(state.IsMarchStarted))
            botLastActionTime[march.SourcePlayerId] = Math.Max(
                botLastActionTime.GetValueOrDefault(march.SourcePlayerId),
                march.StartTimestamp
            );
        foreach (var bot in state.BotPlayers)
            OnlineStatuses[bot.Id] = state.Timestamp - botLastActionTime.GetValueOrDefault(bot.Id) <= MaxMinutesFromActionForOnline * 60;
        return false;
    }

    public override void Clear()
    {
        base.Clear();
        botLastActionTime.Clear();
    }
}

/// <summary>A player is online for a while after a call to the backend.</summary>
sealed class MapPlayerOnlineStatusUpdater : MapOnlineStatusUpdaterBase
{
    public override bool Refresh(MapEventSimulationState state, MapEventReply? serverData)
    {
        var hasChanged = false;
        foreach (var player in state.Players.Values)
        {
            if (serverData?.Players?.GetValueOrDefault(player.TextId ?? "") is not { } sent)
                continue;
            var isOnline = sent.SecsSinceLastCall < MaxMinutesFromActionForOnline * 60;
            hasChanged |= !OnlineStatuses.TryGetValue(player.Id, out var wasOnline) || wasOnline != isOnline;
            OnlineStatuses[player.Id] = isOnline;
        }
        return hasChanged;
    }
}
