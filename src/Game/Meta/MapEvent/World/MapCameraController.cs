namespace Tumbrix.Meta.MapEvent.World;

/// <summary>Moves the view over the map.</summary>
[NotYet("There is no map.")]
public sealed class MapCameraController
{
    public bool IsZooming => false;
}
