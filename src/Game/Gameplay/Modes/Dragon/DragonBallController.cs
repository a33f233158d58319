/*
 * Drives a dragon's attacks with one looping coroutine, started by Init and stopped when the
 * object is disabled. Each round waits until there is room on the field, rears up, and then spits
 * its balls one at a time, testing the conditions again before each. Delays, counts and limits
 * come from the remote config and depend on the dragon's size and the level number. Beside this
 * loop, the per-frame update turns the figure and drops the attack pose during a freeze, and the
 * flight's freeze event sets the animation speed.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Drops;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.PowerUps;

namespace Tumbrix.Gameplay.Modes.Dragon;

/// <summary>Controls a dragon, which spits a few balls at a time while there is room for them on the field.</summary>
sealed class DragonBallController : BallController
{
    /// <summary>The dragon rears up for this many seconds before it spits.</summary>
    public const float AttackHaste = 0.9f;

    /// <summary>The seconds between two balls of one attack.</summary>
    const float AttackDuration = 0.667f;

    /// <summary>How far the head reaches from the middle, in radii of the collider.</summary>
    const float HeadReach = 1.7f;

    [Given]
    public Transform BallSpawnAnchor = null!;

    [Given]
    public Particles AttackParticles = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly BallSpawnManager ballSpawnManager = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    DragonBallConfig Config => remoteConfigsManager.DragonBallConfig;
    /// <summary>
    /// This cast and the next rely on DragonTemplates, which assembles the dragon with exactly
    /// these two types.
    /// </summary>
    DragonBallMoveController Flight => (DragonBallMoveController)MoveController;
    DragonBallView DragonView => (DragonBallView)View;
    bool IsBigBall => Model.OriginalLevel == 1;
    float FirstAttackDelay => IsBigBall ? Config.BigBallFirstAttackDelay : Config.MediumBallFirstAttackDelay;
    float SpawnDelay => IsBigBall ? Config.BigBallSpawnDelay : Config.MediumBallSpawnDelay;

    /// <summary>
    /// The last row that the level has reached wins, so rows must be sorted by rising FromLevel.
    /// Rows (1, 4) and (20, 6) give 6 at level 25. If no row matches, the number is unlimited.
    /// </summary>
    int MaxBallsOnScreen
    {
        get
        {
            var limit = int.MaxValue;
            foreach (var row in IsBigBall ? Config.BigBallSpawnLimit : Config.MediumBallSpawnLimit)
                if (row.FromLevel <= levelManager.LevelNumber)
                    limit = row.Limit;
            return limit;
        }
    }

    bool IsAble =>
        Model.State == BallState.Normal
        && !Flight.IsFreezed
        && !Flight.IsAttachedToBoxCollider2D
        && gameStateManager.ActiveState != GameState.GameOver;

    public override void Init(BallModel model, int order)
    {
        base.Init(model, order);
        Transform.LocalAngles = default;
        DragonView.SetAnimatorSpeed(1);
        // Unsubscribing first keeps a repeated Init from adding the handler twice; StopAll
        // likewise prevents two attack loops.
        Flight.OnDragonFreezeRatioChanged -= DragonView.SetAnimatorSpeed;
        Flight.OnDragonFreezeRatioChanged += DragonView.SetAnimatorSpeed;
        StopAll();
        Start(Attack());
    }

    public bool CanAttack() => CountBallsToThrow() > 0;

    protected override void OnUpdate()
    {
        // The attack loop keeps running during a freeze, but CountBallsToThrow gives 0, so it
        // spits nothing.
        if (Flight.IsFreezed)
            DragonView.SetPreAttack(false);
        // Near a wall the dragon faces inwards, because its head would otherwise reach beyond the wall.
        var x = Transform.Position.X;
        DragonView.Face(MathF.Abs(x) + HeadReach * View.GetScaledRadius() > Field.HalfWidth ? -x : GetVelocity().X);
    }

    protected override void OnDisable()
    {
        Flight.OnDragonFreezeRatioChanged -= DragonView.SetAnimatorSpeed;
        StopAll();
    }

    /// <summary>
    /// With a limit of 6, 5 balls on screen and 3 per attack, the result is 1. It is negative when
    /// the limit is exceeded, so callers test for more than zero.
    /// </summary>
    int CountBallsToThrow()
    {
        var free = MaxBallsOnScreen - ballSpawnManager.GetCountOfSmallestBallsOnScreen();
        return IsAble ? Math.Min(IsBigBall ? Config.BigBallSpawnCount : Config.MediumBallSpawnCount, free) : 0;
    }

    IEnumerator<Wait> Attack()
    {
        var ready = Wait.Until(CanAttack);
        // Rearing up is part of the spawn delay: with a delay of 4 seconds, the loop waits 3.1 and
        // rears for 0.9. The first attack has its own delay, to which the rearing is added.
        for (var delay = FirstAttackDelay; ; delay = SpawnDelay - AttackHaste)
        {
            yield return ready;
            yield return Wait.Seconds(delay);
            // The room may have been taken, or the dragon frozen, during the delay.
            yield return ready;
            DragonView.SetPreAttack(true);
            audioManager.PlaySound("DragonGrowl", pitch: IsBigBall ? 1 : 1.3f);
            yield return Wait.Seconds(AttackHaste);
            for (var left = CountBallsToThrow(); left > 0; left--)
            {
                // A ball that can't be spat now is skipped and not made up for later, but its
                // pause still passes.
                if (CanAttack())
                    Spit();
                if (left > 1)
                    yield return Wait.Seconds(AttackDuration);
            }
            DragonView.SetPreAttack(false);
        }
    }

    void Spit()
    {
        // The view's colour follows the dragon's value, so each shot is tinted afresh.
        AttackParticles.Tint(View.Color);
        AttackParticles.Stop();
        AttackParticles.Play();
        DragonView.AnimateShot();
        audioManager.PlaySound("DragonSpit");
        SpawnGlassBall();
    }

    void SpawnGlassBall()
    {
        var product = Config.ProjectileValueRatio * Model.Value;
        // Fractions are cut off and the result is at least 1: a ratio of 0.25 turns 50 into 12,
        // and 2 into 1.
        var value = float.IsFinite(product) ? Math.Max(1, (long)product) : 1;
        var speed = GetVelocity().X;
        var place = BallSpawnAnchor.Position.XY + new Vector2(speed / 10, 0);
        var type = Config.SpawnBallTypeOnShot;
        if (ballSpawnManager.SpawnBallAtPosition(type, 0, value, place.XYZ, PowerUpType.None, useForScore: false, Model) is not { } ball)
            return;
        if (Config.CoinsAmountFromProjectiles > 0)
            ball.Model.AddDrops([new(LevelDropType.Coin, Config.CoinsAmountFromProjectiles)]);
        // A glass ball takes its sideways speed from the dragon's tilt, other types from a fixed
        // force. The minus below sends them against the flight direction, and downwards for
        // positive Y settings.
        var across = type == BallType.Glass ? Transform.Up.X : Mathf.Sign(speed) * remoteConfigsManager.BallCoreConfig.InitialBallForce;
        ball.SetInitialVelocity(-new Vector2(across, Rng.Range(Config.ProjectileMinInitialSpeedY, Config.ProjectileMaxInitialSpeedY)));
    }
}
