namespace Tumbrix.Engine.Tests.Drawing;

/// <summary>Stands in for the graphics card and keeps the quads of one drawing.</summary>
sealed class Recording : IDrawingOutput
{
    public List<Quad> Quads { get; } = [];

    /// <summary>The marks of the quads and the names of the passes, in order.</summary>
    public List<string> Steps { get; } = [];

    public static Recording OfScene()
    {
        var recording = new Recording();
        new Compositor(recording).Draw();
        return recording;
    }

    public void Select(RenderTarget? target) { }

    public void Clear(Color color) { }

    public void ClearMask() { }

    public void Filter(Material material) => Steps.Add(material.Name);

    public void Draw(in Batch batch, Vertex[] vertices, int quads)
    {
        for (int i = 0; i < quads; i++)
        {
            Quads.Add(new Quad(batch, vertices[(i * 4)..(i * 4 + 4)]));
            Steps.Add($"{Quads[^1].Mark}");
        }
    }

    public sealed record Quad(Batch Batch, Vertex[] Corners)
    {
        /// <summary>The blue part of the flash colour, by which tests tell quads apart.</summary>
        public int Mark => (int)(Corners[0].Ink.Add >> 16 & 255);
        public float Alpha => (Corners[0].Ink.Multiply >> 24) / 255f;
        public Rect Bounds => Corners.Select(corner => Rect.Around(corner.Position, default)).Aggregate((a, b) => a.Union(b));
        public float Area => AreaOf(0, 1, 2) + AreaOf(1, 3, 2);

        float AreaOf(int a, int b, int c) =>
            MathF.Abs(Vector2.Cross(Corners[b].Position - Corners[a].Position, Corners[c].Position - Corners[a].Position)) / 2;
    }
}
