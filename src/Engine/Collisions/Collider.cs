namespace Tumbrix.Engine.Collisions;

/// <summary>A flat shape that can touch other colliders and that <see cref="Physics"/> can find. Depth is ignored.</summary>
public abstract class Collider : Component
{
    /// <summary>How far the shape lies from the object's origin, in local units.</summary>
    public Vector2 Offset;

    readonly Shape shape = new();

    public Rect Bounds => Rect.Between(Fit().Min, shape.Max);

    /// <summary>The shape as it was last fitted to the transform.</summary>
    internal Shape Shape => shape;
    internal List<Contact> Contacts { get; } = [];
    internal List<Collider>? Ignored { get; set; }

    /// <summary>Whether the two overlap right now and both are on, whatever their layers.</summary>
    public bool Touches(Collider other) => IsOn && other.IsOn && Fit().Overlaps(other.Fit());

    /// <summary>Returns the collider's point nearest to the given point. A point inside the collider is returned as it is.</summary>
    public Vector2 ClosestPoint(Vector2 to) => Fit().Closest(to);

    /// <summary>Returns the point of this collider's outline that faces the other collider, such as the place of a hit.</summary>
    public Vector2 PointFacing(Collider other) => Fit().ClosestOnOutline(other.ClosestPoint(Bounds.Center));

    internal Shape Fit()
    {
        Fit(shape, Transform.ToWorld);
        return shape;
    }

    protected override void OnEnable() => Touching.Add(this);

    protected override void OnDisable() => Touching.Remove(this);

    private protected override void BeforeDisable() => Touching.EndAll(this);

    private protected abstract void Fit(Shape shape, in Matrix4x4 toWorld);
}
