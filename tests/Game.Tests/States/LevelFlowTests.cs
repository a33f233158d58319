/*
 * Takes a whole game through its level states and checks the state, the active screen, the time
 * scale and the statistics after lost focus, hits, revives, wins and lost connections. Events
 * enter as signals or as direct state changes, and the driver lets time pass for what follows
 * later. The constructor wraps the backend in a line that tests can cut, through a hook that has
 * to be set before the game starts. Connection tests begin with PlayOnLine, and Hit stands in for
 * a ball that reaches the cannon.
 */
using Tumbrix.Autoplay;
using Tumbrix.Core.Offline;
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Cannon.Health;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Revives;

namespace Tumbrix.Game.Tests.States;

public sealed class LevelFlowTests : GameTest
{
    /// <summary>
    /// Assigned when the game calls the platform hook, so it is null until the game has started.
    /// </summary>
    CuttableLine line = null!;

    public LevelFlowTests() => Game.ChangePlatform = platform => platform with { Backend = line = new(platform.Backend) };

    GameStateManager States => Game.Get<GameStateManager>();
    GameUIStates Tree => Game.Get<GameUIStates>();

    [Fact]
    public void Losing_the_focus_pauses_a_level_and_nothing_else()
    {
        Game.Start();
        App.SetFocused(false);
        Assert.Equal(GameState.Waiting, Game.State);
        App.SetFocused(true);

        Game.Play();
        // A pause of the app without a loss of focus leaves the level playing.
        App.SetPaused(true);
        App.SetPaused(false);
        Assert.Equal(GameState.Playing, Game.State);

        App.SetFocused(false);
        App.SetFocused(true);
        Driver.Wait(1);
        // The returning focus does not resume the level; it takes an explicit change to Playing,
        // after which time may need a moment to run again.
        Assert.Equal((GameState.Paused, 0), (Game.State, Time.Scale));

        States.ChangeGameState(GameState.Playing);
        Driver.Until(() => Time.Scale > 0, seconds: 1);
    }

    /// <summary>
    /// Hit gives the cannon 100 hit points. With health enabled, 99 leaves one point and the run
    /// goes on, while 100 uses them up. Without it a single point ends the run, but a satellite's
    /// hit does not.
    /// </summary>
    [Theory]
    [InlineData(CannonType.Satellite, false, 100, GameState.Playing)]
    [InlineData(CannonType.Main, false, 1, GameState.SecondChance)]
    [InlineData(CannonType.Main, true, 99, GameState.Playing)]
    [InlineData(CannonType.Main, true, 100, GameState.SecondChance)]
    public void A_hit_ends_the_run_unless_the_cannon_can_take_it(CannonType type, bool hasHealth, long damage, GameState expected)
    {
        Game.With<CannonHealthConfig>(config => config.Enabled = hasHealth).Start().Play();

        Hit(type, damage);

        Assert.Equal(expected, Game.State);
    }

    [Fact]
    public void Below_the_unlock_level_only_one_paid_revive_is_offered()
    {
        Game.With<ProgressiveReviveConfig>(config =>
            {
                config.LevelToUnlock = 5;
                config.FreeReviveCount = 0;
            })
            .Start()
            .Play();
        Hit();
        Assert.Equal((0, Tree.Gameplay.SecondChance), (Time.Scale, Tree.Gameplay.CurrentState));

        Game.Signal<SecondChanceRequestedSignal>().Dispatch(ReviveMode.Diamonds, new SuperNumber(25, 0));
        Assert.Equal((GameState.Playing, 1, ReviveMode.Diamonds), (Game.State, Levels.TotalRevivesCount, Levels.Model!.LastReviveMode));
        // A revive offer that is still waiting to open must not interrupt the revived level.
        Driver.Wait(0.3f);
        Assert.Equal(GameState.Playing, Game.State);

        // The one paid revive is spent, so this hit leads straight to the game over without
        // another offer.
        Hit();
        Assert.Equal((GameState.GameOver, Tree.Gameplay.Finish), (Game.State, Tree.Gameplay.CurrentState));

        // Going back to Waiting drops the level's model and sets the revive count to zero, so the
        // next level starts with none used.
        States.ChangeGameState(GameState.Waiting);
        Assert.Equal((0, null, Tree.Menu), (Levels.TotalRevivesCount, Levels.Model, Tree.CurrentState));
    }

    [Fact]
    public void A_lost_level_ends_the_streak_and_a_won_one_forgets_the_attempts()
    {
        var stats = Game.Start().Play().Get<StatManager>();
        stats.SetStat(StatType.ConsecutiveLevelsPlayed, 4);
        stats.SetStat(StatType.LevelAttempts, 2);

        States.ChangeGameState(GameState.LevelComplete);
        // In the order played, passed, attempts. The win raises the streak from 4 to 5, passed
        // takes the same 5 although the test did not set it, and the attempts go from 2 to 0.
        Assert.Equal([5, 5, 0], Counts());

        States.ChangeGameState(GameState.Waiting);
        Game.Play();
        Hit();
        // The hit only opens the revive offer. Asking for a retry turns it down, and that makes
        // the level count as lost.
        Game.Signal<RetryRequestedSignal>().Dispatch();
        Assert.Equal(GameState.GameOver, Game.State);
        // The loss clears the running streak but keeps the 5 in passed, and it counts as the first
        // attempt.
        Assert.Equal([0, 5, 1], Counts());

        long[] Counts() =>
            [
                .. new[] { StatType.ConsecutiveLevelsPlayed, StatType.ConsecutiveLevelsPassed, StatType.LevelAttempts }.Select(type =>
                    stats.GetStat(type)
                ),
            ];
    }

    [Fact]
    public void After_a_win_one_press_starts_the_next_level_and_a_second_changes_nothing()
    {
        var menu = Game.Start().Play().Get<VictoryMenu>();
        States.ChangeGameState(GameState.LevelComplete);
        menu.CompleteFinished();
        Assert.Same(Tree.Menu, Tree.CurrentState);
        List<GameState> entered = [];
        Game.Signal<GameStateChangedSignal>().AddListener((_, next) => entered.Add(next));

        menu.CompleteBackgroundClick();
        // The second press and the late end of the menu arrive while the next level is already
        // starting. Either would add entries to the list if it started the level again.
        menu.CompleteBackgroundClick();
        menu.CompleteFinished();
        Game.Until(GameState.Playing);

        Assert.Equal([GameState.Waiting, GameState.StartPlay, GameState.Playing], entered);
        Assert.True(Tree.Gameplay.InProgress.IsActiveWithParents());
    }

    [Fact]
    public void A_level_that_was_left_while_it_started_is_never_played()
    {
        Game.Start().Get<LevelManager>().GenerateLevel();
        States.ChangeGameState(GameState.StartPlay);

        Game.Get<IGameReloadManager>().SetSafeToReload(true);
        Game.Get<IGameReloadManager>().TrySafeReload();
        // Added after the reload, so it hears only what the abandoned start still does. Ten
        // seconds give a leftover countdown time to fire, and a change to any state but Waiting
        // fails the test.
        Game.Signal<GameStateChangedSignal>().AddListener((_, next) => Assert.Equal(GameState.Waiting, next));
        Driver.Wait(10);

        Assert.Equal(GameState.Waiting, Game.State);
    }

    [Theory]
    [InlineData(GameState.Playing, 1)]
    [InlineData(GameState.Paused, 0)]
    public void A_connection_that_returns_restarts_time_only_in_play(GameState state, float timeScale)
    {
        PlayOnLine().IsReachable = false;
        Driver.Until(() => Time.Scale == 0, seconds: 7);
        // The state is changed by hand while time is stopped, so the returning connection has to
        // go by the current state and not by the one in which it was lost.
        States.ChangeGameState(state);

        line.IsReachable = true;
        Driver.Wait(2);

        Assert.Equal(timeScale, Time.Scale);
    }

    [Fact]
    public void Without_a_connection_a_level_stands_still_whatever_the_finger_does()
    {
        PlayOnLine().IsReachable = false;

        // The driver lifts the finger as soon as time has stopped.
        Driver.Autoplay(() => Time.Scale == 0, seconds: 7);
        Driver.TapAt(new(540, 1500));
        Driver.Wait(1);
        Assert.Equal(0, Time.Scale);

        // Winning lifts the stop although the line is still cut.
        States.ChangeGameState(GameState.LevelComplete);
        Driver.Wait(1);
        Assert.Equal(1, Time.Scale);
    }

    [Fact]
    public void A_revive_restarts_time_although_the_connection_was_lost_before_it()
    {
        PlayOnLine().IsReachable = false;
        Hit();
        Driver.Until("NoInternetPopupView", seconds: 7);
        line.IsReachable = true;
        Driver.Wait(2);

        // The connection came back while the offer was open and the game was not in play, so the
        // revive itself has to set time going.
        Game.Signal<SecondChanceRequestedSignal>().Dispatch(ReviveMode.Diamonds, new SuperNumber(25, 0));

        Driver.Until(() => Time.Scale > 0, seconds: 1);
    }

    [Fact]
    public void After_a_win_a_lost_connection_stops_nothing()
    {
        PlayOnLine().IsReachable = false;

        States.ChangeGameState(GameState.LevelComplete);
        States.ChangeGameState(GameState.Waiting);
        // Longer than the seven seconds that the other tests allow for the stop to set in.
        Driver.Wait(8);

        Assert.Equal(1, Time.Scale);
    }

    /// <summary>
    /// Starts a level in which a lost connection matters at once, as the popup is enabled and no
    /// game is allowed offline. The cannons are made ghosts so that no ball ends the level during
    /// the long waits. The line is returned so that a test can cut it in the same statement.
    /// </summary>
    CuttableLine PlayOnLine()
    {
        Game.With<FlightModeConfig>(config =>
            {
                config.InGamePopupEnabled = true;
                config.AllowedGames = 0;
            })
            .Start()
            .Play();
        Game.Get<CannonManager>().SetAllCannonsGhost("No ball must end the level meanwhile");
        return line;
    }

    /// <summary>
    /// Sends the hit signal directly, for a new cannon with all of its 100 hit points, so it works
    /// without any ball and also while the cannons are ghosts.
    /// </summary>
    void Hit(CannonType type = CannonType.Main, long damage = 1) =>
        Game.Signal<CannonHitSignal>().Dispatch(new CannonModel(type, 100, 100, 0), damage, 1);
}
