namespace Tumbrix.Meta.Events;

/// <summary>An event that opens every few days for some hours. Its first start is given in UTC.</summary>
public abstract class BaseTemporaryEventConfig : BaseEventConfig
{
    /// <summary>Whether the event is always open, whatever the dates.</summary>
    [ShortKey("PE")]
    public bool Permanent;

    [ShortKey("DY")]
    public int EventStartYear = 2024;

    [ShortKey("DM")]
    public int EventStartMonth = 1;

    [ShortKey("DD")]
    public int EventStartDay = 11;

    [ShortKey("DH")]
    public int EventStartHour = 10;

    [ShortKey("ED")]
    public int EventDurationHours = 48;

    [ShortKey("EP")]
    public int EventPeriodDays = 14;
}
