namespace Tumbrix.Desktop.Local;

/// <summary>A desktop shows no reminders for a game that isn't running: this only keeps their schedule in a file.</summary>
public sealed class LocalNotifications(string? path) : INotificationService
{
    readonly JsonFile<Schedule> file = new(path);

    public bool HasPermission => file.Value.IsAllowed;
    public string? OpenedBy { get; init; }
    public IReadOnlyList<LocalNotification> Scheduled => file.Value.Notifications;

    public void RequestPermission()
    {
        file.Value.IsAllowed = true;
        file.Save();
    }

    public void RegisterChannel(NotificationChannel channel) => file.Value.Channel = channel;

    public void Send(LocalNotification notification, string channelId)
    {
        file.Value.Notifications.Add(notification);
        file.Save();
    }

    public void CancelAll()
    {
        if (Scheduled.Count == 0)
            return;
        file.Value.Notifications.Clear();
        file.Save();
    }

    sealed class Schedule
    {
        public bool IsAllowed { get; set; }
        public NotificationChannel? Channel { get; set; }
        public List<LocalNotification> Notifications { get; set; } = [];
    }
}
