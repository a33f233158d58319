/*
 * Holds the rows' state and the speed that scales both their animations and the wait between
 * falls. The owner calls UpdateSpeed once per update with the time passed. While the rows are
 * Moving, the speed grows along a curve and stays between the configured limits; a push replaces
 * that growth with Recover until it is over.
 */
namespace Tumbrix.Gameplay.Modes.Blocks.Rows;

/// <summary>The speed of the rows, which grows as the level goes on.</summary>
sealed class FallingBlocksMoveSpeedController(FallingBlocksMovementConfig config)
{
    const float PushBackDuration = 0.2f;

    float stateTime;
    float? pushBackTimer;

    public float Speed { get; private set; }

    public FallingBlockMoveState State
    {
        get;
        set
        {
            field = value;
            // The curves are read by the time spent in the current state, so each assignment
            // starts them from 0 again.
            stateTime = 0;
        }
    } = FallingBlockMoveState.Moving;

    public void SetPushedBack() => pushBackTimer = 0;

    public void UpdateSpeed(float time)
    {
        var isLeaving = State == FallingBlockMoveState.Leaving;
        if (isLeaving)
            Speed += config.LeavingAcceleration * (config.LeavingCurve?.At(stateTime) ?? 1);
        if (pushBackTimer is not null)
            Recover(time);
        else
        {
            var gain = isLeaving ? 0 : config.Acceleration * time * (config.SpeedupCurve?.At(stateTime) ?? 1);
            Speed = Mathf.Clamp(Speed + gain, config.MinSpeed, config.MaxSpeed);
        }
        stateTime += time;
    }

    void Recover(float time)
    {
        pushBackTimer += time;
        if (Speed < config.MinSpeed)
            Speed += config.Acceleration * time;
        // Recovery ends once the speed reaches the minimum or 0.2 seconds have passed, whichever
        // comes first. The speed is then at least the minimum.
        if (Speed < config.MinSpeed && pushBackTimer < PushBackDuration)
            return;
        pushBackTimer = null;
        Speed = Math.Max(Speed, config.MinSpeed);
    }
}

enum FallingBlockMoveState
{
    Idle = 0,
    Moving = 1,

    /// <summary>The lowest row has reached the ground, and all rows fall through it.</summary>
    Leaving = 2,
}
