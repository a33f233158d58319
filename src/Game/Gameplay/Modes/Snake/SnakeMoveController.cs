/*
 * Moves one distance, headPosition, along the path, and places each part at its own offset from
 * it. OnUpdate sets the speed, advances, checks for an escape, places the parts and then changes
 * the state. The states run from Moving through Comeback to Leaving and end in Idle, though a head
 * that leaves the view skips Comeback. Losing or pushing parts changes only offsets, never
 * headPosition.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Balls.Moving;
using Tumbrix.Gameplay.Fx;
using Path = Tumbrix.Engine.Animation.Path;

namespace Tumbrix.Gameplay.Modes.Snake;

/// <summary>Moves all parts of the snake along the path.</summary>
sealed class SnakeMoveController : BallBounceController
{
    const float SnakePartMoveDuration = 0.2f;

    /// <summary>For each size of a part, the distance from the part's rim to the middle of the next part.</summary>
    public float[] BallDistanceOffsets = [0.55f, 0.83f, 1.25f, 1.67f];
    public float HeadDistanceOffset = 1.6f;

    [Inject]
    readonly FxManager fxManager = null!;

    readonly List<SnakePart> parts = [];
    Curve? comebackCurve;
    float headPosition;
    float speed;
    /// <summary>
    /// Seconds since the last Enter; the speed curves are read at this time.
    /// </summary>
    float stateTime;

    public event Action? OnHeadComebackStarted;
    public event Action? OnHeadHitGround;

    /// <summary>The parts of the snake, the head first.</summary>
    public IReadOnlyList<SnakePart> Parts => parts;
    public SnakeMoveState State { get; private set; }
    public Path? Spline { get; set; }

    SnakeConfig Config => RemoteConfigsManager.SnakeConfig;

    /// <summary>
    /// Clears Spline, so the path has to be assigned after this call.
    /// </summary>
    public override void Init(BallModel model)
    {
        base.Init(model);
        parts.Clear();
        Spline = null;
        headPosition = 0;
        speed = Config.MaxSpeed;
        Enter(SnakeMoveState.Moving);
    }

    public void AddSnakePart(SnakePart part)
    {
        // The head gets 0 and the second part -1.6. If that part has a radius of 0.4 and level 0,
        // the third gets -1.6 - 0.95 = -2.55. Target offsets are used so that a slide in progress
        // doesn't spoil the spacing.
        part.Init(parts is [.., var last] ? last.TargetPositionOffset - (parts.Count == 1 ? HeadDistanceOffset : RoomOf(last)) : 0);
        parts.Add(part);
    }

    /// <summary>Removes a part. The snake closes the gap unless it is leaving. Returns false if the ball is not in the snake.</summary>
    public bool RemoveSnakePart(ABallController ball)
    {
        var index = parts.FindIndex(part => part.BallController == ball);
        if (index < 0)
            return false;
        if (State != SnakeMoveState.Leaving)
            AdjustPositionOffsets(index, RoomOf(parts[index]));
        parts.RemoveAt(index);
        return true;
    }

    /// <summary>
    /// Passing the count as the index makes the whole snake slide back.
    /// </summary>
    public void PushSnake(float force) => AdjustPositionOffsets(parts.Count, Config.PushForceMultiplier * force);

    public int GetVisibleBallsCount()
    {
        var count = 0;
        foreach (var part in parts)
            count += part.IsVisible ? 1 : 0;
        return count;
    }

    /// <summary>
    /// Parts with a value below 1 are ignored, and an empty snake counts as off the screen.
    /// </summary>
    public bool AllPartsOffscreen() => !parts.Exists(part => part is { IsVisible: true, BallController.Model.Value: >= 1 });

    public void Dispose() => parts.Clear();

    protected override BallFreezeHandler CreateFreezeHandler() =>
        new TimedFreezeHandler(RemoteConfigsManager, PowerUpManager, this, Config.FreezeDuration);

    protected override void OnUpdate()
    {
        if (!TryGetDeltaTime(out var time) || parts.Count == 0 || State == SnakeMoveState.Idle)
            return;
        speed = NextSpeed();
        headPosition += speed * time * (Config.SpeedupCurve?.At(stateTime) ?? 1);
        stateTime += time;
        // Excluding Leaving keeps the escape from being reported again in later frames.
        if (State != SnakeMoveState.Leaving && parts[0] is { IsUnderWay: true, IsVisible: false, HasBeenVisible: true })
            Escape();
        PlaceParts();
        UpdateState();
    }

    float RoomOf(SnakePart part) =>
        part.BallController.View.GetScaledRadius() + BallDistanceOffsets.ElementAtOrLast(part.BallController.Model.OriginalLevel);

    void AdjustPositionOffsets(int removedIndex, float gapSize)
    {
        for (var i = 0; i < removedIndex; i++)
            parts[i].SlideBack(gapSize, SnakePartMoveDuration);
    }

    float NextSpeed()
    {
        if (State == SnakeMoveState.Comeback)
            return comebackCurve?.At(stateTime) ?? speed;
        // Applied once per update, not scaled by time. The smaller of the two counts lets a short
        // snake brake when all its parts are visible.
        var change =
            State == SnakeMoveState.Leaving ? Config.LeavingAcceleration * (Config.LeavingCurve?.At(stateTime) ?? 1)
            : GetVisibleBallsCount() < Math.Min(parts.Count, Config.MinBallsOnScreen) ? Config.Acceleration
            : -Config.Deceleration;
        return Mathf.Clamp(speed + change, Config.MinSpeed, Config.MaxSpeed);
    }

    void PlaceParts()
    {
        foreach (var part in parts)
        {
            // Body parts can be hurt only while visible; the head's immortality is managed
            // elsewhere.
            if (part != parts[0])
                part.BallController.Model.IsImmortal = !part.IsVisible;
            part.Follow(headPosition);
            if (part.WasHitGround || !part.HasSunkTo(0))
                continue;
            part.WasHitGround = true;
            fxManager.GetSnakeBallGroundExplosion(Vector3.Zero);
        }
    }

    void UpdateState()
    {
        // At most one change happens per update, and Idle then stops OnUpdate.
        if (State == SnakeMoveState.Leaving && AllPartsOffscreen())
            Enter(SnakeMoveState.Idle);
        else if (State == SnakeMoveState.Moving && parts[0].HasSunkTo(Config.ComebackHeight))
            BeginComeback();
        else if (State == SnakeMoveState.Comeback && parts[0].HasSunkTo(0))
        {
            fxManager.GetSnakeGroundExplosion(Vector3.Zero);
            Escape();
        }
    }

    /// <summary>Starts the final approach. Its speed curve begins at the current speed.</summary>
    void BeginComeback()
    {
        // Only the first key's value is replaced. Without keys the curve is null, and NextSpeed
        // keeps the current speed.
        comebackCurve = Config.ComebackCurve?.Keys is [var first, .. var rest] ? new([first with { Value = speed }, .. rest]) : null;
        Enter(SnakeMoveState.Comeback);
        OnHeadComebackStarted?.Invoke();
    }

    void Escape()
    {
        // The state changes before the event, so listeners already see Leaving.
        Enter(SnakeMoveState.Leaving);
        OnHeadHitGround?.Invoke();
    }

    void Enter(SnakeMoveState state)
    {
        State = state;
        stateTime = 0;
    }
}

enum SnakeMoveState
{
    Idle = 0,
    Moving = 1,

    /// <summary>The final approach to the ground.</summary>
    Comeback = 2,
    Leaving = 3,
}
