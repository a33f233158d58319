namespace Tumbrix.Meta.MapEvent;

/// <summary>
/// Which event the player is in. A merge doesn't change the record, but keeps the cloud's copy for
/// <see cref="MapEventMembership.TryRejoin"/>.
/// </summary>
sealed class ServerMapEventData : ServerData<ServerMapEventData, MapEventData>
{
    public string? EventId { get; set; }
    public EventState State { get; set; }
    public double StartTime { get; set; }
    public double FinishTime { get; set; }
    public double MovedBy { get; set; }
    public bool IsGoldenChestEnabled { get; set; }

    internal ServerMapEventData? Restored { get; private set; }

    public void FillRecord(MapEventData record)
    {
        record.EventId = EventId?.Trim();
        record.State = State;
        record.StartTime = StartTime;
        record.FinishTime = FinishTime;
        record.MovedBy = MovedBy;
        record.IsGoldenChestEnabled = IsGoldenChestEnabled;
    }

    protected override void Merge(MapEventData local, ServerMapEventData cloud, bool isMergeAccounts) => Restored = cloud;
}
