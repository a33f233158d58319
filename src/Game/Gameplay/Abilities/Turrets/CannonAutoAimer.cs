using Tumbrix.Gameplay.Balls;

namespace Tumbrix.Gameplay.Abilities.Turrets;

/// <summary>Turns a barrel towards the nearest ball within a cone above it, or straight up where there is none.</summary>
public sealed class CannonAutoAimer : Component
{
    const float SmoothTime = 0.2f;

    [Given]
    public Transform RotateAnchor = null!;

    [Given]
    public Transform FireAnchor = null!;

    /// <summary>Degrees to either side of straight up.</summary>
    public float MaxAimAngle = 30;

    [Inject]
    readonly BallSpawnManager ballSpawnManager = null!;

    float currentRotateVelocity;

    internal void ResetRotation() => RotateAnchor.LocalAngle = currentRotateVelocity = 0;

    protected override void OnUpdate() =>
        RotateAnchor.LocalAngle = Motion.DampAngle(RotateAnchor.LocalAngle, TargetAngle(), ref currentRotateVelocity, SmoothTime);

    float TargetAngle()
    {
        float nearest = float.PositiveInfinity;
        float target = 0;
        var balls = ballSpawnManager.Balls;
        for (int i = 0; i < balls.Count; i++)
        {
            var way = balls[i].Transform.Position - FireAnchor.Position;
            float angle = MathF.Atan2(-way.X, way.Y) * Mathf.Rad2Deg;
            if (Math.Abs(angle) > MaxAimAngle || way.Length() >= nearest)
                continue;
            nearest = way.Length();
            target = angle;
        }
        return target;
    }
}
