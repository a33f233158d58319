namespace Tumbrix.Gameplay.Surroundings.Ornaments;

/// <summary>Turns its object by <see cref="Rotation"/>, in degrees for each second of game time.</summary>
[Unused("no scenery has one")]
sealed class LoadingRotation : Component
{
    public Vector3 Rotation;

    protected override void OnUpdate() =>
        Transform.LocalRotation = Quaternion.Normalize(Transform.LocalRotation * Rotations.FromAngles(Rotation * Time.Delta));
}
