using Tumbrix.Gameplay.Surroundings;

namespace Tumbrix.Meta.MapEvent.World;

/// <summary>Builds the map's world once, and shows and hides it.</summary>
public sealed class MapEventScreenLoader
{
    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    [Inject]
    readonly MapCameraController mapCameraController = null!;

    [Inject]
    readonly EnvironmentColliderFitter environmentColliderFitter = null!;

    MapEventView? currentMapView;
    bool isMapScreenActive;

    /// <summary>
    /// Builds the map behind the splash for a player who is in an event. Other players needn't wait for a map that they may never open.
    /// </summary>
    public async Task PreloadAsync(CancellationToken token)
    {
        if (playerDataManager.Get<MapEventData>().State != EventState.PlayerInEvent)
            return;
        await Wait.Frame.AsTask(token);
        Prepare();
    }

    internal void Prepare() => Build().Object.IsActive = isMapScreenActive;

    internal MapEventView LoadMap()
    {
        var view = Build();
        if (isMapScreenActive)
            return view;
        view.Object.IsActive = isMapScreenActive = true;
        view.PlayMusic();
        environmentColliderFitter.IsEnabled = false;
        mapCameraController.Enable(view);
        return view;
    }

    internal void UnloadMap()
    {
        if (!isMapScreenActive)
            return;
        currentMapView!.Object.IsActive = isMapScreenActive = false;
        audioManager.PlayMusic("Menu");
        mapCameraController.Disable();
        environmentColliderFitter.IsEnabled = true;
    }

    MapEventView Build()
    {
        if (currentMapView is not null)
            return currentMapView;
        SceneObject root = new("Map");
        root.Transform.Position = MapGround.Origin;
        return currentMapView = root.Add<MapEventView>();
    }
}
