using Tumbrix.Meta.MapEvent.Simulation;

namespace Tumbrix.Meta.MapEvent.World;

/// <summary>Reads the configured map from <c>content/Maps</c>.</summary>
sealed class MapViewDatabase
{
    const string Fallback = "GlobalMap";

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    public MapLayout Layout => field ??= ContentData.Load<MapLayout>($"Maps/{Name}");

    string Name => field ??= Known(remoteConfigsManager.MapEventConfig.MapViewName);

    public MapScenery LoadScenery() => ContentData.Load<MapScenery>($"Maps/{Name}.scenery");

    /// <summary>The name may come from the remote service, so only the names of existing maps are accepted.</summary>
    static string Known(string name)
    {
        if (Content.Files("Maps").Contains($"Maps/{name}.json"))
            return name;
        Log.Error($"[MapEventScreenLoader] The configuration names a map that isn't there; {Fallback} stands in.");
        return Fallback;
    }
}
