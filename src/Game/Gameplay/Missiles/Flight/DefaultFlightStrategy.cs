/*
 * Steers by rotating the velocity towards the target within a turn limit that grows each frame,
 * then moves the missile. Initialize must run first, since it loads the tuning and sets the
 * starting turn rate.
 */
namespace Tumbrix.Gameplay.Missiles.Flight;

/// <summary>Turns the missile towards its target ever faster, and pushes it upwards meanwhile.</summary>
sealed class DefaultFlightStrategy : IMissileFlightStrategy
{
    DefaultParams tuning = new();

    public void Initialize(Missile missile, MissileFlightConfig config)
    {
        tuning = config.DefaultParams;
        missile.AngularVelocity = tuning.InitialAngularVelocity;
    }

    public void UpdateTrajectory(Missile missile, float deltaTime, Vector2? targetPosition)
    {
        var position = missile.Transform.LocalPosition;
        var velocity = missile.Velocity;
        if (targetPosition is { } target && target != position.XY)
        {
            float reach = missile.AngularVelocity * deltaTime;
            // The turn is capped per frame: at 100 degrees a second and 0.02 seconds, a target 30
            // degrees aside turns the missile by 2.
            velocity = velocity.Rotated(Mathf.Clamp(Mathf.DeltaAngle(velocity.Angle, (target - position.XY).Angle), -reach, reach));
        }

        missile.Transform.LocalAngle = velocity.Angle - 90;
        missile.Transform.LocalPosition = position + velocity.XYZ * deltaTime;
        missile.Velocity = velocity + Vector2.UnitY * tuning.UpwardAcceleration * deltaTime;
        missile.AngularVelocity += tuning.AngularAcceleration * deltaTime;
    }
}
