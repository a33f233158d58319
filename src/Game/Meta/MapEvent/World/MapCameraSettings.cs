namespace Tumbrix.Meta.MapEvent.World;

/// <summary>The settings of the map's camera. Zooms are given as half the height that the camera sees.</summary>
sealed class MapCameraSettings
{
    public float ZoomMin = 10;
    public float ZoomMax = 40;
    public float ZoomStart = 16;

    /// <summary>The zoom at which pins and labels have their normal size.</summary>
    public float ZoomInitial = 16;
    public float ZoomInchesDeltaFactor = 8;

    /// <summary>How many notches of the wheel lead from the closest zoom to the farthest.</summary>
    public float ZoomNotches = 7;
    public Vector3 Rotation = new(45, 45, 0);
    public float Distance = 50;
    public float DragFactor = 1;

    /// <summary>The larger this value, the longer the map glides on after a drag.</summary>
    public float Innertia = 0.1f;
    public float DragThresholdPixels = 10;

    /// <summary>The farthest zoom at which the outposts' names are shown.</summary>
    public float NamesUpToZoom = 20;
    public float PowersUpToZoom = 40;
}
