/*
 * Each test plays a level, waits with Reach for a named moment of the fight and interrupts it
 * there. IsAt holds the condition for each moment and is asked again and again. For the charge and
 * the burst, asking also damages the boss, which is what drives it there. Win then finishes the
 * fight ball by ball and so proves that the interruption left nothing stuck.
 */
using Tumbrix.Game.Tests.Balls;
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Modes.Blocks.Rows;
using Tumbrix.Gameplay.Modes.Bosses;
using Tumbrix.Gameplay.Modes.Dragon;
using Tumbrix.Gameplay.PowerUps;
using Tumbrix.Meta.Rewards;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Toasts;

namespace Tumbrix.Game.Tests.Levels;

/// <summary>Interrupts fights against bosses, dragons, snakes and blocks: the window loses the focus, or the game is closed.</summary>
public sealed class InterruptedFightTests : FieldTest
{
    ABossBallControllerReworked? Boss => Balls.OfType<ABossBallControllerReworked>().FirstOrDefault();
    long Attempts => Game.Get<StatManager>().GetStat(StatType.LevelAttempts);

    [Theory]
    [InlineData(10, "entrance", GameState.Playing)]
    [InlineData(5, "charge", GameState.Playing)]
    [InlineData(15, "burst", GameState.Playing)]
    [InlineData(38, "wind-up", GameState.Playing)]
    [InlineData(13, "arrival", GameState.GameOver)]
    [InlineData(28, "falling row", GameState.Playing)]
    [InlineData(28, "arrival", GameState.GameOver)]
    public void Without_the_focus_all_stands_still_and_then_goes_on_also_under_a_freeze(int level, string moment, GameState after)
    {
        Play(level);
        Reach(moment);
        // The freeze begins before the focus is lost, so the pause has to work on top of another
        // change of time.
        Game.Get<PowerUpManager>().StartPowerUp(PowerUpType.Freeze);
        App.SetFocused(false);
        Driver.Wait(1);
        var places = Places();

        Driver.Wait(3);
        App.SetFocused(true);
        Driver.Wait(0.5f);
        // Getting the focus back doesn't resume the game. It stays paused, with the balls in their
        // places, until the player taps the button.
        Assert.Equal(GameState.Paused, Game.State);
        Assert.Equal(places, Places());

        Driver.Tap("ResumeButton");
        Driver.Wait(4);
        Assert.Equal(after, Game.State);
        Assert.Equal(1, Time.Scale);
        // Levels without such a boss give null here, which passes as well.
        Assert.NotEqual(true, Boss?.BurstPhaseEffect.IsAnimating);
        if (after == GameState.Playing)
            Win();
    }

    [Theory]
    [InlineData(5, "charge")]
    [InlineData(38, "wind-up")]
    [InlineData(13, "arrival")]
    [InlineData(28, "falling row")]
    public void Closed_in_the_fight_it_is_played_anew_and_a_crash_as_it_is_won_keeps_the_chest(int level, string moment)
    {
        Play(level);
        // Stores the level number before the restart, which is expected to lead back to the same
        // level.
        Game.Get<PlayerDataManager>().Save<LevelData>();
        Reach(moment);
        Game.Restart();
        Assert.Equal(level, Levels.LevelNumber);
        Assert.Empty(Game.Record<RewardData>().Owed);

        // Balls pass through the cannon from here on, so the fight can't be lost while Win works
        // through it.
        Physics.Pair(Layers.Ball, Layers.Cannon, touch: false);
        Game.Play();
        Win();
        var chest = Levels.LevelParametersConfig.ChestType;
        Assert.Equal(chest, Assert.Single(Game.Record<RewardData>().Owed).Chest);
        // After a crash there is no orderly closing, so the new level number must have been stored
        // at the win itself.
        Game.Restart(crash: true);
        Assert.Equal(level + 1, Levels.LevelNumber);
        Driver.Until(() => Ui.IsShown<TinyMessagePopup>(), 10);
    }

    List<Vector3> Places() => [.. Balls.Select(ball => ball.Transform.Position)];

    void Reach(string moment) => Driver.Until(() => IsAt(moment), 90, moment);

    /// <summary>
    /// A missing boss or row makes its condition false, so the wait goes on. Any name not listed,
    /// such as arrival, waits for a counted level attempt.
    /// </summary>
    bool IsAt(string moment) =>
        moment switch
        {
            "entrance" => Boss?.Transform.Position.Y < 12,
            "charge" => IsProvokedInto("BurstAttack"),
            "burst" => IsProvokedInto("BurstBall"),
            "wind-up" => Balls.Any(ball => ball.View is DragonBallView dragon && dragon.BallAnimator.IsIn("Rear")),
            "falling row" => Game.Get<BlockRowManager>().GetFirstRow()?.CurrentYStep is > 4.2f and < 4.8f,
            _ => Attempts > 0,
        };

    bool IsProvokedInto(string state)
    {
        if (Boss is not { Model.State: BallState.Normal } boss)
            return false;
        // Takes the boss down to half of its original value in one blow: 100 of 100 loses 50. At
        // or below half it loses 1 at a time, until the phase effect runs.
        if (!boss.BurstPhaseEffect.IsAnimating)
            Damage(boss, Math.Max(1, boss.Model.Value - boss.Model.OriginalValue / 2));
        return boss.BossView.Animator.IsIn(state);
    }

    void Win()
    {
        for (var frame = 0; frame < Time.FramesIn(120) && Game.State == GameState.Playing; frame++)
        {
            // Kills at most one ball in a frame. The state is checked again afterwards, because
            // that kill may have won the level.
            if (Balls.FirstOrDefault(ball => ball.Model.CanTakeDamage) is { } next)
                Kill(next);
            if (Game.State == GameState.Playing)
                Driver.Step();
        }
        Assert.Equal(GameState.LevelComplete, Game.State);
    }
}
