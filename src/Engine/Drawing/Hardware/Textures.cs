using System.Runtime.CompilerServices;
using Microsoft.Xna.Framework.Graphics;

namespace Tumbrix.Engine.Drawing.Hardware;

/// <summary>
/// The sheets as textures on the graphics card: uploaded when they are first needed and when they change. Sheets that come from files are
/// freed when they have not been used for a while.
/// </summary>
sealed class Textures(GraphicsDevice device)
{
    const double IdleSeconds = 20;

    // This table refers to its sheets weakly, so that a render target's texture is freed once nothing uses its sheet any more.
    readonly ConditionalWeakTable<Sheet, Slot> slots = [];
    readonly List<(Sheet Sheet, Slot Slot)> fromFiles = [];

    public Texture2D this[Sheet sheet]
    {
        get => Find(sheet, mayWait: true)!;
        set => slots.GetOrCreateValue(sheet).Texture = value;
    }

    /// <summary>Returns null if the texture isn't ready yet and <paramref name="mayWait"/> is false.</summary>
    public Texture2D? Find(Sheet sheet, bool mayWait)
    {
        var slot = slots.GetOrCreateValue(sheet);
        if (slot.LastUse is null && sheet.IsKeptInFile)
            fromFiles.Add((sheet, slot));
        slot.LastUse = Time.RealNow;
        if ((slot.Texture is null || slot.Version != sheet.Version) && (mayWait || sheet.Prepare()))
            Upload(sheet, slot);
        return slot.Texture;
    }

    public void LetGoOfIdle()
    {
        for (var i = fromFiles.Count - 1; i >= 0; i--)
        {
            var (sheet, slot) = fromFiles[i];
            // App.Reset sets the clock back to 0, so the difference can be negative.
            if (Math.Abs(Time.RealNow - slot.LastUse!.Value) < IdleSeconds)
                continue;
            sheet.Forget();
            slot.Texture?.Dispose();
            slots.Remove(sheet);
            fromFiles.RemoveAt(i);
        }
    }

    public RenderTarget2D NewTarget(int width, int height) =>
        new(device, width, height, false, SurfaceFormat.Color, DepthFormat.Depth24Stencil8, 0, RenderTargetUsage.PreserveContents);

    void Upload(Sheet sheet, Slot slot)
    {
        var levels = sheet.ReadLevels();
        slot.Version = sheet.Version;
        slot.Texture ??=
            levels.Length == 0
                ? NewTarget(sheet.Width, sheet.Height)
                : new Texture2D(device, sheet.Width, sheet.Height, levels.Length > 1, SurfaceFormat.Color);
        for (var level = 0; level < levels.Length; level++)
            slot.Texture.SetData(level, null, levels[level], 0, levels[level].Length);
    }

    sealed class Slot
    {
        public Texture2D? Texture;
        public int Version;
        public double? LastUse;
    }
}
