namespace Tumbrix.Engine.Interface.Arranging;

/// <summary>What layout remembers of a box between passes.</summary>
struct LayoutState
{
    public Extent Width;
    public Extent Height;

    /// <summary>The box or something below it has changed since the last pass.</summary>
    public bool IsStale;

    public bool IsQueued;

    /// <summary>Whether layout groups ignore the box.</summary>
    public bool IsFree;

    /// <summary>The position that a layout group last gave the box.</summary>
    public Vector2? Slot;
}
