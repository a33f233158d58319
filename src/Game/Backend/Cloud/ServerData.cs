namespace Tumbrix.Backend.Cloud;

/// <summary>
/// A container for the cloud's copy of the record <typeparamref name="TRecord"/>. To add a container, give it a property for each value,
/// and say how two copies merge. The game finds the container by itself, fills it again after its record is saved, and stores it under
/// its class name.
/// </summary>
public abstract class ServerData<TSelf, TRecord> : BaseServerData
    where TSelf : ServerData<TSelf, TRecord>
    where TRecord : class, ISavedRecord, new()
{
    internal sealed override Type RecordType => typeof(TRecord);

    protected TRecord Record => Records.Get<TRecord>();

    public sealed override void CopyFromRecord()
    {
        CopyFrom(Record);
        LastUpdateTime = TrustedTime.Timestamp;
        NeedsServerSave = true;
    }

    public sealed override void MergeWith(BaseServerData other, bool isMergeAccounts)
    {
        if (other is not TSelf cloud)
            return;
        Merge(Record, cloud, isMergeAccounts);
        Records.Save<TRecord>();
        CopyFromRecord();
    }

    internal sealed override string? FaultOfMerging(BaseServerData other, bool isMergeAccounts)
    {
        // The merge is tried with a spare container, to whose events nobody listens.
        var spare = (TSelf)Activator.CreateInstance(GetType())!;
        spare.Records = Records;
        var record = SaveJson.Read<TRecord>(SaveJson.Write(Record));
        spare.Merge(record, (TSelf)other, isMergeAccounts);
        return Impossible.In(record);
    }

    /// <summary>Takes each value from the record's field of the same name.</summary>
    protected virtual void CopyFrom(TRecord local)
    {
        foreach (var property in ContainerJson.Properties(GetType()))
            property.SetValue(this, typeof(TRecord).GetField(property.Name)!.GetValue(local));
    }

    /// <summary>Merges the cloud's copy into <paramref name="local"/>.</summary>
    protected abstract void Merge(TRecord local, TSelf cloud, bool isMergeAccounts);

    protected static void KeepLarger<T>(ref T local, T cloud)
        where T : IComparable<T> => local = Further(local, cloud);

    /// <summary>
    /// Returns the larger value. Tuples are compared by their first items, then by the next ones: for example by the start of a round, then
    /// by the progress in the round.
    /// </summary>
    protected static T Further<T>(T local, T cloud)
        where T : IComparable<T> => cloud.CompareTo(local) > 0 ? cloud : local;

    /// <summary>
    /// Returns the stock whose refill period began later. If both began at the same time, returns the stock with less left.
    /// </summary>
    protected static (long Time, int Left) LaterStock((long Time, int Left) local, (long Time, int Left) cloud) =>
        cloud.Time > local.Time || (cloud.Time == local.Time && cloud.Left < local.Left) ? cloud : local;

    protected static void AddMissing<T>(List<T> local, IEnumerable<T> cloud) => local.AddRange([.. cloud.Except(local)]);
}
