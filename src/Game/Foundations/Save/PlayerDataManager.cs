namespace Tumbrix.Foundations.Save;

/// <summary>Keeps all saved records in memory. After changing a record's fields, call <see cref="Save{T}"/>.</summary>
public sealed class PlayerDataManager : IInitializable
{
    [Inject]
    readonly SignalHub signalHub = null!;

    // Can be null, because the language is saved before anything is injected.
    [Inject]
    readonly GameCoreConfig? gameCoreConfig;

    readonly Dictionary<Type, object> records = [];
    readonly Dictionary<Type, SaveCondition> damaged = [];
    readonly List<Type> pending = [];
    long lastSaveTimestamp;
    int openScopes;

    public event Action<Type>? OnRecordChanged;

    /// <summary>The damaged records, and whether a backup has replaced them.</summary>
    public IReadOnlyDictionary<Type, SaveCondition> Damaged => damaged;

    /// <summary>Whether all saved changes are on the disk. Reading this property may write <see cref="Preferences"/> first.</summary>
    internal bool IsOnDisk => pending.Count == 0 && Preferences.Commit();

    /// <summary>Whether a level is being played. <see cref="Save{T}"/> doesn't write to the disk then.</summary>
    internal bool IsPlaying { private get; set; }

    internal IEnumerable<object> All => records.Values;

    /// <summary>Loads the records that are not in memory yet.</summary>
    public void PreInit()
    {
        foreach (var type in GameClasses.Of<ISavedRecord>().Where(type => !records.ContainsKey(type)))
        {
            (records[type], var condition) = RecordStorage.ReadAndJudge(type);
            if (condition != SaveCondition.Sound)
                damaged[type] = condition;
            // The fresh record is written, or the loss would be found and reported at every start.
            if (condition == SaveCondition.Lost)
                pending.Add(type);
        }
    }

    public void Init()
    {
        PreInit();
        signalHub.Get<ApplicationPauseStatusChangedSignal>().AddListener(OnPauseChanged);
        signalHub.Get<ApplicationQuitSignal>().AddListener(HardSaveAllData);
        signalHub.Get<GameStateChangedSignal>().AddListener(OnGameStateChanged);
    }

    /// <summary>Returns the live record. Don't keep it, because <see cref="ClearAll"/> discards it.</summary>
    public T Get<T>()
        where T : class, ISavedRecord => (T)records[typeof(T)];

    internal object Get(Type type) => records[type];

    /// <summary>Writes the record now or later. A later write stores the values that the record has by then.</summary>
    public void Save<T>(bool tellCloud = true)
        where T : class, ISavedRecord => Save(typeof(T), tellCloud);

    internal void Save(Type type, bool tellCloud = true)
    {
        if (tellCloud)
            OnRecordChanged?.Invoke(type);
        if (pending.Contains(type))
            return;
        pending.Add(type);
        if (!CanSaveData())
            return;
        lastSaveTimestamp = TrustedTime.Timestamp;
        HardSaveAllData();
    }

    /// <summary>
    /// Holds all writes back until the scope ends, and then writes everything together. So a crash can't separate a payment from its goods.
    /// </summary>
    public SaveScope SaveTogether()
    {
        openScopes++;
        return new(this, Preferences.Together());
    }

    /// <summary>
    /// Writes all pending records now, or at the end of an open <see cref="SaveTogether"/>. A failure is logged, and the record stays
    /// pending.
    /// </summary>
    public void HardSaveAllData()
    {
        if (openScopes > 0)
            return;
        pending.RemoveAll(TryWrite);
        Preferences.Commit();
    }

    /// <summary>Deletes every record and its backup. Call <see cref="PreInit"/> afterwards to make new records.</summary>
    public void ClearAll()
    {
        foreach (var type in records.Keys)
            RecordStorage.Delete(type);
        records.Clear();
        damaged.Clear();
    }

    bool CanSaveData()
    {
        if (gameCoreConfig is null || IsPlaying)
            return false;
        // A clock that was put back must not hold up saving until it has caught up again.
        var elapsed = TrustedTime.Timestamp - lastSaveTimestamp;
        return elapsed < 0 || elapsed >= gameCoreConfig.SaveDataCooldown;
    }

    void OnPauseChanged(bool isPaused)
    {
        if (isPaused)
            HardSaveAllData();
    }

    void OnGameStateChanged(GameState previous, GameState next)
    {
        // The level's result is written at once. Rewards claimed on its panels are written on the way to the menu at the latest.
        if (next is GameState.GameOver or GameState.LevelComplete or GameState.Waiting)
            HardSaveAllData();
    }

    bool TryWrite(Type type)
    {
        try
        {
            RecordStorage.Write(records[type], withBackup: !IsPlaying);
            return true;
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"Writing {type.Name}");
            return false;
        }
    }

    public readonly struct SaveScope(PlayerDataManager store, Preferences.Hold hold) : IDisposable
    {
        public void Dispose()
        {
            store.openScopes--;
            store.HardSaveAllData();
            hold.Dispose();
        }
    }
}
