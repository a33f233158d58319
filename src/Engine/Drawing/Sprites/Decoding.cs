namespace Tumbrix.Engine.Drawing.Sprites;

/// <summary>Says whether drawing may wait until a sprite is decoded.</summary>
public static class Decoding
{
    /// <summary>
    /// While this is false, the window doesn't wait for files: a new sprite is decoded on another thread and shows when that is done. No
    /// sprite is freed meanwhile.
    /// </summary>
    public static bool MayWait { get; set; } = true;
}
