namespace Tumbrix.Core.Injection;

/// <summary>One line of <see cref="IBindings"/>: where a service comes from, and its place in the start-up order.</summary>
abstract class Binding(int row, Type type, string? id)
{
    public int Row => row;
    public Type Type => type;
    public string? Id => id;

    /// <summary>Whether the service can be left out. Other features must then declare their fields for the service as nullable.</summary>
    public abstract bool IsConditional { get; }

    /// <summary>A new service or component.</summary>
    public static Binding<T> New<T>(int row)
        where T : class, new() => new(row, installer => installer.Make<T>());

    /// <summary>A configuration: the one object that the whole game shares.</summary>
    public static Binding<T> Config<T>(int row)
        where T : RemoteConfigs, new() => Made(row, () => RemoteConfigs.GetItemOrDefault<T>());

    /// <summary>The data asset in the class's file under content/Data.</summary>
    public static Binding<T> Data<T>(int row)
        where T : class, new() => Made(row, () => ContentData.Load<T>());

    /// <summary>A data asset written in code. If none has the name of the class, an error is logged and an empty one is bound.</summary>
    public static Binding<T> Asset<T>(int row)
        where T : class, new() => Made(row, () => Assets.Get<T>(typeof(T).Name) ?? new T());

    /// <summary>A copy of the template at an address.</summary>
    public static Binding<T> Copy<T>(int row, string address)
        where T : class => new(row, installer => installer.Copy(Assets.Get<Template<T>>(address) ?? throw Missing<T>()));

    /// <summary>A component that is already in the scene, for example inside a copy from an earlier row.</summary>
    public static Binding<T> InScene<T>(int row, string? id = null)
        where T : Component => new(row, _ => Scene.All<T>(inactive: true).FirstOrDefault() ?? throw Missing<T>(), id);

    /// <summary>
    /// An object that is built by hand. <see cref="ProjectContext.Container"/> already has the services of earlier rows, but nothing has
    /// been injected into them yet.
    /// </summary>
    public static Binding<T> Made<T>(int row, Func<T> make)
        where T : class => new(row, _ => make());

    public abstract void BindTo(Installer installer);

    static InvalidOperationException Missing<T>() => new($"GameInstaller: there is no {typeof(T).Name} to bind.");
}

sealed class Binding<T>(int row, Func<Installer, T> make, string? id = null) : Binding(row, typeof(T), id)
    where T : class
{
    Func<bool>? condition;
    Action<T>? prepare;

    public override bool IsConditional => condition != null;

    /// <summary>Binds the service only if a configuration says so. The configuration is read once, at the start.</summary>
    public Binding<T> When<TConfig>(Func<TConfig, bool> isOn)
        where TConfig : RemoteConfigs, new() => When(() => isOn(RemoteConfigs.GetItemOrDefault<TConfig>()));

    public Binding<T> When(Func<bool> isOn)
    {
        condition = isOn;
        return this;
    }

    /// <summary>Adds a step that prepares the service, for example by setting its templates, before it is injected and started.</summary>
    public Binding<T> Then(Action<T> step)
    {
        prepare += step;
        return this;
    }

    public override void BindTo(Installer installer)
    {
        if (condition?.Invoke() == false)
            return;
        var service = installer.BindObject(make(installer), Id);
        prepare?.Invoke(service);
    }
}
