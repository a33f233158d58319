/*
 * Flies a missile in two phases, a straight launch and then a pursuit that aims ahead of a moving
 * target. Initialize must run before the first update, because it resets the flight state that the
 * missile carries. Each update raises the speed and turn rate, picks the velocity for the current
 * phase, and moves the missile by it. Turning costs speed, which the next update starts from.
 */
namespace Tumbrix.Gameplay.Missiles.Flight;

/// <summary>Flies straight for a moment, then steers for where the target will be, and loses speed in the turns.</summary>
sealed class RealisticFlightStrategy : IMissileFlightStrategy
{
    const float LeastSpeed = 0.1f;
    const float LeastTurn = 0.01f;
    const float ShortestFrame = 0.001f;

    RealisticParams tuning = new();

    public void Initialize(Missile missile, MissileFlightConfig config)
    {
        tuning = config.RealisticParams;
        missile.Speed = tuning.InitialSpeed;
        missile.CurrentTurnRate = tuning.MaxTurnRate;
        missile.LastTargetPosition = Vector2.Zero;
        missile.TargetVelocity = Vector2.Zero;
        missile.HasTrackedTarget = false;
        missile.LaunchTime = 0;
        // Without a target the missile starts upwards. The random offset fans out missiles
        // launched at the same target.
        var direction = missile.Target is { } target
            ? (target.Transform.Position - missile.Transform.Position).XY.Normalized
            : Vector2.UnitY;
        missile.InitialDirection = direction.Rotated(Rng.Range(-tuning.LaunchAngleOffset, tuning.LaunchAngleOffset));
    }

    public void UpdateTrajectory(Missile missile, float deltaTime, Vector2? targetPosition)
    {
        var position = missile.Transform.LocalPosition.XY;
        // A velocity near zero has no usable direction, so the launch direction stands in for it.
        var heading = missile.Velocity.Length() < LeastSpeed ? missile.InitialDirection : missile.Velocity.Normalized;
        missile.LaunchTime += deltaTime;
        Accelerate(missile, deltaTime);

        if (missile.LaunchTime < tuning.LaunchDuration)
            missile.Velocity = missile.InitialDirection * missile.Speed;
        else
            Turn(missile, heading, Aim(missile, position, deltaTime, targetPosition) ?? heading, deltaTime);

        missile.Transform.LocalPosition = (position + missile.Velocity * deltaTime).XYZ;
        if (missile.Velocity.Length() > LeastSpeed)
            missile.Transform.LocalAngle = missile.Velocity.Angle - 90;
    }

    /// <summary>Returns the vector to the point where the missile should meet its target, or null without a target.</summary>
    static Vector2? Aim(Missile missile, Vector2 position, float deltaTime, Vector2? targetPosition)
    {
        bool wasTracking = missile.HasTrackedTarget;
        missile.HasTrackedTarget = targetPosition is not null;
        if (targetPosition is not { } target)
            return null;
        // A speed estimate needs the target's position from the update before, and a very short
        // frame would inflate it. Otherwise the previous estimate stays.
        if (wasTracking && deltaTime > ShortestFrame)
            missile.TargetVelocity = (target - missile.LastTargetPosition) / deltaTime;
        missile.LastTargetPosition = target;

        var meeting = target;
        // Each pass refines the flight time from the last meeting point. For a target 6 units away
        // that moves sideways at 2, a missile of speed 4 aims 3, then 3.35, then 3.44 units ahead.
        for (int guess = 0; guess < 3; guess++)
            meeting = target + missile.TargetVelocity * (Vector2.Distance(meeting, position) / Math.Max(missile.Speed, 1));
        return meeting - position;
    }

    void Accelerate(Missile missile, float deltaTime)
    {
        // With the default tuning the acceleration is 24 at the launch speed of 4 and 28 at speed
        // 8. The speed stops growing at 14.
        float acceleration = tuning.Acceleration * (missile.Speed / tuning.InitialSpeed * tuning.AccelerationScaling + 1);
        missile.Speed = Math.Min(missile.Speed + acceleration * deltaTime, tuning.InitialSpeed * tuning.MaxSpeedMultiplier);
        missile.CurrentTurnRate += tuning.AngularAcceleration * deltaTime;
    }

    void Turn(Missile missile, Vector2 heading, Vector2 wanted, float deltaTime)
    {
        float reach = TurnRateOf(missile) * deltaTime;
        float angle = Mathf.Clamp(Mathf.DeltaAngle(heading.Angle, wanted.Angle), -reach, reach);
        if (Math.Abs(angle) <= LeastTurn)
        {
            missile.Velocity = heading * missile.Speed;
            return;
        }

        missile.Velocity = heading.Rotated(angle) * missile.Speed;
        // The loss scales with the share of the possible turn that was used. A full turn at 0.8
        // over 0.02 seconds costs 1.6 percent, but never takes the speed below the minimum.
        float loss = Math.Abs(angle) / Math.Max(reach, LeastTurn) * tuning.SpeedLossPerTurn * deltaTime;
        missile.Speed = Math.Max(missile.Speed * (1 - loss), tuning.InitialSpeed * tuning.MinSpeedMultiplier);
    }

    float TurnRateOf(Missile missile)
    {
        float haste = Mathf.Clamp01(missile.Speed / (tuning.InitialSpeed * tuning.HighSpeedTurnThreshold));
        float steered = missile.LaunchTime - tuning.LaunchDuration;
        // Halfway through the activation time the missile turns at half its rate. A duration of 0
        // gives full steering at once, without a division by zero.
        float fadeIn = steered < tuning.TargetingActivationDuration ? steered / tuning.TargetingActivationDuration : 1;
        return missile.CurrentTurnRate * (1 - tuning.HighSpeedTurnPenalty * haste) * fadeIn;
    }
}
