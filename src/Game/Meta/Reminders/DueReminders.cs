/*
 * Works out when each reminder is due, from saved data, configs and event timers, and passes the
 * delays to the LocalNotificationManager it was made with. ScheduleAll runs them in a fixed order,
 * and the manager has to empty its list of times before calling it. The order sets priority,
 * because the manager compares each reminder with those already accepted. A delay of zero or less
 * may be passed on, since the manager drops it.
 */
using Tumbrix.Meta.Chests;
using Tumbrix.Meta.Idle;
using Tumbrix.Meta.MapEvent;
using Tumbrix.Meta.Offers;
using Tumbrix.Meta.Offers.Endless;
using Tumbrix.Meta.PiggyRace;
using Tumbrix.Meta.Quests;
using Tumbrix.Meta.Store;
using Tumbrix.Meta.Subscription;

namespace Tumbrix.Meta.Reminders;

/// <summary>
/// What the player is reminded of, and when. If two reminders are for nearly the same time, the second to be scheduled may be dropped.
/// </summary>
sealed class DueReminders(LocalNotificationManager reminders)
{
    /// <summary>
    /// A player who has claimed fewer than 2 free chests isn't reminded of them.
    /// </summary>
    const int ChestsBeforeReminding = 2;
    /// <summary>
    /// In seconds. A chest that is ready in 10 seconds is announced after 60.
    /// </summary>
    const double ShortestChestDelay = 60;

    static readonly TimeSpan LastLap = TimeSpan.FromHours(4);

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly TimeManager timeManager = null!;

    [Inject]
    readonly ServerPiggyRaceManager serverPiggyRaceManager = null!;

    [Inject]
    readonly EndlessIapEventsManager endlessIapEventsManager = null!;

    [Inject]
    readonly TimedOffersLocalNotifications timedOffersLocalNotifications = null!;

    [Inject]
    readonly SubscriptionManager subscriptionManager = null!;

    /// <summary>
    /// This manager and the two below may be null, and their reminders are then left out.
    /// </summary>
    [Inject]
    readonly IdleRewardManager? idleRewardManager;

    [Inject]
    readonly QuestsManager? questsManager;

    [Inject]
    readonly MapEventLocalNotifications? mapEventLocalNotifications;

    double Now => timeManager.DateTime.ToUnixTimestamp();

    public void ScheduleAll()
    {
        // These three delays count from the moment of scheduling. Each new round cancels and
        // restarts them, so they come due only if no round follows for that long.
        Remind(TimeSpan.FromDays(3), "MESSAGE_DAY_THREE");
        Remind(TimeSpan.FromDays(7), "MESSAGE_WEEK_ONE");
        Remind(TimeSpan.FromDays(14), "MESSAGE_WEEK_TWO");
        RemindOfChests();
        RemindOfRace();
        RemindOfIdleEarnings();
        // Other classes get the scheduling method as a callback, so their reminders pass the same
        // check for closeness as the ones here.
        endlessIapEventsManager.TryScheduleNotifications(reminders.ScheduleNotification);
        RemindOfSubscription();
        mapEventLocalNotifications?.TryScheduleAllMessages(reminders.ScheduleNotificationLocalized);
        timedOffersLocalNotifications.TryScheduleAllMessages(reminders.ScheduleNotification);
        RemindOfQuests();
    }

    void Remind(TimeSpan delay, string text, string title = LocalNotificationManager.DEFAULT_TITLE) =>
        reminders.ScheduleNotification(delay, text, title);

    void RemindOfChests()
    {
        var freeChest = playerDataManager.Get<FreeChestData>();
        // A chest that can already be claimed gives zero or less and gets no reminder.
        if (freeChest.ClaimedChestCount >= ChestsBeforeReminding && freeChest.NextGiftTime - Now is > 0 and var untilFree)
            Remind(TimeSpan.FromSeconds(Math.Max(untilFree, ShortestChestDelay)), "FREE_CHEST_MESSAGE");

        var shopChest = playerDataManager.Get<StoreChestForAdsData>();
        // Whole seconds until the cooldown ends: with a last video at 1000, a cooldown of 300 and
        // a time of 1240.7, this is 1300 - 1240 = 60.
        long untilVideo = (long)(shopChest.LastAdsTime + remoteConfigsManager.StoreChestConfig.AdsCooldown - Math.Floor(Now));
        if (shopChest.AdsAvailableCount < 1 && untilVideo >= 1)
            Remind(TimeSpan.FromSeconds(Math.Max(untilVideo, ShortestChestDelay)), "MESSAGE_SHOP_CHEST");
    }

    void RemindOfRace()
    {
        if (serverPiggyRaceManager is not { IsFeatureEnabled: true, IsEnoughLevel: true } race)
            return;
        if (race.State == PiggyRaceEventState.AnticipationTime)
            Remind(race.TimeToStart, "MESSAGE_PIGGY_START", "MESSAGE_TITLE_PIGGY_START");
        if (race.State is not (PiggyRaceEventState.PlayerInEvent or PiggyRaceEventState.MatchMaking))
            return;
        // The middle of the race, seen from now. If TimeToStart is -4 hours and TimeToEnd is 20,
        // the race lasts 24 hours and its middle is 20 - 12 = 8 hours away. Once the middle has
        // passed, the delay is negative and the manager drops it.
        Remind(race.TimeToEnd - (race.TimeToEnd - race.TimeToStart) / 2, "MESSAGE_PIGGY_MID", "MESSAGE_TITLE_PIGGY_MID");
        // With less than four hours left, this is negative and is dropped too.
        Remind(race.TimeToEnd - LastLap, "MESSAGE_PIGGY_PREFINISH", "MESSAGE_TITLE_PIGGY_PREFINISH");
        Remind(race.TimeToEnd, "MESSAGE_PIGGY_FINISH", "MESSAGE_TITLE_PIGGY_FINISH");
    }

    void RemindOfIdleEarnings()
    {
        // A missing manager gives null, which fails the pattern just as zero seconds do.
        if (idleRewardManager?.SecondsUntilFull is > 0 and var seconds)
            Remind(TimeSpan.FromSeconds(seconds), "MESSAGE_IDLE_CLAIM", "MESSAGE_TITLE_IDLE_CLAIM");
    }

    void RemindOfSubscription()
    {
        // The two keys are named the wrong way round.
        if (subscriptionManager.IsSubscriptionActive)
            Remind(subscriptionManager.NextRewardTimer.Timer, text: "MESSAGE_SUBSCRIPTION_TITLE", title: "MESSAGE_SUBSCRIPTION_CLAIM");
    }

    void RemindOfQuests()
    {
        if (questsManager?.Daily is { IsAvailable: true } daily)
            Remind(daily.RefreshTimer.Timer, "MESSAGE_QUEST_DAILY_REFRESH", "MESSAGE_TITLE_QUEST_DAILY_REFRESH");
    }
}
