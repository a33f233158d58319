namespace Tumbrix.Gameplay.SpawnObjects;

/// <summary>Where a spawn object starts, as far as its requester says.</summary>
public sealed record SpawnOriginData(Transform? Transform = null, Vector3? Position = null, Quaternion? Rotation = null)
{
    public SpawnOriginData(Vector3 position)
        : this(null, position, Quaternion.Identity) { }
}
