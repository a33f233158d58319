using System.Runtime.CompilerServices;
using Microsoft.Xna.Framework.Graphics;

namespace Tumbrix.Engine.Drawing.Hardware;

/// <summary>The sheets as they lie on the graphics card, uploaded when first drawn and again when they change.</summary>
sealed class Textures(GraphicsDevice device)
{
    // Weak, so that a render target's memory goes with the last one who held it.
    readonly ConditionalWeakTable<Sheet, Slot> slots = [];

    public Texture2D this[Sheet sheet]
    {
        get
        {
            var slot = slots.GetOrCreateValue(sheet);
            if (slot.Texture is null || slot.Version != sheet.Version)
                Upload(sheet, slot);
            return slot.Texture!;
        }
        set => slots.GetOrCreateValue(sheet).Texture = value;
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
    }
}
