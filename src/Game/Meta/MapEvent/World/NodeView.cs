using Tumbrix.Meta.MapEvent.Simulation;

namespace Tumbrix.Meta.MapEvent.World;

/// <summary>The view of a node on the map. Its body, its pins and its label are one button.</summary>
public abstract class NodeView : Component
{
    internal event Action<NodeView>? Clicked;

    public int Id { get; set; }
    public abstract NodeType NodeType { get; }
    public NodeInfo Node => new(NodeType, Id);
    public Cell PositionOnGrid { get; private set; }
    public Vector3 PositionWorld => Transform.Position;

    /// <summary>The point at which panels and bubbles for this node appear.</summary>
    public Vector3 CanvasPivot => Pin.Object.Transform.Position;

    public PinStateType PinState => Pin.State;
    internal Vector3 PinTop => Pin.Top;

    public bool IsPinVisible
    {
        get => Pin.Object.IsActive;
        set => Pin.Object.IsActive = value;
    }

    protected MapPin Pin { get; set; } = null!;

    internal void SetPinState(PinStateType state) => Pin.SetState(state);

    internal void SetGridPosition(Cell cell)
    {
        PositionOnGrid = cell;
        Transform.LocalPosition = MapGround.Local(cell);
    }

    /// <summary>Pins and labels grow as the camera draws back, so that they stay readable.</summary>
    public virtual void Zoom(MapZoom zoom) => Pin.Object.Transform.LocalScale = new(zoom.SmallScale * 0.85f);

    /// <summary>Adds the group for the parts of the node that stand on the ground, and makes the node react to taps.</summary>
    protected SceneObject AddBody(float width, float height)
    {
        Object.Add<MapClickable>().Clicked += () => Clicked?.Invoke(this);
        return Object.Group("Body", MapLayers.Nodes).Tappable(new(0, height * 0.4f), new(width, height));
    }
}
