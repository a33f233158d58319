namespace Tumbrix.Engine.Collisions;

/// <summary>A collider that a query has found. The distance is measured from the query's start.</summary>
public readonly record struct Hit(Collider Collider, Vector2 Point, Vector2 Normal, float Distance);
