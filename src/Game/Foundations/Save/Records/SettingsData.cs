/*
 * Holds the on/off settings. A setting that the save lacks keeps its value from the constructor,
 * because ParallelListsJsonConverter overwrites stored keys only.
 */
namespace Tumbrix.Foundations.Save.Records;

public sealed class SettingsData : DataDictionary<SettingsType, bool>, ISavedRecord
{
    public SettingsData()
    {
        Set(SettingsType.Vibration, true);
        Set(SettingsType.Notifications, true);
        Set(SettingsType.NotificationPermissionAsked, false);
        Set(SettingsType.ExtraCannonOnLevelStart, false);
        Set(SettingsType.StatisticsBadgeSeen, false);
    }
}
