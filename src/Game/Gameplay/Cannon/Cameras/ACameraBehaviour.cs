using Tumbrix.Gameplay.Balls;

namespace Tumbrix.Gameplay.Cannon.Cameras;

/// <summary>One way to place the camera in the menu. In a level, all behaviours place it alike.</summary>
abstract class ACameraBehaviour
{
    /// <summary>How far the view of a level reaches below the ground.</summary>
    const float GroundDepth = 2.85f;

    [Inject]
    protected readonly Camera Camera = null!;

    [Inject]
    protected readonly SignalHub SignalHub = null!;

    [Inject]
    protected readonly RemoteConfigsManager RemoteConfigsManager = null!;

    /// <summary>The camera's move between its places in the menu and in a level.</summary>
    protected Tween Glide { get; set; }
    protected bool IsActive { get; private set; }

    /// <summary>Half the height seen in the menu.</summary>
    public abstract float MenuSize { get; }
    public abstract float MenuPositionY { get; }

    /// <summary>Half the height seen in a level. The whole width of the field is always in view.</summary>
    public float GameplaySize =>
        Field.HalfWidth
        / (RemoteConfigsManager.GameCoreConfig.MaxCameraAspect is > 0 and var cap ? Math.Min(Camera.Aspect, cap) : Camera.Aspect);

    public float GameplayPositionY => GameplaySize - GroundDepth;

    public void SetActive(bool active) => IsActive = active;

    public abstract void SetMenuState();

    public abstract void SetMenuStateAnimated(float delay);

    public void SetGameplayState()
    {
        if (IsActive)
            SetPose(GameplayPositionY, GameplaySize);
    }

    protected void SetPose(float y, float size)
    {
        StopMoving();
        Camera.Transform.Position = Camera.Transform.Position with { X = 0, Y = y };
        Camera.Size = size;
        SignalHub.Get<CameraFitSignal>().Dispatch();
    }

    /// <summary>Stops a glide halfway, and ends a shake with the camera back where the shake began.</summary>
    protected void StopMoving()
    {
        Glide.Kill();
        Tween.KillAll(Camera.Transform, complete: true);
    }
}
