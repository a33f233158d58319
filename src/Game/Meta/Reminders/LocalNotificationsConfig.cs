namespace Tumbrix.Meta.Reminders;

/// <summary>Turns the game's local notifications on or off.</summary>
public sealed class LocalNotificationsConfig : RemoteConfigs
{
    public bool IsEnabled = true;

    public override string MinVersion => "4.1.0.0";
}
