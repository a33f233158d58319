namespace Tumbrix.Backend.Cloud;

/// <summary>
/// Synchronises the containers with the cloud. Nothing is uploaded before the cloud's copies have been read, and every write
/// names the version that it replaces, so no device overwrites progress that it has not read.
/// </summary>
public sealed class DataManager(IReadOnlyList<BaseServerData> containers, NakamaServer server, PlayerDataManager playerDataManager)
{
    const int ConflictsInARow = 3;

    /// <summary>The values that the cloud holds, by key.</summary>
    readonly Dictionary<string, string> uploaded = [];

    /// <summary>The stored text of each container's record when the container was last filled for an upload.</summary>
    readonly Dictionary<BaseServerData, string> examined = [];
    readonly Retry retry = new();
    CloudLedger? ledger;
    Task<bool> syncing = Task.FromResult(true);
    bool isSuspended = true;
    int generation;

    /// <summary>Raised when the cloud's copies have been read and merged into the records.</summary>
    public event Action? OnMergeCompleted;

    /// <summary>
    /// False during a level, because a merge could change the level's number or the weapon in use. The merge is then made after the level.
    /// </summary>
    internal bool MayMerge { get; set; } = true;

    /// <summary>The types of the records into which a cloud copy has been merged since the start.</summary>
    internal HashSet<Type> MergedRecords { get; } = [];

    internal IReadOnlyList<BaseServerData> Containers => containers;
    internal IEnumerable<string> Keys => containers.Select(container => container.Key);

    /// <summary>
    /// Starts the exchange with the cloud. Calls back when the first try has ended. A failed try is repeated in the background.
    /// </summary>
    public void LoadAll(Action? finishCallback = null)
    {
        Suspend();
        isSuspended = !RemoteConfigs.GetItemOrDefault<ServerConfig>().ServerFeatureEnabled;
        SyncAndTell().Forget();

        async Task SyncAndTell()
        {
            await Sync();
            Guard.Raise(finishCallback);
        }
    }

    /// <summary>Uploads what has changed.</summary>
    public void SavePendingData()
    {
        Preferences.Released -= SavePendingData;
        Sync().Forget();
    }

    /// <summary>Saves all changed records on the disk and, if possible, starts an upload to the cloud.</summary>
    public void HardSaveAllData() => SaveEverything().Forget();

    /// <summary>Does the same as <see cref="HardSaveAllData"/>. The result says whether the upload has succeeded.</summary>
    internal Task<bool> SaveEverything()
    {
        playerDataManager.HardSaveAllData();
        return Sync();
    }

    internal void CopyRecords()
    {
        foreach (var container in containers)
            container.CopyFromRecord();
    }

    /// <summary>Stops the exchange with the cloud until the next <see cref="LoadAll"/>. Answers still on their way are dropped.</summary>
    internal void Suspend()
    {
        generation++;
        isSuspended = true;
        ledger = null;
        syncing = Task.FromResult(true);
    }

    /// <summary>Uploads this device's progress in place of the account's.</summary>
    internal void Overwrite(string userId, List<StorageObject> stored)
    {
        new CloudLedger { UserId = userId, Versions = stored.ToDictionary(o => o.Key, o => o.Version) }.Save();
        Preferences.Commit();
        LoadAll();
    }

    Task<bool> Sync()
    {
        if (isSuspended)
            return Task.FromResult(false);
        if (!Preferences.IsHeld)
            return syncing = SyncAfter(syncing, generation);
        Preferences.Released -= SavePendingData;
        Preferences.Released += SavePendingData;
        return Task.FromResult(false);
    }

    async Task<bool> SyncAfter(Task<bool> previous, int startedIn)
    {
        // If a call that is still running fails, this one gives up too, because the backend is probably out of reach.
        if (!previous.IsCompleted && !await previous)
            return false;
        try
        {
            for (var conflicts = 0; conflicts < ConflictsInARow; conflicts++)
            {
                if (startedIn != generation || (ledger is null && !await Load(startedIn)))
                    return false;
                if (!await Upload(ledger!, startedIn))
                    continue;
                retry.Succeeded();
                return true;
            }

            throw new InvalidOperationException("The backend keeps rejecting the upload.");
        }
        catch (Exception exception)
        {
            if (startedIn == generation)
                retry.Failed("The cloud save", exception, TryAgain);
            return false;
        }
    }

    /// <summary>Does nothing during a level, because everything is uploaded after the level anyway.</summary>
    void TryAgain()
    {
        if (MayMerge)
            SavePendingData();
    }

    async Task<bool> Load(int startedIn)
    {
        if (!MayMerge)
            return false;
        var stored = await CloudStorage.Read(server.Client, Keys);
        if (startedIn != generation || !MayMerge)
            return false;

        var met = CloudLedger.Of(server.UserId);
        uploaded.Clear();
        examined.Clear();
        var merged = containers.Where(container => TakeIn(container, stored.Find(o => o.Key == container.Key), met)).ToList();
        // The records are saved first. Otherwise, after a crash, the ledger could list progress as merged although it was never saved.
        playerDataManager.HardSaveAllData();
        met.Save();
        ledger = met;
        merged.ForEach(container => container.AnnounceMerge());
        Guard.Raise(OnMergeCompleted);
        return startedIn == generation;
    }

    /// <summary>Merges the cloud's copy into the record if this is needed and possible. Returns whether it was merged.</summary>
    bool TakeIn(BaseServerData container, StorageObject? stored, CloudLedger met)
    {
        if (stored is null)
        {
            // The ledger keeps this container's entry. Otherwise, a later copy would be merged as if it came from another account.
            if (met.Versions.ContainsKey(container.Key))
                met.Versions[container.Key] = CloudStorage.Absent;
            return false;
        }

        var known = met.Versions.GetValueOrDefault(container.Key);
        met.Versions[container.Key] = stored.Version;
        if (ContainerJson.CreateFromRawData(container.GetType(), stored.Value) is not { } cloud)
            return false;
        uploaded[container.Key] = ContainerJson.Values(cloud);
        var isMergeAccounts = known is null;
        if (met.Recognises(cloud) || known == stored.Version || !ContainerJson.CanMerge(container, stored.Value, isMergeAccounts))
            return false;
        container.MergeWith(cloud, isMergeAccounts);
        MergedRecords.Add(container.RecordType);
        return true;
    }

    /// <summary>Uploads only what is already on the disk, because the cloud must not be ahead of the records after a crash.</summary>
    async Task<bool> Upload(CloudLedger met, int startedIn)
    {
        Dictionary<BaseServerData, string> changed;
        List<StorageObject> writes;
        using (Preferences.Together())
        {
            playerDataManager.HardSaveAllData();
            CopyWrittenRecords();
            changed = TakeChanged();
            writes = [.. changed.Keys.Select(container => ToWrite(container, met))];
            met.Save();
        }

        if (changed.Count == 0)
            return true;
        // Until the backend confirms the write, it is unknown what the cloud holds. After a failure, the cloud's copies are read again.
        ledger = null;
        if (!playerDataManager.IsOnDisk)
            throw new System.IO.IOException("The disk does not have it yet.");
        if (await CloudStorage.Write(server.Client, writes) is not { } acks || startedIn != generation)
            return false;
        foreach (var (container, values) in changed)
            uploaded[container.Key] = values;
        foreach (var ack in acks)
            met.Versions[ack.Key] = ack.Version;
        met.Save();
        ledger = met;
        return true;
    }

    /// <summary>Copies only the records whose stored text has changed, because the map event uploads often.</summary>
    void CopyWrittenRecords()
    {
        foreach (var container in containers)
        {
            var text = RecordStorage.Text(container.RecordType);
            if (examined.GetValueOrDefault(container) == text)
                continue;
            container.CopyFromRecord();
            examined[container] = text;
        }
    }

    static StorageObject ToWrite(BaseServerData container, CloudLedger met) =>
        new(
            container.Key,
            ContainerJson.Write(container, met.Writer, met.CountUpload(container.Key)),
            met.Versions.GetValueOrDefault(container.Key, CloudStorage.Absent)
        );

    /// <summary>Returns the containers that have to be uploaded, with their values, and clears all upload marks.</summary>
    Dictionary<BaseServerData, string> TakeChanged()
    {
        Dictionary<BaseServerData, string> changed = [];
        foreach (var container in containers.Where(container => container.NeedsServerSave))
        {
            container.NeedsServerSave = false;
            // An impossible record must not replace the cloud's copy, from which it can be mended.
            if (Impossible.In(playerDataManager.Get(container.RecordType)) is not null)
                continue;
            if (ContainerJson.Values(container) is var values && values != uploaded.GetValueOrDefault(container.Key))
                changed[container] = values;
        }

        return changed;
    }
}
