namespace Tumbrix.Bench;

/// <summary>Takes what is drawn and rasterises nothing.</summary>
class Nowhere : IDrawingOutput
{
    public void Select(RenderTarget? target) { }

    public void Clear(Color color) { }

    public void ClearMask() { }

    public virtual void Draw(in Batch batch, Vertex[] vertices, int quads) { }

    public void Filter(Material material) { }
}
