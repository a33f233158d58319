/*
 * Covers the game with the splash while the progress changes underneath, in two separate ways. A
 * reload runs at once if it is safe, or is remembered in needsReload until SetSafeToReload(true)
 * comes; it then returns to the menu, dispatches OnReloadSignal and fades the splash.
 * ClearUserData wipes the save, restarts the server session and loads the cloud data, but leaves
 * the return to the menu to others, such as its callback.
 */
namespace Tumbrix.Core.Boot;

/// <summary>Takes the game back to the menu when the player's progress has been replaced, for example by a log-out.</summary>
sealed class GameReloadManager : IGameReloadManager
{
    const float ReloadSeconds = 0.5f;
    const float SplashLingerSeconds = 1;

    [Inject]
    readonly DiContainer diContainer = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly SplashScreenController splashScreenController = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    [Inject]
    readonly ServerManager serverManager = null!;

    [Inject]
    readonly DataServerManager dataServerManager = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    bool needsReload;
    bool safeReload;
    bool isRestartingServer;
    Action? onCloudLoaded;
    Routine? reloading;

    public void SetSafeToReload(bool safe)
    {
        safeReload = safe;
        if (needsReload && safe)
            Reload();
    }

    public void TrySafeReload()
    {
        if (safeReload)
            Reload();
        else
            needsReload = true;
    }

    public void ClearUserData(Action? finishCallback, bool keepsAwaitedPacks)
    {
        // LeaveGame comes first, because the old screens and a running level must not go on with a save that is being replaced.
        LeaveGame();
        using var oneWrite = playerDataManager.SaveTogether();
        diContainer.Make<UserDataReset>().Run(keepsAwaitedPacks);
        Preferences.Purge();

        // Callbacks add up while the server restarts. Two calls in that time each wipe the save,
        // but share one restart, after which both callbacks are handed to the same load.
        onCloudLoaded += finishCallback;
        if (isRestartingServer)
            return;
        isRestartingServer = true;
        Credentials.ForgetSession();
        serverManager.StartServer(OnServerRestarted);
    }

    void LeaveGame()
    {
        splashScreenController.View.Show();
        gameStateManager.ChangeGameState(GameState.Reload);
    }

    void OnServerRestarted()
    {
        // The fields are emptied before the load begins, so that a ClearUserData call made from
        // then on starts a restart of its own and does not repeat these callbacks.
        var finish = onCloudLoaded;
        isRestartingServer = false;
        onCloudLoaded = null;
        dataServerManager.dataManager.LoadAll(finish);
    }

    void Reload()
    {
        needsReload = false;
        LeaveGame();
        // A second reload replaces the first, so that the earlier routine cannot hide the splash
        // too soon. The menu state comes 0.5 seconds after the latest call, and the fade 1 second
        // later.
        App.Stop(reloading);
        reloading = App.Start(FinishReload());
    }

    IEnumerator<Wait> FinishReload()
    {
        yield return Wait.RealSeconds(ReloadSeconds);
        gameStateManager.ChangeGameState(GameState.Waiting);
        signalHub.Get<OnReloadSignal>().Dispatch();
        yield return Wait.RealSeconds(SplashLingerSeconds);
        splashScreenController.View.SetAnimationHide();
    }
}
