namespace Tumbrix.Meta.Offers;

/// <summary>Reminds the player an hour before a running offer ends.</summary>
public sealed class TimedOffersLocalNotifications
{
    static readonly TimeSpan Notice = TimeSpan.FromHours(1);

    [Inject]
    readonly TimedOffersQueueManager timedOffersQueueManager = null!;

    /// <param name="schedule">Takes the delay and the keys of the text and the title.</param>
    public void TryScheduleAllMessages(Action<TimeSpan, string, string> schedule)
    {
        foreach (var (type, keys) in LocalizationKeys.TIMED_OFFER_REMINDERS)
            if (timedOffersQueueManager.GetActiveOfferByType(type) is { } offer)
                schedule(offer.Timer.Timer - Notice, keys[0], keys[1]);
    }
}
