/*
 * Runs a merger field as a small state machine. Begin opens the catch, OnTouchEnter adds touched
 * balls to caughtBalls, and the CatchAndMerge routine pulls them in and fuses them. The normal
 * path and Cancel meet in End, which sets the outcome, drops the subscriptions, stops the sound
 * and releases the balls. Signals can cut the run short: a burst ball leaves the list, and a game
 * state other than playing, paused or second chance cancels the field.
 */
using Tumbrix.Gameplay.Balls;

namespace Tumbrix.Gameplay.SpawnObjects.Mergers;

/// <summary>Runs one merger field, from the catch to the merge. It hurts only the balls that it holds.</summary>
public sealed class MergerProjectile : BaseProjectile
{
    const float AttackSoundDelay = 0.1f;
    const float BeamWidth = 0.8f;

    /// <summary>The picture of the field while it catches balls.</summary>
    [Given]
    public SceneObject CatchView = null!;

    [Given]
    public Sprite[] BallCrackedSprites = null!;

    /// <summary>The beams to the caught balls. When all are in use, further balls are held without a beam.</summary>
    [Given]
    public Bolt[] Segments = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    [Inject]
    readonly BallSpawnManager ballSpawnManager = null!;

    readonly List<CaughtBall> caughtBalls = [];
    readonly Subscriptions subscriptions = new();
    MergerConfig config = new();
    Routine? process;
    Tween attackSound;
    int caughtSoundId = AudioManager.NoSound;

    /// <summary>
    /// Starts as Failed, so that Cancel has no effect before the first Begin.
    /// </summary>
    internal MergeState State { get; private set; } = MergeState.Failed;
    public ProjectileViewType ViewType { get; private set; } = ProjectileViewType.Default;
    public bool CanCatch => State == MergeState.Catching;

    /// <summary>
    /// Double damage is tested first, so it decides the colour when both flags are set.
    /// </summary>
    Color BeamColor =>
        Color.Hex(
            ViewType.HasFlag(ProjectileViewType.DoubleDamage) ? 0xFF5A1F
            : ViewType.HasFlag(ProjectileViewType.LatestTier) ? 0xFFC81E
            : 0xA864FF
        );

    /// <summary>
    /// Sets the row and look before any ball can be caught, because OnTouchEnter reads both. The
    /// last argument of Init is the push force: the field doesn't push balls.
    /// </summary>
    internal void Begin(MergerConfig row, float damage, ProjectileViewType viewType)
    {
        config = row;
        ViewType = viewType;
        State = MergeState.Catching;
        Init(damage, DamageFrequency.StayDamagePerSecond, 0);
        SetDamageCooldown(row.DamageCooldown);
        ((CircleCollider)Collider2D).Radius = row.CatchRadius;
        CatchView.Scaled(2 * row.CatchRadius).IsActive = true;
        subscriptions.Add(signalHub.Get<BallDestroyedSignal>(), OnBallDestroyed);
        subscriptions.Add(signalHub.Get<GameStateChangedSignal>(), OnGameStateChanged);
        process = Start(CatchAndMerge());
    }

    /// <summary>Releases the balls without merging them. Has no effect once the field has ended.</summary>
    internal void Cancel()
    {
        if (State is MergeState.Finished or MergeState.Failed)
            return;
        Stop(process);
        // A sound still waiting from an earlier run is dropped before End, which may schedule a
        // new one.
        attackSound.Kill();
        End(MergeState.Failed, caughtBalls.Count);
    }

    /// <summary>
    /// The order of the tests counts: TryBeginPass isn't called at zero damage, but it is called
    /// for balls that the field doesn't hold.
    /// </summary>
    public override bool CanDamage(ABallController ball) => DamageValue > 0 && TryBeginPass() && IndexOf(ball.Model) >= 0;

    protected override void OnTouchEnter(Collider other)
    {
        if (!CanCatch || other.Object.Get<BallController>() is not { } ball || !CaughtBall.CanHold(ball) || IndexOf(ball.Model) >= 0)
            return;
        if (ball.Model.State == BallState.Appearing)
        {
            // A ball that is still appearing has to finish that before it is held.
            ballSpawnManager.ForceFinishAppearing(ball.Model);
            ball.Model.IsMovingOffScreen = true;
        }
        // An inactive beam is a free one. If none is left, beam is null and the three settings
        // below are skipped.
        var beam = Array.Find(Segments, segment => !segment.Object.IsActive);
        beam?.Object.IsActive = true;
        beam?.Glow.Color = BeamColor;
        beam?.Width = BeamWidth;
        caughtBalls.Add(new(ball, Object.Id, beam));
        caughtBalls[^1].Hold(config, BallCrackedSprites[Rng.Look.Range(0, BallCrackedSprites.Length)]);
    }

    protected override void OnLateUpdate()
    {
        foreach (var caught in caughtBalls)
            caught.StretchBeam(Transform.Position.XY);
    }

    /// <summary>
    /// With the default row, the catch lasts one second and the pull another. The balls are fused
    /// after that.
    /// </summary>
    IEnumerator<Wait> CatchAndMerge()
    {
        yield return Wait.Seconds(config.CatchDuration);
        State = MergeState.Started;
        CatchView.IsActive = false;
        if (caughtBalls.Count == 0)
        {
            Cancel();
            yield break;
        }
        caughtSoundId = audioManager.PlaySound("DroneMergerCaught", looped: true);
        // No signal comes for a state that is already set, so the current one is applied by hand
        // to the new sound. If this cancels the field, the list is empty and the loop below does
        // nothing.
        OnGameStateChanged(GameState.None, gameStateManager.ActiveState);
        // The balls head for the field's position at this moment, while OnLateUpdate keeps the
        // beams on its current one.
        foreach (var caught in caughtBalls)
            caught.PullTo(Transform.Position.XY, config.MoveDuration);
        yield return Wait.Seconds(config.MoveDuration);
        int count = caughtBalls.Count;
        // OnBallDestroyed must not handle the balls that the fusion itself destroys.
        subscriptions.Clear();
        // Balls that are no longer in play are left out of the fusion, though they are included in
        // count.
        BallFusion.Fuse([.. caughtBalls.Where(caught => caught.IsInPlay).Select(caught => caught.Ball)]);
        End(MergeState.Finished, count);
    }

    /// <summary>
    /// Takes the number of balls as an argument, because the list is empty by the time it is
    /// compared. One ball gives no attack sound, two do.
    /// </summary>
    void End(MergeState outcome, int ballsCount)
    {
        State = outcome;
        subscriptions.Clear();
        audioManager.StopSound(caughtSoundId);
        CatchView.IsActive = false;
        // Runs backwards, because Release removes the entry and shifts those after it.
        for (int i = caughtBalls.Count - 1; i >= 0; i--)
            Release(i);
        if (ballsCount > 1)
            attackSound = Tween.After(AttackSoundDelay, PlayAttackSound).OnRealTime();
    }

    void Release(int index)
    {
        caughtBalls[index].Release(remoteConfigsManager.BallCoreConfig.InitialBallForce);
        caughtBalls.RemoveAt(index);
    }

    void PlayAttackSound()
    {
        // Checked when the delay is over, since the game may have ended in the meantime.
        if (gameStateManager.ActiveState is not (GameState.GameOver or GameState.LevelComplete))
            audioManager.PlaySound("DroneMergerAttack");
    }

    /// <summary>
    /// Returns -1 if the field doesn't hold the ball.
    /// </summary>
    int IndexOf(BallModel model)
    {
        for (int i = 0; i < caughtBalls.Count; i++)
        {
            if (caughtBalls[i].Model == model)
                return i;
        }
        return -1;
    }

    // When any ball bursts, the field ends if it holds no other balls.
    void OnBallDestroyed(BallDestroyedInfo info)
    {
        if (IndexOf(info.BallController.Model) is >= 0 and var index)
            Release(index);
        if (caughtBalls.Count == 0)
            Cancel();
    }

    void OnGameStateChanged(GameState previous, GameState next)
    {
        if (next == GameState.Playing)
            audioManager.ResumeSound(caughtSoundId);
        else if (next is GameState.Paused or GameState.SecondChance)
            audioManager.PauseSound(caughtSoundId);
        else
            Cancel();
    }
}

/// <summary>
/// A run goes from Catching to Started to Finished, or to Failed from either of the first two. Only
/// Begin leaves an ended state.
/// </summary>
public enum MergeState
{
    Catching = 0,
    Started = 1,
    Finished = 2,
    Failed = 3,
}
