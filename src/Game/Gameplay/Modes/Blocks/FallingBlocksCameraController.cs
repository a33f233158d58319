using Tumbrix.Gameplay.Cannon.Cameras;
using Tumbrix.Gameplay.Modes.Blocks.Rows;

namespace Tumbrix.Gameplay.Modes.Blocks;

/// <summary>Knows where the portal is, and shows the strip above it as another world: a second camera films the blocks that wait there.</summary>
sealed class FallingBlocksCameraController
{
    /// <summary>The picture reaches past the screen, for the main camera shakes.</summary>
    const float Margin = 0.5f;
    static readonly Color Void = Color.Hex(0x707070);
    static readonly Color Haze = Color.Hex(0x6A44C8);

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly CameraPositionController cameraPositionController = null!;

    [Inject]
    readonly Camera camera = null!;

    SceneObject? strip;
    RenderTarget? renderTexture;

    /// <summary>What shows the strip; null while there is none.</summary>
    public Image? Quad { get; private set; }

    /// <summary>The first step that is inside the portal.</summary>
    public int PortalStep =>
        Math.Max((int)MathF.Floor((ScreenTop - Config.PortalTopOffset) / BlockPlacer.StepHeight), Config.StartRowsAmount);

    /// <summary>Above it no block can be hurt.</summary>
    public float MortalZoneTop => GetFallingCameraPositionY() + BlockPlacer.BottomOffset;

    FallingBlocksConfig Config => remoteConfigsManager.FallingBlocksConfig;

    /// <summary>As a level is framed, wherever the camera is now.</summary>
    float ScreenTop => cameraPositionController.GameplayPositionY + cameraPositionController.GameplaySize;

    /// <summary>The portal's line.</summary>
    public float GetFallingCameraPositionY() => PortalStep * BlockPlacer.StepHeight;

    public void Show()
    {
        Dispose();
        if (ScreenTop <= MortalZoneTop)
            return;
        var screen = 2 * cameraPositionController.GameplaySize;
        var size = new Vector2(screen * camera.Aspect + 2 * Margin, ScreenTop - MortalZoneTop + Margin);
        var pixels = Vector2.Round(size * Screen.Height / screen);
        if (renderTexture?.Size != pixels)
            renderTexture = new((int)pixels.X, (int)pixels.Y);
        strip = new("PortalStrip");
        strip.Transform.Position = new(0, MortalZoneTop + size.Y / 2, 0);
        AddCamera(strip.Child("Camera"), size.Y);
        Quad = strip.Add<Image>(image =>
        {
            image.Sprite = renderTexture.Sprite;
            image.Area = size;
            image.Material = Material.Grey;
            image.Color = Haze;
            image.SortingLayer = SortingLayers.Bullet;
            image.Order = short.MaxValue - 1;
        });
    }

    public void Dispose()
    {
        strip?.Destroy();
        strip = null;
        Quad = null;
    }

    void AddCamera(SceneObject at, float height)
    {
        at.Transform.LocalPosition = new(0, 0, camera.Transform.Position.Z);
        at.Add<Camera>(second =>
        {
            second.Size = height / 2;
            second.Layers = Layers.BallMask;
            second.Order = camera.Order - 1;
            second.Background = Void;
            second.Target = renderTexture;
        });
    }
}
