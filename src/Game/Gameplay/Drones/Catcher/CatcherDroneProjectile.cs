/*
 * Holds small balls in a net and damages them until they die or the net closes. Open sets the
 * radius and limit and starts listening for destroyed balls. OnDamage then searches the circle
 * around the net and passes each suitable ball to Hold, OnUpdate hurts the held ones, and
 * OnLateUpdate moves them to their places. All of these share the caughtBalls list, and LetGo
 * undoes what Hold did, whether the cause is Close or a destroyed ball.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Gameplay.Drones.Catcher;

/// <summary>The catcher's net. When any ball touches the net, nearby balls of the smallest size are caught and hurt.</summary>
public sealed class CatcherDroneProjectile : BaseProjectile
{
    const int MaxBallsCount = 32;
    const float PullSeconds = 0.2f;

    /// <summary>The places in the net, each for one ball.</summary>
    [Given]
    public Transform[] CatchPositions = null!;

    [Given]
    public Image Net = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    /// <summary>
    /// Reused by each search, so one search handles at most 32 hits.
    /// </summary>
    readonly Hit[] results = new Hit[MaxBallsCount];
    readonly List<Catch> caughtBalls = [];
    float catchRadius;
    int maxBallsCount;

    internal event Action<ABallController>? OnBallCaught;
    internal event Action<ABallController>? OnBallReleased;
    internal event Action<int>? OnCaughtBallsCountChanged;

    public int CaughtCount => caughtBalls.Count;

    internal void Open(float radius, int mostBalls)
    {
        catchRadius = radius;
        maxBallsCount = mostBalls;
        // Hold takes the first free place, so shuffling here varies which places fill first.
        CatchPositions.Shuffle();
        signalHub.Get<DestroyBallSignal>().AddListener(OnBallDestroyed);
    }

    /// <summary>Lets every ball go, and catches no more.</summary>
    internal void Close()
    {
        // With a limit of zero the count check in OnDamage fails, so a later touch catches
        // nothing.
        maxBallsCount = 0;
        signalHub.Get<DestroyBallSignal>().RemoveListener(OnBallDestroyed);
        for (int i = caughtBalls.Count - 1; i >= 0; i--)
            LetGo(i);
    }

    /// <summary>
    /// Touching the net does no damage by itself; held balls are hurt from OnUpdate instead.
    /// </summary>
    public override bool CanDamage(ABallController ball) => false;

    public override void SetDoubleDamageView(bool active) => Net.Color = active ? Color.Hex(0xFF9060) : Color.White;

    public override void OnDamage(long amount)
    {
        var centre = Transform.Position.XY;
        foreach (var hit in results.AsSpan(0, Physics.Circle(centre, catchRadius, Layers.BallMask, results)))
        {
            if (caughtBalls.Count < maxBallsCount && hit.Collider.Object.Get<ABallController>() is { } ball && CanCatch(ball, centre))
                Hold(ball);
        }
        base.OnDamage(amount);
    }

    protected override void OnUpdate()
    {
        // The order matters: TryBeginPass is only asked while balls are held and the game is
        // playing. The cast drops fractions, so a Damage of 0.9 becomes 0 and hurts nothing.
        if (
            caughtBalls.Count == 0
            || gameStateManager.ActiveState != GameState.Playing
            || !TryBeginPass()
            || (long)Damage is not (>= 1 and var damage)
        )
            return;
        // Runs backwards because a killed ball can leave the list through OnBallDestroyed during
        // the call.
        for (int i = caughtBalls.Count - 1; i >= 0; i--)
            caughtBalls[i].Ball.HitController.DamageBall(DamageSource.Projectile, caughtBalls[i].Ball.Transform.Position, damage);
    }

    // The net moves the balls without becoming their parent. Otherwise, the balls would disappear together with the drone.
    protected override void OnLateUpdate()
    {
        foreach (var (ball, place, from, since) in caughtBalls)
        {
            // After 0.1 of the 0.2 seconds, the eased value is 0.75, so a quarter of the starting
            // offset remains.
            float pulled = Ease.OutQuad.At(Mathf.Clamp01((float)(Time.Now - since) / PullSeconds));
            ball.Transform.Position = new(place.Position.XY + from * (1 - pulled), ball.Transform.Position.Z);
        }
    }

    bool CanCatch(ABallController ball, Vector2 centre) =>
        ball.Model is { BallType: BallType.Normal or BallType.Bubble, OriginalLevel: 0, State: BallState.Normal }
        && ball.MoveController.IsEnabled
        && Vector2.Distance(ball.Transform.Position.XY, centre) <= catchRadius
        && !caughtBalls.Exists(caught => caught.Ball == ball);

    void Hold(ABallController ball)
    {
        var place = Array.Find(CatchPositions, place => !caughtBalls.Exists(caught => caught.Place == place));
        if (place is null)
            Log.Error("Something went wrong! Cannot find free parent!");
        place ??= Transform;
        // The entry is added before the events, so handlers already see the new CaughtCount.
        caughtBalls.Add(new(ball, place, (ball.Transform.Position - place.Position).XY, Time.Now));
        ball.HitController.SetCaughtState(true);
        Physics.Ignore(Collider2D, ball.View.Collider);
        OnBallCaught?.Invoke(ball);
        OnCaughtBallsCountChanged?.Invoke(caughtBalls.Count);
    }

    void LetGo(int index)
    {
        var ball = caughtBalls[index].Ball;
        // Removed first, so handlers see the lower count and the ball no longer counts as caught.
        caughtBalls.RemoveAt(index);
        ball.HitController.SetCaughtState(false);
        Physics.Ignore(Collider2D, ball.View.Collider, on: false);
        OnBallReleased?.Invoke(ball);
        OnCaughtBallsCountChanged?.Invoke(caughtBalls.Count);
    }

    void OnBallDestroyed(DamageSource source, ABallController ball)
    {
        if (caughtBalls.FindIndex(caught => caught.Ball == ball) is >= 0 and var index)
            LetGo(index);
    }

    /// <param name="From">Where the ball was when it was caught, as seen from its place in the net.</param>
    readonly record struct Catch(ABallController Ball, Transform Place, Vector2 From, double Since);
}
