namespace Tumbrix.Engine.Interface;

/// <summary>
/// The rectangle of an object on the canvas, placed relative to two anchors: points of its parent's box. The object's transform lies at the
/// pivot.
/// </summary>
public sealed class Box : Component
{
    Vector2 anchorMin = Anchor.Center;
    Vector2 anchorMax = Anchor.Center;
    Vector2 pivot = Anchor.Center;
    Vector2 size = new(100);
    Vector2 anchorPoint;

    internal LayoutState State;

    /// <summary>Whether presses stop at this box. If its object doesn't handle them, they go to the nearest parent that does.</summary>
    public bool TakesInput { get; set; }

    /// <summary>Whether presses go through the box to a pickable object of the world behind it.</summary>
    public bool LetsWorldThrough { get; set; }

    /// <summary>The area covered, in the object's own space: the origin is the pivot.</summary>
    public Rect Rect { get; private set; }

    public Box? Parent => Transform.Parent?.Object.BoxIfAny;

    public Vector2 AnchorMin
    {
        get => anchorMin;
        set => Change(ref anchorMin, value);
    }

    public Vector2 AnchorMax
    {
        get => anchorMax;
        set => Change(ref anchorMax, value);
    }

    public Vector2 Pivot
    {
        get => pivot;
        set => Change(ref pivot, value);
    }

    /// <summary>What the box adds to the span between its anchors. If both anchors are the same point, this is the full size.</summary>
    public Vector2 Size
    {
        get => size;
        set => Change(ref size, value);
    }

    /// <summary>The pivot's distance from the anchors. Positive y is upwards.</summary>
    public Vector2 Position
    {
        get => Transform.LocalPosition.XY - anchorPoint;
        set => Transform.LocalPosition = new Vector3(anchorPoint + value, Transform.LocalPosition.Z);
    }

    /// <summary>The lower left corner's distance from <see cref="AnchorMin"/>.</summary>
    public Vector2 OffsetMin
    {
        get => Position - size * pivot;
        set => SetOffsets(value, OffsetMax);
    }

    /// <summary>The upper right corner's distance from <see cref="AnchorMax"/>.</summary>
    public Vector2 OffsetMax
    {
        get => Position + size * (Vector2.One - pivot);
        set => SetOffsets(OffsetMin, value);
    }

    /// <summary>The middle of the box in the world, wherever its pivot is.</summary>
    public Vector3 WorldCenter => Transform.PointToWorld(new Vector3(Rect.Center, 0));

    /// <summary>Makes the box cover its parent, now and when the parent changes.</summary>
    public Box Stretch(Insets inset = default)
    {
        AnchorMin = Vector2.Zero;
        AnchorMax = Vector2.One;
        SetOffsets(new(inset.Left, inset.Bottom), new(-inset.Right, -inset.Top));
        return this;
    }

    /// <summary>Hangs the box by its pivot on one point of the parent, see <see cref="Anchor"/>.</summary>
    public Box HangAt(Vector2 anchor, Vector2 position = default)
    {
        AnchorMin = anchor;
        AnchorMax = anchor;
        Position = position;
        return this;
    }

    /// <summary>Sets the real width or height, wherever the anchors are.</summary>
    internal void SetLength(Axis axis, float length)
    {
        float span = (Parent?.Rect.Size ?? default)[(int)axis] * (anchorMax - anchorMin)[(int)axis];
        Size = size.WithElement((int)axis, length - span);
    }

    public float Length(Axis axis) => Rect.Size[(int)axis];

    /// <summary>The width or height that the box asked for in the last layout.</summary>
    internal Extent Asked(Axis axis) => axis == Axis.X ? State.Width : State.Height;

    /// <summary>The four corners in the world: bottom left, top left, top right, bottom right.</summary>
    public void Corners(Span<Vector3> world)
    {
        world[0] = Transform.PointToWorld(new Vector3(Rect.Min, 0));
        world[1] = Transform.PointToWorld(new Vector3(Rect.Min.X, Rect.Max.Y, 0));
        world[2] = Transform.PointToWorld(new Vector3(Rect.Max, 0));
        world[3] = Transform.PointToWorld(new Vector3(Rect.Max.X, Rect.Min.Y, 0));
    }

    /// <summary>Converts a screen point to the box's own space. Returns NaN while the box is scaled to nothing or seen edge on.</summary>
    public Vector2 FromScreen(Vector2 point) => ScreenSpace.ToLocal(Transform, point);

    /// <summary>The box's rectangle on the screen; correct only while the box is turned by a multiple of 90 degrees.</summary>
    public Rect ScreenRect =>
        Rect.Between(ToScreen(Rect.Min), ToScreen(Rect.Min)).Union(Rect.Between(ToScreen(Rect.Max), ToScreen(Rect.Max)));

    public Vector2 ToScreen(Vector2 local) => ScreenSpace.FromLocal(Transform, local);

    public bool Covers(Vector2 screenPoint) => Rect.Contains(FromScreen(screenPoint));

    /// <summary>Marks the box, so that it is laid out again before the next picture is drawn.</summary>
    public void Invalidate() => Layout.Invalidate(this);

    /// <summary>Lays out the box, its parents and all its children immediately.</summary>
    public void Rebuild() => Layout.Rebuild(this);

    internal void Install()
    {
        Object.BoxIfAny = this;
        Rehang(keepPlace: true);
    }

    /// <summary>Adjusts to a new parent, keeping either its <see cref="Position"/> or the place of its transform.</summary>
    internal void Rehang(bool keepPlace)
    {
        var place = Transform.LocalPosition;
        Resolve();
        if (keepPlace)
            Transform.LocalPosition = place;
        Layout.Shuffled(Object);
    }

    void SetOffsets(Vector2 min, Vector2 max)
    {
        Size = max - min;
        Position = min + size * pivot;
    }

    void Change(ref Vector2 setting, Vector2 value)
    {
        if (setting == value)
            return;
        setting = value;
        Resolve();
    }

    void Resolve()
    {
        var around = Parent?.Rect ?? default;
        var span = around.Size * (anchorMax - anchorMin);
        var point = around.Min + around.Size * anchorMin + span * pivot;
        if (point != anchorPoint)
        {
            var position = Position;
            anchorPoint = point;
            Position = position;
        }

        var whole = span + size;
        var rect = new Rect(-whole.X * pivot.X, -whole.Y * pivot.Y, whole.X, whole.Y);
        if (rect == Rect)
            return;
        Rect = rect;
        Invalidate();
        for (int i = 0; i < Transform.Children.Count; i++)
            Transform.Children[i].Object.BoxIfAny?.Resolve();
    }
}
