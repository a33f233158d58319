/*
 * Prepares a score, coins or old records, ends the run by a defeat, a win or a map battle, and
 * compares what is left. Score and Stats are looked up at each use, so after a restart they belong
 * to the new game.
 */
using Tumbrix.Game.Tests.Balls;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Levels.Rewards;

namespace Tumbrix.Game.Tests.Levels;

/// <summary>Tests the score, coins and records of a run of levels.</summary>
public sealed class RunTests : FieldTest
{
    ScoreManager Score => Game.Get<ScoreManager>();
    StatManager Stats => Game.Get<StatManager>();

    [Theory]
    [InlineData(0, 0, "none")]
    [InlineData(900, 1000, "none")]
    [InlineData(700, 1000, "daily 700")]
    [InlineData(700, 750, "daily 700, all-time 750")]
    public void A_defeat_announces_the_records_that_it_beat(long daily, long allTime, string announced)
    {
        // The run scores 800 against the old records. Beaten ones are announced with their old
        // value, and a record of 0 is raised without a word. No case expects the session record.
        PlayEmpty();
        Stats.SetStat(StatType.DailyRecord, daily);
        Stats.SetStat(StatType.ScoreRecord, allTime);
        List<string> heard = [];
        Game.Signal<SessionRecordSignal>().AddListener((old, _) => heard.Add($"session {old}"));
        Game.Signal<DailyRecordSignal>().AddListener((old, _) => heard.Add($"daily {old}"));
        Game.Signal<NewRecordSignal>().AddListener((old, _) => heard.Add($"all-time {old}"));
        Game.Signal<NoRecordSignal>().AddListener(() => heard.Add("none"));
        Score.AddScore(800);
        // Sends the signal for a defeat directly, so no ball has to hit the cannon.
        Game.Signal<GameStateChangedSignal>().Dispatch(GameState.Playing, GameState.GameOver);
        Assert.Equal((announced, Math.Max(800, allTime)), (string.Join(", ", heard), Stats.GetStat(StatType.ScoreRecord)));
    }

    [Fact]
    public void Score_and_coins_of_a_run_outlive_a_restart_after_a_win()
    {
        PlayEmpty();
        Score.AddScore(500);
        Game.Get<LevelResourceManager>().AddCoins(40);
        Levels.CompleteLevel();
        Game.Restart();
        Levels.GenerateLevel();
        var resources = Game.Get<LevelResourceManager>();
        // The 40 coins now belong to the run as a whole, and the counter of the new level begins
        // at 0.
        Assert.Equal((500, 40, 0), (Score.PlayScore, (int)resources.GetAllCollectedCoinsBeforeDie(), resources.CollectedInLevelCoins));
    }

    [Fact]
    public void A_map_battle_leaves_level_number_and_score_alone()
    {
        Play(type: LevelType.MapEvent);
        Kill(Spawn());
        Levels.CompleteLevel();
        Assert.Equal((1, 0), (Levels.LevelNumber, Score.PlayScore));
        Assert.NotEqual(GameState.Playing, Game.State);
    }
}
