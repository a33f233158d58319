namespace Tumbrix.Backend;

/// <summary>
/// Owns the cloud containers. A feature that has changed its record sets the container's property, or calls its
/// <see cref="BaseServerData.CopyFromRecord"/>, without asking whether the server feature is on: with it off, nothing leaves.
/// </summary>
public sealed class DataServerManager : IInitializable
{
    // Every container field is found by itself: a line here is all that a new one needs.
    public readonly ServerAppData serverAppData = new();
    public readonly ServerLevelData serverLevelData = new();
    public readonly ServerInventorySuperData serverInventorySuperData = new();
    public readonly ServerUpgradeData serverUpgradeData = new();
    public readonly ServerStatData serverStatData = new();
    public readonly ServerItemsData serverItemsData = new();
    public readonly ServerItemSkinsData serverItemSkinsData = new();
    public readonly ServerItemsTeasingData serverItemsTeasingData = new();
    public readonly ServerPerksData serverPerksData = new();
    public readonly ServerPlayerAbilitiesData serverPlayerAbilitiesData = new();
    public readonly ServerAbilityUnlockPopupData serverAbilityUnlockPopupData = new();
    public readonly ServerWeaponUnlockedPopupData serverWeaponUnlockedPopupData = new();
    public readonly ServerUltimateUnlockedPopupData serverUltimateUnlockedPopupData = new();
    public readonly ServerUnlockedCannonsData serverUnlockedCannonsData = new();
    public readonly ServerUnlockedThemesData serverUnlockedThemesData = new();
    public readonly ServerSkinData serverSkinData = new();
    public readonly ServerBoostersData serverBoostersData = new();
    public readonly ServerVuvarurData serverVuvarurData = new();
    public readonly ServerFreeUpgradeData serverFreeUpgradeData = new();
    public readonly ServerEconomyConversionData serverEconomyConversionData = new();
    public readonly ServerIdleRewardData serverIdleRewardData = new();
    public readonly ServerFreeChestData serverFreeChestData = new();
    public readonly ServerRefundData serverRefundData = new();
    public readonly ServerDailyQuestsData serverDailyQuestsData = new();
    public readonly ServerPurchaseData serverPurchaseData = new();
    public readonly ServerSubscriptionData serverSubscriptionData = new();
    public readonly ServerStorePurchaseBonusData serverStorePurchaseBonusData = new();
    public readonly ServerStoreChestForAdsData serverStoreChestForAdsData = new();
    public readonly ServerStoreCoinsForAdsData serverStoreCoinsForAdsData = new();
    public readonly ServerStoreDiamondsForAdsData serverStoreDiamondsForAdsData = new();
    public readonly ServerStoreShardsData serverStoreShardsData = new();
    public readonly ServerStoreProgressiveRewardsData serverStoreProgressiveRewardsData = new();
    public readonly ServerEndlessIap1Data serverEndlessIap1Data = new();
    public readonly ServerEndlessIap2Data serverEndlessIap2Data = new();
    public readonly ServerPreLevelStarterPackData serverPreLevelStarterPackData = new();
    public readonly ServerTimedOffersQueueData serverTimedOffersQueueData = new();
    public readonly ServerTradeHubData serverTradeHubData = new();
    public readonly ServerMapEnergyData serverMapEnergyData = new();

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly NakamaServer nakamaServer = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly DataMigration? dataMigration;

    /// <summary>The cloud's copies have been worked into the records.</summary>
    public event Action? OnMergeCompleted
    {
        add => dataManager.OnMergeCompleted += value;
        remove => dataManager.OnMergeCompleted -= value;
    }

    public DataManager dataManager { get; private set; } = null!;

    public void Init()
    {
        List<BaseServerData> containers = [.. GetType().GetFields().Select(field => field.GetValue(this)).OfType<BaseServerData>()];
        containers.ForEach(container => container.Records = playerDataManager);
        dataManager = new DataManager(containers, nakamaServer, playerDataManager);
        signalHub.Get<GameStateChangedSignal>().AddListener(OnGameStateChanged);
        signalHub.Get<ApplicationPauseStatusChangedSignal>().AddListener(OnPauseChanged);
        serverStatData.ScoreRecordRaised += score => signalHub.Get<NewRecordSignal>().Dispatch(0, score);
        serverInventorySuperData.OnMerged += ShowBalances;
        serverUpgradeData.OnMerged += ConvertUpgrades;
    }

    /// <summary>Copies every record into its container, for the next upload.</summary>
    public void SendAllDataToServer() => dataManager.CopyRecords();

    /// <summary>The records have been wiped: nothing is uploaded until the cloud has been loaded again, as if for the first time.</summary>
    public void ResetAllLoadedDatas()
    {
        dataManager.Suspend();
        CloudLedger.Forget();
        dataManager.CopyRecords();
    }

    void OnGameStateChanged(GameState previous, GameState next)
    {
        dataManager.MayMerge = next is GameState.Waiting or GameState.Reload;
        if (next != GameState.Waiting)
            return;
        SendAllDataToServer();
        dataManager.SavePendingData();
    }

    /// <summary>A change from the balance to itself: the counters follow, and nothing counts as earned or spent.</summary>
    void ShowBalances()
    {
        foreach (var (type, balance) in serverInventorySuperData.Currencies)
            signalHub.Get<InventoryChangedSignal>().Dispatch(type, balance, balance);
    }

    /// <summary>The other device may have saved them under the other rules.</summary>
    void ConvertUpgrades()
    {
        dataMigration?.CheckConvertOldToNewUpgrades();
        dataMigration?.CheckConvertNewToOldUpgrades();
    }

    void OnPauseChanged(bool isPaused)
    {
        if (isPaused)
            dataManager.HardSaveAllData();
    }
}
