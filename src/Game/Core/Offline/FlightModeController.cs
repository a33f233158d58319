/*
 * Checks the connection at two moments: once when a level is about to start, and repeatedly while
 * a level that registered its callbacks is running. Both checks use the same popup, which the
 * player can close only when no running level is stopped. A level registers a pair of callbacks,
 * which starts the TrackConnection routine, and unregistering stops it and drops them. The first
 * instance to be created is the shared one.
 */
namespace Tumbrix.Core.Offline;

/// <summary>
/// Keeps a player without a connection from starting a level, and can also stop a running one. <see cref="FlightModeConfig"/> says when.
/// </summary>
public sealed class FlightModeController : Component
{
    const float OnlineCheckSeconds = 3;
    const float OfflineCheckSeconds = 1;

    static readonly AnalyticsProvider[] analyticsProviders = [AnalyticsProvider.GameAnalytics, AnalyticsProvider.TamsekAnalytics];

    NoInternetPopupView? popup;
    Routine? tracker;
    /// <summary>
    /// Whether a running level is stopped. ShowPopup reads it too, so that opening the popup again
    /// doesn't make it closable.
    /// </summary>
    bool isInGamePopupOpen;
    Action? onInGameDisconnection;
    Action? onInGameReconnection;

    public static FlightModeController? Instance { get; private set; }

    internal bool IsPopupShown => popup.IsAlive();

    static FlightModeConfig Config => RemoteConfigs.GetItemOrDefault<FlightModeConfig>();
    static int GameCount => AnalyticsStorageHelper.Instance.GetGameCount();
    /// <summary>
    /// With AllowedGames at 1, a game count of 0 is still exempt and a count of 1 is not.
    /// </summary>
    static bool Applies => Config.FlightModeEnabled && GameCount >= Config.AllowedGames;

    public bool IsOnline() => Network.IsReachable;

    /// <summary>Calls <paramref name="onStart"/>, or shows the popup if the player needs a connection first.</summary>
    public void TryStartGame(Action? onStart)
    {
        // When the popup is shown, onStart is dropped, not kept for later, so the player has to
        // try again. With UsePopUp off, the level starts even without a connection.
        if (!TamsekKelto.IsPremium() && Applies && Config.UsePopUp && !IsOnline())
            ShowPopup();
        else
            onStart?.Invoke();
    }

    /// <summary>Does nothing for premium players.</summary>
    public void ShowPopup()
    {
        if (TamsekKelto.IsPremium())
            return;
        Track("offline_mode_popup");
        Show(canClose: !isInGamePopupOpen);
    }

    internal void HidePopup() => popup?.Close(false);

    internal void RegisterToInGameDisconnection(Action onDisconnected, Action onReconnected)
    {
        if (!Config.InGamePopupEnabled || !Applies)
            return;
        onInGameDisconnection = onDisconnected;
        onInGameReconnection = onReconnected;
        // A second registration replaces the callbacks but keeps the running routine, so there is
        // only one.
        tracker ??= Start(TrackConnection());
    }

    internal void UnregisterFromInGameDisconnection()
    {
        if (!Config.InGamePopupEnabled)
            return;
        HideInGamePopup();
        Stop(tracker);
        tracker = null;
        onInGameDisconnection = null;
        onInGameReconnection = null;
    }

    public void OnVideoAdShown(string videoName) => Track("fs_fake_shown", new() { ["Ad_Name"] = videoName });

    public void OnVideoAdFinsihed(string videoName) => Track("fs_fake_finished", new() { ["Ad_Name"] = videoName });

    protected override void OnCreate()
    {
        if (Instance is null)
        {
            Instance = this;
            return;
        }
        Log.Error("Two Flight Mode Controllers Present In Scene");
        Object.Destroy();
    }

    protected override void OnDestroy()
    {
        // A duplicate that destroys itself must not clear the reference to the first instance.
        if (Instance == this)
            Instance = null;
    }

    /// <summary>
    /// Copies the context before adding the game count, so the caller's dictionary isn't changed.
    /// </summary>
    static void Track(string name, Dictionary<string, object>? context = null) =>
        TamsekKelto.TrackCustomEventWithContext(name, new(context ?? []) { ["Game_count"] = GameCount }, "custom", analyticsProviders);

    // The connection may be missing for a moment, so only the second offline reading in a row stops the level.
    IEnumerator<Wait> TrackConnection()
    {
        for (bool wasOnline = true; ; )
        {
            bool isOnline = IsOnline();
            // After an online reading, the first offline one only sets wasOnline to false. The
            // second, 3 seconds later, stops the level, and from then on checks come every second.
            // A single online reading is enough to resume.
            bool staysOffline = !isOnline && !wasOnline;
            if (isOnline && isInGamePopupOpen)
            {
                HideInGamePopup();
                onInGameReconnection?.Invoke();
            }
            else if (staysOffline && !isInGamePopupOpen && !TamsekKelto.IsIAPPremium())
            {
                ShowInGamePopup();
                onInGameDisconnection?.Invoke();
            }
            wasOnline = isOnline;
            yield return Wait.RealSeconds(staysOffline ? OfflineCheckSeconds : OnlineCheckSeconds);
        }
    }

    void ShowInGamePopup()
    {
        Track("offline_mode_ingame_popup_on");
        isInGamePopupOpen = true;
        Show(canClose: false);
    }

    void HideInGamePopup()
    {
        Track("offline_mode_ingame_popup_off");
        isInGamePopupOpen = false;
        HidePopup();
    }

    void Show(bool canClose)
    {
        // Reuses a popup that is still open, so the text and the close buttons are updated on it
        // instead of a second one being stacked on top.
        if (!popup.IsAlive())
            popup = Overlay.Open<NoInternetPopupView>();
        popup.Show(Config.PopUpText == FlightModeConfig.DefaultPopUpText ? "" : Config.PopUpText, canClose);
    }
}
