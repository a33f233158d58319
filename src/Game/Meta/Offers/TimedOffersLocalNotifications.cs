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
        foreach (var type in Enum.GetValues<TimedOfferType>())
        {
            string name = $"{type}".ToUpperUnderscore();
            if (timedOffersQueueManager.GetActiveOfferByType(type) is { } offer)
                schedule(offer.Timer.Timer - Notice, $"MESSAGE_FINISH_{name}", $"MESSAGE_TITLE_FINISH_{name}");
        }
    }
}
