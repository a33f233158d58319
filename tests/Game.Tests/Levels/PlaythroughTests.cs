namespace Tumbrix.Game.Tests.Levels;

/// <summary>Whole levels, played with the finger under the lowest ball by a player who has the upgrades that each level expects.</summary>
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
            return (Play(game, level: 5, isMortal: false), game.Get<ScoreManager>().PlayScore);
        }
    }

    [Fact]
    public void Twenty_levels_end_won_or_lost()
    {
        using var game = new TestGame().Start();
        for (var i = 0; i < 20; i++)
            Assert.InRange(Play(game, level: 1 + 5 * i, isMortal: i % 2 == 1), 1, 100);
    }

    [Fact]
    public void Zmeasure()
    {
        using var game = new TestGame().Start();
        var text = "";
        foreach (var level in Enumerable.Repeat(1, 4).Concat(Enumerable.Range(2, 70)).Concat([81, 91, 100, 150, 300, 1000]))
        {
            var score = game.Get<ScoreManager>().PlayScore;
            text += $"{level}:{Play(game, level, false):0}s/{(game.Get<ScoreManager>().PlayScore - score) / game.Get<LevelManager>().CalculateLevelMaxDamage(level):0.0} ";
        }
        System.IO.File.WriteAllText("/tmp/b/times.txt", text);
    }

    /// <summary>The seconds until the level is no longer played.</summary>
    static float Play(TestGame game, int level, bool isMortal)
    {
        game.Get<GameStateManager>().ChangeGameState(GameState.Waiting);
        game.Record<LevelData>().Level = level;
        game.Get<PlayerStatsManager>().GetCurrentWeaponLevel(out var weapon);
        game.Get<UpgradeManager>().SetUpgrade(weapon, game.Get<LevelDifficultyManager>().GetUpgradesForCurrentDifficulty(), silent: false);
        Physics.Pair(Layers.Ball, Layers.Cannon, touch: isMortal);
        game.Play(LevelType.Default);

        var (balls, start) = (game.Get<BallSpawnManager>().Balls, Time.RealNow);
        InputQueue.Press(Finger(0));
        game.Driver.Until(() =>
            {
                InputQueue.Move(Finger(balls.OfType<BallController>().MinBy(ball => ball.Transform.Position.Y) is { } lowest ? Lead(lowest) : 0));
                return game.State != GameState.Playing;
            }, seconds: 200, $"The end of level {level}");
        var seconds = (float)(Time.RealNow - start);
        InputQueue.Cancel();
        game.Driver.Wait(2);
        return seconds;
    }

    /// <summary>Where the ball will be when a bullet gets there.</summary>
    static float Lead(BallController ball) => ball.Transform.Position.X + ball.GetVelocity().X * ball.Transform.Position.Y / 30;

    static Vector2 Finger(float worldX) => new(Mathf.Lerp(0, Screen.Width, Mathf.InverseLerp(-4.4f, 4.4f, worldX)), 900);
}
