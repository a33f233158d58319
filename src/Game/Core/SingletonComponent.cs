namespace Tumbrix.Core;

/// <summary>A component that exists once in the scene and is reached without injection.</summary>
[Unused("services are bound in an IBindings")]
abstract class SingletonComponent<T> : Component
    where T : SingletonComponent<T>
{
    static T? instance;
    static Template<T>? autoCreate;

    static SingletonComponent() => App.OnReset += () => autoCreate = null;

    /// <summary>The scene's instance. When there is none, it is copied from the template, if one is set.</summary>
    public static T? Instance
    {
        get
        {
            if (instance is null && autoCreate?.Copy() is null)
                Log.Error($"No singleton component {typeof(T).Name} found in the scene.");
            return instance;
        }
    }

    public static bool DoesInstanceExist() => instance is not null;

    public static void SetSingletonAutoCreate(Template<T> template) => autoCreate = template;

    /// <summary>Called unless there already is an instance. A second instance is logged as an error.</summary>
    protected virtual void AwakeSingleton() { }

    protected sealed override void OnCreate()
    {
        if (instance is not null)
        {
            Log.Error($"There is more than one instance of the singleton {typeof(T).Name}.");
            return;
        }
        instance = (T)this;
        AwakeSingleton();
    }

    protected override void OnDestroy()
    {
        if (instance == this)
            instance = null;
    }
}
