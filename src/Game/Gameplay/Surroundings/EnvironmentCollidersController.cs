namespace Tumbrix.Gameplay.Surroundings;

/// <summary>The floor of the field. It is switched off while the bridge is broken.</summary>
public sealed class EnvironmentCollidersController : Component
{
    [Given]
    public SceneObject Floor = null!;

    public bool IsActive => Floor.IsActive;

    /// <summary>When this is off, balls and drops fall through the floor.</summary>
    public bool BounceOnFloor { get; set; } = true;

    public void SetFloorState(bool isActive) => Floor.IsActive = isActive;
}
