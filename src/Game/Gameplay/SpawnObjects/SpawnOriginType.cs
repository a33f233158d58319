namespace Tumbrix.Gameplay.SpawnObjects;

/// <summary>Where a spawn object is placed.</summary>
public enum SpawnOriginType
{
    None = 0,
    Transform = 1,
    Cannon = 2,
    CannonTransform = 3,
}
