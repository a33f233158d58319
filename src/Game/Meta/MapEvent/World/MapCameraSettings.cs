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

    /// <summary>
    /// How many notches of the wheel lead from the closest zoom to the farthest. Each changes the zoom by the same factor.
    /// </summary>
    public float ZoomNotches = 7;
    public Vector3 Rotation = new(45, 45, 0);
    public float Distance = 50;
    public float DragFactor = 1;

    /// <summary>Seconds in which the map slows down after a drag.</summary>
    public float Innertia = 0.1f;
    public float DragThresholdPixels = 10;

    /// <summary>
    /// Beyond this zoom the outposts' names are hidden, and beyond <see cref="PowersUpToZoom"/> their powers, because they would overlap.
    /// </summary>
    public float NamesUpToZoom = 20;
    public float PowersUpToZoom = 40;
}
