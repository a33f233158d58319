namespace Tumbrix.Engine.Drawing.Sprites;

/// <summary>When sprites are decoded: as a rule when they are first drawn, and again after they have been freed for lack of use.</summary>
public static class Decoding
{
    /// <summary>
    /// While this is false, the window doesn't wait for files: a new sprite is decoded on another thread and shows when that is done. No
    /// sprite is freed meanwhile.
    /// </summary>
    public static bool MayWait { get; set; } = true;
}
