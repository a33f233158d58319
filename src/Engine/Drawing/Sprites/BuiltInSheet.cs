/*
 * Draws a disc, a glow, a strip and a plain white area into one sheet by formula, with a chequered
 * cell for missing sprites. ReadLevels fills the pixels when asked, while the static sprites only
 * hold regions of the shared sheet.
 */
namespace Tumbrix.Engine.Drawing.Sprites;

/// <summary>The few sprites that need no file: a row of square cells, drawn by formula.</summary>
sealed class BuiltInSheet() : Sheet(Cell * 5, Cell)
{
    const int Cell = 128;
    const int Margin = 8;
    const int Inner = Cell - 2 * Margin;

    /// <summary>
    /// Must stay above the sprites, because static fields are initialised in textual order and the
    /// sprites use the sheet at once.
    /// </summary>
    static readonly BuiltInSheet sheet = new();

    public static readonly Sprite White = new("white", sheet, new Rect(48, 48, 32, 32), scale: 0.32f);
    public static readonly Sprite Disc = InCell(1, "disc");
    public static readonly Sprite Glow = InCell(2, "glow");

    /// <summary>Opaque except at its upper and lower edges, which smooths the sides of a line.</summary>
    public static readonly Sprite Strip = new("strip", sheet, new Rect(3 * Cell + 62, Margin, 4, Inner));

    public static Sprite StandIn(string name) => InCell(4, name);

    public override byte[][] ReadLevels()
    {
        // The chequers survive only in the last cell, since the loops below overwrite the first
        // four.
        var pixels = Bitmaps.Chequered(Width, Height);
        for (var y = 0; y < Cell; y++)
        for (var x = 0; x < 4 * Cell; x++)
        {
            var point = (new Vector2(x % Cell, y) + new Vector2(0.5f - Cell / 2)) / (Inner / 2);
            // All four bytes get the same value, which is white already multiplied by its alpha.
            pixels.AsSpan((y * Width + x) * 4, 4).Fill((byte)(255 * Math.Clamp(Coverage(x / Cell, point), 0, 1)));
        }
        return Bitmaps.WithHalvings(pixels, Width, Height);
    }

    /// <summary>
    /// The scale makes the sprite 100 units wide: 112 / 1.12.
    /// </summary>
    static Sprite InCell(int cell, string name) => new(name, sheet, new Rect(cell * Cell + Margin, Margin, Inner, Inner), Inner / 100f);

    static float Coverage(int cell, Vector2 point) =>
        cell switch
        {
            0 => 1,
            1 => (1 - point.Length()) * Inner / 2,
            2 => MathF.Pow(MathF.Max(0, 1 - point.LengthSquared()), 3),
            _ => (1 - MathF.Abs(point.Y)) * 6,
        };
}
