namespace Tumbrix.Engine.Scenes;

/// <summary>An object's place in the tree and in the world: x right, y up, z away. Angles are in degrees, counter-clockwise.</summary>
public sealed class Transform
{
    readonly List<Transform> children = [];
    Vector3 localPosition;
    Vector3 localScale = Vector3.One;
    Vector3 localAngles;
    Quaternion localRotation = Quaternion.Identity;
    Matrix4x4 toWorld;
    bool hasMoved = true;

    internal Transform(SceneObject owner, Transform? parent)
    {
        Object = owner;
        Parent = parent;
        Siblings.Add(this);
    }

    public SceneObject Object { get; }
    public Transform? Parent { get; private set; }
    public IReadOnlyList<Transform> Children => children;

    /// <summary>The place among its siblings; on a canvas, later ones are drawn on top. A value out of range means first or last.</summary>
    public int SiblingIndex
    {
        get => Siblings.IndexOf(this);
        set
        {
            if (Siblings.Remove(this))
                Siblings.Insert(Math.Clamp(value, 0, Siblings.Count), this);
            Layout.Shuffled(Object);
        }
    }

    public Vector3 LocalPosition
    {
        get => localPosition;
        set => Move(ref localPosition, value);
    }

    public Vector3 LocalScale
    {
        get => localScale;
        set => Move(ref localScale, value);
    }

    /// <summary>The angles by which the object turns about z, then x, then y. Angles beyond 360 stay as they are.</summary>
    public Vector3 LocalAngles
    {
        get => localAngles;
        set
        {
            localRotation = Rotations.FromAngles(value);
            Move(ref localAngles, value);
        }
    }

    /// <summary>The z value of <see cref="LocalAngles"/>.</summary>
    public float LocalAngle
    {
        get => localAngles.Z;
        set => LocalAngles = localAngles with { Z = value };
    }

    public Quaternion LocalRotation
    {
        get => localRotation;
        set
        {
            localRotation = value;
            Move(ref localAngles, Rotations.ToAngles(value));
        }
    }

    public Vector3 Position
    {
        get => ToWorld.Translation;
        set => LocalPosition = Parent?.PointToLocal(value) ?? value;
    }

    public Quaternion Rotation
    {
        get => Parent is null ? localRotation : Parent.Rotation * localRotation;
        set => LocalRotation = Parent is null ? value : Quaternion.Inverse(Parent.Rotation) * value;
    }

    public Vector3 Angles
    {
        get => Rotations.ToAngles(Rotation);
        set => Rotation = Rotations.FromAngles(value);
    }

    /// <summary>The turn about z in the world, -180 to 180.</summary>
    public float Angle
    {
        get => Angles.Z;
        set => Angles = Angles with { Z = value };
    }

    /// <summary>The scale in the world. It is only approximate if a turned object hangs below an unevenly scaled one.</summary>
    public Vector3 Scale => Parent is null ? localScale : Parent.Scale * localScale;
    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);
    public Vector3 Forward => Vector3.Transform(Vector3.UnitZ, Rotation);

    public ref readonly Matrix4x4 ToWorld
    {
        get
        {
            if (hasMoved)
                Settle();
            return ref toWorld;
        }
    }

    internal List<Transform> ChildList => children;

    List<Transform> Siblings => Parent?.children ?? Scene.RootList;

    public Vector3 PointToWorld(Vector3 local) => Vector3.Transform(local, ToWorld);

    /// <summary>Returns 0 for an axis whose local scale is 0.</summary>
    public Vector3 PointToLocal(Vector3 world)
    {
        var offset = (Parent?.PointToLocal(world) ?? world) - localPosition;
        return Divide(Vector3.Transform(offset, Quaternion.Conjugate(localRotation)), localScale);
    }

    /// <summary>True for the transform itself too.</summary>
    public bool IsBelow(Transform other) => this == other || Parent?.IsBelow(other) == true;

    /// <summary>Becomes the last child of a new parent, keeping either its local values or its place in the world.</summary>
    public void SetParent(Transform? parent, bool keepWorld = false)
    {
        if (parent == Parent || Object.IsDestroyed)
            return;
        if (parent is not null && (parent.IsBelow(this) || parent.Object.IsDestroyed))
            throw new InvalidOperationException($"{Object} can't hang below {parent.Object}.");

        var (position, rotation, scale) = keepWorld ? (Position, Rotation, Scale) : default;
        Detach();
        Parent = parent;
        Siblings.Add(this);
        MarkMoved();
        if (keepWorld)
        {
            Position = position;
            Rotation = rotation;
            LocalScale = parent is null ? scale : Divide(scale, parent.Scale);
        }
        Object.BoxIfAny?.Rehang(keepWorld);
        Activation.Refresh(Object);
    }

    internal void Detach()
    {
        Layout.Shuffled(Object);
        Siblings.Remove(this);
    }

    static Vector3 Divide(Vector3 a, Vector3 by) => new(by.X == 0 ? 0 : a.X / by.X, by.Y == 0 ? 0 : a.Y / by.Y, by.Z == 0 ? 0 : a.Z / by.Z);

    void Move(ref Vector3 field, Vector3 value)
    {
        if (field == value)
            return;
        field = value;
        MarkMoved();
    }

    void MarkMoved()
    {
        // All transforms below a marked one are marked already.
        if (hasMoved)
            return;
        hasMoved = true;
        foreach (var child in children)
            child.MarkMoved();
    }

    void Settle()
    {
        var local = Matrix4x4.CreateScale(localScale);
        if (!localRotation.IsIdentity)
            local *= Matrix4x4.CreateFromQuaternion(localRotation);
        local.Translation = localPosition;
        toWorld = Parent is null ? local : local * Parent.ToWorld;
        hasMoved = false;
    }
}
