/*
 * Gives ball tests a running game and short calls to set up levels, spawn balls and hurt them. Use
 * puts presets into the configuration, Play or PlayEmpty then starts a level, and Spawn or Dummy
 * adds balls to it. Damage and Kill go through the ball's hit controller, so bonuses, score and
 * signals respond as they do to a projectile.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Levels.Tuning;
using Tumbrix.Gameplay.PowerUps;

namespace Tumbrix.Game.Tests.Balls;

/// <summary>The real game, with short ways to prepare levels and to make and damage balls.</summary>
public abstract class FieldTest : GameTest
{
    /// <summary>
    /// Slow motion would stretch the times and movements that tests measure, so it is off before a
    /// test begins.
    /// </summary>
    protected FieldTest() => Game.With<GameCoreConfig>(core => core.UseSlowMo = core.UseSlowMoAtLevelStart = false);

    protected BallSpawnManager Spawner => Game.Get<BallSpawnManager>();
    protected IReadOnlyList<ABallController> Balls => Spawner.Balls;

    /// <summary>
    /// With no delay and limits of 99, the balls need not wait for earlier ones to go. An id given
    /// twice sends two entries.
    /// </summary>
    protected static LevelPreset Preset(string id, params int[] ballIds) =>
        new()
        {
            PresetID = id,
            SpawnDelay = 0,
            MaxBallInScreen = 99,
            MinBallInScreenToStartSpawn = 99,
            BlockToSpawnPowerUpBall = true,
            BallTypes = [.. ballIds.Select(ball => new BallTypes { BallId = ball })],
        };

    /// <summary>Parameters with which every level plays these presets once.</summary>
    protected static LevelParams Row(params LevelPreset[] presets) =>
        new()
        {
            MaxLevel = int.MaxValue,
            LevelPresetCapacity = 9999,
            LevelPresetsIDs = [.. presets.Select(preset => preset.PresetID)],
        };

    protected static void Damage(ABallController ball, long amount) =>
        ball.HitController.DamageBall(DamageSource.Projectile, default, amount);

    /// <summary>
    /// Deals exactly the value that is left, so damage bonuses can only add overkill.
    /// </summary>
    protected static void Kill(ABallController ball) => Damage(ball, ball.Model.Value);

    protected void Use(params LevelPreset[] presets) => Use(Row(presets), presets);

    /// <summary>
    /// Replaces the configured rows and presets instead of adding to them, so the last call counts.
    /// </summary>
    protected void Use(LevelParams row, params LevelPreset[] presets) =>
        Game.With<LevelsPresetsConfig>(config =>
        {
            config.LevelParams = [row];
            config.LevelsPresets = presets;
        });

    /// <summary>
    /// The level number goes into the record before Game.Play, which starts from it. Balls and
    /// cannon don't touch, so a falling ball can't end a test early.
    /// </summary>
    protected void Play(int level = 1, LevelType? type = null)
    {
        Game.Start().Record<LevelData>().Level = level;
        Physics.Pair(Layers.Ball, Layers.Cannon, touch: false);
        Game.Play(type);
    }

    /// <summary>Starts a level that sends no balls and never ends.</summary>
    protected void PlayEmpty()
    {
        Play();
        // Spawning stops before the balls are cleared, or new ones could follow. The wait means
        // that 0.6 seconds have already passed when a test starts its own timing.
        Spawner.StopSpawning();
        Spawner.ClearBalls();
        Driver.Wait(0.6f);
    }

    /// <summary>Spawns a ball that hangs still.</summary>
    protected BallController Dummy(float x = 0, float y = 6, long value = 1_000_000, int level = 1)
    {
        var ball = Spawn(level, value, x, y);
        // The caught state stops the fall, and the value of a million lets the ball outlast many
        // hits.
        ball.HitController.SetCaughtState(true);
        return ball;
    }

    /// <summary>
    /// Returns the ball without checking for null, so a refused spawn shows up at the first use of
    /// the result.
    /// </summary>
    protected BallController Spawn(
        int level = 0,
        long value = 100,
        float x = 0,
        float y = 6,
        BallType type = BallType.Normal,
        PowerUpType prize = PowerUpType.None
    ) => (BallController)Spawner.SpawnBallAtPosition(type, level, value, new(x, y, 0), prize, useForScore: true, parent: null)!;
}
