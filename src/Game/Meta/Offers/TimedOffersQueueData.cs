using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Offers;

/// <summary>The running timed offers and the latest finished ones.</summary>
public sealed class TimedOffersQueueData : ISavedRecord
{
    public List<TimedOfferData> Items = [];
}

/// <summary>One started offer. Times are Unix seconds, taken from <see cref="TimeManager"/>.</summary>
public sealed class TimedOfferData
{
    public TimedOfferType Type;
    public int Id;
    public string ProductId = "";
    public double StartTimestamp;
    public double FinishTimestamp;

    /// <summary>Whether a purchase still waits for the store's answer or for approval, which may come after the offer has ended.</summary>
    public bool IsPendingPurchase;
    public bool IsOver;

    /// <summary>The rewards that the offer showed when the player went to pay. Null again once the player has received them.</summary>
    public Currencies<SuperNumber>? PromisedRewards;

    internal DateTime StartTime => StartTimestamp.ToUtcDateTime();
    internal DateTime FinishTime => FinishTimestamp.ToUtcDateTime();

    public override int GetHashCode() => Id + (int)Type * 100000;

    internal bool Is(TimedOfferType type, int id) => Type == type && Id == id;
}
