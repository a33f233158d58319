using System.IO;
using Microsoft.Xna.Framework.Graphics;
using Xna = Microsoft.Xna.Framework;

namespace Tumbrix.Engine.Drawing.Hardware;

/// <summary>Draws the scene into a picture on the graphics card, and copies the picture to a window or a file.</summary>
sealed class Gpu : IDrawingOutput, IDisposable
{
    static readonly VertexDeclaration vertexLayout = new(
        new VertexElement(0, VertexElementFormat.Vector4, VertexElementUsage.Position, 0),
        new VertexElement(16, VertexElementFormat.Color, VertexElementUsage.Color, 0),
        new VertexElement(20, VertexElementFormat.Color, VertexElementUsage.Color, 1)
    );

    static readonly short[] quadCorners = [0, 1, 2, 1, 3, 2];
    static readonly short[] indices = [.. Enumerable.Range(0, Batcher.Capacity * 6).Select(i => (short)(i / 6 * 4 + quadCorners[i % 6]))];

    static readonly Rect unitSquare = new(0, 0, 1, 1);
    static readonly Vertex[] wholePicture =
    [
        new(new(0, 0), new(0, 1), Ink.Plain),
        new(new(1, 0), new(1, 1), Ink.Plain),
        new(new(0, 1), new(0, 0), Ink.Plain),
        new(new(1, 1), new(1, 0), Ink.Plain),
    ];

    readonly GraphicsDevice device;
    readonly Textures textures;
    readonly Programs programs;
    readonly Compositor compositor;
    readonly RenderStates states = new();
    readonly Surround surround = new();

    /// <summary>
    /// The screen's picture. Its nominal size never changes, so that a blur is equally wide in every window. Only its texture is resized.
    /// </summary>
    readonly RenderTarget screen = new(Screen.Width, Screen.Height);

    /// <summary>
    /// A spare texture for each size. A filter draws into the spare texture, which then changes places with the target's texture.
    /// </summary>
    readonly Dictionary<(int, int), RenderTarget2D> spares = [];
    RenderTarget? selected;
    int warmed;
    Missing missing = Missing.IsWaitedFor;
    bool isHazeFilled;

    public Gpu(GraphicsDevice device)
    {
        this.device = device;
        textures = new Textures(device);
        programs = new Programs(device);
        compositor = new Compositor(this);
        IsSoftware = device.Adapter.Description?.Contains("llvmpipe", StringComparison.OrdinalIgnoreCase) == true;
        Current = this;
    }

    /// <summary>What happens to the current drawing when a sprite is not decoded yet.</summary>
    enum Missing
    {
        IsLeftOut,
        IsWaitedFor,
        SpoilsThePicture,

        /// <summary>
        /// A sprite was missing. Nothing more is drawn, but other missing sprites start to decode. A second drawing then waits for them.
        /// </summary>
        HasSpoiledIt,
    }

    /// <summary>Null while no window or studio is open.</summary>
    public static Gpu? Current { get; private set; }

    /// <summary>Whether the processor stands in for a graphics card, so that every pixel costs time.</summary>
    public bool IsSoftware { get; }

    Texture2D ScreenTexture => textures[screen.Sprite.Sheet];

    /// <summary>Draws the current scene into the screen's picture. The size is in pixels.</summary>
    /// <param name="mayWait">Whether to wait for sprites that are not decoded yet. Otherwise they are left out.</param>
    public void DrawScene(int width, int height, bool mayWait = true)
    {
        if (ScreenTexture is var old && (old.Width, old.Height) != (width, height))
        {
            if (spares.Remove((old.Width, old.Height), out var spare))
                spare.Dispose();
            textures[screen.Sprite.Sheet] = textures.NewTarget(width, height);
            device.SetRenderTarget(null);
            old.Dispose();
        }
        missing = mayWait ? Missing.SpoilsThePicture : Missing.IsLeftOut;
        compositor.Draw();
        bool isSpoiled = missing == Missing.HasSpoiledIt;
        missing = Missing.IsWaitedFor;
        if (isSpoiled)
            compositor.Draw();
        if (mayWait)
            textures.LetGoOfIdle();
        device.SetRenderTarget(null);
    }

    /// <summary>Copies the picture into a part of the window, and draws the <see cref="Surround"/> beside it.</summary>
    /// <param name="into">In pixels from the top left of the window.</param>
    public void Present(Rect into)
    {
        var window = new Vector2(device.Viewport.Width, device.Viewport.Height);
        if (into.Size != window)
            DrawSurround(into.Size / window);
        var whole = device.Viewport;
        device.Viewport = new Viewport((int)into.X, (int)into.Y, (int)into.Width, (int)into.Height);
        Copy(screen.Sprite.Sheet, Material.Plain);
        device.Viewport = whole;
    }

    public void Prepare(Sheet sheet) => textures.Find(sheet, mayWait: false);

    public void SavePicture(Stream png)
    {
        var pixels = new byte[4 * ScreenTexture.Width * ScreenTexture.Height];
        ScreenTexture.GetData(pixels);
        // This assumes that the top left pixel belongs to the background.
        if (pixels[3] < byte.MaxValue)
            Straighten(pixels);
        Png.Write(png, pixels, ScreenTexture.Width, ScreenTexture.Height);
    }

    /// <summary>Drivers finish a shader only when it first draws, so each shader draws a quad without area.</summary>
    public bool WarmUp(int count)
    {
        for (; count > 0 && warmed < Material.All.Length; count--)
            Draw(new Batch(Sprite.White.Sheet, Material.All[warmed++], default, unitSquare, unitSquare), new Vertex[4], 1);
        return warmed == Material.All.Length;
    }

    public void Dispose() => Current = null;

    public void Select(RenderTarget? target)
    {
        selected = target;
        device.SetRenderTarget((RenderTarget2D)textures[(target ?? screen).Sprite.Sheet]);
    }

    public void Clear(Color color) => device.Clear(ClearOptions.Target, new Xna.Vector4(color.R, color.G, color.B, 1) * color.A, 1, 0);

    public void ClearMask() => device.Clear(ClearOptions.Stencil | ClearOptions.DepthBuffer, Xna.Vector4.Zero, 1, 0);

    public void Draw(in Batch batch, Vertex[] vertices, int quads) => Draw(batch, vertices, quads, states.BlendFor(batch.MaskStep));

    public void Filter(Material material)
    {
        var sheet = (selected ?? screen).Sprite.Sheet;
        var drawn = (RenderTarget2D)textures[sheet];
        var size = (drawn.Width, drawn.Height);
        var spare = spares.GetValueOrDefault(size) ?? textures.NewTarget(drawn.Width, drawn.Height);
        device.SetRenderTarget(spare);
        Copy(sheet, material);
        textures[sheet] = spare;
        spares[size] = drawn;
    }

    /// <summary>
    /// Divides the colours by their opacity. The graphics card keeps them multiplied, but a PNG file doesn't. Empty pixels become a
    /// transparent white.
    /// </summary>
    static void Straighten(Span<byte> pixels)
    {
        for (int start = 0; start < pixels.Length; start += 4)
        {
            int alpha = pixels[start + 3];
            for (int i = start; alpha < byte.MaxValue && i < start + 3; i++)
                pixels[i] = alpha == 0 ? byte.MaxValue : (byte)Math.Min(byte.MaxValue, pixels[i] * byte.MaxValue / alpha);
        }
    }

    void DrawSurround(Vector2 pictureShare)
    {
        Select(surround.Haze);
        var mix = new Batch(screen.Sprite.Sheet, surround.Blur, new Vector4(0, 1, 1, 0), unitSquare, unitSquare);
        Draw(mix, wholePicture, 1, isHazeFilled ? states.Trace : BlendState.Opaque);
        isHazeFilled = true;
        device.SetRenderTarget(null);
        surround.Arrange(pictureShare);
        Draw(new Batch(surround.Haze.Sprite.Sheet, Material.Plain, default, unitSquare, unitSquare), surround.Quads, 2, BlendState.Opaque);
    }

    void Copy(Sheet sheet, Material material) =>
        Draw(new Batch(sheet, material, new Vector4(0, 1, 1, 0), unitSquare, unitSquare), wholePicture, 1, BlendState.Opaque);

    void Draw(in Batch batch, Vertex[] vertices, int quads, BlendState blend)
    {
        if (batch.Clip.IsEmpty)
            return;
        var texture = textures.Find(batch.Sheet, mayWait: missing == Missing.IsWaitedFor);
        if (texture is null && missing == Missing.SpoilsThePicture)
            missing = Missing.HasSpoiledIt;
        if (texture is null || missing == Missing.HasSpoiledIt)
            return;
        device.BlendState = blend;
        device.DepthStencilState = states.StencilFor(batch.MaskStep, batch.MaskDepth);
        device.RasterizerState = batch.Clip == batch.Frame ? RasterizerState.CullNone : states.Clipped;
        device.ScissorRectangle = Scissor(batch.Frame, batch.Clip);
        programs.Apply(batch, Vector2.One / new Vector2(batch.Sheet.Width, batch.Sheet.Height));
        // Applying the effect clears the texture slot, so the texture is set afterwards.
        device.Textures[0] = texture;
        device.SamplerStates[0] = states.Sampler;
        device.DrawUserIndexedPrimitives(PrimitiveType.TriangleList, vertices, 0, quads * 4, indices, 0, quads * 2, vertexLayout);
    }

    Xna.Rectangle Scissor(Rect frame, Rect clip)
    {
        var viewport = device.Viewport;
        var scale = new Vector2(viewport.Width, viewport.Height) / frame.Size;
        Vector2 min = Vector2.Round((clip.Min - frame.Min) * scale),
            max = Vector2.Round((clip.Max - frame.Min) * scale);
        return new Xna.Rectangle(
            viewport.X + (int)min.X,
            viewport.Y + viewport.Height - (int)max.Y,
            (int)(max.X - min.X),
            (int)(max.Y - min.Y)
        );
    }
}
