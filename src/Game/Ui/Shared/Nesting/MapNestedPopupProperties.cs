namespace Tumbrix.Ui.Shared.Nesting;

/// <summary>The spot of the map that a bubble points at, and the screen that shows the map.</summary>
public class MapNestedPopupProperties : GameScreenProperties
{
    public MapNestedPopupProperties(
        Vector3 positionWorldAbove,
        Vector3 positionWorldBelow,
        UIScreenBase parentScreen,
        Action? onClosed = null
    )
        : base(isNestedScreen: true, parentScreen)
    {
        PositionWorldAbove = positionWorldAbove;
        PositionWorldBelow = positionWorldBelow;
        OnClosed = onClosed;
    }

    public Vector3 PositionWorldAbove { get; }
    public Vector3 PositionWorldBelow { get; }

    /// <summary>The upper spot in the parent screen, from its lower left corner. The bubble points there from either side.</summary>
    internal Vector2 Position => ParentScreen!.Box.FromWorld(PositionWorldAbove);
}
