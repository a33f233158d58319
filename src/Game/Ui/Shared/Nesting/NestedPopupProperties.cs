namespace Tumbrix.Ui.Shared.Nesting;

/// <summary>The world positions at which a bubble points from above and from below, and the screen to which it belongs.</summary>
public class NestedPopupProperties(Vector3 positionAbove, Vector3 positionBelow, UIScreenBase? parentScreen, Action? onClosed = null)
    : GameScreenProperties(isNestedScreen: true, parentScreen, onClosed)
{
    protected NestedPopupProperties(NestedPopupProperties anchor)
        : this(anchor.PositionAbove, anchor.PositionBelow, anchor.ParentScreen, anchor.OnClosed) { }

    public Vector3 PositionAbove => positionAbove;
    public Vector3 PositionBelow => positionBelow;

    /// <summary>Makes the bubble point at the upper or lower edge of an element.</summary>
    /// <param name="gap">The distance from the edge of the element to the arrow.</param>
    public static NestedPopupProperties At(
        Element element,
        UIScreenBase? parentScreen = null,
        Action? onClosed = null,
        Vector3 gap = default
    )
    {
        var rect = element.Box.Rect;
        Vector3 Edge(float y) => element.Transform.PointToWorld(new(rect.Center.X, y, 0));
        return new(Edge(rect.Top) + gap, Edge(rect.Bottom) - gap, parentScreen, onClosed);
    }
}
