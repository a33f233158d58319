namespace Tumbrix.Engine.Interface.Arranging;

/// <summary>What layout remembers of a box between passes.</summary>
struct LayoutState
{
    public Extent Width;
    public Extent Height;

    /// <summary>The box or something below it has changed since the last pass.</summary>
    public bool IsStale;

    public bool IsQueued;

    /// <summary>The parent's group leaves the box alone.</summary>
    public bool IsFree;

    /// <summary>Where a group last put the box.</summary>
    public Vector2? Slot;
}
