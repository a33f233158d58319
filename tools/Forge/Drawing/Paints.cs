/*
 * Creates a new antialiased paint on every call, so disposing of one after drawing cannot affect
 * another. The three gradients differ only in their shader and share Shaded.
 */
namespace Tumbrix.Forge.Drawing;

/// <summary>Flat colours, strokes and gradients. The pen disposes of a paint that it is handed.</summary>
static class Paints
{
    public static SKPaint Solid(SKColor colour) => new() { Color = colour, IsAntialias = true };

    /// <summary>
    /// Half the width falls on either side of the path, so an outline of 3 around a filled body
    /// needs a width of 6.
    /// </summary>
    public static SKPaint Stroke(SKColor colour, float width) =>
        new()
        {
            Color = colour,
            IsAntialias = true,
            IsStroke = true,
            StrokeWidth = width,
            StrokeCap = SKStrokeCap.Round,
            StrokeJoin = SKStrokeJoin.Round,
        };

    /// <summary>
    /// Stops are spaced evenly: with three, the second sits halfway down. Clamp extends the end
    /// colours beyond the range.
    /// </summary>
    public static SKPaint Down(float top, float bottom, params SKColor[] stops) =>
        Shaded(SKShader.CreateLinearGradient(new(0, top), new(0, bottom), stops, SKShaderTileMode.Clamp));

    public static SKPaint Across(float left, float right, params SKColor[] stops) =>
        Shaded(SKShader.CreateLinearGradient(new(left, 0), new(right, 0), stops, SKShaderTileMode.Clamp));

    /// <summary>
    /// Without positions the stops are spaced evenly from centre to radius; otherwise each stop
    /// needs one, from 0 to 1.
    /// </summary>
    public static SKPaint Radial(float x, float y, float radius, SKColor[] stops, float[]? at = null) =>
        Shaded(SKShader.CreateRadialGradient(new(x, y), radius, stops, at, SKShaderTileMode.Clamp));

    static SKPaint Shaded(SKShader shader) => new() { IsAntialias = true, Shader = shader };
}
