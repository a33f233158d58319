namespace Tumbrix.Director;

/// <summary>Collects what is drawn, to tell how opaque the picture is at a point.</summary>
sealed class QuadCatcher : IDrawingOutput
{
    readonly Dictionary<Sheet, byte[]?> pixels = [];
    readonly List<(Sheet Sheet, Vertex Corner, Vector2 Right, Vector2 Up, Vector2 UvRight, Vector2 UvUp)> quads = [];

    public void Clear() => quads.Clear();

    public float AlphaAt(Vector2 point)
    {
        float most = 0;
        foreach (var (sheet, corner, right, up, uvRight, uvUp) in quads)
        {
            var offset = point - corner.Position;
            float area = right.X * up.Y - right.Y * up.X;
            float x = (offset.X * up.Y - offset.Y * up.X) / area;
            float y = (right.X * offset.Y - right.Y * offset.X) / area;
            if (x is >= 0 and <= 1 && y is >= 0 and <= 1)
                most = Math.Max(most, Strength(corner.Ink) * SheetAlpha(sheet, Uv(corner) + uvRight * x + uvUp * y, corner.Ink));
        }
        return most;
    }

    void IDrawingOutput.Draw(in Batch batch, Vertex[] vertices, int count)
    {
        for (int i = 0; i < count * 4; i += 4)
        {
            var corner = vertices[i];
            quads.Add(
                (
                    batch.Sheet,
                    corner,
                    vertices[i + 1].Position - corner.Position,
                    vertices[i + 2].Position - corner.Position,
                    Uv(vertices[i + 1]) - Uv(corner),
                    Uv(vertices[i + 2]) - Uv(corner)
                )
            );
        }
    }

    void IDrawingOutput.Select(RenderTarget? target) { }

    void IDrawingOutput.Clear(Color color) { }

    void IDrawingOutput.ClearMask() { }

    void IDrawingOutput.Filter(Material material) { }

    static Vector2 Uv(in Vertex vertex) => new(vertex.PositionAndUv.Z, vertex.PositionAndUv.W);

    /// <summary>Returns the strongest channel, because some effects have no alpha but still hide what is behind them.</summary>
    static float Strength(Ink ink) =>
        Math.Max(Math.Max((byte)ink.Multiply, (byte)(ink.Multiply >> 8)), Math.Max((byte)(ink.Multiply >> 16), ink.Multiply >> 24)) / 255f;

    float SheetAlpha(Sheet sheet, Vector2 uv, Ink ink)
    {
        if (!pixels.TryGetValue(sheet, out byte[]? levels))
            pixels[sheet] = levels = sheet.ReadLevels().FirstOrDefault();
        if (levels is null)
            return 1;
        int x = Math.Clamp((int)(uv.X * sheet.Width), 0, sheet.Width - 1);
        int y = Math.Clamp((int)(uv.Y * sheet.Height), 0, sheet.Height - 1);
        int at = (y * sheet.Width + x) * 4;
        // A glyph sheet holds distances to the letter's edge. The top byte of ink.Add is the smallest value that counts as solid.
        return sheet.HoldsGlyphs
            ? levels[at] >= ink.Add >> 24
                ? 1
                : 0
            : levels[at + 3] / 255f;
    }
}
