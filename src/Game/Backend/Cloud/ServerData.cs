namespace Tumbrix.Backend.Cloud;

/// <summary>
/// A container of the record <typeparamref name="TRecord"/>. To add one: give it a property for each value, say how it is filled and
/// how two copies merge, and list it in <see cref="DataServerManager"/>. It is stored under its class name.
/// </summary>
public abstract class ServerData<TSelf, TRecord> : BaseServerData
    where TSelf : ServerData<TSelf, TRecord>
    where TRecord : class, new()
{
    protected TRecord Record => Records.Get<TRecord>();

    public sealed override void CopyFromRecord() => CopyFrom(Record);

    public sealed override void MergeWith(BaseServerData other, bool isMergeAccounts)
    {
        if (other is not TSelf cloud)
            return;
        Merge(Record, cloud, isMergeAccounts);
        Records.Save<TRecord>();
        CopyFromRecord();
    }

    protected abstract void CopyFrom(TRecord local);

    /// <summary>Changes <paramref name="local"/> to the better of the two.</summary>
    protected abstract void Merge(TRecord local, TSelf cloud, bool isMergeAccounts);

    protected static void KeepLarger<T>(ref T local, T cloud)
        where T : IComparable<T> => local = cloud.CompareTo(local) > 0 ? cloud : local;

    protected static void AddMissing<T>(List<T> local, IEnumerable<T> cloud) => local.AddRange([.. cloud.Except(local)]);
}
