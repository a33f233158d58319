namespace Tumbrix.Ui.Shared.Nesting;

/// <summary>The spots of the world that a bubble points at when it stands above and below, and the screen that it belongs to.</summary>
public class NestedPopupProperties(Vector3 positionAbove, Vector3 positionBelow, UIScreenBase? parentScreen, Action? onClosed = null)
    : GameScreenProperties(isNestedScreen: true, parentScreen, onClosed)
{
    protected NestedPopupProperties(NestedPopupProperties anchor)
        : this(anchor.PositionAbove, anchor.PositionBelow, anchor.ParentScreen, anchor.OnClosed) { }

    public Vector3 PositionAbove => positionAbove;
    public Vector3 PositionBelow => positionBelow;

    /// <summary>Points at the upper or lower edge of an element, which stays in sight either way.</summary>
    /// <param name="gap">From the edge to the arrow.</param>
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
