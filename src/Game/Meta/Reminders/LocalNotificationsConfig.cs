namespace Tumbrix.Meta.Reminders;

/// <summary>Whether the player is reminded of what waits in the game.</summary>
public sealed class LocalNotificationsConfig : RemoteConfigs
{
    public bool IsEnabled = true;

    public override string MinVersion => "4.1.0.0";
}
