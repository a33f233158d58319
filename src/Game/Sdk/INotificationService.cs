namespace Tumbrix.Sdk;

/// <summary>One reminder, as it is handed to the device.</summary>
/// <param name="FireTime">On the device's local clock.</param>
/// <param name="IntentData">Comes back when the game is opened by a tap on the reminder.</param>
public sealed record LocalNotification(string Title, string Text, DateTime FireTime, string IntentData)
{
    public bool ShowInForeground { get; init; } = true;
    public int BadgeNumber { get; init; } = 1;
    public string Group { get; init; } = "category_a";
    public string SmallIcon { get; init; } = "icon_small";
}

public sealed record NotificationChannel(string Id, string Name, string Description, int Importance);

/// <summary>Shows reminders on the device at their time.</summary>
public interface INotificationService
{
    bool HasPermission { get; }

    /// <summary>The intent data of the notification that opened the game, if one did.</summary>
    string? OpenedBy { get; }

    void RequestPermission();

    void RegisterChannel(NotificationChannel channel);

    void Send(LocalNotification notification, string channelId);

    void CancelAll();
}
