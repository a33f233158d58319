using System.IO.Enumeration;

namespace Tumbrix.Forge.Sheets;

/// <summary>Finds drawings that are cut off by the edge of their picture.</summary>
static class Edges
{
    /// <summary>The highest alpha that is allowed at an edge. Light and shadow may fade out there, but no ink may touch it.</summary>
    const byte Faint = 85;

    /// <summary>Drawings that may reach the edge, because they are tiled, stretched or joined together. * means any characters.</summary>
    static readonly string[] surfaces =
    [
        .. "theme/*/sky theme/*/far theme/*/near theme/*/ground bridge/banks bridge/gorge bridge/lava bridge/lava-deep".Split(' '),
        .. "bridge/plank bridge/rail bridge/wall bridge/water block/hazard block/portal snake/*-skin gadget/spikes".Split(' '),
        .. "boss/eight-wing* fx/beam fx/lightning fx/trail piggy/finish store/awning".Split(' '),
        .. "ui/backdrop ui/bubble-tail ui/circle ui/fade ui/nav ui/rounded ui/tab-active ui/vignette ui/white".Split(' '),
    ];

    public static bool AreTouched(Shape shape, SKImage image)
    {
        if (surfaces.Any(pattern => FileSystemName.MatchesSimpleExpression(pattern, shape.Name)))
            return false;
        using var pixels = SKBitmap.FromImage(image);
        int right = pixels.Width - 1;
        int bottom = pixels.Height - 1;
        return Enumerable.Range(0, pixels.Width).Any(x => IsInk(x, 0) || IsInk(x, bottom))
            || Enumerable.Range(0, pixels.Height).Any(y => IsInk(0, y) || IsInk(right, y));

        bool IsInk(int x, int y) => pixels.GetPixel(x, y).Alpha > Faint;
    }
}
