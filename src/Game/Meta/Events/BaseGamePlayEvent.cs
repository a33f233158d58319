/*
 * Drives the panel and popup of a timed feature from its configuration and the clock. UpdateEvent
 * refreshes the countdowns, then closes both views while the event is inactive, or opens the panel
 * while the menu is showing. TryOpenPopup makes its own checks and either opens the popup or shows
 * the reason for refusing. Subclasses supply the configuration, the views and the closing reason,
 * while DatesAt works out the dates anew at each read.
 */
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.MapEvent;
using Tumbrix.Ui.Shared.Toasts;

namespace Tumbrix.Meta.Events;

/// <summary>A feature that is open at set times, or always.</summary>
public abstract class BaseGamePlayEvent<TConfig> : IInitializable
    where TConfig : BaseTemporaryEventConfig
{
    [Inject]
    protected readonly TimeManager TimeManager = null!;

    [Inject]
    protected readonly LevelManager LevelManager = null!;

    [Inject]
    protected readonly IUiManager UIManager = null!;

    [Inject]
    readonly GameUIStates gameUIStates = null!;

    public abstract TConfig Config { get; }
    public EventState State { get; protected set; }
    public SelfUpdatingTimer EventStartTimer { get; } = new();
    public SelfUpdatingTimer EventEndTimer { get; } = new();

    /// <summary>The start and the end of the event that runs now, or else of the next one.</summary>
    public EventDates EventDates => DatesAt(hoursAhead: 0);
    /// <summary>
    /// Looks one event length ahead. For a 48-hour event that began 10 hours ago, that is hour 58,
    /// past its end at hour 48.
    /// </summary>
    public EventDates EventDatesNext => DatesAt(Config.EventDurationHours);

    protected virtual bool HasCountdowns => true;

    public abstract void Init();

    public virtual void UpdateEvent()
    {
        // Until the time is cached, the countdowns, panel and popup stay as they are.
        if (!TimeManager.IsCached)
            return;
        if (HasCountdowns)
            RefreshCountdowns();
        if (!IsActive())
        {
            ClosePanel();
            ClosePopup();
        }
        else if (gameUIStates.CurrentState is MenuUIState)
            OpenPanel();
    }

    /// <summary>Opens the event's screen, or says why the event is closed. Does nothing if the feature is switched off.</summary>
    public bool TryOpenPopup()
    {
        if (!Config.IsFeatureEnabled)
            return false;
        // IsActive isn't consulted here, so WhyClosed must itself report an event that is outside
        // its dates.
        if (Refusal() is { } refusal)
        {
            TinyMessageUtils.ShowTinyMessage(UIManager, refusal);
            return false;
        }
        OpenPopup();
        return true;
    }

    /// <summary>
    /// A permanent event skips the dates, but still needs the switch and the level.
    /// </summary>
    public virtual bool IsActive() =>
        Config.IsFeatureEnabled && (Config.Permanent || EventDates.IsActive) && LevelManager.LevelNumber >= Config.MinLevelToStart;

    protected abstract void OpenPanel();

    protected abstract void ClosePanel();

    protected abstract void OpenPopup();

    protected abstract void ClosePopup();

    /// <summary>Returns a text that says why the event is closed, or null if it is open. The player's level is already checked.</summary>
    protected abstract string? WhyClosed();

    void RefreshCountdowns()
    {
        var dates = EventDates;
        EventEndTimer.SetTimer(dates.FinishDateTime - TimeManager.DateTime);
        EventStartTimer.SetTimer(dates.StartDateTime - TimeManager.DateTime);
    }

    /// <summary>
    /// The first reason that applies wins, so a player who is offline and below the level is told
    /// only about the connection.
    /// </summary>
    string? Refusal() =>
        !Network.IsReachable ? Localization.GetTranslation("NO_INTERNET_KEY")
        : LevelManager.LevelNumber < Config.MinLevelToStart ? Localization.Format("UNLOCKS_AT_LEVEL", Config.MinLevelToStart)
        : WhyClosed();

    EventDates DatesAt(int hoursAhead)
    {
        var config = Config;
        try
        {
            // A period of zero or less throws the same exception type as an impossible start, such
            // as month 13, so one catch handles both.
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
