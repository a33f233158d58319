namespace Tumbrix.Ui.Kit;

public static class BoxPlaces
{
    /// <summary>Converts a point of the world to a position in the box, measured from its lower left corner.</summary>
    public static Vector2 FromWorld(this Box box, Vector3 world) => box.Transform.PointToLocal(world).XY - box.Rect.Min;
}
