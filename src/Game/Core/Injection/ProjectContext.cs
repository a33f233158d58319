namespace Tumbrix.Core.Injection;

/// <summary>Holds the game's one container and lets it inject every component that the scene makes.</summary>
public static class ProjectContext
{
    static List<Component>? held;

    static ProjectContext() =>
        App.OnReset += () =>
        {
            Container = new();
            held = null;
        };

    public static DiContainer Container { get; private set; } = new();

    /// <summary>
    /// Makes new components wait for their injection while an installer binds, because services that they need may not exist yet.
    /// </summary>
    internal static void HoldComponents()
    {
        Scene.Made -= OnMade;
        Scene.Made += OnMade;
        held ??= [];
    }

    /// <summary>Ends the waiting, and returns the components that have waited.</summary>
    internal static List<Component> ReleaseComponents()
    {
        var waiting = held ?? [];
        held = null;
        return waiting;
    }

    static void OnMade(Component component)
    {
        if (held is null)
            Container.Inject(component);
        else
            held.Add(component);
    }
}
