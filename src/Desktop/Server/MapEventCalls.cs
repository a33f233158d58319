using Tumbrix.Meta.MapEvent.Server;

namespace Tumbrix.Desktop.Server;

/// <summary>The calendar of the map event. There are no maps on this server: every event is played on the device.</summary>
static class MapEventCalls
{
    const int EventHours = 116;
    const int JoinHours = 23;

    /// <summary>An event begins at every UTC midnight and is announced an hour before.</summary>
    public static MapEventResp Sync(long now)
    {
        var sinceStart = (int)(now % TimeSpan.SecondsPerDay);
        var isOpen = sinceStart < JoinHours * TimeSpan.SecondsPerHour;
        if (!isOpen)
            sinceStart -= (int)TimeSpan.SecondsPerDay;
        return new(
            new(Window(EventHours), Window(JoinHours), [], [], [], MapId: "", isOpen ? "RUNNING_WITHOUT_PLAYER" : "NOT_STARTED"),
            Success: true
        );

        TimingData Window(int hours) => new(sinceStart, sinceStart - hours * (int)TimeSpan.SecondsPerHour);
    }

    public static MapEventResp Decline() => new(Data: null, Success: false);
}
