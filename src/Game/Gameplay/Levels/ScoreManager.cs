/*
 * Holds the running score and reacts to game state changes by saving, loading or clearing it and
 * by updating the records. AddScore changes the score during play, and OnGameStateChanged does the
 * rest once Init has subscribed it. At GameOver, SettleRecords compares the score with the
 * session, daily and all-time records and sends a signal for each one beaten. The score itself
 * stays readable until the game leaves GameOver.
 */
namespace Tumbrix.Gameplay.Levels;

/// <summary>Counts the score, which grows from level to level until a defeat, and keeps the records.</summary>
public sealed class ScoreManager : IInitializable
{
    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly StatManager statManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    long sessionRecord;

    public long PlayScore { get; set; }

    public void Init() => signalHub.Get<GameStateChangedSignal>().AddListener(OnGameStateChanged);

    public void AddScore(long value)
    {
        // The sum is taken in 128 bits and then clamped, so a score near long.MaxValue stops there
        // instead of turning negative.
        PlayScore = long.CreateSaturating((Int128)PlayScore + value);
        signalHub.Get<LevelScoreAddedSignal>().Dispatch(PlayScore);
    }

    public long GetPlayScore() => PlayScore;

    internal void ResetPlayScore() => PlayScore = 0;

    void OnGameStateChanged(GameState previous, GameState next)
    {
        // Without a level model this check doesn't match, so the saved score can still be loaded
        // on Waiting.
        if (levelManager.Model is { Parameters.UseHighScore: false })
            return;
        if (next == GameState.GameOver)
            SettleRecords();
        if (previous == GameState.GameOver)
            ResetPlayScore();

        // SecondChance drops the saved score but keeps PlayScore in memory; going on to Playing
        // saves it again. The reset above must come before this block, or leaving GameOver for
        // Waiting would wipe the score just loaded.
        if (next is GameState.GameOver or GameState.SecondChance)
            statManager.ResetStat(StatType.ScoreCurrent);
        else if (next == GameState.Waiting)
            PlayScore = statManager.GetStat(StatType.ScoreCurrent);
        else if (next == GameState.LevelComplete || (previous, next) is (GameState.SecondChance, GameState.Playing))
            statManager.SetStat(StatType.ScoreCurrent, PlayScore);

        // The all-time record also rises after a won level, but without a signal.
        if (next == GameState.LevelComplete)
            Raise(StatType.ScoreRecord);
    }

    void SettleRecords()
    {
        // The old record is kept for the comparison, because against the new one the score could
        // never be higher.
        var session = sessionRecord;
        sessionRecord = Math.Max(session, PlayScore);
        var isAnyBeaten = Announce<SessionRecordSignal>(session);
        // Unlike ||, the |= operator always runs the call on its right, so one beaten record
        // doesn't hide the next. Score 500 against session 0, daily 300 and all-time 800 sends
        // only the daily signal.
        isAnyBeaten |= Announce<DailyRecordSignal>(Raise(StatType.DailyRecord));
        isAnyBeaten |= Announce<NewRecordSignal>(Raise(StatType.ScoreRecord));
        if (!isAnyBeaten)
            signalHub.Get<NoRecordSignal>().Dispatch();
    }

    /// <summary>Raises a record to the score if the score is higher, and returns the old record.</summary>
    long Raise(StatType record)
    {
        var before = statManager.GetStat(record);
        if (before < PlayScore)
            statManager.SetStat(record, PlayScore);
        return before;
    }

    /// <summary>A first record is not announced, because it beats nothing.</summary>
    bool Announce<TSignal>(long record)
        where TSignal : ASignal<long, long>, new()
    {
        if (record <= 0 || record >= PlayScore)
            return false;
        signalHub.Get<TSignal>().Dispatch(record, PlayScore);
        return true;
    }
}
