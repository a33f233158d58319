/*
 * Builds the ice on a ball's view and hands out the same effect on later calls. Dress looks for an
 * effect with Of and otherwise has Build create the shell, the animator and the effect that fits
 * the view. The animator's states bear the names of BallEffectState values, and events in their
 * clips call the effect's methods by name.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Balls.Looks;

namespace Tumbrix.Gameplay.Elements;

/// <summary>Creates a ball's frost effect only when the ball needs it, because most balls never freeze.</summary>
static class FrostEffects
{
    public const string Idle = nameof(Idle);
    /// <summary>
    /// Seconds into the shattering at which the ice has faded out and FinishFrost is called.
    /// </summary>
    public const float FinishAt = 0.2f;

    /// <summary>The size of the ice's picture, in ball diameters.</summary>
    const float ShellSize = 1.6f;

    public static BaseFrostEffect? Of(ABallView view) => view.Effects.OfType<BaseFrostEffect>().FirstOrDefault();

    public static BaseFrostEffect Dress(ABallController ball)
    {
        if (Of(ball.View) is { } worn)
            return worn;

        // The root stays inactive until Build has filled in the effect's fields and the animator's
        // states.
        var root = new SceneObject("Frost", ball.View.FXParent, isActive: false);
        var effect = ball.View is ASpriteBallView ? Build<SpriteBallFrostEffect>(root, ball) : Build<MeshBallFrostEffect>(root, ball);
        root.IsActive = true;
        // Adding the effect to the view's list is what lets Of find it the next time.
        ball.View.Effects = [.. ball.View.Effects, effect];
        return effect;
    }

    static BaseFrostEffect Build<T>(SceneObject root, ABallController ball)
        where T : BaseFrostEffect, new()
    {
        var shell = root.Child("Shell").Add<Image>(image => image.Area = new(ShellSize));
        shell.SortingLayer = SortingLayers.Ball;
        var animator = root.Add<Animator>();
        var effect = root.Add<T>(effect =>
        {
            effect.BallController = ball;
            effect.BallAnimator = animator;
            effect.Shell = shell;
        });

        // Hit names no next state, so the shell stays at size 1 and full alpha, while the other
        // clips return to Idle. A blade's flash starts only from Idle and so can't interrupt the
        // ice or its shattering. Explosion differs from Blasting only by the extra event at 0.1
        // seconds.
        animator
            .State(Idle)
            .State(nameof(BallEffectState.Hit), Clip(shell, sizes: [(0, 1.35f), (0.15f, 1, Ease.OutBack)], alphas: [(0, 0), (0.1f, 1)]))
            .State(
                nameof(BallEffectState.HitBlade),
                Clip(shell, sizes: [(0, 1)], alphas: [(0, 0.8f), (0.25f, 0)]).Event(0.24f, nameof(effect.OnFrostStateFinished)),
                then: Idle
            )
            .State(nameof(BallEffectState.Explosion), Shattering(shell).Event(0.1f, nameof(effect.PlayFrostExplosionBall)), then: Idle)
            .State(nameof(BallEffectState.Blasting), Shattering(shell), then: Idle)
            .OnTrigger(nameof(BallEffectState.HitBlade), to: nameof(BallEffectState.HitBlade), from: Idle);
        // Each event name used in a clip needs its handler here, or the event reaches no method.
        animator.On(nameof(effect.PreActivateFrostBlades), effect.PreActivateFrostBlades);
        animator.On(nameof(effect.ActivateFrostBlades), effect.ActivateFrostBlades);
        animator.On(nameof(effect.PlayFrostExplosionBall), effect.PlayFrostExplosionBall);
        animator.On(nameof(effect.FinishFrost), effect.FinishFrost);
        animator.On(nameof(effect.OnFrostStateFinished), effect.OnFrostStateFinished);
        return effect;
    }

    /// <summary>
    /// The shell shrinks to 0.94, then swells to 1.4 while it fades. The events come at 0.02, 0.06,
    /// 0.2 and 0.25 seconds, so the blades go before the ball is released, and the clean-up comes
    /// last.
    /// </summary>
    static AnimationClip Shattering(Image shell) =>
        Clip(shell, sizes: [(0, 1), (0.05f, 0.94f), (FinishAt, 1.4f, Ease.OutQuad)], alphas: [(0.05f, 1), (FinishAt, 0)])
            .Event(0.02f, nameof(BaseFrostEffect.PreActivateFrostBlades))
            .Event(0.06f, nameof(BaseFrostEffect.ActivateFrostBlades))
            .Event(FinishAt, nameof(BaseFrostEffect.FinishFrost))
            .Event(FinishAt + 0.05f, nameof(BaseFrostEffect.OnFrostStateFinished));

    static AnimationClip Clip(Image shell, Pose[] sizes, Pose[] alphas) =>
        new AnimationClip().Track(size => shell.Transform.LocalScale = new(size), sizes).Track(alpha => shell.Alpha = alpha, alphas);
}
