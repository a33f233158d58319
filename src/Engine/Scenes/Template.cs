using System.Reflection;

namespace Tumbrix.Engine.Scenes;

/// <summary>A recipe in code for an object and all below it. A recipe only builds: it subscribes to nothing outside its own tree.</summary>
public abstract class Template(string name)
{
    bool isChecked;

    public string Name { get; } = name;

    /// <summary>Makes a copy for callers that don't know what the recipe returns.</summary>
    public SceneObject CopyObject(Transform? parent = null) => Make(parent, out _);

    public override string ToString() => Name;

    private protected abstract object Build(SceneObject root);

    private protected SceneObject Make(Transform? parent, out object result)
    {
        var root = RunRecipe(parent, out result);
        root.IsUnfinished = false;
        // The outermost copy also announces the components of the copies inside it.
        if (!root.IsInUnfinishedCopy)
        {
            foreach (var component in root.All<Component>(inactive: true))
                component.Announce();
        }
        root.IsActive = true;
        return root;
    }

    private protected SceneObject RunRecipe(Transform? parent, out object result)
    {
        var root = new SceneObject(Name, parent, isActive: false) { IsUnfinished = true };
        try
        {
            result = Build(root);
        }
        catch
        {
            root.Destroy();
            throw;
        }
        if (!isChecked)
            ReportMissingFields(root);
        isChecked = true;
        return root;
    }

    void ReportMissingFields(SceneObject root)
    {
        foreach (var component in root.All<Component>(inactive: true))
        {
            foreach (var field in component.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public))
            {
                if (field.IsDefined(typeof(GivenAttribute)) && field.GetValue(component) is null)
                    Log.Error($"Template {Name} leaves {component.GetType().Name}.{field.Name} empty.");
            }
        }
    }
}

/// <summary>A template whose recipe fills the root that it is given, and returns the part of the copy that callers need.</summary>
public sealed class Template<T>(string name, Func<SceneObject, T> recipe) : Template(name)
    where T : class
{
    SceneObject? originalRoot;
    object? original;

    /// <summary>An inactive copy for reading the values that the recipe sets. Its components get no injection, and no hooks run.</summary>
    public T Original
    {
        get
        {
            if (!originalRoot.IsAlive())
                originalRoot = RunRecipe(null, out original);
            return (T)original!;
        }
    }

    /// <summary>Makes a copy, which becomes active after the recipe has run.</summary>
    public T Copy(Transform? parent = null)
    {
        Make(parent, out object result);
        return (T)result;
    }

    private protected override object Build(SceneObject root) => recipe(root);
}
