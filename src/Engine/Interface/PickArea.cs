namespace Tumbrix.Engine.Interface;

/// <summary>The rectangle in which an object of the world takes presses and drags.</summary>
public sealed class PickArea : Component
{
    static readonly List<PickArea> enabled = [];

    public Vector2 Center;
    public Vector2 Size = Vector2.One;

    /// <summary>
    /// How far <see cref="Size"/> reaches beyond the visible object on either side and above it, so that the object is easily hit.
    /// </summary>
    public Vector2 Margin;

    /// <summary>The area nearest to the viewer under a point of the screen.</summary>
    public static PickArea? At(Vector2 point) => Nearest(point, hasMargins: true);

    /// <summary>Like <see cref="At"/>, but without the margins: only where the object itself is seen.</summary>
    public static PickArea? SeenAt(Vector2 point) => Nearest(point, hasMargins: false);

    static PickArea? Nearest(Vector2 point, bool hasMargins)
    {
        var forward = Camera.Main?.Transform.Forward ?? Vector3.UnitZ;
        PickArea? nearest = null;
        float least = float.PositiveInfinity;
        foreach (var area in enabled)
        {
            var local = ScreenSpace.ToLocal(area.Transform, point);
            float depth = Vector3.Dot(area.Transform.PointToWorld(new Vector3(local, 0)), forward);
            if (area.Contains(local, hasMargins ? default : area.Margin) && depth <= least)
            {
                nearest = area;
                least = depth;
            }
        }
        return nearest;
    }

    protected override void OnEnable() => enabled.Add(this);

    protected override void OnDisable() => enabled.Remove(this);

    bool Contains(Vector2 local, Vector2 margin)
    {
        var above = new Vector2(0, margin.Y / 2);
        return (Vector2.Abs(local - Center + above) + above + new Vector2(margin.X, 0)) / (Size / 2) is { X: <= 1, Y: <= 1 };
    }
}
