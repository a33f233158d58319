namespace Tumbrix.Engine.Scenes;

/// <summary>The one tree of scene objects.</summary>
public static class Scene
{
    static int lastId;

    /// <summary>
    /// Raised once for every component, also on inactive objects, after its fields are set and before its first hook. The <c>Original</c>
    /// of a template is left out.
    /// </summary>
    public static event Action<Component>? Made;

    public static IReadOnlyList<Transform> Roots => RootList;

    internal static List<Transform> RootList { get; } = [];

    /// <summary>Walks the whole tree, which is too slow to do in every frame.</summary>
    public static List<T> All<T>(bool inactive = false)
        where T : class
    {
        List<T> found = [];
        foreach (var root in RootList)
        {
            if (!root.Object.IsUnfinished && (inactive || root.Object.IsActive))
                root.Object.All(found, inactive);
        }
        return found;
    }

    internal static int NextId() => ++lastId;

    internal static void RaiseMade(Component component) => Guard.Raise(Made, component);

    /// <summary>Destroys the newest objects first, so that the services made at the start outlive what uses them.</summary>
    internal static void Reset()
    {
        while (RootList.Count > 0)
            RootList[^1].Object.Destroy();
        Updates.Reset();
        Made = null;
        lastId = 0;
    }
}
