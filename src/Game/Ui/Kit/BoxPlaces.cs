namespace Tumbrix.Ui.Kit;

/// <summary>Converts places in the world to places in a sketch.</summary>
public static class BoxPlaces
{
    /// <summary>Where a point of the world lies, measured from the lower left corner of the box.</summary>
    public static Vector2 FromWorld(this Box box, Vector3 world) => box.Transform.PointToLocal(world).XY - box.Rect.Min;
}
