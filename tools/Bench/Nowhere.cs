namespace Tumbrix.Bench;

/// <summary>An output that ignores everything that is drawn to it.</summary>
class Nowhere : IDrawingOutput
{
    public void Select(RenderTarget? target) { }

    public void Clear(Color color) { }

    public void ClearMask() { }

    public virtual void Draw(in Batch batch, Vertex[] vertices, int quads) { }

    public void Filter(Material material) { }
}
