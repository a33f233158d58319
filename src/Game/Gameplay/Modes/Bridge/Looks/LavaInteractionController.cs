/*
 * Keeps a deformable lava surface in motion while the component is enabled, and reacts to
 * colliders that touch it. OnCreate shuffles the push points once, and the endless Heave coroutine
 * then goes through them in that same order, round after round. OnEnable starts the coroutine and
 * OnDisable stops it, while the touch callbacks work beside it on the same DeformableObject.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Balls.Moving;
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Surroundings.Deformation;

namespace Tumbrix.Gameplay.Modes.Bridge.Looks;

/// <summary>Keeps the lava moving, and makes it splash where something falls in.</summary>
sealed class LavaInteractionController : Component
{
    const float BallImpulseMultiplier = 5;
    const float Drag = 0.8f;

    [Given]
    public DeformableObject DeformableObject = null!;

    [Given]
    public Collider Collider = null!;

    /// <summary>The points in world space at which the lava is pushed, to keep it moving.</summary>
    public List<Vector3> DeformationPoints = [];

    [Inject]
    readonly FxManager fxManager = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    protected override void OnCreate() => DeformationPoints = [.. DeformationPoints.OrderBy(_ => Rng.Look.Unit())];

    protected override void OnEnable() => Start(Heave());

    protected override void OnDisable() => StopAll();

    protected override void OnTouchEnter(Collider other)
    {
        // Only a ball moved by a BallBounceController pushes the lava, harder with its original
        // level: level 0 gives 5 * 1 = 5, level 3 gives 5 * 4 = 20. The effect and the sound
        // follow for any collider.
        if (other.Object.Get<ABallController>() is { MoveController: BallBounceController bounce } ball)
            DeformableObject.AddImpulse(
                ball.Transform.Position,
                new(bounce.Velocity, 0),
                BallImpulseMultiplier * (ball.Model.OriginalLevel + 1)
            );
        fxManager.ShowFloorItemContactingLavaFx(new(Collider.PointFacing(other), 0));
        audioManager.PlaySound("LavaSplash");
    }

    // Lava is thick, so everything except balls sinks slowly.
    protected override void OnTouchStay(Collider other)
    {
        // The factor applies at each call, so the speed shrinks geometrically: three calls leave
        // 0.8 * 0.8 * 0.8 = 0.512 of it.
        if (other.Object.Layer != Layers.Ball && other.Object.Above<Body>() is { IsFalling: true } body)
            body.Velocity *= Drag;
    }

    IEnumerator<Wait> Heave()
    {
        while (true)
        {
            foreach (var point in DeformationPoints)
            {
                var direction = Rng.Look.Unit() < 0.5f ? -Vector3.UnitY : Vector3.UnitY;
                if (Time.Scale > 0)
                    DeformableObject.AddImpulse(point + Vector3.UnitY * Rng.Look.Range(-1f, 1f), direction, Rng.Look.Range(4f, 8f));
                yield return Wait.Seconds(Rng.Look.Range(0.1f, 0.3f));
            }
            // Keeps the coroutine yielding when there are no points; without it an empty list
            // would make this loop spin forever.
            yield return Wait.Frame;
        }
    }
}
