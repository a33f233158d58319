namespace Tumbrix.Engine.Collisions;

/// <summary>A disc. If the object is scaled unevenly, the larger scale counts.</summary>
public sealed class CircleCollider : Collider
{
    public float Radius = 0.5f;

    private protected override void Fit(Shape shape, in Matrix4x4 toWorld)
    {
        float across = new Vector3(toWorld.M11, toWorld.M12, toWorld.M13).LengthSquared();
        float up = new Vector3(toWorld.M21, toWorld.M22, toWorld.M23).LengthSquared();
        shape.SetCircle(Vector2.Transform(Offset, toWorld), Radius * MathF.Sqrt(across > up ? across : up));
    }
}
