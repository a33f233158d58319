/*
 * Works out what a hit costs a ball and carries it through to the burst. Take turns raw damage
 * into dealt damage, lowers the model's hit points, announces the hit and lets Count book it. At
 * zero, Blast marks the model and starts BurstWhenFree on the ball's hit controller, which may
 * wait some frames before it sends the split and destroy signals that BallSpawnManager listens to.
 */
using Tumbrix.Gameplay.Balls.Modifiers;
using Tumbrix.Gameplay.Cannon.Cameras;
using Tumbrix.Gameplay.Fx.Vibration;
using Tumbrix.Gameplay.Levels;

namespace Tumbrix.Gameplay.Balls.Hits;

/// <summary>Deals damage to one ball: applies the bonuses, counts the score and bursts the ball.</summary>
sealed class BallDamage(ABallController ball)
{
    /// <summary>The id of the big dragon, which splits even when its level is 0.</summary>
    const int BigDragonId = 5;
    /// <summary>
    /// Indexed by the ball's original level: 0 plays BallPop1, 3 plays BallPop4, and a level
    /// outside the list plays nothing.
    /// </summary>
    static readonly string[] PopSounds = ["BallPop1", "BallPop2", "BallPop3", "BallPop4"];

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly ScoreManager scoreManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    [Inject]
    readonly HapticsController hapticsController = null!;

    [Inject]
    readonly CriticalDamageManager criticalDamageManager = null!;

    [Inject]
    readonly InstantKillManager instantKillManager = null!;

    [Inject]
    readonly ExtraDamageManager extraDamageManager = null!;

    public void Take(DamageSource source, long damage, bool looksCritical)
    {
        var model = ball.Model;
        if (!model.CanTakeDamage)
            return;
        var before = model.Value;
        var plain = Times(Math.Max(0, damage), extraDamageManager.GetMultiplier());
        // Bosses are ruled out first, so the manager isn't even asked about them.
        var isInstantKill = !model.BallType.IsBoss() && instantKillManager.CanKillInstantly();
        // With damage 1, a critical factor of 3 and no other bonus, the damage is first raised to
        // 2, and 6 is dealt.
        var critical = criticalDamageManager.GetDamageMultiplier();
        var isCritical = critical > 1;
        // The critical multiplier applies to at least 2 damage, so that critical hits by the weakest bullets stand out.
        var dealt = isInstantKill && plain < before ? before : Times(isCritical ? Math.Max(2, plain) : plain, critical * WeaknessOf(model));

        model.Value = Math.Max(0, before - dealt);
        ball.View.Refresh();
        ball.View.ShakeOnHit(isCritical || looksCritical);
        // One hit sends at most one of these signals, and an instant kill goes before a critical
        // hit. An ordinary hit that deals 0 sends none.
        if (isInstantKill)
            signalHub.Get<OnBallInstantlyKilledSignal>().Dispatch(ball, source, dealt);
        else if (isCritical)
            signalHub.Get<OnCriticalDamageSignal>().Dispatch(ball, source, dealt);
        else if (dealt >= 1)
            signalHub.Get<OnBallCommonDamageSignal>().Dispatch(ball, source, dealt);

        audioManager.PlaySound(
            model.BallType.IsBoss() ? "BossHit1"
            : model.BallType == BallType.PowerUp ? "PowerUpBallHit"
            : "BallHit"
        );
        Count(model, dealt, Math.Min(dealt, before));
        // A listener may have dealt damage of its own, and destroyed the ball already.
        if (model is { Value: 0, State: not BallState.Blasted })
            Blast(model, source);
    }

    /// <summary>The result is exact if the factor is 1. A result that is too large for a long becomes the largest long.</summary>
    static long Times(long amount, float factor) => factor == 1 ? amount : Math.Max(0, (long)(amount * factor));

    /// <summary>
    /// The sum is formed in 128 bits, so it stops at the limit of a long instead of wrapping round.
    /// </summary>
    static long Plus(long sum, long amount) => long.CreateSaturating((Int128)sum + amount);

    /// <summary>
    /// Factors can only add damage: 2 and 0.25 multiply to 0.5, which counts as 1. Without factors
    /// the result is 1 too.
    /// </summary>
    static float WeaknessOf(BallModel model)
    {
        var product = 1f;
        foreach (var (_, factor) in model.DamageMultipliers)
            product *= factor;
        return Math.Max(1, product);
    }

    /// <summary>
    /// A hit of 25 on a ball with 10 hit points left has dealt 25 and taken 10. Boss health is
    /// lowered before the score check, so it also falls in levels without a high score.
    /// </summary>
    void Count(BallModel model, long dealt, long taken)
    {
        if (levelManager.Model is not { } level)
            return;
        if (level.Parameters.LevelType.IsBoss() && model.BallType.IsBoss())
            level.CurrentBossHealth = (int)Math.Max(0, level.CurrentBossHealth - dealt);
        if (!level.Parameters.UseHighScore || !model.UseForScore)
            return;
        scoreManager.AddScore(taken);
        level.LevelScore = Plus(level.LevelScore, dealt);
        level.LevelScoreForBalls = Plus(level.LevelScoreForBalls, taken);
    }

    void Blast(BallModel model, DamageSource source)
    {
        // From here on CanTakeDamage is false, so later hits can't burst the ball twice. StopAll
        // must come before Start, or it would stop the burst as well.
        model.State = BallState.Blasted;
        ball.HitController.StopAll();
        ball.HitController.Start(BurstWhenFree(model, source));
    }

    IEnumerator<Wait> BurstWhenFree(BallModel model, DamageSource source)
    {
        while (ball.View.AttachedSpawnObjects.BlocksDestruction)
            yield return Wait.Frame;

        var splits = (model.Level != 0 || model.BallId == BigDragonId) && model.BallType != BallType.PowerUp;
        // The split goes out before the destroy signal, after which the controller may already
        // serve another ball. That is also why the code below reads the model it was given, not
        // ball.Model.
        if (splits)
            signalHub.Get<SplitBallSignal>().Dispatch(ball);
        hapticsController.PlayAction(splits ? HapticsActions.BallSplit : HapticsActions.BallDestroy);
        var shake = source == DamageSource.Missile ? CameraShakeType.MissileDestroyedBall : CameraShakeType.CannonDestroyedBall;
        signalHub.Get<ShakeCameraSignal>().Dispatch(shake, 0);
        signalHub.Get<DestroyBallSignal>().Dispatch(source, ball);
        if (PopSounds.ElementAtOrDefault(model.OriginalLevel) is { } pop)
            audioManager.PlaySound(pop);
    }
}
