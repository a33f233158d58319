namespace Tumbrix.Forge.Sheets;

/// <summary>Places rectangles in rows from left to right, each row as high as its highest rectangle.</summary>
sealed class Shelves(int width)
{
    int x;
    int top;

    public int Width { get; private set; }
    public int Height { get; private set; }

    public SKPointI Place(int w, int h)
    {
        if (x > 0 && x + w > width)
            (x, top) = (0, Height);
        var place = new SKPointI(x, top);
        x += w;
        Width = Math.Max(Width, x);
        Height = Math.Max(Height, top + h);
        return place;
    }
}
