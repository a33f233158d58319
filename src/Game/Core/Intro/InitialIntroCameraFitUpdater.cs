using Tumbrix.Gameplay.Cannon.Cameras;

namespace Tumbrix.Core.Intro;

/// <summary>Keeps the camera close to the character during the opening scene, and then zooms out to exactly the menu's view.</summary>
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

    /// <summary>Sets the camera between the close view (0) and the menu's view (1).</summary>
    public void ZoomOut(float part)
    {
        if (targetCamera is null)
            return;
        targetCamera.Size = Mathf.Lerp(IntroCameraSize, cameraPositionController.MenuSize, part);
        float y = Mathf.Lerp(IntroCameraPosY, cameraPositionController.MenuPositionY, part);
        targetCamera.Transform.Position = targetCamera.Transform.Position with { Y = y };
    }
}
