using Tumbrix.Meta.MapEvent.Simulation;

namespace Tumbrix.Meta.MapEvent;

/// <summary>The map event that the player is in. Times are Unix seconds.</summary>
public sealed class MapEventData : ISavedRecord
{
    public string? EventId;
    public EventState State;
    public double StartTime;
    public double FinishTime;

    /// <summary>The seconds by which the event was moved, start and all, when a clock that was ahead was put right.</summary>
    public double MovedBy;
    public bool ShowedLaunchPopup;
    public bool IsGoldenChestEnabled;
    public bool IsPendingRejoin;

    /// <summary>The castle that the cloud remembers, kept until the map that it belongs on is there.</summary>
    public RememberedCastle? RememberedCastle;

    /// <summary>The start as it was when the player joined, by which other devices know the event.</summary>
    internal double FirstStartTime => StartTime - MovedBy;

    /// <summary>The event runs on this device alone.</summary>
    internal bool IsLocal => string.IsNullOrEmpty(EventId);
}
