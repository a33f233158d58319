using Tumbrix.Gameplay.Cannon.Cameras;

namespace Tumbrix.Core.Intro;

/// <summary>Holds the camera close to the character during the opening scene, and draws it back to exactly the menu's view.</summary>
sealed class InitialIntroCameraFitUpdater : Component
{
    public float IntroCameraSize;
    public float IntroCameraPosY;

    [Inject]
    readonly CameraPositionController cameraPositionController = null!;

    Camera? targetCamera;

    public void Bind(Camera camera) => targetCamera = camera;

    public void Unbind()
    {
        targetCamera = null;
        cameraPositionController.SetMenuState();
    }

    /// <summary>0 is the close view, 1 the menu's.</summary>
    public void ZoomOut(float part)
    {
        if (targetCamera is null)
            return;
        targetCamera.Size = Mathf.Lerp(IntroCameraSize, cameraPositionController.MenuSize, part);
        float y = Mathf.Lerp(IntroCameraPosY, cameraPositionController.MenuPositionY, part);
        targetCamera.Transform.Position = targetCamera.Transform.Position with { Y = y };
    }
}
