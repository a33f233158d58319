namespace Tumbrix.Backend.Cloud;

/// <summary>A save record in the form that the cloud stores, with the rules for merging two copies.</summary>
public abstract class BaseServerData
{
    /// <summary>Raised after the cloud's copy was merged into the record.</summary>
    public event Action? OnMerged;

    public long LastUpdateTime { get; internal set; }
    public bool NeedsServerSave { get; internal set; }

    internal string Key => GetType().Name;

    internal abstract Type RecordType { get; }

    /// <summary>The device that uploaded this copy, if the copy was read from the cloud.</summary>
    internal string? Writer { get; set; }

    /// <summary>The number that the writer gave to this upload, if the copy was read from the cloud.</summary>
    internal long Upload { get; set; }

    internal PlayerDataManager Records { get; set; } = null!;

    /// <summary>Takes every value from the record, for the next upload.</summary>
    public abstract void CopyFromRecord();

    /// <summary>Merges another copy into the record.</summary>
    /// <param name="isMergeAccounts">Whether to merge the copies as if they came from two different accounts.</param>
    public abstract void MergeWith(BaseServerData other, bool isMergeAccounts);

    /// <summary>
    /// Tries the merge on a copy of the record. Returns the first impossible value that would result, or null if there is none.
    /// </summary>
    internal abstract string? FaultOfMerging(BaseServerData other, bool isMergeAccounts);

    /// <summary>Called once at the start, with the condition in which the record was found on the disk.</summary>
    internal virtual void Prepare(SaveCondition condition) { }

    internal void AnnounceMerge() => Guard.Raise(OnMerged);
}
