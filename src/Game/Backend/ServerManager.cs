namespace Tumbrix.Backend;

/// <summary>Starts the backend session, at start-up and again when the player's data has been reset.</summary>
public sealed class ServerManager
{
    [Inject]
    readonly NakamaServer nakamaServer = null!;

    [Inject]
    readonly DataServerManager dataServerManager = null!;

    [Inject]
    readonly IGameReloadManager gameReloadManager = null!;

    /// <summary>Null until the first start with the server feature on.</summary>
    public NakamaServerManager? NakamaServerManager { get; private set; }

    /// <summary>Calls back when the first try to sign in has succeeded or failed, or at once if the server feature is off.</summary>
    public void StartServer(Action onServerStarted)
    {
        if (!RemoteConfigs.GetItemOrDefault<ServerConfig>().ServerFeatureEnabled)
        {
            onServerStarted();
            return;
        }

        NakamaServerManager ??= new NakamaServerManager(nakamaServer, gameReloadManager, dataServerManager.dataManager);
        NakamaServerManager.Start(onServerStarted).Forget();
    }
}
