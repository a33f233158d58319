using Tumbrix.Meta.MapEvent.Simulation;

namespace Tumbrix.Meta.MapEvent;

/// <summary>The map event that the player is in. Times are Unix seconds.</summary>
public sealed class MapEventData : ISavedRecord
{
    public string? EventId;
    public EventState State;
    public double StartTime;
    public double FinishTime;

    /// <summary>How many seconds the event has been moved to follow changes of the device's clock.</summary>
    public double MovedBy;
    public bool ShowedLaunchPopup;
    public bool IsGoldenChestEnabled;
    public bool IsPendingRejoin;

    /// <summary>The player's castle from the cloud save, kept until this device has rebuilt the map.</summary>
    public RememberedCastle? RememberedCastle;

    /// <summary>The original start, by which other devices recognise the event.</summary>
    internal double FirstStartTime => StartTime - MovedBy;

    /// <summary>Whether the game simulates the event itself, without a server.</summary>
    internal bool IsLocal => string.IsNullOrEmpty(EventId);
}
