namespace Tumbrix.Engine.Collisions;

/// <summary>A collider that a query has found. The distance is measured from the start of the ray or the centre of the circle.</summary>
public readonly record struct Hit(Collider Collider, Vector2 Point, Vector2 Normal, float Distance);
