/*
 * Lists the four corners counter-clockwise around the local origin and leaves offset, turning and
 * scaling to SetOutline, which transforms each corner.
 */
namespace Tumbrix.Engine.Collisions;

/// <summary>A rectangle that turns with the object.</summary>
public sealed class BoxCollider : Collider
{
    public Vector2 Size = Vector2.One;

    private protected override void Fit(Shape shape, in Matrix4x4 toWorld)
    {
        var half = Size / 2;
        shape.SetOutline([-half, new(half.X, -half.Y), half, new(-half.X, half.Y)], Offset, toWorld, isFilled: true);
    }
}
