/*
 * Steers the cannon through whole levels with a simulated finger. Play prepares the player for the
 * level, starts it and moves the finger at each check until the game leaves the playing state. One
 * test compares the time and score of games with equal and different seeds. The other plays many
 * levels in a single game and watches how long they take and how much memory remains in use.
 */
using System.Globalization;
using Tumbrix.Autoplay;
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Upgrades;

namespace Tumbrix.Game.Tests.Levels;

/// <summary>
/// Plays whole levels with the finger under the lowest ball. The player has the items and upgrades that each level expects.
/// </summary>
public sealed class PlaythroughTests
{
    [Fact]
    public void The_same_seed_gives_the_same_level()
    {
        var first = PlayOnce(seed: 7);
        Assert.Equal(first, PlayOnce(seed: 7));
        Assert.NotEqual(first, PlayOnce(seed: 8));

        static (float, long) PlayOnce(int seed)
        {
            using var game = new TestGame { Seed = seed }.Start();
            // The level is played before the score is read, as a tuple is evaluated from left to
            // right.
            return (Play(game, level: 5, isMortal: false), game.Get<ScoreManager>().PlayScore);
        }
    }

    /// <summary>Plays twenty levels; set TUMBRIX_LEVELS for a long run.</summary>
    [Fact]
    public void Levels_end_won_or_lost_and_leave_nothing_behind()
    {
        var count = int.Parse(Environment.GetEnvironmentVariable("TUMBRIX_LEVELS") ?? "20", CultureInfo.InvariantCulture);
        using var game = new TestGame().Start();
        var halfway = 0L;
        for (var i = 0; i < count; i++)
        {
            // The remainder is taken before 1 is added, so the levels run 1, 8, 15 up to 120 and
            // go on with 7. Every second level can be lost.
            Assert.InRange(Play(game, level: 1 + 7 * i % 120, isMortal: i % 2 == 1), 1, 100);
            // The first half fills caches and pools, so memory is measured from here and may grow
            // by 8 MB until the end.
            if (i == count / 2)
                halfway = GC.GetTotalMemory(forceFullCollection: true);
        }
        Assert.InRange(GC.GetTotalMemory(forceFullCollection: true), 0, halfway + 8_000_000);
    }

    /// <summary>Plays a level and returns how many seconds it took.</summary>
    static float Play(TestGame game, int level, bool isMortal)
    {
        game.Get<GameStateManager>().ChangeGameState(GameState.Waiting);
        // The level number comes first, because the upgrades below are looked up for the current
        // difficulty. The items are loaded again after the head start has been given, so that the
        // manager knows them.
        game.Record<LevelData>().Level = level;
        new ArsenalHeadStart().Give(game.Get<PlayerDataManager>(), level);
        game.Get<ItemsManager>().LoadItemsData();
        game.Get<ItemsManager>().EquipItem(game.Get<ItemsManager>().GetEquippedItem<WeaponItem>()!);
        game.Get<PlayerStatsManager>().GetCurrentWeaponLevel(out var weapon);
        game.Get<UpgradeManager>().SetUpgrade(weapon, game.Get<LevelDifficultyManager>().GetUpgradesForCurrentDifficulty(), silent: false);
        Physics.Pair(Layers.Ball, Layers.Cannon, touch: isMortal);
        game.Play(LevelType.Default);

        var balls = game.Get<BallSpawnManager>().Balls;
        var start = Time.RealNow;
        InputQueue.Press(Finger(0));
        game.Driver.Until(
            () =>
            {
                // The condition also does the steering. Without a ball on the field the finger
                // goes to the middle.
                InputQueue.Move(
                    Finger(balls.OfType<BallController>().MinBy(ball => ball.Transform.Position.Y) is { } lowest ? Lead(lowest) : 0)
                );
                return game.State != GameState.Playing;
            },
            seconds: 200,
            $"The end of level {level}"
        );
        var seconds = (float)(Time.RealNow - start);
        InputQueue.Cancel();
        game.Driver.Wait(2);
        return seconds;
    }

    /// <summary>Where to aim: a little ahead of the ball, because a bullet takes time to arrive.</summary>
    static float Lead(BallController ball) => ball.Transform.Position.X + ball.GetVelocity().X * ball.Transform.Position.Y / 30;

    /// <summary>
    /// Maps world x from -4.4 to 4.4 onto the width of the screen, so 0 lands in the middle. The
    /// height of the finger stays the same.
    /// </summary>
    static Vector2 Finger(float worldX) => new(Mathf.Lerp(0, Screen.Width, Mathf.InverseLerp(-4.4f, 4.4f, worldX)), 900);
}
