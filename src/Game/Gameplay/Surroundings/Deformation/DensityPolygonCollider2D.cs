namespace Tumbrix.Gameplay.Surroundings.Deformation;

/// <summary>How points are put along an edge: at a fixed distance, or so that they divide the edge into equal parts.</summary>
public enum DensityPlacementMethod
{
    Constant = 0,
    Divide = 1,
}

/// <summary>Gives the polygon collider of a deformable sprite enough points to bend with the sprite.</summary>
public sealed class DensityPolygonCollider2D : Component
{
    public DensityPlacementMethod ColliderDensityType;
    public int ColliderDensity = 1;
    public float ColliderDensityDistance = 0.1f;

    /// <summary>Whether to start from the sprite's rectangle instead of the collider's own outline.</summary>
    public bool UsePhysicalShape = true;

    internal static List<Vector2> GetPolygonVertices(
        IReadOnlyList<Vector2> points,
        DensityPlacementMethod method,
        int density,
        float distance
    )
    {
        List<Vector2> dense = [];
        foreach (var (index, from) in points.Index())
        {
            var to = points[(index + 1) % points.Count];
            float parts = method switch
            {
                DensityPlacementMethod.Constant when distance > 0 => Vector2.Distance(from, to) / distance,
                DensityPlacementMethod.Divide => density,
                _ => 1,
            };
            dense.Add(from);
            for (int part = 1; part < parts; part++)
                dense.Add(from + (to - from) * part / parts);
        }
        return dense;
    }

    public void UpdateCollider()
    {
        var collider = Object.Get<PolygonCollider>() ?? Object.Add<PolygonCollider>();
        if ((UsePhysicalShape ? SpriteOutline() : collider.Points) is { } outline)
            collider.Points = [.. GetPolygonVertices(outline, ColliderDensityType, ColliderDensity, ColliderDensityDistance)];
        else
            Log.Warning("DeformableSprite.Sprite is null");
    }

    Vector2[]? SpriteOutline() =>
        Object.Get<DeformableSprite>() is { Sprite: not null, Size: var size }
            ? [size * new Vector2(-0.5f, 0.5f), size / 2, size * new Vector2(0.5f, -0.5f), -size / 2]
            : null;
}
