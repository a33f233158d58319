using System.Runtime.Serialization;
using Newtonsoft.Json;

namespace Tumbrix.Meta.MapEvent.Simulation;

/// <summary>Stores the time from which the wait for the next wave of golden chests is counted.</summary>
public sealed class SpecialMissionsData
{
    public double GoldChestLastLiteRespawnTimestamp;

    /// <summary>Reads the same time from older saves, which use this name.</summary>
    [JsonProperty]
    double? GoldChestLastRespawnTimestamp;

    [OnDeserialized]
    internal void TakeOverOldName(StreamingContext _)
    {
        GoldChestLastLiteRespawnTimestamp = GoldChestLastRespawnTimestamp ?? GoldChestLastLiteRespawnTimestamp;
        GoldChestLastRespawnTimestamp = null;
    }
}
