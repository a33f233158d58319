namespace Tumbrix.Gameplay.Surroundings.Ornaments;

/// <summary>Turns its object by <see cref="Rotation"/> every frame, also while the game is paused.</summary>
[Unused("no scenery has one")]
sealed class RotateLoop : Component
{
    public Vector3 Rotation;

    protected override void OnUpdate() =>
        Transform.LocalRotation = Quaternion.Normalize(Transform.LocalRotation * Rotations.FromAngles(Rotation));
}
