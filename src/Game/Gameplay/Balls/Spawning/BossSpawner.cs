/*
 * Loads the boss of a level, puts it on the field and launches the balls that it throws. Spawn
 * waits a frame, builds the model, awaits the template and then places the boss, or abandons the
 * level if there is no template. Cancel stops a spawn that is still waiting, and Clear also
 * releases the boss's template and resets the state. Thrown balls come from the pools of
 * LiveBalls, but the boss is a direct copy of its template.
 */
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Modes.Bosses;

namespace Tumbrix.Gameplay.Balls.Spawning;

/// <summary>Brings in the boss of a level, and the balls that it throws.</summary>
sealed class BossSpawner(LiveBalls live, LevelEnding ending)
{
    const int SortingOrder = 32;
    static readonly Vector3 Entrance = new(0, 7, 0);

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly BossManager bossManager = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    [Inject]
    readonly PlayerStatsManager playerStatsManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly LevelAlerts levelAlerts = null!;

    /// <summary>
    /// Belongs to the latest call of Spawn, which cancels the one before it. Two bosses can't be
    /// loading side by side.
    /// </summary>
    CancellationTokenSource? spawn;

    public bool IsStarted { get; private set; }
    public ABallController? Ball { get; private set; }

    /// <summary>
    /// Does nothing on a level without a boss. The type must be checked here, because BossOf turns
    /// any unknown level type into BossRoll.
    /// </summary>
    public Task Preload() =>
        levelManager.Model?.Parameters.LevelType is { } type && type.IsBoss()
            ? bossManager.PreloadBossBallAsync(BossOf(type), App.Token)
            : Task.CompletedTask;

    public async Task Spawn()
    {
        Cancel();
        // Set before the first wait, so it is already true while the boss is loading and Ball is
        // still null.
        IsStarted = true;
        var token = (spawn = new()).Token;
        try
        {
            await Wait.Frame.AsTask(token);
            if (token.IsCancellationRequested || levelManager.Model is not { } level)
                return;
            var model = CreateModel(level);
            var template = await bossManager.GetBossBallAsync(model.BallType, token);
            // The load may finish although the level was left in the meantime. This check keeps
            // the boss from appearing on another level.
            token.ThrowIfCancellationRequested();
            if (template == null)
            {
                ending.Abandon();
                return;
            }
            Place(template, model);
            levelAlerts.ShowBoss();
        }
        catch (OperationCanceledException)
        {
            // The level was left before its boss had loaded.
        }
    }

    public void Cancel()
    {
        spawn?.Cancel();
        spawn = null;
    }

    public void Clear()
    {
        Cancel();
        // Ball is set only by Place, so a template is released only if a boss was really placed.
        // The boss object itself stays in the list of LiveBalls, which removes it.
        if (Ball != null)
            bossManager.ReleaseBossBall();
        Ball = null;
        IsStarted = false;
    }

    /// <summary>Draws the value of a thrown ball: the more damage the player has dealt in the level, the higher it can be.</summary>
    public int DrawBallValue()
    {
        var number = levelManager.LevelNumber;
        var level = levelManager.Model;
        // On level 5 with a score of 200 and a multiplier of 1 this gives 250. If the player's
        // attack figure is lower and the power is 1, the draw runs from 5 up to 250.
        var byScore = (int)(levelManager.ValueMultiplierShuffleBag.Next() * ((level?.LevelScore ?? 0) + number * 10f));
        var below = (int)((level?.InitialPlayerPower ?? 1) * Math.Max(playerStatsManager.GetPlayerAttackAndFireSpeed(), byScore));
        // The upper bound is kept above the level number, so the range is never empty, even for a
        // weak player.
        return Rng.Range(number, Math.Max(below, number + 1));
    }

    /// <summary>
    /// The level doubles as the ball id. The ball flies upwards, to a random side, and spins in a
    /// direction that depends on that side.
    /// </summary>
    public void Throw(Vector3 position, int level, int value)
    {
        var model = BallModelFactory.CreateNormalBall(BallType.Normal, level, BallState.Normal, level, value);
        if (live.Add(model, position) is not { } ball)
            return;
        var side = LiveBalls.DrawSign();
        ball.SetInitialVelocity(new Vector2(side, 1) * remoteConfigsManager.BallCoreConfig.InitialBallForce);
        ball.SetInitialTorque(side * LiveBalls.DrawSpin());
    }

    static BallType BossOf(LevelType type) =>
        type switch
        {
            LevelType.BossEight => BallType.BossEight,
            LevelType.BossFloat => BallType.BossFloat,
            _ => BallType.BossRoll,
        };

    BallModel CreateModel(LevelModel level)
    {
        var type = BossOf(level.Parameters.LevelType);
        var health = Math.Max(
            1,
            (int)(remoteConfigsManager.BossReworkedConfig.GetBossConfig(type, level.LevelNo).HealthMultiplier * level.InitialBossHealth)
        );
        // Writes the scaled health back to the level. A second call for the same level model would
        // multiply it again: 1000 at a factor of 1.5 becomes 1500, then 2250.
        level.InitialBossHealth = level.CurrentBossHealth = health;
        return BallModelFactory.CreateNormalBall(type, 0, BallState.Appearing, 0, health);
    }

    void Place(Template<ABallController> template, BallModel model)
    {
        Ball = template.Copy(live.Root);
        Ball.Transform.Position = Entrance;
        // The boss bypasses LiveBalls.Add, so it must be initialized and listed here before it is
        // announced. Its fixed drawing order leaves the counters of the other balls alone.
        Ball.Init(model, SortingOrder);
        live.Balls.Add(Ball);
        audioManager.PlaySound("BossAppears");
        live.Announce(Ball);
    }
}
