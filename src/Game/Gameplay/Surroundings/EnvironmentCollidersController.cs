namespace Tumbrix.Gameplay.Surroundings;

/// <summary>The floor of the field, whatever the theme. A broken bridge takes it away.</summary>
public sealed class EnvironmentCollidersController : Component
{
    [Given]
    public SceneObject Floor = null!;

    public bool IsActive => Floor.IsActive;

    /// <summary>When this is off, balls and drops fall through the floor.</summary>
    public bool BounceOnFloor { get; set; } = true;

    public void SetFloorState(bool isActive) => Floor.IsActive = isActive;
}
