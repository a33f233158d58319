/*
 * Redraws the head in late update from the parts and path that SnakeMoveController holds.
 * OnLateUpdate turns the head, stretches the skin back to the last part, and then blinks, flicks
 * the tongue and fades. SetSemiTransparent only resets sinceHit, which Fade turns into
 * transparency over the next frames.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Balls.Looks;

namespace Tumbrix.Gameplay.Modes.Snake.Looks;

/// <summary>Animates the snake's head, and the skin that connects the snake's parts.</summary>
sealed class SnakeBallView : ASpriteBallView
{
    const float SeeThrough = 0.3f;
    const float BlinkEvery = 2.7f;
    const float BlinkSeconds = 0.14f;
    const float FlickEvery = 1.3f;
    const float FlickSeconds = 0.5f;

    /// <summary>How far the head looks back and ahead along the path, so that it turns smoothly.</summary>
    const float Glance = 0.5f;

    [Given]
    public Image Lids = null!;

    [Given]
    public Image Tongue = null!;

    [Given]
    public SnakeSkin Skin = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    /// <summary>
    /// Seconds since a shot last touched the head; infinity makes Fade clamp to fully opaque.
    /// </summary>
    float sinceHit;

    public override (int Min, int Max) MinMaxSortingOrders => (Tongue.Order, Lids.Order);

    SnakeMoveController Chain => field ??= Object.Get<SnakeMoveController>()!;

    public override void Init(BallModel model, int sortingOrder)
    {
        base.Init(model, sortingOrder);
        sinceHit = float.PositiveInfinity;
    }

    public void Wear(SnakeBreed breed)
    {
        MainSprite.Sprite = breed.Head;
        Lids.Sprite = breed.Lids;
        Skin.Wear(breed);
    }

    /// <summary>Makes the head see-through for a moment, to show that shots don't hurt it.</summary>
    public void SetSemiTransparent() => sinceHit = 0;

    protected override void OnLateUpdate()
    {
        if (Chain is not { Parts: [var head, ..], Spline: { } path })
            return;
        Transform.Angle = (path.At(head.Position + Glance) - path.At(head.Position - Glance)).Angle;
        Skin.Stretch(path, head.Position, Chain.Parts[^1].Position);
        Lids.IsEnabled = Time.Now % BlinkEvery < BlinkSeconds;
        Flick(isEager: Chain.State == SnakeMoveState.Comeback);
        Fade();
    }

    void Flick(bool isEager)
    {
        // Normally share runs from 0 to 2.6 in 1.3 seconds, and the tongue stays drawn in once it
        // passes 1. An eager snake repeats every 0.5 seconds, so it flicks without a pause.
        var share = (float)(Time.Now % (isEager ? FlickSeconds : FlickEvery)) / FlickSeconds;
        Tongue.Transform.LocalScale = new(MathF.Sin(MathF.PI * Math.Min(share, 1)), 1, 1);
        Tongue.Transform.LocalAngle = 14 * MathF.Sin(share * 20);
    }

    void Fade()
    {
        var config = remoteConfigsManager.SnakeConfig;
        sinceHit += Time.Delta;
        // With a delay of 0.5 and a duration of 1, one second after a hit gives 0.5, so the alpha
        // is 0.65. The lower bound prevents a division by a zero duration.
        var back = Mathf.Clamp01((sinceHit - config.HeadFadeDelay) / Math.Max(config.HeadFadeDuration, Time.FrameSeconds));
        MainSprite.Alpha = Lids.Alpha = Tongue.Alpha = Mathf.Lerp(SeeThrough, 1, back);
    }
}
