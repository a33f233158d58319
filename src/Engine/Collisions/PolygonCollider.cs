namespace Tumbrix.Engine.Collisions;

/// <summary>A filled outline of three or more points; it may be concave.</summary>
public sealed class PolygonCollider : Collider
{
    public Vector2[] Points = [new(-0.5f, -0.5f), new(0.5f, -0.5f), new(0, 0.5f)];

    private protected override void Fit(Shape shape, in Matrix4x4 toWorld) => shape.SetOutline(Points, Offset, toWorld, isFilled: true);
}
