using System.Runtime.CompilerServices;

namespace Tumbrix.Engine.Drawing.Lettering;

/// <summary>
/// Turns a glyph into a picture of the distances to its edge. This one picture is enough to draw the glyph sharply at any size, with or
/// without an outline.
/// </summary>
static class DistanceField
{
    /// <summary>The size at which glyphs are rasterised. The distance field is half as large.</summary>
    public const int PixelsPerEm = 128;

    /// <summary>The largest distance from the edge that the field can store, in rasterised pixels.</summary>
    public const int Reach = 24;

    const float Far = 1e10f;

    /// <summary>Returns the field's value, from 0 to 1, at which to draw an edge that lies this far outside the glyph.</summary>
    public static float LevelAt(float em) => Math.Clamp(0.5f - em * PixelsPerEm / (2 * Reach), 0.04f, 1);

    /// <summary>Makes a field half as wide and high as the bitmap. Its values are 128 on the glyph's edge and higher inside.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static byte[] Of(GlyphBitmap bitmap)
    {
        float[] outside = SquaredDistances(bitmap, toInk: true),
            inside = SquaredDistances(bitmap, toInk: false);
        var (width, height) = (bitmap.Width / 2, bitmap.Height / 2);
        var field = new byte[width * height];
        for (var i = 0; i < field.Length; i++)
        {
            var at = 2 * (i / width * bitmap.Width + i % width);
            var distance = (Signed(at) + Signed(at + 1) + Signed(at + bitmap.Width) + Signed(at + bitmap.Width + 1)) / 4;
            field[i] = (byte)(Math.Clamp(0.5f - distance / (2 * Reach), 0, 1) * 255 + 0.5f);
        }
        return field;

        float Signed(int at) => MathF.Sqrt(outside[at]) - MathF.Sqrt(inside[at]);
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static float[] SquaredDistances(GlyphBitmap bitmap, bool toInk)
    {
        var grid = new float[bitmap.Coverage.Length];
        for (var i = 0; i < grid.Length; i++)
        {
            // The coverage of a pixel on the edge tells how far the middle of the pixel is from the edge.
            var covered = toInk ? bitmap.Coverage[i] : 255 - bitmap.Coverage[i];
            var gap = MathF.Max(0, 0.5f - covered / 255f);
            grid[i] = covered == 0 ? Far : gap * gap;
        }
        for (var x = 0; x < bitmap.Width; x++)
            Spread(grid, x, bitmap.Width, bitmap.Height);
        for (var y = 0; y < bitmap.Height; y++)
            Spread(grid, y * bitmap.Width, 1, bitmap.Width);
        return grid;
    }

    /// <summary>Computes one row or column of an exact distance transform, as the lower envelope of parabolas.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static void Spread(float[] grid, int start, int stride, int length)
    {
        Span<float> heights = stackalloc float[length],
            reignsFrom = stackalloc float[length];
        Span<int> apexes = stackalloc int[length];
        var last = -1;
        for (var i = 0; i < length; i++)
        {
            if ((heights[i] = grid[start + i * stride]) >= Far)
                continue;
            var crossing = float.NegativeInfinity;
            for (; last >= 0; last--)
            {
                var apex = apexes[last];
                crossing = (heights[i] - heights[apex] + i * i - apex * apex) / (2 * (i - apex));
                if (crossing > reignsFrom[last])
                    break;
            }
            last++;
            apexes[last] = i;
            reignsFrom[last] = crossing;
        }
        for (int i = 0, reigning = 0; i < length && last >= 0; i++)
        {
            while (reigning < last && reignsFrom[reigning + 1] < i)
                reigning++;
            var apex = apexes[reigning];
            grid[start + i * stride] = heights[apex] + (i - apex) * (i - apex);
        }
    }
}
