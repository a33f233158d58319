namespace Tumbrix.Engine.Drawing;

/// <summary>A component that gives the images and texts of its object their rectangle.</summary>
public interface IArea
{
    /// <summary>In the object's own space.</summary>
    Rect Rect { get; }
}
