namespace Tumbrix.Engine.Windowing;

/// <summary>Calculates where the game's picture lies in a window. Window pixels count from the top left.</summary>
readonly record struct Letterbox(Vector2 Window)
{
    /// <summary>Leaves room for the title bar.</summary>
    const float ShareOfDisplay = 0.92f;

    /// <summary>The smallest size of the window.</summary>
    public static readonly Vector2 Smallest = Screen.Size / 4;

    /// <summary>The largest 9:16 rectangle of whole pixels in the middle of the window; never empty.</summary>
    public Rect Picture
    {
        get
        {
            var size = Vector2.Max(Vector2.Round(Screen.Size * MathF.Min(Window.X / Screen.Width, Window.Y / Screen.Height)), Vector2.One);
            var corner = Vector2.Max(Vector2.Truncate((Window - size) / 2), Vector2.Zero);
            return Rect.Between(corner, corner + size);
        }
    }

    /// <summary>The size that a window opens at: the remembered one if it fits the display, otherwise a default.</summary>
    public static Vector2 OpeningSize(Vector2? remembered, Vector2 display)
    {
        if (remembered is { } size && size == Vector2.Min(Vector2.Max(size, Smallest), display))
            return size;
        return new Letterbox(Vector2.Min(display * ShareOfDisplay, Screen.Size)).Picture.Size;
    }

    /// <summary>
    /// Where the window's top left corner has to be, so that the window and its frame are centred in the area. The title bar is always
    /// inside.
    /// </summary>
    public Vector2 OpeningPlace(Rect area, (Vector2 TopLeft, Vector2 BottomRight) frame)
    {
        var room = area.Size - frame.TopLeft - Window - frame.BottomRight;
        return area.Min + frame.TopLeft + Vector2.Max(Vector2.Truncate(room / 2), Vector2.Zero);
    }

    /// <summary>A point beside the picture counts as the nearest one on it, so that the pointer may slip off the edge.</summary>
    public Vector2 ToScreen(Vector2 point)
    {
        var share = Vector2.Clamp((point + new Vector2(0.5f) - Picture.Min) / Picture.Size, Vector2.Zero, Vector2.One);
        return new Vector2(share.X, 1 - share.Y) * Screen.Size;
    }
}
