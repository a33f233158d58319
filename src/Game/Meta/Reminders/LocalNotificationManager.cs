/*
 * Rebuilds the device's whole set of notifications each time the game is paused, once the player
 * has been asked for permission. A round cancels everything, registers the channel, empties the
 * list of times and lets DueReminders call back into the scheduling methods, which translate,
 * filter and send. Init only adds the listeners for pauses and for the state change that reports a
 * start from a notification.
 */
namespace Tumbrix.Meta.Reminders;

/// <summary>Schedules the reminders that call the player back to the game.</summary>
public sealed class LocalNotificationManager : IInitializable
{
    /// <summary>A title that is not translated.</summary>
    internal const string DEFAULT_TITLE = "Tumbrix";

    const int SecondsApart = 60;

    static readonly NotificationChannel Channel = new("channel_a", "Default Channel", "Generic notifications", Importance: 3);

    [Inject]
    readonly DiContainer diContainer = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly AnalyticsManager analyticsManager = null!;

    /// <summary>
    /// The delays, in whole seconds, accepted in the current round. It must be emptied before each
    /// round, or equal delays from the last one would block the new reminders.
    /// </summary>
    readonly List<long> notificationTimes = [];

    static INotificationService Device => TamsekKelto.Session.Platform.Notifications;
    /// <summary>
    /// Made on first use. The constructor gets this manager, and the container fills in the
    /// injected fields.
    /// </summary>
    DueReminders Due => field ??= diContainer.Fill(new DueReminders(this));
    bool IsEnabled => remoteConfigsManager.LocalNotificationsConfig.IsEnabled;
    bool WasPermissionAsked => playerDataManager.Get<SettingsData>().Get(SettingsType.NotificationPermissionAsked);

    public void Init()
    {
        signalHub.Get<ApplicationPauseStatusChangedSignal>().AddListener(OnPause);
        signalHub.Get<GameStateChangedSignal>().AddListener(OnGameStateChanged);
    }

    /// <summary>Does nothing when the player has been asked before, or reminders are off.</summary>
    public void AskForPermissionOnce()
    {
        if (WasPermissionAsked || !IsEnabled)
            return;
        // Saved before the request, so a refusal still counts as asked. From then on, OnPause
        // schedules reminders.
        playerDataManager.Get<SettingsData>().Set(SettingsType.NotificationPermissionAsked, true);
        playerDataManager.Save<SettingsData>();
        AskForNotificationPermission();
    }

    /// <summary>
    /// Requests permission only if it is missing, but starts a scheduling round either way.
    /// </summary>
    public void AskForNotificationPermission()
    {
        if (!Device.HasPermission)
            Device.RequestPermission();
        ScheduleNotifications();
    }

    internal void ScheduleNotifications()
    {
        // Cancelling comes before the check, so turning reminders off in the config also removes
        // those already scheduled.
        ClearNotifications();
        if (!IsEnabled)
            return;
        Device.RegisterChannel(Channel);
        notificationTimes.Clear();
        Due.ScheduleAll();
    }

    public void ClearNotifications() => Device.CancelAll();

    internal void ScheduleNotification(TimeSpan delay, string textLocId, string titleLocId) =>
        ScheduleNotificationLocalized(
            delay,
            textLocId,
            Localization.GetTranslation(textLocId),
            titleLocId == DEFAULT_TITLE ? titleLocId : Localization.GetTranslation(titleLocId)
        );

    /// <summary>A reminder is dropped if another one is already due within the minute after it.</summary>
    internal void ScheduleNotificationLocalized(TimeSpan delay, string textLocId, string text, string title)
    {
        long seconds = (long)delay.TotalSeconds;
        // Only looks forward. If one reminder is due at 1000 seconds, a new one at 950 is dropped,
        // but one at 1030 is kept, as the difference is -30.
        if (delay <= TimeSpan.Zero || notificationTimes.Exists(other => other - seconds is >= 0 and < SecondsApart))
            return;
        notificationTimes.Add(seconds);
        Device.Send(new(title, text, Clock.Local + delay, textLocId), Channel.Id);
    }

    void OnPause(bool isPaused)
    {
        // Until the player has been asked, leaving the game schedules nothing.
        if (isPaused && WasPermissionAsked)
            ScheduleNotifications();
    }

    void OnGameStateChanged(GameState previous, GameState next)
    {
        // Passes only on the change from None to Waiting, and only if the device names a
        // notification that opened the game.
        if (previous != GameState.None || next != GameState.Waiting || Device.OpenedBy is not { Length: > 0 } intent)
            return;
        string id = intent.Replace("MESSAGE_", "", StringComparison.Ordinal);
        analyticsManager.OnAppOpenedByNotification(id, Localization.GetTranslation(id));
    }
}
