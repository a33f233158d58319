namespace Tumbrix.Core.Pooling;

/// <summary>
/// Keeps inactive copies of one template for reuse. The copy that came back last is handed out first. An empty pool makes a new copy.
/// </summary>
public abstract class PoolBase<T>
    where T : class
{
    static readonly Dictionary<Template, PoolBase<T>> poolsByPrefabs = [];
    static SceneObject? sharedContainer;

    readonly Template template;
    readonly Stack<T> stack = [];
    readonly HashSet<T> pooled = [];

    static PoolBase() =>
        App.OnReset += () =>
        {
            poolsByPrefabs.Clear();
            sharedContainer = null;
        };

    protected PoolBase(Template template, string containerName)
    {
        if (!poolsByPrefabs.TryAdd(template, this))
            throw new ArgumentException($"The template {template.Name} has a pool already.", nameof(template));
        if (!sharedContainer.IsAlive())
            sharedContainer = new SceneObject(containerName);
        this.template = template;
        Container = sharedContainer.Transform;
    }

    internal event Action<T>? OnInstanceCreated;
    internal event Action<T>? OnInstancePopped;
    public event Action<T>? OnInstancePushed;
    public event Action<T>? OnInstanceDisposed;
    internal event Action? OnPoolDisposed;

    /// <summary>How many copies wait in the pool.</summary>
    public int Count => stack.Count;

    protected Transform Container { get; }

    public void Allocate(int preAllocateCount)
    {
        for (int i = 0; i < preAllocateCount; i++)
            CreateInstance();
    }

    /// <summary>Takes an instance back. An instance that was destroyed or is already in the pool is not added.</summary>
    public void Push(T instance)
    {
        var sceneObject = ObjectOf(instance);
        if (!sceneObject.IsAlive())
            return;

        // When the game closes, the pool may be destroyed before the objects that are still handed back to it.
        if (!Container.Object.IsAlive())
        {
            sceneObject.Destroy();
            return;
        }

        // The instance is added to the set before its object is switched off, because OnDisable may push the instance again.
        bool isNew = pooled.Add(instance);
        sceneObject.IsActive = false;
        sceneObject.Transform.SetParent(Container, keepWorld: true);
        if (!isNew)
            return;
        stack.Push(instance);
        OnInstancePushed?.Invoke(instance);
    }

    /// <summary>Destroys the copies in the pool but not those in use. Afterwards the template can have another pool.</summary>
    public virtual void DisposePool()
    {
        while (stack.TryPop(out var instance))
        {
            ObjectOf(instance).Destroy();
            OnInstanceDisposed?.Invoke(instance);
        }
        pooled.Clear();
        if (Of(template) == this)
            poolsByPrefabs.Remove(template);
        OnPoolDisposed?.Invoke();
    }

    protected static PoolBase<T>? Of(Template template) => poolsByPrefabs.GetValueOrDefault(template);

    protected abstract T Copy();

    protected abstract SceneObject ObjectOf(T instance);

    /// <summary>Returns a copy that is still inactive. The caller places the copy and then calls <see cref="Wake"/>.</summary>
    protected T Take(Transform? parent, bool worldPosStays)
    {
        // Code that kept a reference to a waiting copy may have destroyed it.
        while (stack.TryPeek(out var top) && !ObjectOf(top).IsAlive())
            pooled.Remove(stack.Pop());
        if (stack.Count == 0)
            CreateInstance();

        var instance = stack.Pop();
        pooled.Remove(instance);
        ObjectOf(instance).Transform.SetParent(parent, worldPosStays);
        return instance;
    }

    protected T Wake(T instance)
    {
        ObjectOf(instance).IsActive = true;
        OnInstancePopped?.Invoke(instance);
        return instance;
    }

    void CreateInstance()
    {
        var instance = Copy();
        pooled.Add(instance);
        ObjectOf(instance).IsActive = false;
        stack.Push(instance);
        OnInstanceCreated?.Invoke(instance);
    }
}
