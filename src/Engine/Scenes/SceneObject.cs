namespace Tumbrix.Engine.Scenes;

/// <summary>
/// A node of the scene tree: a name, a transform and components. Searches include the object itself. Downwards, they go depth first.
/// </summary>
public sealed class SceneObject
{
    bool isActive;

    public SceneObject(string name, Transform? parent = null, bool isActive = true)
    {
        Name = name;
        Id = Scene.NextId();
        Layer = parent?.Object.Layer ?? 0;
        Transform = new Transform(this, parent);
        this.isActive = isActive;
        IsActiveInTree = ShouldBeActive;
    }

    public string Name { get; set; }
    public string Tag { get; set; } = "";

    /// <summary>Newer objects have higher ids.</summary>
    public int Id { get; }

    /// <summary>A new object starts on its parent's layer.</summary>
    public int Layer { get; set; }
    public Transform Transform { get; }

    /// <summary>The object's rectangle on the canvas, made on first use.</summary>
    public Box Box => BoxIfAny ?? Add<Box>(static box => box.Install());
    public Box? BoxIfAny { get; internal set; }
    public SceneObject? Parent => Transform.Parent?.Object;
    public IReadOnlyList<Component> Components => ComponentList;

    public bool IsActive
    {
        get => isActive;
        set
        {
            if (isActive == value)
                return;
            isActive = value;
            Layout.Shuffled(this);
            Activation.Refresh(this);
        }
    }

    /// <summary>Whether the object and everything above it are active.</summary>
    public bool IsActiveInTree { get; internal set; }

    internal List<Component> ComponentList { get; } = [];
    internal bool IsDestroyed { get; set; }

    /// <summary>True for a copy's root while its recipe runs, and always for the <c>Original</c> of a template.</summary>
    internal bool IsUnfinished { get; set; }
    internal bool IsInUnfinishedCopy => IsUnfinished || Parent?.IsInUnfinishedCopy == true;
    internal bool ShouldBeActive => isActive && !IsDestroyed && Parent?.IsActiveInTree != false;

    /// <summary>Adds a new last child at a local position.</summary>
    public SceneObject Child(string name, float x = 0, float y = 0)
    {
        var child = new SceneObject(name, Transform);
        child.Transform.LocalPosition = new(x, y, 0);
        return child;
    }

    /// <summary>Adds a component; <paramref name="set"/> fills its fields before any hook runs.</summary>
    public T Add<T>(Action<T>? set = null)
        where T : Component, new() => Attach(new T(), set);

    public Component Add(Type type) => Attach((Component)Activator.CreateInstance(type)!, null);

    public T? Get<T>()
        where T : class
    {
        foreach (var component in ComponentList)
        {
            if (component is T found)
                return found;
        }
        return null;
    }

    public T? Above<T>()
        where T : class => Get<T>() ?? Parent?.Above<T>();

    /// <param name="inactive">Whether children that are switched off are searched too.</param>
    public T? Below<T>(bool inactive = false)
        where T : class
    {
        if (Get<T>() is { } own)
            return own;
        foreach (var child in Transform.ChildList)
        {
            if ((inactive || child.Object.isActive) && child.Object.Below<T>(inactive) is { } found)
                return found;
        }
        return null;
    }

    /// <summary>
    /// Appends the matches on this object and below it. Children that are switched off are searched only with <paramref name="inactive"/>.
    /// </summary>
    public void All<T>(List<T> into, bool inactive = false)
        where T : class
    {
        foreach (var component in ComponentList)
        {
            if (component is T found)
                into.Add(found);
        }
        foreach (var child in Transform.ChildList)
        {
            if (inactive || child.Object.isActive)
                child.Object.All(into, inactive);
        }
    }

    public List<T> All<T>(bool inactive = false)
        where T : class
    {
        List<T> found = [];
        All(found, inactive);
        return found;
    }

    /// <summary>The first object of that name, active or not.</summary>
    public SceneObject? Find(string name)
    {
        if (Name == name)
            return this;
        foreach (var child in Transform.ChildList)
        {
            if (child.Object.Find(name) is { } found)
                return found;
        }
        return null;
    }

    /// <summary>Destroys the object and all objects below it. The hooks run before the method returns.</summary>
    public void Destroy() => Activation.Destroy(this);

    /// <summary>The path from the root, as in "Cannon/Wheels/Left".</summary>
    public override string ToString() => Parent is null ? Name : $"{Parent}/{Name}";

    T Attach<T>(T component, Action<T>? set)
        where T : Component
    {
        ObjectDisposedException.ThrowIf(IsDestroyed, this);
        component.Join(this);
        set?.Invoke(component);
        ComponentList.Add(component);
        if (!IsInUnfinishedCopy)
        {
            component.Announce();
            component.Create();
            component.Refresh();
        }
        return component;
    }
}
