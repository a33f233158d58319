namespace Tumbrix.Gameplay.Surroundings.Deformation;

/// <summary>Ties its object to a point on another object.</summary>
public interface IJoint
{
    Transform Transform { get; }

    /// <summary>The point on the other object, in that object's own space.</summary>
    Vector2 ConnectedAnchor { get; set; }
}

/// <summary>Keeps its object, or the far end of a joint, on one spot of a mesh that is being bent.</summary>
public sealed class MeshAnchor : Component
{
    public Mesh? MeshSource;
    public IJoint? Joint;

    /// <summary>The position of the spot on the mesh when the anchor starts, in the anchor's own space.</summary>
    public Vector3 AttachPoint = new(1, 1, 0);

    /// <summary>Whether the object keeps its distance from the spot instead of sitting on it.</summary>
    public bool UseOffset;

    SegmentVertex segmentVertex;
    Vector3 offset;

    // This can't be done in OnCreate, because the mesh may be built after that.
    protected override void OnStart()
    {
        MeshSource ??= Object.Get<Mesh>();
        Joint ??= Object.Get<IJoint>();
        var spot = MeshSource?.Transform.PointToLocal(Transform.PointToWorld(AttachPoint)) ?? default;
        if (MeshSource is null || SegmentVertex.Bind(MeshSource, spot) is not { } bound)
        {
            Log.Warning("Can't find AttachPoint on a Mesh. Try to change AttachPoint position");
            IsEnabled = false;
            return;
        }
        segmentVertex = bound;
        offset = Joint is null
            ? MeshSource.Transform.PointToLocal(Transform.Position) - spot
            : new Vector3(Joint.ConnectedAnchor, 0) - Joint.Transform.LocalPosition - AttachPoint;
    }

    protected override void OnLateUpdate()
    {
        var target = segmentVertex.On(MeshSource!) + (UseOffset ? offset : Vector3.Zero);
        if (Joint is null)
            Transform.Position = MeshSource!.Transform.PointToWorld(target);
        else
            Joint.ConnectedAnchor = target.XY;
    }
}
