using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.MapEvent;

namespace Tumbrix.Meta.Events;

/// <summary>A feature that is open in a window that comes round. Its configuration and the clock are read anew for every answer.</summary>
public abstract class BaseGamePlayEvent<TConfig> : IInitializable
    where TConfig : BaseTemporaryEventConfig
{
    [Inject]
    protected readonly TimeManager TimeManager = null!;

    [Inject]
    protected readonly LevelManager LevelManager = null!;

    public abstract TConfig Config { get; }
    public EventState State { get; protected set; }
    public SelfUpdatingTimer EventStartTimer { get; } = new();
    public SelfUpdatingTimer EventEndTimer { get; } = new();

    /// <summary>The window that is open, else the next one.</summary>
    public EventDates EventDates => DatesAt(hoursAhead: 0);
    public EventDates EventDatesNext => DatesAt(Config.EventDurationHours);

    public abstract void Init();
    public abstract void UpdateEvent();

    /// <summary>True when the event's screen was opened.</summary>
    public abstract bool TryOpenPopup();

    public virtual bool IsActive() =>
        Config.IsFeatureEnabled && (Config.Permanent || EventDates.IsActive) && LevelManager.LevelNumber >= Config.MinLevelToStart;

    /// <summary>Sets the two countdowns to <see cref="EventDates"/>.</summary>
    protected void RefreshTimers()
    {
        var dates = EventDates;
        EventEndTimer.SetTimer(dates.FinishDateTime - TimeManager.DateTime);
        EventStartTimer.SetTimer(dates.StartDateTime - TimeManager.DateTime);
    }

    EventDates DatesAt(int hoursAhead)
    {
        var config = Config;
        try
        {
            ArgumentOutOfRangeException.ThrowIfNegativeOrZero(config.EventPeriodDays);
            return EventDayManager.GetEventDates(
                TimeManager.DateTime.AddHours(hoursAhead),
                new DateTime(
                    config.EventStartYear,
                    config.EventStartMonth,
                    config.EventStartDay,
                    config.EventStartHour,
                    0,
                    0,
                    DateTimeKind.Utc
                ),
                TimeSpan.FromHours(config.EventDurationHours),
                TimeSpan.FromDays(config.EventPeriodDays)
            );
        }
        catch (ArgumentOutOfRangeException)
        {
            Log.ErrorOnce($"{typeof(TConfig).Name} has no valid first start or period, so the event stays closed.");
            return new(DateTime.UnixEpoch, DateTime.UnixEpoch, IsActive: false);
        }
    }
}
