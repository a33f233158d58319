namespace Tumbrix.Core.Injection;

/// <summary>
/// Knows every service by its class and its interfaces, and fills the <c>[Inject]</c> fields of the objects that it is given.
/// </summary>
public sealed class DiContainer
{
    readonly Dictionary<Type, List<ContainerRegistry>> filed = [];

    public DiContainer() => RegisterInstance(new(this));

    internal void RegisterInstance(ContainerRegistry registry)
    {
        if (registry.Id != null && registry.Keys.FirstOrDefault(key => Find(key, registry.Id) != null) is { } taken)
            throw new ArgumentException($"{InjectionLog.Prefix}{taken.Name} with id:{registry.Id} is already in DiContainer");

        foreach (var key in registry.Keys)
        {
            if (!filed.TryGetValue(key, out var entries))
                filed[key] = entries = [];
            entries.Add(registry);
        }
    }

    public void Unregister(ContainerRegistry registry)
    {
        foreach (var key in registry.Keys)
            if (FiledUnder(key).Find(entry => entry.Object == registry.Object && entry.Id == registry.Id) is { } found)
                filed[key].Remove(found);
    }

    /// <summary>The earliest object filed under the type and exactly this id, or null.</summary>
    internal object? Find(Type type, string? id = null)
    {
        foreach (var entry in FiledUnder(type))
            if (entry.Id == id)
                return entry.Object;
        return null;
    }

    public T? Find<T>(string? id = null)
        where T : class => (T?)Find(typeof(T), id);

    /// <summary>Like <see cref="Find(Type, string)"/>, but throws if there is no such object.</summary>
    internal object Get(Type type, string? id = null) => Find(type, id) ?? throw NotFound(type, id);

    public T Get<T>(string? id = null) => (T)Get(typeof(T), id);

    /// <summary>Every object filed under the type, those with an id last. Throws if there is none.</summary>
    public T[] GetAll<T>() => (T[]?)FindAll(typeof(T)) ?? throw NotFound(typeof(T), null);

    public void Inject(object target)
    {
        foreach (var (field, id, isOptional) in InjectionPoint.Of(target.GetType()))
        {
            var element = field.FieldType.GetElementType();
            var value = element != null ? FindAll(element) : Find(field.FieldType, id);
            if (value != null)
                field.SetValue(target, value);
            else if (!isOptional)
            {
                Log.Error($"{InjectionLog.Prefix}Injection error in {InjectionLog.Colored(target.GetType().Name, "orange")}");
                throw NotFound(element ?? field.FieldType, id);
            }
        }
    }

    /// <summary>Creates an object and fills its <c>[Inject]</c> fields, but does not register the object.</summary>
    public T Make<T>()
        where T : class, new() => Fill(new T());

    /// <summary>Fills the <c>[Inject]</c> fields of an object, and returns the object.</summary>
    public T Fill<T>(T helper)
        where T : class
    {
        Inject(helper);
        return helper;
    }

    /// <summary>Makes, registers and injects a service. The caller has to start, tick and unregister the service.</summary>
    public T CreateFromNew<T>(string? id = null)
        where T : class, new() => Adopt(new T(), id);

    /// <summary>Adds a component to <paramref name="root"/>, and registers and injects it as a service.</summary>
    public T CreateFromNewComponent<T>(SceneObject root, string? id = null)
        where T : Component, new() => root.Add<T>(component => Adopt(component, id));

    T Adopt<T>(T service, string? id)
        where T : class
    {
        RegisterInstance(new(service, id));
        Inject(service);
        return service;
    }

    Array? FindAll(Type type)
    {
        var found = FiledUnder(type).OrderBy(entry => entry.Id != null).Select(entry => entry.Object).ToArray();
        if (found.Length == 0)
            return null;
        var typed = Array.CreateInstance(type, found.Length);
        found.CopyTo(typed, 0);
        return typed;
    }

    List<ContainerRegistry> FiledUnder(Type type) => filed.GetValueOrDefault(type) ?? [];

    static KeyNotFoundException NotFound(Type type, string? id) => new(InjectionLog.NotFound(type, id));
}
