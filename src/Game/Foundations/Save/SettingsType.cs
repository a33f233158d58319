namespace Tumbrix.Foundations.Save;

/// <summary>
/// A switch or volume of the settings. The numbers are saved. A setting belongs to the device and outlives the account, unless it is marked
/// <see cref="OfAccountAttribute"/>.
/// </summary>
public enum SettingsType
{
    None = 0,
    Sound = 10,
    Music = 20,
    Vibration = 30,

    [OfAccount]
    Notifications = 40,

    [OfAccount]
    NotificationPermissionAsked = 41,

    [OfAccount]
    ExtraCannonOnLevelStart = 50,

    [OfAccount]
    StatisticsBadgeSeen = 60,
}

/// <summary>Marks a setting that is forgotten with the player's progress.</summary>
[AttributeUsage(AttributeTargets.Field)]
sealed class OfAccountAttribute : Attribute;
