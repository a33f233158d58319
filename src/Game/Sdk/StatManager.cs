/*
 * Keeps the player's statistics in the StatData record and saves that record after each write. The
 * other operations build on GetStat and SetStat. Init subscribes to game state changes, so that
 * entering Playing stamps the first play and restarts the daily record when the day has changed.
 */
namespace Tumbrix.Sdk;

public sealed class StatManager : IInitializable
{
    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    StatData Stats => playerDataManager.Get<StatData>();

    public void Init() => signalHub.Get<GameStateChangedSignal>().AddListener(OnGameStateChanged);

    public bool HasStat(StatType type) => Stats.ContainsKey(type);

    public long GetStat(StatType type) => Stats.Get(type);

    /// <summary>
    /// Limits the value to 0..maxValue: with a maximum of 5, a stored 7 gives 5 and a stored -2
    /// gives 0.
    /// </summary>
    public long GetStat(StatType type, long maxValue) => Math.Max(0, Math.Min(GetStat(type), maxValue));

    public void SetStat(StatType type, long value)
    {
        Stats.Set(type, value);
        playerDataManager.Save<StatData>();
    }

    public void IncreaseStat(StatType type, long amount = 1) => SetStat(type, GetStat(type) + amount);

    public void ResetStat(StatType type) => SetStat(type, 0);

    public void ResetAllStats()
    {
        // The keys are copied because ResetStat writes to the dictionary during the loop.
        foreach (var type in Stats.Keys.ToList())
            ResetStat(type);
    }

    /// <summary>Call this before a screen opens at the end of a game, because the screens read the count.</summary>
    public void CountFinishedGame() => IncreaseStat(StatType.GamesPlayed);

    void OnGameStateChanged(GameState previous, GameState next)
    {
        if (next != GameState.Playing)
            return;
        if (GetStat(StatType.FirstPlayTimestamp) == 0)
            SetStat(StatType.FirstPlayTimestamp, TrustedTime.Timestamp);

        var today = DateOnly.FromDateTime(Clock.Local).DayNumber;
        // Any different day counts as new, even an earlier one after the clock was set back.
        if (GetStat(StatType.DailyRecordDay) == today)
            return;
        SetStat(StatType.DailyRecordDay, today);
        ResetStat(StatType.DailyRecord);
    }
}
