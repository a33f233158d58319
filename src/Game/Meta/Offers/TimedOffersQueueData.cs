namespace Tumbrix.Meta.Offers;

/// <summary>The timed offers in the order they started; finished ones stay as history.</summary>
public sealed class TimedOffersQueueData
{
    public List<TimedOfferData> Items = [];
}

/// <summary>One started offer. Times are trusted Unix seconds.</summary>
public sealed class TimedOfferData
{
    public TimedOfferType Type;
    public int Id;
    public string ProductId = "";
    public double StartTimestamp;
    public double FinishTimestamp;
    public bool IsPendingPurchase;
    public bool IsOver;
}
