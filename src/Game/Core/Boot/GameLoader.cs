/*
 * Carries the start from the first splash to the menu. GameInstaller creates the component before
 * the services are bound, so OnCreate only notes the time and begins to record errors, and the
 * injected fields can be used once Init runs. Init starts the account, the launch chores and the
 * background preloads side by side, then prepares the screens, waits for the account and enters
 * the menu behind the splash. The splash goes last, and from then on SaveWarden looks after the
 * save. An error or a slow start leads to the support message instead, through Fail or
 * WaitToShowSupportPopup.
 */
using Tumbrix.Meta.Advertising;
using Tumbrix.Meta.MapEvent.World;
using Tumbrix.Meta.Refunds;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Core.Boot;

/// <summary>Prepares the screens, signs in and opens the menu behind the splash.</summary>
sealed class GameLoader : Component
{
    const int ShaderVariantsWarmedPerFrame = 2;
    const float ShaderWarmupTimeoutSeconds = 5;

    [Given]
    public SplashScreenView Splash = null!;

    [Given]
    public RemoteConfigsManager RemoteConfigsManager = null!;

    [Inject]
    readonly DiContainer diContainer = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    [Inject]
    readonly GameUIStates gameUIStates = null!;

    [Inject]
    readonly UiPreloader uiPreloader = null!;

    [Inject]
    readonly BannerNoAdsController bannerNoAdsController = null!;

    [Inject]
    readonly RefundManager refundManager = null!;

    [Inject]
    readonly MapEventScreenLoader? mapEventScreenLoader;

    readonly LogsRecorder logsRecorder = new();
    readonly LaunchChores launchChores = new();
    readonly AccountLoader accountLoader = new();
    double splashStartedAt;
    bool isStarted;

    GameCoreConfig Config => RemoteConfigsManager.GameCoreConfig;
    /// <summary>
    /// Empty until Init has begun, because a failure during the binding reaches Fail while the
    /// player's data is not yet injected. The support panel hides its id row for an empty id.
    /// </summary>
    string UserId => isStarted ? playerDataManager.Get<UserData>().UserID : "";

    /// <summary>Starts the game. At the end the splash fades, if <see cref="SplashScreenView.CanHide"/> allows that.</summary>
    public async Task Init()
    {
        isStarted = true;
        // Both helpers are made with new, so their injected fields stay null until they are filled
        // here, before their first use below.
        diContainer.Fill(launchChores);
        diContainer.Fill(accountLoader);
        gameUIStates.GoTo<LoadingUIState>();
        var supportTimer = Config.ShowSupportMessageSeconds ? Start(WaitToShowSupportPopup()) : null;
        accountLoader.Start();
        launchChores.Run();
        var mapPreload = mapEventScreenLoader?.PreloadAsync(CancellationRoot.Token) ?? Task.CompletedTask;
        // These tasks run while the screens are prepared and are awaited only before the splash
        // hides, so a slow one delays the fade but not the menu.
        var background = Task.WhenAll(
            mapPreload.Settled("The preload of the map"),
            WarmUpShadersAsync().Settled("The warm-up of the shaders")
        );

        await uiPreloader.PreloadAsync(CancellationRoot.Token);
        accountLoader.MigrateOldData();
        // The menu shows the player's progress, so the start waits in case the cloud has newer progress.
        while (!accountLoader.MayBuildMenu)
            await Wait.Frame.AsTask(CancellationRoot.Token);
        EnterMenu();
        TamsekKelto.OnGameInteractable();
        refundManager.Init();
        uiPreloader.CompleteStartup();

        // The duration counts from OnCreate, so the time spent on binding is included. With a
        // minimum of 3 seconds and a start that took 2, the splash stays 1 second more.
        await Wait.Until(() =>
                background.IsCompleted && accountLoader.IsReady && Time.RealNow - splashStartedAt >= Config.MinimalSplashDuration
            )
            .AsTask(CancellationRoot.Token);
        // The timer has to stop before the splash hides, or it could still open the support
        // message over a finished start. If it has already fired, CanHide is false and
        // SetAnimationHide does nothing.
        Stop(supportTimer);
        logsRecorder.Finish();
        Splash.SetAnimationHide();
        diContainer.Make<SaveWarden>().Watch();
    }

    /// <summary>Called when the start has failed. The splash stays, and offers support if the configuration says so.</summary>
    public void Fail(Exception failure)
    {
        Splash.CanHide = false;
        Log.Exception(failure, "The start");
        TamsekKelto.RefuseConfiguration();
        TamsekKelto.SetCrashData(failure.Message, failure.StackTrace ?? "");
        if (Config.ShowSupportMessageCatch)
            Splash.ShowSupportMessage(UserId, logsRecorder.FinishAndGetLogs());
    }

    protected override void OnCreate()
    {
        splashStartedAt = Time.RealNow;
        logsRecorder.Start();
    }

    static async Task WarmUpShadersAsync()
    {
        double giveUpAt = Time.RealNow + ShaderWarmupTimeoutSeconds;
        // The work is spread over frames so that the splash keeps moving. The time limit is
        // checked after each unfinished step: at 60 frames per second, 5 seconds allow about 600
        // variants.
        while (!Material.WarmUp(ShaderVariantsWarmedPerFrame))
        {
            if (Time.RealNow >= giveUpAt)
            {
                Log.Warning("[ShaderWarmup] Warm-up timed out after 5s, the splash continues without it");
                return;
            }
            await Wait.Frame;
        }
    }

    void EnterMenu()
    {
        try
        {
            bannerNoAdsController.Init();
            gameStateManager.ChangeGameState(GameState.Waiting);
        }
        catch (Exception exception)
        {
            // The exception ends here, so Init runs on to its end. The splash still stays, because
            // Fail has set CanHide to false.
            Fail(exception);
        }
    }

    IEnumerator<Wait> WaitToShowSupportPopup()
    {
        yield return Wait.RealSeconds(Config.ShowSupportMessageWaitSeconds);
        Splash.CanHide = false;
        Splash.ShowSupportMessage(UserId, logsRecorder.FinishAndGetLogs());
        TamsekKelto.SetCrashData("ShowSupportPopup", UserId);
    }
}
