using Tumbrix.Core.Boot;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Economy;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Upgrades;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Core.Registries;

/// <summary>Owns the containers for the cloud, and copies changed records into them.</summary>
public sealed class DataServerManager : IInitializable
{
    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly NakamaServer nakamaServer = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly DataMigration dataMigration = null!;

    readonly List<BaseServerData> containers = [.. GameClasses.OneOfEach<BaseServerData>()];

    /// <summary>
    /// The records that were saved during play. They are copied to their containers when play stops, because copying takes time.
    /// </summary>
    readonly HashSet<Type> changedInPlay = [];
    GameState state;
    bool isInMenu;

    public event Action? OnMergeCompleted
    {
        add => dataManager.OnMergeCompleted += value;
        remove => dataManager.OnMergeCompleted -= value;
    }

    public DataManager dataManager { get; private set; } = null!;

    internal ServerAppData serverAppData => Get<ServerAppData>();
    public ServerLevelData serverLevelData => Get<ServerLevelData>();
    public ServerInventorySuperData serverInventorySuperData => Get<ServerInventorySuperData>();
    public ServerUpgradeData serverUpgradeData => Get<ServerUpgradeData>();
    public ServerStatData serverStatData => Get<ServerStatData>();
    public ServerItemsData serverItemsData => Get<ServerItemsData>();
    public ServerFreeUpgradeData serverFreeUpgradeData => Get<ServerFreeUpgradeData>();
    public ServerEconomyConversionData serverEconomyConversionData => Get<ServerEconomyConversionData>();

    public T Get<T>()
        where T : BaseServerData => containers.OfType<T>().First();

    public void Init()
    {
        playerDataManager.OnRecordChanged += Follow;
        containers.ForEach(container => container.Records = playerDataManager);
        foreach (var container in containers)
        {
            var condition = playerDataManager.Damaged.GetValueOrDefault(container.RecordType);
            container.Prepare(condition);
            if (condition != SaveCondition.Sound)
                CloudLedger.Doubt(container.Key, condition);
        }
        dataManager = new DataManager(containers, nakamaServer, playerDataManager);
        signalHub.Get<GameStateChangedSignal>().AddListener(OnGameStateChanged);
        signalHub.Get<UIStateChanged>().AddListener(OnUIStateChanged);
        signalHub.Get<ApplicationPauseStatusChangedSignal>().AddListener(OnPauseChanged);
        serverStatData.ScoreRecordRaised += score => signalHub.Get<NewRecordSignal>().Dispatch(0, score);
        serverInventorySuperData.OnMerged += ShowBalances;
        serverUpgradeData.OnMerged += ConvertUpgrades;
    }

    /// <summary>Fills every container from its record, for the next upload.</summary>
    public void SendAllDataToServer() => dataManager.CopyRecords();

    /// <summary>
    /// Called when the records have been wiped: nothing is uploaded until the cloud has been loaded again, as if for the first time.
    /// </summary>
    internal void ResetAllLoadedDatas()
    {
        dataManager.Suspend();
        CloudLedger.Forget();
        dataManager.CopyRecords();
    }

    void Follow(Type record)
    {
        if (state == GameState.Playing)
        {
            changedInPlay.Add(record);
            return;
        }
        foreach (var container in containers.Where(container => container.RecordType == record))
            container.CopyFromRecord();
    }

    void OnGameStateChanged(GameState previous, GameState next)
    {
        state = next;
        if (next != GameState.Playing)
        {
            foreach (var record in changedInPlay)
                Follow(record);
            changedInPlay.Clear();
        }
        SyncInMenu();
    }

    void OnUIStateChanged(UIState? previous, UIState next)
    {
        if (next is not (MenuUIState or GameplayUIState))
            return;
        isInMenu = next is MenuUIState;
        if (state == GameState.LevelComplete)
            SyncInMenu();
    }

    void SyncInMenu()
    {
        // After a victory, the menu opens while the state is still LevelComplete.
        bool isBetweenLevels = state == GameState.Waiting || (state == GameState.LevelComplete && isInMenu);
        dataManager.MayMerge = isBetweenLevels || state == GameState.Reload;
        if (!isBetweenLevels)
            return;
        SendAllDataToServer();
        dataManager.SavePendingData();
    }

    /// <summary>
    /// Reports each balance as both the old and the new amount, so that counters show the balance but nothing counts as earned or spent.
    /// </summary>
    void ShowBalances()
    {
        foreach (var (type, balance) in serverInventorySuperData.Currencies)
            signalHub.Get<InventoryChangedSignal>().Dispatch(type, balance, balance);
    }

    /// <summary>Another device may have saved its upgrades under the other setting of <c>ItemUpgradeConfig.Enabled</c>.</summary>
    void ConvertUpgrades()
    {
        dataMigration.CheckConvertOldToNewUpgrades();
        dataMigration.CheckConvertNewToOldUpgrades();
    }

    void OnPauseChanged(bool isPaused)
    {
        if (isPaused)
            dataManager.HardSaveAllData();
    }
}
