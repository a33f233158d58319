namespace Tumbrix.Ui.Shared.Nesting;

/// <summary>The side of its anchor that a bubble takes when there is room on both.</summary>
public enum VerticalOrientationPriority
{
    PreferAbove = 0,
    PreferBelow = 1,
}
