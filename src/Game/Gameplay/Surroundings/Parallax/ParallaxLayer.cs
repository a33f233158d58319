using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Cannon.Cameras;

namespace Tumbrix.Gameplay.Surroundings.Parallax;

/// <summary>A layer of the landscape that follows the camera and the cannon a little. Farther layers follow more.</summary>
sealed class ParallaxLayer : Component
{
    const float Lean = 0.1f;

    /// <summary>0 for what stands in the field, 1 for the sky.</summary>
    public float Distance;

    [Inject]
    readonly Camera camera = null!;

    [Inject]
    readonly CameraPositionController cameraPositionController = null!;

    [Inject]
    readonly CannonManager cannonManager = null!;

    Vector3 home;
    float lean;
    float leanSpeed;

    protected override void OnCreate() => home = Transform.LocalPosition;

    protected override void OnLateUpdate()
    {
        lean = Motion.Damp(lean, (cannonManager.GetMainCannon()?.Transform.Position.X ?? 0) * Lean, ref leanSpeed, 0.4f);
        float descent = camera.Transform.Position.Y - cameraPositionController.GameplayPositionY;
        Transform.LocalPosition = home + new Vector3(lean, Math.Min(0, descent) / 2, 0) * Distance;
    }
}
