namespace Tumbrix.Engine.Drawing.Lettering;

/// <summary>
/// Turns a block of text into quads: all outlines first, so that none covers another letter, then the fills, then the sprites.
/// </summary>
readonly struct Scribe(Painter painter, TextBlock block, TextStyle style, Func<int, LetterPose>? pose)
{
    /// <summary>The outline of East Asian letters has this share of the usual width. A wider one would cover their dense strokes.</summary>
    const float DenseWeight = 0.7f;

    public void Write()
    {
        var letters = block.Layout.Letters;
        var isOutlined = style.Outline.A > 0 && (style.Weight > 0 || style.Drop > 0);
        for (var i = 0; isOutlined && i < letters.Length; i++)
            if (letters[i] is { Glyph: { } glyph, IsBlank: false })
                DrawOutline(letters[i], glyph, i);
        for (var i = 0; i < letters.Length; i++)
            if (letters[i] is { Glyph: { } glyph, IsBlank: false })
                DrawFill(letters[i], glyph, i);
        for (var i = 0; i < letters.Length; i++)
            if (letters[i].Icon is { } icon)
                DrawIcon(letters[i], icon, i);
    }

    static float BoldnessOf(in Letter letter) => letter.IsBold ? TextLayout.Boldness : 0;

    void DrawOutline(in Letter letter, Glyph glyph, int index)
    {
        var (sheet, patch) = glyph.Picture;
        var space = SpaceOf(letter, index, out var tint);
        var reach = style.Weight * (letter.Code >= 0x3000 ? DenseWeight : 1) + BoldnessOf(letter);
        var ink = painter.Replaced(style.Outline with { A = style.Outline.A * tint.A }).WithEdge(DistanceField.LevelAt(reach));
        painter.Use(sheet);
        if (style.Drop > 0)
            Add(space with { Origin = space.Origin - space.Y * style.Drop }, patch, ink, ink);
        Add(space, patch, ink, ink);
    }

    void DrawFill(in Letter letter, Glyph glyph, int index)
    {
        var (sheet, patch) = glyph.Picture;
        var space = SpaceOf(letter, index, out var tint);
        var edge = DistanceField.LevelAt(BoldnessOf(letter));
        var (lower, upper) = letter.Color is { } own
            ? (painter.Replaced(own * tint), painter.Replaced(own * tint))
            : (painter.Tinted(style.Bottom * tint), painter.Tinted(style.Top * tint));
        lower = lower.WithEdge(edge);
        upper = upper.WithEdge(edge);
        painter.Use(sheet);

        // In every letter, the gradient runs from the baseline to the height of capitals. The colour stays the same below and above.
        Add(space, patch.Within(patch.Min, patch.Max with { Y = 0 }), lower, lower);
        var middle = patch.Within(patch.Min with { Y = 0 }, patch.Max with { Y = TextLayout.CapHeight });
        Add(
            space,
            middle,
            Ink.Lerp(lower, upper, middle.Min.Y / TextLayout.CapHeight),
            Ink.Lerp(lower, upper, middle.Max.Y / TextLayout.CapHeight)
        );
        Add(space, patch.Within(patch.Min with { Y = TextLayout.CapHeight }, patch.Max), upper, upper);
    }

    void DrawIcon(in Letter letter, Sprite icon, int index)
    {
        var space = SpaceOf(letter, index, out var tint);
        var bottom = (TextLayout.CapHeight - TextLayout.IconHeight) / 2;
        var ink = painter.Replaced(Color.White with { A = tint.A });
        painter.Use(icon);
        Add(space, new Patch(new(0, bottom), new(letter.Advance, bottom + TextLayout.IconHeight), icon.Region), ink, ink);
    }

    /// <summary>
    /// Returns the placement of the letter's own coordinates. Their unit is one em, and their origin is the left end of the baseline.
    /// </summary>
    Placement SpaceOf(in Letter letter, int index, out Color tint)
    {
        var pen = block.PenOf(letter);
        var right = Vector2.UnitX * block.Em;
        var up = Vector2.UnitY * block.Em;
        tint = Color.White;
        if (pose?.Invoke(index) is { } posed)
        {
            var foot = pen + right * letter.Advance / 2 + posed.Offset * block.PixelLength;
            right = right.Rotated(posed.Angle) * posed.Scale.X;
            up = up.Rotated(posed.Angle) * posed.Scale.Y;
            tint = posed.Tint;
            pen = foot - right * letter.Advance / 2;
        }
        return new Placement(painter.Local.Along(right.XYZ), painter.Local.Along(up.XYZ), default, painter.Local.At(pen));
    }

    void Add(in Placement space, in Patch patch, Ink lower, Ink upper)
    {
        var size = patch.Max - patch.Min;
        if (!patch.IsEmpty)
            painter.Batcher.Add(space.At(patch.Min), space.X * size.X, space.Y * size.Y, patch.Region, lower, upper);
    }
}
