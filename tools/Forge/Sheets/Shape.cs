namespace Tumbrix.Forge.Sheets;

/// <summary>One sprite: its name, its size in the units that it is drawn in, and its drawing, with the origin at the top left.</summary>
sealed record Shape(string Name, float Width, float Height, Action<Pen> Draw)
{
    /// <summary>The width of the border that keeps its size when the sprite is stretched; 0 if the sprite has no such border.</summary>
    public float Slice { get; init; }

    /// <summary>The sprite's resolution relative to the rest of its sheet.</summary>
    public float Zoom { get; init; } = 1;

    /// <summary>A shape whose drawing has its origin in the middle.</summary>
    public static Shape Centred(string name, float width, float height, Action<Pen> draw) =>
        new(name, width, height, pen => pen.Put(draw, width / 2, height / 2));

    /// <summary>A centred square of the usual icon size.</summary>
    public static Shape Icon(string name, Action<Pen> draw) => Centred(name, 72, 72, draw);

    /// <summary>Returns two sprites: a white silhouette that the game can tint, and the dark lines and shades to show over it.</summary>
    public IEnumerable<Shape> Tintable() =>
        [
            this with
            {
                Draw = pen =>
                {
                    using var plain = pen.Silhouette();
                    Draw(pen);
                },
            },
            this with
            {
                Name = Name + "-ink",
                Draw = pen =>
                {
                    using var dark = pen.InkAlone();
                    Draw(pen);
                },
            },
        ];

    public SKImage Render(float scale)
    {
        float pixels = scale * Zoom;
        var info = new SKImageInfo(
            (int)MathF.Ceiling(Width * pixels),
            (int)MathF.Ceiling(Height * pixels),
            SKColorType.Rgba8888,
            SKAlphaType.Premul
        );
        using var surface = SKSurface.Create(info);
        surface.Canvas.Scale(pixels);
        Draw(new Pen(surface.Canvas));
        return surface.Snapshot();
    }
}
