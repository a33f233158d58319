namespace Tumbrix.Bench;

/// <summary>Uploads sprites to the graphics card as the game's window does, but draws nothing.</summary>
sealed class Uploading : Nowhere
{
    readonly Textures textures;
    readonly Compositor compositor;
    bool waits;
    bool hasMissed;

    public Uploading(Studio studio)
    {
        textures = new(studio.Device);
        compositor = new(this);
    }

    /// <summary>The first drawing starts to decode all missing sprites. If waiting is allowed, a second drawing waits for them.</summary>
    public void DrawScene()
    {
        waits = hasMissed = false;
        compositor.Draw();
        waits = hasMissed && Decoding.MayWait;
        if (waits)
            compositor.Draw();
    }

    public override void Draw(in Batch batch, Vertex[] vertices, int quads) => hasMissed |= textures.Find(batch.Sheet, waits) is null;
}
