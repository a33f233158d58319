using Tumbrix.Meta.Economy;
using Tumbrix.Meta.Leagues;
using Tumbrix.Meta.Updates;
using Tumbrix.Meta.Upgrades;

namespace Tumbrix.Core.Boot;

/// <summary>Gets the player's data ready at the start: signs in, loads the cloud's copy and converts what older versions saved.</summary>
sealed class AccountLoader
{
    /// <summary>If the cloud doesn't answer, the menu is built this many seconds before the start stops waiting.</summary>
    const float SecondsToBuildMenu = 1;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly DataMigration dataMigration = null!;

    [Inject]
    readonly ServerManager serverManager = null!;

    [Inject]
    readonly DataServerManager dataServerManager = null!;

    [Inject]
    readonly ForceUpdateManager forceUpdateManager = null!;

    [Inject]
    readonly LeagueManager leagueManager = null!;

    [Inject]
    readonly EconomyManager economyManager = null!;

    [Inject]
    readonly UpgradeManager upgradeManager = null!;

    double startedAt;
    bool isServerReady;
    bool isMerged;
    bool isDataReady;
    bool convertedToNewEconomy;

    /// <summary>Whether the cloud's copy has been merged, or the start is about to go on without it.</summary>
    public bool MayBuildMenu => isMerged || IsReady || SecondsLeft <= SecondsToBuildMenu;

    public bool IsReady => isServerReady && (isDataReady || SecondsLeft <= 0);

    /// <summary>How long the start still waits for the cloud.</summary>
    double SecondsLeft =>
        remoteConfigsManager.GameCoreConfig is { CloseDataAfterSeconds: true } config
            ? startedAt + config.DataReadySeconds - Time.RealNow
            : double.PositiveInfinity;

    public void Start()
    {
        startedAt = Time.RealNow;
        dataServerManager.OnMergeCompleted += () => isMerged = true;
        serverManager.StartServer(OnServerReady);
    }

    public void MigrateOldData()
    {
        convertedToNewEconomy = economyManager.CheckConvertToNewEconomy(checkCoinUpgrade: true);
        dataMigration.CheckConvertOldToNewUpgrades();
        dataMigration.CheckConvertNewToOldUpgrades();
        SendEconomyConversion();
    }

    void OnServerReady()
    {
        var session = serverManager.NakamaServerManager;
        if (session is { UserId: not "" })
            NoteUser(session.UserId);
        forceUpdateManager.CheckForUpdates();
        isServerReady = true;

        if (session != null)
            dataServerManager.dataManager.LoadAll(OnCloudLoaded);
        else
            OnDataReady();
    }

    void NoteUser(string userId)
    {
        TamsekKelto.SetCrashReportingUserId(userId);
        leagueManager.RefreshPlayerProfile();
        if (leagueManager.IsReady)
            leagueManager.SyncServerRepeatedly();
        playerDataManager.Get<UserData>().UserID = userId;
        playerDataManager.Save<UserData>();
    }

    void OnCloudLoaded()
    {
        OnDataReady();
        upgradeManager.SaveToServer(shouldDispose: false);
        SendEconomyConversion();
    }

    void OnDataReady()
    {
        isDataReady = true;
        SaveAppData();
    }

    // The conversion and the cloud's answer come in either order, and whichever comes later sends the conversion.
    void SendEconomyConversion()
    {
        if (convertedToNewEconomy && isDataReady)
            economyManager.SaveEconomyConversionServerData(hardSave: true);
    }

    void SaveAppData()
    {
        var appData = playerDataManager.Get<AppData>();
        var build = new AppData.VersionData((int)Environment.OSVersion.Platform, BuildRuntimeInfo.Version, BuildRuntimeInfo.BuildId);
        appData.LastPlayedVersion = build.VersionName;
        if (!appData.VersionsPlayed.Contains(build))
            appData.VersionsPlayed.Add(build);
        dataServerManager.serverAppData.CopyFromRecord();
        playerDataManager.Save<AppData>();
    }
}
