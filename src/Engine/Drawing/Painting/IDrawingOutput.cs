namespace Tumbrix.Engine.Drawing.Painting;

/// <summary>Where batches go: the graphics card, or a stand-in for it in tests and tools.</summary>
interface IDrawingOutput
{
    /// <summary>What is drawn after this call goes into the target; null is the screen.</summary>
    void Select(RenderTarget? target);

    void Clear(Color color);

    void ClearMask();

    /// <summary>Draws quads. Each has four vertices: bottom left, bottom right, top left, top right.</summary>
    void Draw(in Batch batch, Vertex[] vertices, int quads);

    /// <summary>Sends the whole picture drawn so far through a material.</summary>
    void Filter(Material material);
}
