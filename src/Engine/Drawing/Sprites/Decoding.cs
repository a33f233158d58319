namespace Tumbrix.Engine.Drawing.Sprites;

/// <summary>When sprites are decoded: as a rule when they are first drawn, and again after they have been freed for lack of use.</summary>
public static class Decoding
{
    /// <summary>
    /// While this is false, no drawing waits for a file: a new sprite is decoded on another thread and shows a frame or two later, and no
    /// sprite is freed. Saving a picture always waits.
    /// </summary>
    public static bool MayWait { get; set; } = true;
}
