namespace Tumbrix.Engine.Drawing.Sprites;

/// <summary>When sprites are decoded: each when it is first drawn, and again after it has been let go for lack of use.</summary>
public static class Decoding
{
    /// <summary>
    /// While it is false no drawing waits for a file: a new sprite is decoded on another thread and shows a frame or two later, and none
    /// is let go. A picture that is saved always waits.
    /// </summary>
    public static bool MayWait { get; set; } = true;
}
