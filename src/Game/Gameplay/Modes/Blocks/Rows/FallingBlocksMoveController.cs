/*
 * Drives the falling rows through one cycle: shake, fall one step, wait, repeat. OnUpdate
 * refreshes the speed, checks for the ground and, when no animation runs, lets PlayWhatIsDue
 * choose the next one. The animator's completion callbacks carry the cycle on, from a shake to
 * Fall and from there to OnFallen, which starts the wait. Shock waves interrupt the cycle and lift
 * the rows. When the lowest row lands, the state turns to Leaving, all rows drop far down, and the
 * state becomes Idle once no living block is visible. Init must come before play and Dispose after
 * it.
 */
using Tumbrix.Gameplay.Abilities;
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Balls.Moving;
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.PowerUps;

namespace Tumbrix.Gameplay.Modes.Blocks.Rows;

/// <summary>Moves the rows of blocks, which fall step by step.</summary>
sealed class FallingBlocksMoveController : BallMoveController
{
    const float Tolerance = 0.0001f;
    const int LoseSteps = 100;

    [Inject]
    readonly FxManager fxManager = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    [Inject]
    readonly BallSpawnManager ballSpawnManager = null!;

    [Inject]
    readonly BlockRowManager blockRowManager = null!;

    [Inject]
    readonly FallingBlocksCameraController fallingBlocksCameraController = null!;

    [Inject]
    readonly Camera camera = null!;

    readonly HashSet<ShockWaveActivationInfo> processedWaves = [];
    RowsAnimator animator = null!;
    FallingBlocksMoveSpeedController? pace;
    FallingBlocksVisibilityChecker visibility = null!;
    bool isFirstFall;

    // Counts the wait between two falls. Null once the wait is over.
    float? fallTimer;

    public event Action? OnHitGround;
    public event Action? OnAllRowsAppeared;

    enum FallState
    {
        Normal,
        Urgent,
        Lose,
    }

    public FallingBlockMoveState State => pace?.State ?? FallingBlockMoveState.Idle;

    protected override bool IsInPlay => true;

    FallingBlocksMovementConfig Config => RemoteConfigsManager.FallingBlocksMovementConfig;
    IReadOnlyList<BlockRow> Rows => blockRowManager.AllRows;
    bool IsLeaving => State == FallingBlockMoveState.Leaving;

    /// <summary>While the lowest row is above this step, all rows are pulled down, so that the player has something to hit.</summary>
    int HighestStep => Math.Min(RemoteConfigsManager.FallingBlocksConfig.MaxRowsAmount, fallingBlocksCameraController.PortalStep - 1);
    /// <summary>
    /// The subtraction comes before the ??, so no rows gives 0. With a highest step of 6, a lowest
    /// row at step 8 gives 2, and one at step 4 gives -2, which calls for no pull.
    /// </summary>
    int StepsAboveMax => blockRowManager.GetFirstRow()?.Step - HighestStep ?? 0;

    public void Init()
    {
        ResetClock();
        animator = new(Config);
        pace = new(Config);
        visibility = new(blockRowManager, fallingBlocksCameraController, camera);
        fallTimer = null;
        isFirstFall = true;
    }

    public void Dispose()
    {
        PowerUpManager.UnlockPowerUp(PowerUpType.Freeze);
        processedWaves.Clear();
        // This must come before StopAnimations, which completes the running animations and so runs
        // their callbacks. Without a pace the state is Idle, and Fall then refuses to start
        // another fall.
        pace = null;
        animator.StopAnimations();
    }

    public bool AllPartsOffscreen() => visibility.AllPartsOffscreen();

    /// <summary>Each wave pushes the rows only once, however many blocks it meets.</summary>
    public void PushBlocks(ShockWaveActivationInfo wave, float force)
    {
        // A push of 3.6 units gives 3 steps, and one below 0.6 gives none. A wave too weak to move
        // the rows still counts as processed, but one that comes outside the Moving state does
        // not.
        var steps = Mathf.RoundToInt(MathF.Abs(force) * Config.PushForceMultiplier / BlockPlacer.StepHeight);
        if (State != FallingBlockMoveState.Moving || !processedWaves.Add(wave) || steps <= 0)
            return;
        animator.StopAnimations();
        // Completing a fall runs OnFallen, which sets the timer to 0, so it has to be cleared
        // after StopAnimations. With no wait left, the rows come down again as soon as the rise
        // ends.
        fallTimer = null;
        animator.PlayRise(Rows, steps, Config.FallTimeUrgent);
        pace!.SetPushedBack();
    }

    protected override BallFreezeHandler CreateFreezeHandler() =>
        new TimedFreezeHandler(RemoteConfigsManager, PowerUpManager, this, RemoteConfigsManager.FallingBlocksConfig.FreezeDuration);

    protected override void OnUpdate()
    {
        if (State == FallingBlockMoveState.Idle || !ballSpawnManager.IsAllBallsSpawned || !TryGetDeltaTime(out var time) || Rows.Count == 0)
            return;
        pace!.UpdateSpeed(time);
        animator.Speed = pace.Speed;
        // This is checked in the middle of a fall too. The tolerance allows for a row that
        // rounding leaves slightly above 0.
        if (!IsLeaving && Rows[0].CurrentYStep <= Tolerance)
            HitGround();
        if (!animator.IsAnyAnimationActive)
            PlayWhatIsDue();
        // Null plus a number stays null, so a finished wait doesn't start again until OnFallen
        // sets the timer to 0. The wait shrinks as the speed grows: at speed 2 a WaitTime of 1
        // lasts half a second, and a FreezeValue of 0 stops it.
        fallTimer += pace.Speed * time * FreezeValue;
        if (fallTimer > Config.WaitTime)
            fallTimer = null;
        if (IsLeaving && AllPartsOffscreen())
            pace.State = FallingBlockMoveState.Idle;
        visibility.UpdateImmortality();
    }

    void HitGround()
    {
        pace!.State = FallingBlockMoveState.Leaving;
        // Completing the running fall puts every row on a whole step. As nothing is animated after
        // that, PlayWhatIsDue can start the final drop in this same update.
        animator.StopAnimations();
        PowerUpManager.LockPowerUp(PowerUpType.Freeze);
        OnHitGround?.Invoke();
    }

    void PlayWhatIsDue()
    {
        // The order sets the priority. Only the normal fall waits for the timer; the final drop,
        // the first fall and a pull down start at once.
        if (IsLeaving)
            Fall(LoseSteps, FallState.Lose);
        else if (isFirstFall)
            PlayFirstFall();
        else if (StepsAboveMax > 0)
            PullDown(StepsAboveMax);
        else if (fallTimer is null)
            PlayNormalFall();
    }

    void PlayFirstFall()
    {
        // With the lowest row at step 9 and a StartRowsAmount of 4, the rows fall 5 steps. They
        // were created inactive, so they must be activated before the first one can be seen to
        // grow.
        var steps = Rows[0].Step - RemoteConfigsManager.FallingBlocksConfig.StartRowsAmount;
        blockRowManager.SetActive(true);
        Introduce(Rows[0], () => Fall(steps, FallState.Normal));
    }

    void PlayNormalFall()
    {
        // From step 1 the coming fall ends on the ground, so all blocks that can be hit shake as a
        // warning, not just those at the portal.
        var isLast = Rows[0].Step == 1;
        var shaken = isLast ? Rows.SelectMany(row => row.Blocks).Where(block => !block.Model.IsImmortal) : BlocksAtPortal();
        animator.PlayShake(shaken, isLast ? Config.ShakeTimeLose : Config.ShakeTime, StepDown);
    }

    void StepDown()
    {
        // Rows are sorted from the lowest, so this finds the next row to leave the portal. It
        // grows while it falls. A row that was pushed back up into the portal has IsScaled set and
        // doesn't grow again.
        if (Rows.FirstOrDefault(row => row.Step >= fallingBlocksCameraController.PortalStep) is { IsScaled: false } next)
            Introduce(next, onComplete: null);
        Fall(1, FallState.Normal);
    }

    void PullDown(int steps)
    {
        fallTimer = null;
        animator.PlayShake(BlocksAtPortal(), Config.ShakeTimeUrgent, () => Fall(steps, FallState.Urgent));
    }

    /// <summary>The blocks of the highest row below the portal, and the tall blocks that begin one row lower.</summary>
    IEnumerable<ABallController> BlocksAtPortal()
    {
        // Rows[0] serves when every row is still at the portal's step or above. The row below is
        // looked up by its id, as it may have been removed with its last block.
        var top = Rows.LastOrDefault(row => row.Step < fallingBlocksCameraController.PortalStep) ?? Rows[0];
        var below = Rows.FirstOrDefault(row => row.RowId == top.RowId - 1)?.Blocks ?? [];
        return top.Blocks.Concat(below.Where(block => BlockPlacer.SizeOf(block.Model.BallId).Height > 1));
    }

    void Introduce(BlockRow row, Action? onComplete)
    {
        row.IsScaled = true;
        foreach (var block in row.Blocks)
            fxManager.PopBlockAppearanceFx(block.Model.BallType, block.Model.BallId, block.View);
        animator.PlayScale(row, onComplete);
    }

    void Fall(int steps, FallState state)
    {
        if (State == FallingBlockMoveState.Idle)
            return;
        var (seconds, spacing) = state switch
        {
            FallState.Normal => (Config.FallTime, Config.SpeedupCurve),
            FallState.Urgent => (Config.FallTimeUrgent, Config.LeavingCurve),
            _ => (Config.FallTimeLose, Config.LeavingCurve),
        };
        audioManager.PlaySound("BlocksStep");
        animator.PlayFall(Rows, steps, seconds, spacing, OnFallen);
    }

    /// <summary>
    /// Runs when a fall ends by itself and also when one is cut short, because the animator
    /// completes what it stops. OnAllRowsAppeared is raised after every fall that leaves no living
    /// block above the mortal zone, so listeners can get it more than once.
    /// </summary>
    void OnFallen()
    {
        if (!visibility.HasBallsAboveMortalZone())
            OnAllRowsAppeared?.Invoke();
        isFirstFall = false;
        fallTimer = 0;
    }
}
