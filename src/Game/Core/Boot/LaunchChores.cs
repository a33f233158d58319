/*
 * Runs once in each launch, called by GameLoader after the container has filled the injected
 * fields. A first launch is prepared before the rest, because the later steps read the settings
 * that it writes. Analytics, old notifications and the saved sound and vibration settings follow.
 */
using Tumbrix.Gameplay.Fx.Vibration;
using Tumbrix.Meta.Advertising;
using Tumbrix.Meta.Reminders;

namespace Tumbrix.Core.Boot;

/// <summary>The small tasks of every launch, such as applying the saved settings.</summary>
sealed class LaunchChores
{
    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    [Inject]
    readonly HapticsController hapticsController = null!;

    [Inject]
    readonly AnalyticsManager analyticsManager = null!;

    [Inject]
    readonly LocalNotificationManager localNotificationManager = null!;

    SettingsData Settings => playerDataManager.Get<SettingsData>();

    public void Run()
    {
        if (AnalyticsStorageHelper.Instance.IsFirstAppLaunch())
            WelcomeNewPlayer();
        analyticsManager.OnAppOpened();
        analyticsManager.ChangeLanguage(playerDataManager.Get<LanguageData>().Language);
        // On a first launch WelcomeNewPlayer may have set this switch a moment ago, so the
        // notifications are then cleared in the same launch.
        if (Settings.Get(SettingsType.NotificationPermissionAsked))
            localNotificationManager.ClearNotifications();
        ApplySettings();
    }

    void WelcomeNewPlayer()
    {
        if (remoteConfigsManager.StoreShardsConfig.Enabled)
        {
            // The switch is saved before the question is put, so it records that the player was
            // asked, not that permission was given.
            Settings.Set(SettingsType.NotificationPermissionAsked, true);
            playerDataManager.Save<SettingsData>();
            localNotificationManager.AskForNotificationPermission();
        }
        playerDataManager.Get<AdsData>().IsInterGradePeriodOver = false;
        playerDataManager.Save<AdsData>();
    }

    void ApplySettings()
    {
        // The volumes are numbers in a record of their own, while the vibration switch comes from
        // SettingsData.
        var volumes = playerDataManager.Get<SettingsFloatData>();
        hapticsController.HapticsEnabled = Settings.Get(SettingsType.Vibration);
        audioManager.TurnOnMusic(playLastMusic: true);
        audioManager.TurnOnSounds();
        audioManager.SetMusicVolume(volumes.Get(SettingsType.Music));
        audioManager.SetSoundVolume(volumes.Get(SettingsType.Sound));
    }
}
