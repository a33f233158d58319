namespace Tumbrix.Engine.Collisions;

/// <summary>What a query has found: where, facing which way, and how far from the query's start.</summary>
public readonly record struct Hit(Collider Collider, Vector2 Point, Vector2 Normal, float Distance);
