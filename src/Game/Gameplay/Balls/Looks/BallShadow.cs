/*
 * Keeps a flat spot on the floor under the ball by overriding its scale, position, angle and
 * opacity after each frame's movement, and hides it once the floor is destroyed.
 */
using Tumbrix.Gameplay.Balls.Moving;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Modes.Bridge;
using Tumbrix.Gameplay.Surroundings;

namespace Tumbrix.Gameplay.Balls.Looks;

/// <summary>The spot on the floor right below a ball. It darkens as the ball comes down.</summary>
sealed class BallShadow : Component
{
    const float Thickness = 0.132f;
    const float FadeHeight = 6;
    const float Darkness = 48 / 255f;

    [Given]
    public Collider BallCollider = null!;

    /// <summary>The shadow's picture, one unit wide.</summary>
    [Given]
    public Renderer Spot = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly EnvironmentCollidersController environmentCollidersController = null!;

    [Inject]
    readonly DestroyableFloorController? destroyableFloorController;

    protected override void OnEnable()
    {
        // The spot starts hidden only if a level is loaded, it is a bridge level and the
        // environment colliders are inactive.
        Spot.IsEnabled =
            levelManager.Model == null || destroyableFloorController?.IsBridgeLevel != true || environmentCollidersController.IsActive;
        signalHub.Get<FloorDestroyedSignal>().AddListener(Hide);
    }

    protected override void OnDisable() => signalHub.Get<FloorDestroyedSignal>().RemoveListener(Hide);

    protected override void OnLateUpdate()
    {
        var ball = BallCollider.Transform;
        var width = BallCollider is BoxCollider box ? box.Size.X : 2 * BallCollider.GetRadius();
        // The scale is relative to the ball, so dividing by the ball's height scale keeps the
        // thickness constant, while the width, in collider units, grows with the ball.
        Transform.LocalScale = new(width, Thickness / ball.LocalScale.Y, 1);
        Transform.Position = new(ball.Position.X, 0, 0);
        Transform.Angle = 0;
        // Opacity rises linearly as the ball descends: 0 at height 6, 24/255 at 3 and 48/255 at 0.
        Spot.Color = Color.Black.WithAlpha(Darkness * Mathf.InverseLerp(FadeHeight, 0, MathF.Abs(ball.Position.Y)));
    }

    void Hide() => Spot.IsEnabled = false;
}
