namespace Tumbrix.Engine.Drawing.Painting;

/// <summary>Draws for one renderer at a time, with that renderer's place, colours and material.</summary>
sealed class Painter(Batcher batcher)
{
    Material material = Material.Plain;
    Vector4 color;
    Vector4 flash;
    float opacity;

    /// <summary>Converts points from the renderer's space to view space.</summary>
    public Placement Local;

    public Lens Lens;

    /// <summary>The part of view space that can currently be drawn on.</summary>
    public Rect Clip;

    /// <summary>The length of a sprite pixel in the renderer's units.</summary>
    public float PixelLength { get; private set; }

    /// <summary>The colours to draw with, unless a quad has its own.</summary>
    public Ink Ink { get; private set; }

    public Batcher Batcher => batcher;

    public void Paint(Renderer renderer, float fade, float pixelLength)
    {
        Take(renderer, pixelLength, renderer.DrawnMaterial, ToVector(renderer.Color), fade);
        if (color.W * fade > 0)
            renderer.Draw(this);
    }

    /// <summary>Draws a renderer's shape alone, whatever its colour and material.</summary>
    public void PaintShape(Renderer renderer, float pixelLength)
    {
        Take(renderer, pixelLength, Material.Cutout, Vector4.One, 1);
        renderer.Draw(this);
    }

    public bool Shows(in Rect local) => Local.Outline(local).Overlaps(Clip);

    public void Use(Sprite sprite) => batcher.Use(sprite.Sheet, material, material.Shader.ReadsRegion ? sprite.Region : default);

    public void Use(Sheet sheet) => batcher.Use(sheet, material, material.Shader.ReadsRegion ? new Vector4(0, 1, 1, 0) : default);

    /// <summary>The renderer's colour multiplied by another.</summary>
    public Ink Tinted(Color tint) => Mix(color * ToVector(tint));

    /// <summary>The given colour in place of the renderer's, faded by the alpha of the renderer's colour.</summary>
    public Ink Replaced(Color other) => Mix(new Vector4(other.R, other.G, other.B, other.A * color.W));

    /// <summary>Stops tinting with the renderer's colour. The colour's alpha still applies.</summary>
    public void DropTint() => Ink = Replaced(Color.White);

    public void Draw(in Patch patch)
    {
        var size = patch.Max - patch.Min;
        batcher.Add(Local.At(patch.Min), Local.X * size.X, Local.Y * size.Y, patch.Region, Ink, Ink);
    }

    public void Triangle(in Vertex a, in Vertex b, in Vertex c) => Quad(a, b, c, c);

    public void Quad(in Vertex bottomLeft, in Vertex bottomRight, in Vertex topLeft, in Vertex topRight)
    {
        var quad = batcher.Next();
        quad[0] = bottomLeft;
        quad[1] = bottomRight;
        quad[2] = topLeft;
        quad[3] = topRight;
    }

    static Vector4 ToVector(Color color) => new(color.R, color.G, color.B, color.A);

    void Take(Renderer renderer, float pixelLength, Material with, Vector4 tint, float fade)
    {
        if (material != with)
            material = with;
        color = tint;
        opacity = fade;
        PixelLength = pixelLength;
        flash = ToVector(renderer.Flash with { A = 0 }) * renderer.Flash.A;
        Local = Lens.Place(renderer.Space);
        Ink = Mix(color);
    }

    /// <summary>
    /// A premultiplied colour without alpha covers nothing and only adds light, so additive drawing needs no blend mode of its own.
    /// </summary>
    Ink Mix(Vector4 straight)
    {
        var alpha = MathF.Min(straight.W, 1) * opacity;
        var premultiplied = (straight with { W = material.IsAdditive ? 0 : 1 }) * alpha;
        return new Ink(Ink.Pack(premultiplied), flash == Vector4.Zero ? 0 : Ink.Pack(flash * alpha));
    }
}
