namespace Tumbrix.Engine.Drawing;

/// <summary>A renderer that fills a rectangle: the object's box, else its own <see cref="Area"/>, else its natural size.</summary>
public abstract class Graphic : Renderer
{
    /// <summary>Width and height in the object's units. Ignored if the object has a box.</summary>
    public Vector2? Area;

    /// <summary>Which point of the rectangle is at the object; (0, 0) is the bottom left. Ignored if the object has a box.</summary>
    public Vector2 Pivot = new(0.5f);

    /// <summary>Raised when a new text, text setting or sprite may have changed the natural size of a graphic.</summary>
    public static event Action<Graphic>? Resized;

    /// <summary>The rectangle that the graphic fills, in the object's own space.</summary>
    public Rect Rect => RectAt(PixelLength);

    /// <summary>The rectangle that the graphic is told to fill, if any.</summary>
    private protected Rect? GivenRect => Object.BoxIfAny?.Rect ?? (Area is { } area ? AroundPivot(area) : null);

    /// <summary>The graphic's natural size in sprite pixels. A text that wraps breaks its lines at <paramref name="width"/>.</summary>
    public abstract Vector2 PreferredSize(float width = float.PositiveInfinity);

    internal override Rect Outline(in Placement local) => local.Outline(Rect);

    private protected Rect RectAt(float pixelLength) => GivenRect ?? AroundPivot(PreferredSize() * pixelLength);

    private protected void AnnounceSize() => Resized?.Invoke(this);

    private protected Rect AroundPivot(Vector2 size) => new(-size.X * Pivot.X, -size.Y * Pivot.Y, size.X, size.Y);
}
