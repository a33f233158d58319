/*
 * Turns touches and calls to AddImpulse into pushes on a PolygonDeformationSystem, which bends the
 * mesh and the collider. OnCreate ties the collider's points to the mesh, so the grid must be
 * built by then; without triangles there is no system, and impulses do nothing. Each fixed update
 * moves the system one step and empties the contact list.
 */
namespace Tumbrix.Gameplay.Surroundings.Deformation;

/// <summary>A touch that has dented a <see cref="DeformableObject"/>.</summary>
public readonly record struct DeformationContact(Collider Collider, Vector2 Position, Vector2 Direction, float Impulse);

/// <summary>Dents the object's mesh and collider where something hits them. Add this after the <see cref="DeformableSprite"/>.</summary>
public sealed class DeformableObject : Component
{
    const float MaxImpulseValue = 2000;

    public DeformationParameters Parameters = new();
    public List<Collider> IgnoreImpulsesFromColliders = [];
    public int MaxContactsCount = 32;

    readonly List<DeformationContact> contacts = [];
    PolygonDeformationSystem? deformationSystem;
    PolygonCollider polygonCollider = null!;

    /// <summary>
    /// This is the live list, which the next fixed update empties, so copy it to keep the contacts.
    /// </summary>
    public IReadOnlyList<DeformationContact> GetContacts() => contacts;

    /// <summary>
    /// Needed after Parameters is set to another object; changes within the same object reach the
    /// system at once, because both share it.
    /// </summary>
    public void SetDeformationSystemParameters() => deformationSystem?.Parameters = Parameters;

    /// <summary>Dents the object at a point in world space.</summary>
    public void AddImpulse(Vector3 point, Vector3 normal, float impulse)
    {
        var localPoint = Transform.PointToLocal(point);
        var localNormal = Vector3.Transform(normal, Quaternion.Inverse(Transform.Rotation));
        // With the lava preset, an impulse of 8 becomes 2.2 * 8 = 17.6, and one of 250 becomes
        // 0.35 * 250 = 87.5.
        float effective = Parameters.ImpulseCurve.At(impulse) * Parameters.ImpulseRatio * impulse;
        deformationSystem?.Deform(localPoint.XY, localNormal.XY, effective);
    }

    protected override void OnCreate()
    {
        polygonCollider = Object.Get<PolygonCollider>() ?? Object.Add<PolygonCollider>();
        if (Object.Get<Mesh>() is not { Triangles.Length: > 0 } mesh)
        {
            Log.Info("MeshFilter sharedMesh is null");
            return;
        }
        // Works on a copy, so that tuning one object doesn't change the preset for others.
        Parameters = DeformationPresets.Find(Parameters.GUID)?.Clone() ?? Parameters;
        // Without a DeformableSprite the size is (0, 0), and the system then pulls no springs.
        var (perRow, perColumn) = Object.Get<DeformableSprite>()?.GetVerticesDimension() ?? (0, 0);
        deformationSystem = new(polygonCollider, mesh, perRow, perColumn)
        {
            Parameters = Parameters,
            SegmentsVertices = [.. polygonCollider.Points.Select(point => SegmentVertex.Bind(mesh, new(point, 0)) ?? default)],
        };
    }

    protected override void OnFixedUpdate()
    {
        deformationSystem?.Update();
        contacts.Clear();
    }

    protected override void OnTouchEnter(Collider other) => Feel(other);

    protected override void OnTouchStay(Collider other) => Feel(other);

    /// <summary>The engine reports no force for a touch, so the other body's speed is used instead.</summary>
    void Feel(Collider other)
    {
        if (contacts.Count >= MaxContactsCount || IgnoreImpulsesFromColliders.Contains(other))
            return;
        float impulse = other.Object.Above<Body>()?.Velocity.Length() ?? 0;
        if (impulse is not (> 0 and <= MaxImpulseValue))
            return;
        var way = Transform.Position.XY - other.Bounds.Center;
        // When the centres coincide, normalizing would give NaN; a zero direction makes Deform
        // ignore the push.
        var direction = way.Length() < 0.00001f ? Vector2.Zero : Vector2.Normalize(way);
        var point = polygonCollider.PointFacing(other);
        contacts.Add(new(other, point, direction, impulse));
        AddImpulse(new(point, 0), new(direction, 0), impulse);
    }
}
