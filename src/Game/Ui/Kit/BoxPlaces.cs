namespace Tumbrix.Ui.Kit;

/// <summary>Converts places in the world to places in a sketch.</summary>
public static class BoxPlaces
{
    /// <summary>Where a spot of the world lies in the box, counted from its lower left corner.</summary>
    public static Vector2 FromWorld(this Box box, Vector3 world) => box.Transform.PointToLocal(world).XY - box.Rect.Min;
}
