namespace Tumbrix.Foundations.Save;

/// <summary>A switch or volume of the settings. The numbers are saved.</summary>
public enum SettingsType
{
    None = 0,
    Sound = 10,
    Music = 20,
    Vibration = 30,
    Notifications = 40,
    NotificationPermissionAsked = 41,
    ExtraCannonOnLevelStart = 50,
    StatisticsBadgeSeen = 60,
}
