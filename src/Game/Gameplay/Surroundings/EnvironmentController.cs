using Tumbrix.Gameplay.Cannon.Cameras;

namespace Tumbrix.Gameplay.Surroundings;

/// <summary>The root of a theme's world: its landscape, and the side walls that only a wide view shows.</summary>
public class EnvironmentController : Component
{
    const float WidestViewWithoutWalls = 9.01f;

    public SceneObject[] Walls = [];

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly CameraPositionController cameraPositionController = null!;

    LandscapeView? view;
    int groundSortingLayer = SortingLayers.Environment;

    public Landscape? Landscape => view?.Landscape;

    /// <summary>False for a world that shows something else instead of its landscape's ground.</summary>
    protected virtual bool HasGround => true;

    protected override void OnCreate() => signalHub.Get<CameraFitSignal>().AddListener(OnCameraFit, this);

    /// <summary>Replaces the landscape. If this world is visible, the new landscape fades in over the old one.</summary>
    internal void Show(Landscape landscape)
    {
        if (landscape == Landscape)
            return;
        var previous = view;
        var next = LandscapeView.Build(landscape, Transform);
        next.Ground.IsEnabled = HasGround;
        Take(next);
        if (previous is not null)
            next.Replace(previous);
    }

    internal virtual void Switch(bool isOn) => Object.IsActive = isOn;

    /// <summary>Takes over the landscape of another world, so that the next landscape can fade in over it.</summary>
    internal void TakeOver(EnvironmentController world)
    {
        if (world == this || world.view is not { } theirs)
            return;
        world.view = null;
        view?.Object.Destroy();
        theirs.Transform.SetParent(Transform);
        Take(theirs);
    }

    /// <summary>Sets the layer of the ground. On a layer in front of the balls, the ground hides what sinks into it.</summary>
    public virtual void SetGroundSortingLayer(int sortingLayer)
    {
        groundSortingLayer = sortingLayer;
        view?.Ground.SortingLayer = sortingLayer;
    }

    public virtual void OnCameraFit() => SetWallsState(cameraPositionController.TotalWidth > WidestViewWithoutWalls);

    public virtual void SetWallsState(bool isActive)
    {
        foreach (var wall in Walls)
            wall.IsActive = isActive;
    }

    void Take(LandscapeView next)
    {
        view = next;
        view.Ground.SortingLayer = groundSortingLayer;
        // A landscape that already shows its ground keeps showing it, even in a world without a ground.
        view.Ground.IsEnabled |= HasGround;
    }
}
