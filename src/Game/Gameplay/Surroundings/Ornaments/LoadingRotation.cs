namespace Tumbrix.Gameplay.Surroundings.Ornaments;

/// <summary>Turns by so many degrees a second of game time.</summary>
[Unused("no scenery has one")]
sealed class LoadingRotation : Component
{
    public Vector3 Rotation;

    protected override void OnUpdate() =>
        Transform.LocalRotation = Quaternion.Normalize(Transform.LocalRotation * Rotations.FromAngles(Rotation * Time.Delta));
}
