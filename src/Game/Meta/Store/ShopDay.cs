namespace Tumbrix.Meta.Store;

/// <summary>The shop's days end at the device's midnight, and are measured in trusted time.</summary>
static class ShopDay
{
    extension(TimeManager timeManager)
    {
        public TimeSpan UntilLocalMidnight => Clock.ToLocal(timeManager.DateTime).Date.AddDays(1) - Clock.ToLocal(timeManager.DateTime);

        public bool IsLaterDayThan(double timestamp) =>
            Clock.ToLocal(timeManager.DateTime).Date > Clock.ToLocal(timestamp.ToUtcDateTime()).Date;
    }
}
