/*
 * Copies the source camera's size to the target every frame, overwriting any size set on the
 * target elsewhere.
 */
namespace Tumbrix.Gameplay.Surroundings.Ornaments;

/// <summary>Lets one camera zoom with another.</summary>
[Unused("no scenery has one")]
sealed class CameraSizeConstraint : Component
{
    [Given]
    public Camera SourceCamera = null!;

    [Given]
    public Camera TargetCamera = null!;

    protected override void OnUpdate() => TargetCamera.Size = SourceCamera.Size;
}
