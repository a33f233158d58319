using Tumbrix.Autoplay;
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Levels;

namespace Tumbrix.Bench;

/// <summary>Measures the memory and the time that a frame takes while the cannon fires at the longest snake or at many blocks.</summary>
sealed class FormationsMeasure : IMeasure
{
    /// <summary>How many frames are measured together. They last as long as five physics steps.</summary>
    const int Frames = 6;

    /// <summary>The height at which the snake and the blocks are stopped.</summary>
    const float Lowest = 3.5f;

    public IEnumerable<Figure> Take() => Measure("longest-snake", level: 103).Concat(Measure("fullest-blocks", level: 88));

    static IEnumerable<Figure> Measure(string name, int level)
    {
        var driver = NewGame.Start(seed: 1, Skill.Sure, level);
        new Chooser().Start();
        var game = ProjectContext.Container;
        // The last row has the longest snakes.
        game.Get<RemoteConfigsManager>().SnakeLevelPresetsConfig.LevelParams[^1].MinLevel = level;
        game.Get<LevelManager>().GenerateLevel();
        game.Get<GameStateManager>().ChangeGameState(GameState.StartPlay);
        driver.Until(Career.HasLevelBegun);
        var balls = game.Get<BallSpawnManager>().Balls;
        driver.Until(() => balls.Any(ball => ball.Transform.Position.Y < Lowest));
        Hold(game.Get<RemoteConfigsManager>());
        foreach (var ball in balls)
            ball.Model.Value = ball.Model.OriginalValue = long.MaxValue / 2;
        InputQueue.Press(new(Screen.Width * 0.7f, 500));

        Action draw = new Compositor(new Nowhere()).Draw;
        yield return new($"{name}-frame-bytes", Meter.Bytes(Several) / Frames, 4 * 1024);
        yield return new($"{name}-frame-sorts", Meter.Sorts(Several) / Frames, 2.5);
        if (game.Get<GameStateManager>().ActiveState != GameState.Playing)
            throw new InvalidOperationException($"The level of {name} ended while it was measured.");

        void Several()
        {
            for (int i = 0; i < Frames; i++)
                FrameOrder.Run(Time.FrameSeconds, draw);
        }
    }

    static void Hold(RemoteConfigsManager configs)
    {
        configs.SnakeConfig.SpeedupCurve = Curve.Constant(0);
        configs.SnakeConfig.PushForceMultiplier = 0;
        configs.FallingBlocksMovementConfig.WaitTime = float.MaxValue;
        configs.FallingBlocksMovementConfig.PushForceMultiplier = 0;
    }
}
