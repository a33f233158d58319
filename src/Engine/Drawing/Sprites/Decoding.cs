namespace Tumbrix.Engine.Drawing.Sprites;

/// <summary>Says whether drawing may wait until a sprite is decoded.</summary>
public static class Decoding
{
    /// <summary>
    /// While this is false, the window doesn't wait for files and doesn't free sprites. A new sprite is decoded on another thread, and
    /// appears when it is ready.
    /// </summary>
    public static bool MayWait { get; set; } = true;
}
