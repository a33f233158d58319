namespace Tumbrix.Engine.Drawing.Lettering;

/// <summary>Lines of text, aligned in a rectangle. The rectangle is in the object's units, the text size in pixels.</summary>
readonly record struct TextBlock(TextLayout Layout, Rect Rect, TextAlign Align, float Size, float PixelLength)
{
    /// <summary>The text size in the object's units.</summary>
    public float Em => Size * PixelLength;

    /// <summary>The area that the lines cover. It can be larger than the rectangle.</summary>
    public Rect Extent => new(LeftOf(Layout.Size.X), Top - Layout.Size.Y * Em, Layout.Size.X * Em, Layout.Size.Y * Em);

    float Top => Rect.Top - (Rect.Height - Layout.Size.Y * Em) * ((int)Align / 3) / 2;

    /// <summary>The left end of a letter's baseline.</summary>
    public Vector2 PenOf(in Letter letter) =>
        new(
            LeftOf(Layout.WidthOf(letter.Line)) + letter.X * Em,
            Top - ((letter.Line + 0.5f) * TextLayout.LineHeight + TextLayout.CapHeight / 2) * Em
        );

    public Rect CellOf(in Letter letter) =>
        new(PenOf(letter).X, Top - (letter.Line + 1) * TextLayout.LineHeight * Em, letter.Advance * Em, TextLayout.LineHeight * Em);

    float LeftOf(float width) => Rect.Left + (Rect.Width - width * Em) * ((int)Align % 3) / 2;
}
