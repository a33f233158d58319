namespace Tumbrix.Engine.Interface;

/// <summary>Converts between the screen and the plane of an object, as the game camera sees it.</summary>
static class ScreenSpace
{
    // Canvas units are tiny in world coordinates. Measuring over many of them keeps the rounding error small.
    const float Stride = 100;

    public static Vector2 FromLocal(Transform transform, Vector2 local) => FromWorld(transform.PointToWorld(new Vector3(local, 0)));

    public static Vector2 FromWorld(Vector3 world) => Camera.Main is { } camera ? camera.ToScreen(world) : world.XY;

    /// <summary>Converts a point of the screen to the transform's plane. The camera is orthographic, so three points are enough.</summary>
    public static Vector2 ToLocal(Transform transform, Vector2 point)
    {
        var origin = FromLocal(transform, Vector2.Zero);
        var right = (FromLocal(transform, new(Stride, 0)) - origin) / Stride;
        var up = (FromLocal(transform, new(0, Stride)) - origin) / Stride;
        Matrix3x2.Invert(new(right.X, right.Y, up.X, up.Y, origin.X, origin.Y), out var toLocal);
        return Vector2.Transform(point, toLocal);
    }
}
