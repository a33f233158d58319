namespace Tumbrix.Gameplay.Surroundings.Ornaments;

/// <summary>Turns by the same angles every frame, also while time stands still.</summary>
[Unused("no scenery has one")]
sealed class RotateLoop : Component
{
    public Vector3 Rotation;

    protected override void OnUpdate() =>
        Transform.LocalRotation = Quaternion.Normalize(Transform.LocalRotation * Rotations.FromAngles(Rotation));
}
