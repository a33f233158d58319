namespace Tumbrix.Engine.Interface.Arranging;

/// <summary>
/// A component that takes part in layout. Widths are settled before heights, so a height may depend on the width. On each axis, inner
/// boxes are measured first, and outer boxes are arranged first. Call <see cref="Box.Invalidate"/> after each change that affects the
/// layout.
/// </summary>
public interface ILayout
{
    Extent Measure(Axis axis);

    void Arrange(Axis axis) { }
}
