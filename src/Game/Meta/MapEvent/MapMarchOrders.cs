/*
 * Starts marches and speeds them up in one of two ways. Marches that do not go through the backend
 * change the simulation at once, and onFinish is told the result in the same call. An attack on an
 * outpost in a server's event goes out as a request, and only the reply, applied by the driver,
 * changes the map. Each kind of request has a flag that holds back a second one until the first is
 * answered.
 */
using Tumbrix.Meta.MapEvent.Server;
using Tumbrix.Meta.MapEvent.Simulation;

namespace Tumbrix.Meta.MapEvent;

/// <summary>Sends and speeds up the player's marches. In a server's event, marches on outposts go through the backend.</summary>
sealed class MapMarchOrders
{
    [Inject]
    readonly MapEventBackendManager mapEventBackendManager = null!;

    [Inject]
    readonly MapEventStatus mapEventStatus = null!;

    [Inject]
    readonly RunningMap runningMap = null!;

    [Inject]
    readonly MapEventDriver mapEventDriver = null!;

    [Inject]
    readonly MapEventScreens mapEventScreens = null!;

    /// <summary>
    /// Set before the request goes out and cleared by either answer. While it is set, a further
    /// send to a server's outpost is dropped without a call to onFinish.
    /// </summary>
    public bool IsMarchSending { get; private set; }
    public bool IsMarchSpeedUpping { get; private set; }

    MapEventSimulationState State => runningMap.State;

    public void Send(NodeInfo destination, Action<bool> onFinish)
    {
        // The local march fails, and onFinish gets false, when the node has left the map or the
        // simulation refuses the march.
        if (!IsOnServer(destination))
            onFinish(State.GetNodeLocation(destination) is not null && State.TryAddMarch(destination.Type, destination.Id));
        else if (!IsMarchSending)
        {
            IsMarchSending = true;
            // Rounded up to whole seconds, so a march of 90.2 seconds is sent as 91 and not cut to
            // 90.
            var seconds = (int)Math.Ceiling(State.CalcMarchDuration(State.LocalPlayer!.Id, destination).TotalSeconds);
            Attack(destination.Id, seconds, () => IsMarchSending = false, onFinish);
        }
    }

    public void SpeedUp(int marchId, Action<bool> onFinish)
    {
        if (!State.Marches.TryGetValue(marchId, out var march))
        {
            mapEventScreens.ShowServerErrorMessage("March doesn't exist anymore");
            onFinish(false);
        }
        else if (!IsOnServer(march.Destination))
        {
            // MapClaims reads this mark later to choose the placement of a chest's reward. With a
            // start of 100, a speed-up at 130 sets the finish to 130, and one at 100 sets it to
            // 100.001.
            march.IsSpedUp = true;
            // A finish that is not after the start would count as missing, and the march would take its full time.
            march.FinishTimestamp = Math.Max(State.Timestamp, march.StartTimestamp + 0.001);
            onFinish(true);
        }
        else if (!IsMarchSpeedUpping)
        {
            IsMarchSpeedUpping = true;
            // A speed-up is the same attack request with zero seconds. The assignment inside the
            // callback passes the answer on, so a refusal leaves the march unmarked.
            Attack(
                march.DestinationNodeId,
                seconds: 0,
                () => IsMarchSpeedUpping = false,
                isAccepted => onFinish(march.IsSpedUp = isAccepted)
            );
        }
    }

    bool IsOnServer(NodeInfo destination) => destination.Type == NodeType.Outpost && mapEventStatus.IsServerEvent;

    /// <summary>Sends the attack to the backend. A new march is added when the reply arrives.</summary>
    void Attack(int outpostId, int seconds, Action onAnswered, Action<bool> onFinish)
    {
        // The id must be a key of the outposts, or the lookup throws. An outpost without a text id
        // is sent by its number, 12 as "12".
        var serverId = State.Outposts[outpostId].TextId ?? FormattableString.Invariant($"{outpostId}");
        mapEventBackendManager.AttackOutpost(
            runningMap.PlayerData,
            mapEventStatus.Record.EventId!,
            serverId,
            seconds,
            OnAccepted,
            OnRefused
        );

        void OnAccepted(MapEventReply reply)
        {
            // The flag is cleared first, so that code run by the update or by onFinish can already
            // send the next request.
            onAnswered();
            mapEventDriver.UpdateFromServerDataAndShowEvents(reply);
            onFinish(true);
        }

        void OnRefused(string message)
        {
            onAnswered();
            mapEventScreens.ShowServerErrorMessage(message);
            onFinish(false);
        }
    }
}
