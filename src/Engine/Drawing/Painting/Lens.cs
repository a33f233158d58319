namespace Tumbrix.Engine.Drawing.Painting;

/// <summary>
/// A camera at one moment. It flattens the world into view space: world units right and up from the middle of the picture.
/// </summary>
readonly struct Lens(Matrix4x4 camera, Vector2 halfView)
{
    public readonly Vector3 Eye = camera.Translation;
    public readonly Vector3 Right = Vector3.Normalize(new Vector3(camera.M11, camera.M12, camera.M13));
    public readonly Vector3 Up = Vector3.Normalize(new Vector3(camera.M21, camera.M22, camera.M23));
    public readonly Vector3 Forward = Vector3.Normalize(new Vector3(camera.M31, camera.M32, camera.M33));

    /// <summary>The visible part of view space.</summary>
    public readonly Rect Frame = Rect.Between(-halfView, halfView);

    public Vector2 Project(Vector3 world) => Flatten(world - Eye);

    public float DepthOf(Vector3 world) => Vector3.Dot(world - Eye, Forward);

    /// <summary>How an object's local space lies in view space.</summary>
    public Placement Place(in Matrix4x4 local) =>
        new(
            Flatten(new Vector3(local.M11, local.M12, local.M13)),
            Flatten(new Vector3(local.M21, local.M22, local.M23)),
            Flatten(new Vector3(local.M31, local.M32, local.M33)),
            Project(local.Translation)
        );

    Vector2 Flatten(Vector3 direction) => new(Vector3.Dot(direction, Right), Vector3.Dot(direction, Up));
}
