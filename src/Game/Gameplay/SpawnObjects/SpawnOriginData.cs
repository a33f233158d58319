namespace Tumbrix.Gameplay.SpawnObjects;

/// <summary>Where the requester wants a spawn object to start. Each value may be left out.</summary>
public sealed record SpawnOriginData(Transform? Transform = null, Vector3? Position = null, Quaternion? Rotation = null)
{
    public SpawnOriginData(Vector3 position)
        : this(null, position, Quaternion.Identity) { }
}
