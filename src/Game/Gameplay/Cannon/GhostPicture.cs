namespace Tumbrix.Gameplay.Cannon;

/// <summary>The picture of a cannon that can't be hit. Its own camera draws all parts into one image, which fades as a whole.</summary>
public sealed class GhostPicture : Component
{
    /// <summary>The width and the height of the picture, with room for the tallest cannon, its launchers and the outline.</summary>
    const float Side = 3.2f;
    const int Pixels = 384;
    const float MiddleY = 1.1f;

    /// <summary>A white line with a dark rim, so that the outline shows on any background.</summary>
    static readonly Material Outline = Material.Contour.Variant().Set("Width", 6).Set("Rim", Color.Hex(0x1C2450));

    [Given]
    public Camera Camera = null!;

    [Given]
    public Image Body = null!;

    /// <summary>Builds the picture for a cannon's view. It begins switched off.</summary>
    internal static GhostPicture Below(SceneObject view)
    {
        var root = view.Child("Ghost", 0, MiddleY);
        var picture = new RenderTarget(Pixels, Pixels);
        root.IsActive = false;
        Show(root.Child("Outline"), picture).Material = Outline;
        var silhouette = Show(root.Child("Silhouette"), picture);
        silhouette.Color = Color.Clear.WithAlpha(0.6f);
        silhouette.Flash = Color.Hex(0xB8F2FF);
        return root.Add<GhostPicture>(ghost =>
        {
            ghost.Body = Show(root.Child("Body"), picture);
            ghost.Camera = root.Add<Camera>(camera =>
            {
                camera.Target = picture;
                camera.Subject = view.Transform.Parent;
            });
        });
    }

    protected override void OnEnable() => Frame();

    protected override void OnLateUpdate() => Frame();

    static Image Show(SceneObject place, RenderTarget picture) =>
        place.Add<Image>(image =>
        {
            image.Sprite = picture.Sprite;
            image.Area = new(Side);
        });

    // The picture follows the cannon's scale, because a satellite is smaller and a perk shrinks the cannon.
    void Frame() => Camera.Size = Side / 2 * Transform.Scale.Y;
}
