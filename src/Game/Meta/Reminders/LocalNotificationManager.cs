namespace Tumbrix.Meta.Reminders;

/// <summary>Reminds the player of what waits.</summary>
[NotYet("Nobody is reminded.")]
public sealed class LocalNotificationManager
{
    public void AskForNotificationPermission() { }

    public void ClearNotifications() { }
}
