using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Balls.Looks;
using Tumbrix.Gameplay.Balls.Moving;
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Fx.Hub;

namespace Tumbrix.Gameplay.SpawnObjects.Mergers;

/// <summary>A ball that a merger field holds.</summary>
/// <param name="holderId">The field's key in <see cref="BallModel.DamageMultipliers"/>.</param>
sealed class CaughtBall(BallController ball, int holderId, Bolt? beam)
{
    const float FastestSpin = 1000;

    static readonly FxEnum[] Lights = [.. FxWarmUp.MergerFxIds, .. FxWarmUp.MergerFxIdsLatestTier];

    Tween pull;
    Tween whirl;

    public BallController Ball => ball;

    /// <summary>The model that was caught. The ball's object is pooled, and may have another model by the time of the release.</summary>
    public BallModel Model { get; } = ball.Model;

    public bool IsInPlay => ball.Model == Model && ball.Object.IsActiveInTree && Model.State != BallState.Blasted;

    BallBounceController Bounce => ball.BounceController!;

    public static bool CanHold(BallController ball) =>
        ball is { BounceController.IsEnabled: true, Model: { State: BallState.Appearing or BallState.Normal, IsImmortal: false } model }
        && !model.BallType.IsBoss()
        && model.BallType is not (BallType.Snake or BallType.Block);

    public void Hold(MergerConfig config, Sprite cracked)
    {
        if (config.BallDamageMultiplier > 1 && Model.BallType is BallType.Normal or BallType.Bubble)
            (ball.View as ASpriteBallView)?.MainSprite.Sprite = cracked;
        Bounce.SetVelocityRatioX(0);
        Bounce.SetVelocityRatioY(0);
        Model.DamageMultipliers[holderId] = config.BallDamageMultiplier;
        if (!config.CaBallBeDivided)
            Model.Level = 0;
    }

    public void StretchBeam(Vector2 from) => beam?.Stretch(from, ball.Transform.Position.XY);

    public void PullTo(Vector2 centre, float seconds)
    {
        float sense = Mathf.Sign(Bounce.Spin);
        Tween.KillAll(ball.Transform);
        pull = ball.Transform.MoveTo(new(centre, ball.Transform.Position.Z), seconds);
        whirl = Tween.Value(sense, sense * FastestSpin, seconds, Bounce.SetTorque).Ease(Ease.InCubic);
    }

    /// <summary>
    /// Throws the ball towards the middle of the screen. A burst ball's level is not restored, because the ball could then split.
    /// </summary>
    public void Release(float force)
    {
        pull.Kill();
        whirl.Kill();
        beam?.Object.IsActive = false;
        Model.DamageMultipliers[holderId] = 1;
        if (!IsInPlay)
            return;
        Model.Level = Model.OriginalLevel;
        ball.View.AttachedFx.RemoveFxObjects(Lights);
        (ball.View as ASpriteBallView)?.RestoreDefaultSprite();
        ball.View.Refresh();
        Bounce.ResetVelocityRatio();
        Bounce.AddForce(new Vector2(ball.Transform.Position.X > 0 ? -force : force, 0) - Bounce.Velocity);
        Bounce.SetTorque(Mathf.Sign(Bounce.Spin) * Rng.Range(25, 75));
    }
}
