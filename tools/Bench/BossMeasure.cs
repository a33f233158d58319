/*
 * Starts a level, waits for its boss, rigs the fight to outlast the measurement, and yields the
 * bytes and then the sorts of an average frame. The bridge's health is changed before the level is
 * generated, but the boss's health and throws only once the boss exists.
 */
using Tumbrix.Autoplay;
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Modes.Bosses;
using Tumbrix.Gameplay.Modes.Bosses.Looks;

namespace Tumbrix.Bench;

/// <summary>Frames of a late boss level, drawn but not rasterised. The boss is under fire and throws balls without end.</summary>
sealed class BossMeasure : IMeasure
{
    const int Level = 100;

    public IEnumerable<Figure> Take()
    {
        var driver = NewGame.Start(seed: 1, Skill.Sure, Level);
        new Chooser().Start();
        var game = ProjectContext.Container;
        // The balls that the boss throws must not bring the bridge down.
        game.Get<RemoteConfigsManager>().BridgeDefenceConfig.HealthFormula = "1000000000000";
        game.Get<LevelManager>().GenerateLevel();
        game.Get<GameStateManager>().ChangeGameState(GameState.StartPlay);
        driver.Until(Career.HasLevelBegun);
        Physics.Pair(Layers.Ball, Layers.Cannon, touch: false);
        var balls = game.Get<BallSpawnManager>().Balls;
        // The pattern doesn't match an empty list, so this also waits for the boss to appear, and
        // balls[0] exists afterwards.
        driver.Until(() => balls is [{ Model.State: BallState.Normal }, ..]);
        var boss = (ABossBallControllerReworked)balls[0];
        boss.Model.Value = boss.Model.OriginalValue = long.MaxValue / 2;
        game.Get<LevelManager>().Model!.CurrentBossHealth = int.MaxValue;
        boss.BurstPhaseEffect.Play(BurstType.First, new() { Count = int.MaxValue });
        // The finger stays down from here on. The two seconds let bullets and thrown balls build
        // up before the first measured frame.
        InputQueue.Press(new(Screen.Width * 0.5f, 500));
        driver.Wait(2);

        // Made once, because turning the method into a delegate inside the loop would add an
        // allocation to each measured frame.
        Action draw = new Compositor(new Nowhere()).Draw;
        yield return new("boss-frame-bytes", Meter.Bytes(Several) / LevelMeasure.Frames, 4 * 1024);
        yield return new("boss-frame-sorts", Meter.Sorts(Several) / LevelMeasure.Frames, 2.5);
        // Runs only when the caller asks for more after the second figure.
        if (game.Get<GameStateManager>().ActiveState != GameState.Playing)
            throw new InvalidOperationException("The boss's level ended while it was measured.");

        void Several()
        {
            for (int i = 0; i < LevelMeasure.Frames; i++)
                FrameOrder.Run(Time.FrameSeconds, draw);
        }
    }
}
