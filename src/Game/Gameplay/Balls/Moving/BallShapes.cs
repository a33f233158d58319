namespace Tumbrix.Gameplay.Balls.Moving;

/// <summary>Balls are round and blocks are boxes, but the rules need a radius for both.</summary>
static class BallShapes
{
    /// <summary>The radius before the object's scale is applied.</summary>
    public static float GetRadius(this Collider collider) =>
        collider switch
        {
            CircleCollider circle => circle.Radius,
            BoxCollider box => box.Size.Y / 2,
            _ => throw new NotSupportedException($"A ball cannot have a {collider.GetType().Name}."),
        };
}
