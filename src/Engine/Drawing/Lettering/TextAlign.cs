namespace Tumbrix.Engine.Drawing.Lettering;

/// <summary>Where the lines of a text stand in its rectangle.</summary>
public enum TextAlign
{
    TopLeft,
    Top,
    TopRight,
    Left,
    Center,
    Right,
    BottomLeft,
    Bottom,
    BottomRight,
}
