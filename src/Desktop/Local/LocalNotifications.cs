/*
 * Each change to the reminders or the permission is saved at once, so with a path the schedule
 * outlasts the game. Every App.SecondPassed searches it for due reminders, which leave it before
 * they are shown, so none comes up twice.
 */
namespace Tumbrix.Desktop.Local;

/// <summary>
/// Keeps the schedule of reminders in a file and shows each when it is due. What falls due while the game isn't running stays unseen.
/// </summary>
public sealed class LocalNotifications : INotificationService
{
    readonly JsonFile<Schedule> file;
    readonly bool isShowing;

    /// <param name="isShowing">False keeps the schedule but shows nothing.</param>
    public LocalNotifications(string? path, bool isShowing = true)
    {
        this.isShowing = isShowing;
        file = new(path);
        // The result is dropped, so reminders that fell due before this start leave the schedule
        // unshown.
        TakeDue();
        App.SecondPassed += ShowDue;
    }

    public bool HasPermission => file.Value.IsAllowed;
    public string? OpenedBy { get; init; }
    public IReadOnlyList<LocalNotification> Scheduled => file.Value.Notifications;

    public void RequestPermission()
    {
        file.Value.IsAllowed = true;
        file.Save();
    }

    /// <summary>
    /// Changes only memory; the channel reaches the file with the next save.
    /// </summary>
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

    void ShowDue()
    {
        // Reminders are taken even when they can't be shown, so a permission given later doesn't
        // bring them up.
        foreach (var reminder in TakeDue())
        {
            if (isShowing && HasPermission)
                App.Notify(reminder.Title, reminder.Text);
        }
    }

    List<LocalNotification> TakeDue()
    {
        // A reminder for 12:00:00 is due from 12:00:00 on, by local time.
        var due = file.Value.Notifications.FindAll(reminder => reminder.FireTime <= Clock.Local);
        if (due.Count > 0)
        {
            file.Value.Notifications.RemoveAll(due.Contains);
            file.Save();
        }
        return due;
    }

    sealed class Schedule
    {
        public bool IsAllowed { get; set; }
        public NotificationChannel? Channel { get; set; }
        public List<LocalNotification> Notifications { get; set; } = [];
    }
}
