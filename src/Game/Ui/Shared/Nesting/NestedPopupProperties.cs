namespace Tumbrix.Ui.Shared.Nesting;

/// <summary>The spots of the world that a bubble points at when it stands above and below, and the screen that it belongs to.</summary>
public class NestedPopupProperties : GameScreenProperties
{
    public NestedPopupProperties(Vector3 positionAbove, Vector3 positionBelow, UIScreenBase? parentScreen, Action? onClosed = null)
        : base(isNestedScreen: true, parentScreen)
    {
        PositionAbove = positionAbove;
        PositionBelow = positionBelow;
        OnClosed = onClosed;
    }

    public NestedPopupProperties(Vector3 positionAbove, UIScreenBase? parentScreen = null, Action? onClosed = null)
        : this(positionAbove, positionAbove, parentScreen, onClosed) { }

    public Vector3 PositionAbove { get; }
    public Vector3 PositionBelow { get; }

    /// <summary>Points at the upper or lower edge of an element, which stays in sight either way.</summary>
    public static NestedPopupProperties At(Element element, UIScreenBase? parentScreen = null, Action? onClosed = null)
    {
        var rect = element.Box.Rect;
        Vector3 Edge(float y) => element.Transform.PointToWorld(new(rect.Center.X, y, 0));
        return new(Edge(rect.Top), Edge(rect.Bottom), parentScreen, onClosed);
    }
}
