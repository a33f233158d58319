namespace Tumbrix.Meta.Advertising;

/// <summary>The spot of the screen that an audio advert's logo is anchored to.</summary>
public enum AudioAdPosition
{
    TopLeft = 0,
    TopCenter = 1,
    TopRight = 2,
    CenterLeft = 3,
    Centered = 4,
    CenterRight = 5,
    BottomLeft = 6,
    BottomCenter = 7,
    BottomRight = 8,
}
