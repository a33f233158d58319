using Tumbrix.Meta.MapEvent.World;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.MapEvent.Screens;

/// <summary>A popup with a drifting pattern as its background. While it is open, the map can't be moved.</summary>
public abstract class MapCoveringPopup : CloseableScreen
{
    Picture backgroundImage = null!;

    [Inject]
    readonly MapCameraController mapCameraController = null!;

    protected abstract Element Content();

    protected sealed override Element Sketch() => Stack(backgroundImage = Pattern(alpha: 0.025f), Content());

    protected override void OnOpening()
    {
        base.OnOpening();
        mapCameraController.IsHeld = true;
    }

    protected override void OnClosing()
    {
        base.OnClosing();
        mapCameraController.IsHeld = false;
    }

    protected override void OnUpdate() => backgroundImage.Drift(Vector2.UnitX);
}
