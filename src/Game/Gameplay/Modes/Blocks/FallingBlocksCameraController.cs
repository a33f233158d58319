using Tumbrix.Gameplay.Cannon.Cameras;
using Tumbrix.Gameplay.Modes.Blocks.Rows;
using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Gameplay.Modes.Blocks;

/// <summary>Places the portal, and tints the strip of the screen above it. A second camera draws the blocks in the strip.</summary>
sealed class FallingBlocksCameraController
{
    /// <summary>How far the strip reaches past the screen's edges, because the main camera may shake.</summary>
    const float Margin = 0.5f;
    const float ClearHeight = 0.15f;
    const float DuskHeight = 0.65f;
    static readonly Color Void = Color.Hex(0x707070);
    static readonly Color Night = Color.Hex(0x2E1E58);
    static readonly Color Haze = Color.Hex(0x6A44C8);

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly CameraPositionController cameraPositionController = null!;

    [Inject]
    readonly Camera camera = null!;

    SceneObject? strip;
    Image[] veil = [];
    RenderTarget? renderTexture;

    /// <summary>The image that shows the strip; null while there is none.</summary>
    public Image? Quad { get; private set; }

    /// <summary>The number of steps from the ground up to the portal.</summary>
    public int PortalStep =>
        Math.Max((int)MathF.Floor((ScreenTop - Config.PortalTopOffset) / BlockPlacer.StepHeight), Config.StartRowsAmount);

    /// <summary>The height above which no block can be hurt.</summary>
    public float MortalZoneTop => GetFallingCameraPositionY() + BlockPlacer.BottomOffset;

    FallingBlocksConfig Config => remoteConfigsManager.FallingBlocksConfig;

    /// <summary>The height of the screen's top edge during a level, wherever the camera is now.</summary>
    float ScreenTop => cameraPositionController.GameplayPositionY + cameraPositionController.GameplaySize;

    /// <summary>The height of the lowest row in the portal.</summary>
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
            image.SortingLayer = SortingLayers.Front;
            image.Order = short.MaxValue - 2;
        });
        AddVeil(strip.Child("Veil"), size);
    }

    /// <summary>Fades the strip and its veil.</summary>
    public void Fade(float from, float to, float seconds)
    {
        foreach (var image in veil.Append(Quad).OfType<Image>())
            image.FadeTo(to, seconds).From(from).OnRealTime();
    }

    public void Dispose()
    {
        strip?.Destroy();
        strip = null;
        Quad = null;
        veil = [];
    }

    /// <summary>Darkens the upper part of the strip, where the blocks' numbers would be mixed up with those of the HUD.</summary>
    void AddVeil(SceneObject at, Vector2 size)
    {
        float dark = Math.Max(0, size.Y - ClearHeight - DuskHeight);
        veil = [Band("ui/fade", ClearHeight, DuskHeight), Band("ui/white", ClearHeight + DuskHeight, dark)];

        Image Band(string sprite, float bottom, float height)
        {
            var place = at.Child("Band", y: bottom + (height - size.Y) / 2);
            var image = place.Paint(sprite, SortingLayers.Front, short.MaxValue - 1, size with { Y = height });
            image.FlipY = true;
            image.Color = Night;
            return image;
        }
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
