namespace Tumbrix.Meta.Store;

/// <summary>The shop's days end at midnight in the device's time zone. The time comes from <see cref="TimeManager"/>.</summary>
static class ShopDay
{
    extension(TimeManager timeManager)
    {
        public DateTime LocalDay => Clock.ToLocal(timeManager.DateTime).Date;
        public TimeSpan UntilLocalMidnight => timeManager.LocalDay.AddDays(1) - Clock.ToLocal(timeManager.DateTime);

        public bool IsLaterDayThan(double timestamp) => timeManager.LocalDay > Of(timestamp);
    }

    public static DateTime Of(double timestamp) => Clock.ToLocal(timestamp.ToUtcDateTime()).Date;
}
