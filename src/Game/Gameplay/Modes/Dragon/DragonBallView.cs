using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Balls.Looks;

namespace Tumbrix.Gameplay.Modes.Dragon;

/// <summary>The look of a dragon. Its colour depends on its hit points, and their number is written on its belly.</summary>
public sealed class DragonBallView : ABallView
{
    internal const string ShotPreparing = nameof(ShotPreparing);
    internal const string Shot = nameof(Shot);

    const float TurnSeconds = 0.16f;

    /// <summary>Larger than any ball's sorting order, so that dragons are drawn behind all other balls.</summary>
    const int Depth = 100_000;

    /// <summary>The room that a number needs, in world units.</summary>
    static readonly Vector2 NumberSize = new(1.6f, 0.8f);

    /// <summary>How far a number can move up or down and still be on the belly.</summary>
    const float Leeway = 0.45f;
    const float NudgesPerSecond = 6;

    [Given]
    public Animator BallAnimator = null!;

    [Given]
    public HitPulse Pulse = null!;

    /// <summary>The dragon's pictures, drawn facing right.</summary>
    [Given]
    public Transform Figure = null!;

    /// <summary>The glowing ball that grows in the dragon's mouth before an attack.</summary>
    [Given]
    public Transform Ember = null!;

    [Given]
    public Text Label = null!;

    [Given]
    public SortGroup SortingDepth = null!;

    [Inject]
    readonly BallSpawnManager ballSpawnManager = null!;

    float? facing;

    public override Color Color => Pulse.Tint ?? Color.White;

    /// <summary>The collider covers only the belly; the head reaches about twice as far from the middle.</summary>
    public override Rect Outline => Collider.Bounds.Grown(GetScaledRadius());
    public override (int Min, int Max) MinMaxSortingOrders => (SortingDepth.Order, Label.Order);

    public override void Init(BallModel model, int sortingOrder)
    {
        base.Init(model, sortingOrder);
        SortingDepth.Order = sortingOrder - 2 * Depth;
        Label.Order = sortingOrder - Depth;
        facing = null;
        Refresh();
    }

    public override void Refresh()
    {
        Label.StopBlinking();
        Label.Color = Color.White;
        Label.ShowValue(Model.Value);
        Pulse.Tint = ValueColor;
    }

    public override void ShakeOnHit(bool isCriticalDamage) => Pulse.Play(isCriticalDamage);

    public override void AnimateCannonHit() => Label.BlinkRed(0.3f);

    // Moves the number up or down, so that the numbers of crossing dragons don't overlap.
    protected override void OnLateUpdate()
    {
        float push = 0;
        foreach (var ball in ballSpawnManager.Balls)
            if (ball.View is DragonBallView other && other != this)
                push += PushFrom(other);
        float place = Mathf.Lerp(Label.Transform.LocalPosition.Y, Math.Clamp(push, -Leeway, Leeway), NudgesPerSecond * Time.Delta);
        Label.Transform.LocalPosition = new(0, place, 0);
    }

    internal void SetPreAttack(bool isOn) => BallAnimator.Set(ShotPreparing, isOn);

    internal void SetAnimatorSpeed(float speed) => BallAnimator.Speed = speed;

    internal void AnimateShot() => BallAnimator.Play(Shot);

    /// <summary>Turns the dragon towards the right, or towards the left if the direction is negative.</summary>
    internal void Face(float direction)
    {
        var wanted = Mathf.Sign(direction);
        facing = Mathf.MoveTowards(facing ?? wanted, wanted, 2 * Time.Delta / TurnSeconds);
        // The figure gets narrower while it turns, but it never vanishes. Otherwise, the number would hang in the air.
        Figure.LocalScale = new(Mathf.Sign(facing.Value) * Mathf.Lerp(0.6f, 1, MathF.Abs(facing.Value)), 1, 1);
    }

    float PushFrom(DragonBallView other)
    {
        var way = Transform.Position.XY - other.Transform.Position.XY;
        float missing = NumberSize.Y - MathF.Abs(way.Y);
        if (MathF.Abs(way.X) > NumberSize.X || missing <= 0)
            return 0;
        return (way.Y == 0 ? Label.Order > other.Label.Order : way.Y > 0) ? missing / 2 : -missing / 2;
    }
}
