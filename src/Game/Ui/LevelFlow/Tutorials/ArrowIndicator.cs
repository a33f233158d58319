using Tumbrix.Gameplay.Balls;

namespace Tumbrix.Ui.LevelFlow.Tutorials;

/// <summary>A bouncing arrow that follows a ball and points at it.</summary>
sealed class ArrowIndicator : Component
{
    const float AppearDuration = 0.5f;
    const float BounceDistance = 0.5f;
    const float BounceDuration = 1;
    const float BounceSwell = 0.25f;

    /// <summary>The arrow bounces at about this distance from the middle of its ball.</summary>
    const float Reach = 1.25f;

    /// <summary>The arrow covers a ball if their middles are closer than this.</summary>
    const float Room = 0.85f;
    static readonly Vector2 offset = new(0, 1);

    [Given]
    public Transform Arrow = null!;

    [Inject]
    readonly BallSpawnManager ballSpawnManager = null!;

    Tween motion;
    float side;

    public Transform? Collectible { get; private set; }

    public void PointAt(Transform ball)
    {
        Collectible = ball;
        Appear(FreeSide());
    }

    protected override void OnLateUpdate()
    {
        if (Collectible is null)
            return;
        if (!IsFree(side) && FreeSide() is var better && better != side)
            Appear(better);
        Follow();
    }

    protected override void OnDisable()
    {
        motion.Kill();
        Collectible = null;
    }

    void Appear(float at)
    {
        side = at;
        Follow();
        Arrow.LocalPosition = Vector3.Zero;
        motion.Kill();
        motion = Arrow.ScaleTo(1, AppearDuration).From(0).Ease(Ease.OutBack).OnComplete(Bounce);
    }

    void Follow()
    {
        Transform.Position = Collectible!.Position + offset.Rotated(side).XYZ;
        Transform.LocalAngle = side;
    }

    /// <summary>Finds a side of the ball where the arrow covers no other ball. If there is none, the arrow is above the ball.</summary>
    float FreeSide()
    {
        float inwards = Collectible!.Position.X > 0 ? 90 : -90;
        return new[] { 0, 180, inwards, -inwards }.FirstOrDefault(IsFree);
    }

    bool IsFree(float angle)
    {
        var place = Collectible!.Position + (offset * Reach).Rotated(angle).XYZ;
        return ballSpawnManager.Balls.All(ball => ball.Transform == Collectible || Vector3.Distance(ball.Transform.Position, place) > Room);
    }

    // The random pause keeps several arrows from bouncing in step.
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
