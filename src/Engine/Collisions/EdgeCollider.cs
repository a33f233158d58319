namespace Tumbrix.Engine.Collisions;

/// <summary>An open line without thickness through two or more points.</summary>
public sealed class EdgeCollider : Collider
{
    public Vector2[] Points = [new(-0.5f, 0), new(0.5f, 0)];

    private protected override void Fit(Shape shape, in Matrix4x4 toWorld) => shape.SetOutline(Points, Offset, toWorld, isFilled: false);
}
