/*
 * Prepares pixel arrays for upload: it multiplies colours by alpha, builds a chain of halved
 * copies and paints a chequerboard. Premultiply works in place and has to run before WithHalvings,
 * so that the averages don't pick up colour from transparent pixels. WithHalvings puts the array
 * it was given first in its result, without copying it.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Tumbrix.Engine.Drawing.Sprites;

/// <summary>Operations on pictures that are stored as rows of RGBA bytes.</summary>
static class Bitmaps
{
    /// <summary>How many smaller copies a picture gets at most. Each copy is half as wide and high as the one before.</summary>
    public const int Halvings = 3;

    const uint EvenBytes = 0x00FF00FF;

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static void Premultiply(byte[] pixels)
    {
        for (var i = 0; i < pixels.Length; i += 4)
        {
            int alpha = pixels[i + 3];
            // Adding 127 rounds to the nearest value: 200 at alpha 128 gives 25727 / 255 = 100.
            // Opaque pixels skip the loop.
            for (var channel = i; alpha < 255 && channel < i + 3; channel++)
                pixels[channel] = (byte)((pixels[channel] * alpha + 127) / 255);
        }
    }

    public static byte[][] WithHalvings(byte[] pixels, int width, int height)
    {
        List<byte[]> levels = [pixels];
        // Stops early once a side is down to 1, so a picture of 4 by 4 gets two copies, not three.
        for (; levels.Count <= Halvings && width > 1 && height > 1; width /= 2, height /= 2)
            levels.Add(Halve(levels[^1], width, height));
        return [.. levels];
    }

    public static byte[] Chequered(int width, int height)
    {
        var pixels = new byte[width * height * 4];
        var words = MemoryMarshal.Cast<byte, uint>(pixels.AsSpan());
        for (var i = 0; i < words.Length; i++)
            words[i] = (i % width / 32 + i / width / 32) % 2 == 0 ? 0xFFFF00FF : 0xFF301030;
        return pixels;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static byte[] Halve(byte[] pixels, int width, int height)
    {
        var half = new byte[width / 2 * (height / 2) * 4];
        var from = MemoryMarshal.Cast<byte, uint>(pixels.AsSpan());
        var to = MemoryMarshal.Cast<byte, uint>(half.AsSpan());
        for (var y = 0; y < height / 2; y++)
        for (var x = 0; x < width / 2; x++)
        {
            // The upper left pixel of a block of 2 by 2. An odd last column or row is left out.
            var at = 2 * (y * width + x);
            uint a = from[at],
                b = from[at + 1],
                c = from[at + width],
                d = from[at + width + 1];
            to[y * (width / 2) + x] = MeanOfEvenBytes(a, b, c, d) | MeanOfEvenBytes(a >> 8, b >> 8, c >> 8, d >> 8) << 8;
        }
        return half;
    }

    /// <summary>
    /// Averages two channels at once. Four bytes and the rounding 2 add up to at most 1022, which
    /// fits in the empty byte above each channel.
    /// </summary>
    static uint MeanOfEvenBytes(uint a, uint b, uint c, uint d) =>
        ((a & EvenBytes) + (b & EvenBytes) + (c & EvenBytes) + (d & EvenBytes) + 0x00020002) >> 2 & EvenBytes;
}
