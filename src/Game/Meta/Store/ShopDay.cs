namespace Tumbrix.Meta.Store;

/// <summary>The shop's days end at the device's midnight, and are measured in trusted time.</summary>
static class ShopDay
{
    extension(TimeManager timeManager)
    {
        public TimeSpan UntilLocalMidnight => Local(timeManager.DateTime).Date.AddDays(1) - Local(timeManager.DateTime);

        public bool IsLaterDayThan(double timestamp) => Local(timeManager.DateTime).Date > Local(timestamp.ToUtcDateTime()).Date;
    }

    static DateTime Local(DateTime utc) => TimeZoneInfo.ConvertTimeFromUtc(utc, Clock.Zone);
}
