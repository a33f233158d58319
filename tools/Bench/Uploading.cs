namespace Tumbrix.Bench;

/// <summary>Brings each sprite to the graphics card as the window does, and rasterises nothing.</summary>
sealed class Uploading(Textures textures) : Nowhere
{
    public override void Draw(in Batch batch, Vertex[] vertices, int quads) => textures.Find(batch.Sheet, Decoding.MayWait);
}
