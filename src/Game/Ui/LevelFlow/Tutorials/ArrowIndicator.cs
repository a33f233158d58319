namespace Tumbrix.Ui.LevelFlow.Tutorials;

/// <summary>An arrow that bounces above a ball and follows it.</summary>
sealed class ArrowIndicator : Component
{
    const float AppearDuration = 0.5f;
    const float BounceDistance = 0.5f;
    const float BounceDuration = 1;
    const float BounceSwell = 0.25f;
    static readonly Vector3 offset = new(0, 1, 0);

    [Given]
    public Transform Arrow = null!;

    Tween motion;

    public Transform? Collectible { get; private set; }

    public void PointAt(Transform ball)
    {
        Collectible = ball;
        Transform.Position = ball.Position + offset;
        Arrow.LocalPosition = Vector3.Zero;
        motion.Kill();
        motion = Arrow.ScaleTo(1, AppearDuration).From(0).Ease(Ease.OutBack).OnComplete(Bounce);
    }

    protected override void OnLateUpdate()
    {
        if (Collectible is not null)
            Transform.Position = Collectible.Position + offset;
    }

    protected override void OnDisable()
    {
        motion.Kill();
        Collectible = null;
    }

    // The pause keeps several arrows out of step.
    void Bounce() =>
        motion = Tween
            .Sequence()
            .AppendInterval(Rng.Look.Unit())
            .Append(Arrow.MoveLocalYTo(BounceDistance, BounceDuration).Ease(Ease.InOutSine))
            .Append(Arrow.MoveLocalYTo(0, BounceDuration).Ease(Ease.InOutSine))
            .Join(Arrow.PunchScale(new(BounceSwell), BounceDuration, vibrato: 2))
            .Loops(Tween.Forever)
            .TiedTo(Object);
}
