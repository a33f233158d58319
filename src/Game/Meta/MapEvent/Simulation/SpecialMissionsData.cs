using System.Runtime.Serialization;
using Newtonsoft.Json;

namespace Tumbrix.Meta.MapEvent.Simulation;

/// <summary>When the last wave of golden chests appeared.</summary>
public sealed class SpecialMissionsData
{
    public double GoldChestLastLiteRespawnTimestamp;

    /// <summary>The name of the field above in older saves. It is read, but never written.</summary>
    [JsonProperty]
    double? GoldChestLastRespawnTimestamp;

    [OnDeserialized]
    internal void TakeOverOldName(StreamingContext _)
    {
        GoldChestLastLiteRespawnTimestamp = GoldChestLastRespawnTimestamp ?? GoldChestLastLiteRespawnTimestamp;
        GoldChestLastRespawnTimestamp = null;
    }
}
