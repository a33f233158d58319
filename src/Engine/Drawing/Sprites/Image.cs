namespace Tumbrix.Engine.Drawing.Sprites;

/// <summary>Draws a sprite, in the world or on a canvas. Without a sprite it draws a plain rectangle in its own colour.</summary>
public sealed class Image : Graphic
{
    const int MostTiles = 4096;
    const float MostSqueeze = 2;

    public ImageMode Mode;
    public bool FlipX;
    public bool FlipY;

    /// <summary>Shrinks the picture where needed to keep the sprite's own proportions.</summary>
    public bool KeepsAspect;

    /// <summary>Scales the border of a sliced sprite and the tiles of a tiled one.</summary>
    public float PatternScale = 1;

    /// <summary>How far the tiles are moved to the right and up. 1 is the size of a tile.</summary>
    public Vector2 TileOffset;

    public ImageFill Fill;
    public float FillAmount = 1;

    /// <summary>Where a radial fill begins, in degrees: 90 is the top.</summary>
    public float FillStart = 90;

    public Sprite? Sprite
    {
        get;
        set
        {
            var isResized = field?.Size != value?.Size;
            field = value;
            if (isResized)
                AnnounceSize();
        }
    }

    public override Vector2 PreferredSize(float width = float.PositiveInfinity) => Sprite?.Size ?? Vector2.Zero;

    internal override void Draw(Painter painter)
    {
        var sprite = Sprite ?? Sprite.White;
        var rect = RectAt(painter.PixelLength);
        if (rect.IsEmpty || !painter.Shows(rect))
            return;
        if (KeepsAspect && Sprite is not null)
            rect = Rect.Around(rect.Center, sprite.Size * MathF.Min(rect.Width / sprite.Size.X, rect.Height / sprite.Size.Y));

        DrawSprite(painter, rect, sprite);
        if (sprite.Overlay is not { } overlay)
            return;
        painter.DropTint();
        DrawSprite(painter, rect, overlay);
    }

    void DrawSprite(Painter painter, in Rect rect, Sprite sprite)
    {
        painter.Use(sprite);
        var isSliced = Mode == ImageMode.Sliced && sprite.Border > 0;
        if (Mode == ImageMode.Tiled)
            DrawTiles(painter, rect, sprite);
        else if (isSliced)
            DrawSlices(painter, rect, sprite);
        else
            DrawPatch(painter, rect, new Patch(rect.Min, rect.Max, Flipped(sprite.Region)));
    }

    Vector4 Flipped(Vector4 uv) => new(FlipX ? uv.Z : uv.X, FlipY ? uv.W : uv.Y, FlipX ? uv.X : uv.Z, FlipY ? uv.Y : uv.W);

    void DrawSlices(Painter painter, Rect rect, Sprite sprite)
    {
        // If the rectangle is too small for the border, the border shrinks on all sides alike, which keeps round corners round.
        var border = new Vector2(MathF.Min(sprite.Border * PatternScale * painter.PixelLength, MathF.Min(rect.Width, rect.Height) / 2));
        var whole = new Patch(Vector2.Zero, sprite.Size, Flipped(sprite.Region));
        var rim = new Vector2(sprite.Border);
        ReadOnlySpan<Vector2> at = [rect.Min, rect.Min + border, rect.Max - border, rect.Max];
        ReadOnlySpan<Vector2> uv = [whole.UvAt(whole.Min), whole.UvAt(rim), whole.UvAt(whole.Max - rim), whole.UvAt(whole.Max)];

        // If the middle slices shrank very much, a blurred mip level would make them look like a seam. So only their centre is drawn.
        var middle = Vector2.Min(sprite.Size - 2 * rim, (at[2] - at[1]) * MostSqueeze * sprite.Border / border.X);
        ReadOnlySpan<Vector2> from = [uv[0], whole.UvAt((sprite.Size - middle) / 2), uv[2]];
        ReadOnlySpan<Vector2> to = [uv[1], whole.UvAt((sprite.Size + middle) / 2), uv[3]];
        for (var y = 0; y < 3; y++)
        for (var x = 0; x < 3; x++)
        {
            var region = new Vector4(from[x].X, from[y].Y, to[x].X, to[y].Y);
            DrawPatch(painter, rect, new Patch(new(at[x].X, at[y].Y), new(at[x + 1].X, at[y + 1].Y), region));
        }
    }

    void DrawTiles(Painter painter, Rect rect, Sprite sprite)
    {
        var tile = sprite.Size * PatternScale * painter.PixelLength;
        var first = rect.Min + (TileOffset - new Vector2(MathF.Ceiling(TileOffset.X), MathF.Ceiling(TileOffset.Y))) * tile;
        var count = (rect.Max - first) / tile;
        if (!(count.X * count.Y <= MostTiles))
            return;
        for (var y = 0; y < count.Y; y++)
        for (var x = 0; x < count.X; x++)
        {
            var patch = new Patch(first + new Vector2(x, y) * tile, first + new Vector2(x + 1, y + 1) * tile, Flipped(sprite.Region));
            DrawPatch(painter, rect, patch.Within(rect.Min, rect.Max));
        }
    }

    /// <summary>Draws the part of the patch that the fill shows.</summary>
    void DrawPatch(Painter painter, in Rect whole, in Patch patch)
    {
        if (patch.IsEmpty)
            return;
        if (Fill == ImageFill.None || FillAmount >= 1)
            painter.Draw(patch);
        else if (Fill == ImageFill.Radial)
            Sector.Draw(painter, patch, whole.Center, FillStart - 360 * FillAmount, 360 * FillAmount);
        else
        {
            var hidden = whole.Size * (1 - FillAmount) * (Fill == ImageFill.Horizontal ? Vector2.UnitX : Vector2.UnitY);
            var shown = patch.Within(whole.Min, whole.Max - hidden);
            if (!shown.IsEmpty)
                painter.Draw(shown);
        }
    }
}
