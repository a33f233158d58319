using System.Runtime.CompilerServices;

namespace Tumbrix.Engine.Drawing.Painting;

/// <summary>Collects quads and draws them in batches. All quads of a batch have the same sheet and material.</summary>
sealed class Batcher(IDrawingOutput output)
{
    /// <summary>The most quads in a batch. Larger batches have been measured to be slower.</summary>
    public const int Capacity = 512;

    readonly Vertex[] vertices = new Vertex[Capacity * 4];
    Batch batch = new();
    int quads;

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public void Use(Sheet sheet, Material material, Vector4 region = default)
    {
        if (sheet == batch.Sheet && material == batch.Material && region == batch.Region)
            return;
        Flush();
        batch.Sheet = sheet;
        batch.Material = material;
        batch.Region = region;
    }

    public void Confine(Rect frame, Rect clip, MaskStep maskStep = MaskStep.None, int maskDepth = 0)
    {
        Flush();
        batch.Frame = frame;
        batch.Clip = clip;
        batch.MaskStep = maskStep;
        batch.MaskDepth = maskDepth;
    }

    /// <summary>Adds a quad and returns its vertices: bottom left, bottom right, top left, top right.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public Span<Vertex> Next()
    {
        if (quads == Capacity)
            Flush();
        return vertices.AsSpan(quads++ * 4, 4);
    }

    /// <summary>Adds a parallelogram, given by its bottom left corner and two sides.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public void Add(Vector2 corner, Vector2 right, Vector2 up, Vector4 region, Ink lower, Ink upper)
    {
        var quad = Next();
        var first = new Vector4(corner, region.X, region.Y);
        var across = new Vector4(right, region.Z - region.X, 0);
        var above = first + new Vector4(up, 0, region.W - region.Y);
        quad[0] = new Vertex(first, lower);
        quad[1] = new Vertex(first + across, lower);
        quad[2] = new Vertex(above, upper);
        quad[3] = new Vertex(above + across, upper);
    }

    public void Flush()
    {
        var count = quads;
        quads = 0;
        if (count > 0)
            output.Draw(batch, vertices, count);
    }
}
