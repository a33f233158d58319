namespace Tumbrix.Forge.Art.Themes;

/// <summary>A line of rolling hills across a layer. It is made of whole waves, so both ends have the same height.</summary>
sealed record Ridge(float Height, float Swing, float Phase, int Waves = 1)
{
    public Figure Figure =>
        Polygon([new(-10, 700), .. Enumerable.Range(-2, 205).Select(i => new SKPoint(i * 5, Y(i * 5))), new(Theme.Width + 10, 700)]);

    float Y(float x)
    {
        float angle = x / Theme.Width * MathF.Tau * Waves + Phase;
        return -Height - Swing * (.7f * MathF.Sin(angle) + .4f * MathF.Sin(2 * angle + Phase));
    }

    public void Draw(Pen pen, SKColor top, SKColor bottom)
    {
        using var aboveGround = pen.Inside(Box(0, -1000, Theme.Width, 1000));
        pen.Fill(Figure, Down(-Height - Swing, 0, top, bottom));
        pen.Rim(Figure, White.Alpha(.25f), 6);
    }

    /// <summary>Draws a thing at several places on the ridge. Draw the ridge afterwards, so that it hides the feet.</summary>
    public void Plant(Pen pen, Action<Pen> thing, params (float X, float Scale)[] places)
    {
        foreach (var (x, scale) in places)
            pen.Put(thing, x, Y(x) + 8 * scale, scale);
    }
}
