using System.IO;
using Microsoft.Xna.Framework.Graphics;
using Xna = Microsoft.Xna.Framework;

namespace Tumbrix.Engine.Windowing;

/// <summary>Takes pictures of the scene without showing a window. Open only one at a time, and use it on one thread.</summary>
public sealed class Studio : IDisposable
{
    readonly Xna.Game host = new();

    Studio()
    {
        var devices = new Xna.GraphicsDeviceManager(host)
        {
            GraphicsProfile = GraphicsProfile.HiDef,
            SynchronizeWithVerticalRetrace = false,
        };
        ((Xna.IGraphicsDeviceManager)devices).CreateDevice();
        Gpu = new Gpu(host.GraphicsDevice);
    }

    internal Gpu Gpu { get; }
    internal GraphicsDevice Device => host.GraphicsDevice;

    /// <summary>Opens the graphics card, which takes a moment: keep the studio for all the pictures of a run.</summary>
    public static Studio Open()
    {
        if (OperatingSystem.IsLinux())
            Sdl.SetHint("SDL_VIDEODRIVER", "offscreen");
        return new Studio();
    }

    /// <summary>Draws the scene as it stands, at a size in pixels. No time passes.</summary>
    public void Draw(int width, int height)
    {
        Gpu.DrawScene(width, height);
        // Disposed textures are freed only when a frame is presented.
        Device.Present();
    }

    /// <summary>Draws the scene as it stands into a PNG file of the screen's size. No time passes.</summary>
    public void Save(string path)
    {
        Draw(Screen.Width, Screen.Height);
        var file = new FileInfo(path);
        file.Directory?.Create();
        using var png = file.Create();
        Gpu.SavePicture(png);
    }

    public void Dispose()
    {
        Gpu.Dispose();
        host.Dispose();
    }
}
