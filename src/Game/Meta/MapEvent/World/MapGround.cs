namespace Tumbrix.Meta.MapEvent.World;

/// <summary>
/// Where the map lies in the world: flat on the x-z plane, far from the level's scene. The objects that stand on it face the camera.
/// </summary>
sealed class MapGround(MapCameraSettings settings)
{
    public const float CellSize = 0.7f;

    public static readonly Vector3 Origin = new(1000, 0, 0);

    public Quaternion Facing { get; } = Rotations.FromAngles(settings.Rotation);

    static Vector3 Local(float x, float y) => new(x * CellSize, 0, y * CellSize);

    public static Vector3 Local(Cell cell) => Local(cell.X, cell.Y);

    public static Vector2[] Points(float[] coordinates) =>
        [.. coordinates.Chunk(2).Select(pair => new Vector2(pair[0], pair[1]) * CellSize)];

    /// <summary>Turns a vector on the ground into the vector that the camera sees.</summary>
    public Vector2 Seen(Vector3 way) => Vector3.Transform(way, Quaternion.Inverse(Facing)).AsVector2();

    /// <summary>Adds a child object that faces the camera, so that flat pictures on it look upright.</summary>
    public SceneObject Stand(SceneObject parent, string name, Cell cell = default)
    {
        var standing = parent.Child(name);
        standing.Transform.LocalPosition = Local(cell);
        standing.Transform.LocalRotation = Facing;
        return standing;
    }
}
