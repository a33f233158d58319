namespace Tumbrix.Ui.Shared.Nesting;

/// <summary>The spot that a bubble points at, and the screen over which the bubble is shown.</summary>
public class MapNestedPopupProperties(
    Vector3 positionWorldAbove,
    Vector3 positionWorldBelow,
    UIScreenBase parentScreen,
    Action? onClosed = null
) : GameScreenProperties(isNestedScreen: true, parentScreen, onClosed)
{
    public Vector3 PositionWorldAbove => positionWorldAbove;
    public Vector3 PositionWorldBelow => positionWorldBelow;

    /// <summary>The spot that the bubble points at, measured from the lower left corner of the parent screen.</summary>
    internal Vector2 Position => ParentScreen!.Box.FromWorld(PositionWorldAbove);
}
