namespace Tumbrix.Core.Injection;

/// <summary>Binds services, injects them all, starts them in binding order, ticks them, and disposes them when it is destroyed.</summary>
public abstract class Installer : Component
{
    readonly List<ContainerRegistry> bound = [];
    SceneObject services = null!;
    ITickable[] tickables = [];
    ILateTickable[] lateTickables = [];
    IFixedTickable[] fixedTickables = [];

    /// <summary>
    /// Binds, injects and starts the services. The task is completed on return unless <see cref="Setup"/> has to wait.
    /// </summary>
    public async Task Install()
    {
        Object.Name = $"#{GetType().Name}#";
        // The object is inactive until the injection is done, so that a bound component finds its fields filled in OnCreate.
        services = new SceneObject("Services", Transform, isActive: false);
        ProjectContext.HoldComponents();

        await Setup();
        if (CancellationRoot.Token.IsCancellationRequested)
            return;
        Report("yellow", "setup complete");

        InjectAndInit();
        Report("lime", "injections complete");
        tickables = Bound<ITickable>();
        lateTickables = Bound<ILateTickable>();
        fixedTickables = Bound<IFixedTickable>();
    }

    internal T BindObject<T>(T service, string? id = null)
        where T : class
    {
        var registry = new ContainerRegistry(service, id);
        ProjectContext.Container.RegisterInstance(registry);
        bound.Add(registry);
        return service;
    }

    public T FromNew<T>(string? id = null)
        where T : class, new() => BindObject(Make<T>(), id);

    /// <summary>A new object. A component gets a scene object of its own below the installer.</summary>
    internal T Make<T>()
        where T : class, new() =>
        typeof(T).IsSubclassOf(typeof(Component)) ? (T)(object)services.Child(typeof(T).Name).Add(typeof(T)) : new T();

    internal T Copy<T>(Template<T> template)
        where T : class => template.Copy(services.Transform);

    protected abstract Task Setup();

    protected override void OnUpdate() => CallEach(tickables, static service => service.Tick());

    protected override void OnLateUpdate() => CallEach(lateTickables, static service => service.LateTick());

    protected override void OnFixedUpdate() => CallEach(fixedTickables, static service => service.FixedTick());

    protected override void OnDestroy()
    {
        foreach (var registry in bound)
        {
            ProjectContext.Container.Unregister(registry);
            if (registry.Object is IDisposable service)
                Guard.Run(service.Dispose);
        }
        Report("teal", "disposed");
    }

    static void CallEach<T>(T[] targets, Action<T> call)
    {
        foreach (var target in targets)
            Guard.Run(call, target);
    }

    void InjectAndInit()
    {
        var components = ProjectContext.ReleaseComponents().Where(component => component.IsAlive());
        object[] queue = [.. Bound<object>().Union(components)];
        foreach (object target in queue)
            ProjectContext.Container.Inject(target);
        services.IsActive = true;
        foreach (var target in queue.OfType<IInitializable>())
            target.Init();
    }

    T[] Bound<T>() => [.. bound.Select(registry => registry.Object).Distinct().OfType<T>()];

    void Report(string color, string step) => Log.Info($"{InjectionLog.Prefix}{InjectionLog.Colored(GetType().Name, color)} {step}");
}
