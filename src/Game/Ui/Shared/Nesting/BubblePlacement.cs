namespace Tumbrix.Ui.Shared.Nesting;

/// <summary>Where a speech bubble stands on the screen, in canvas units from the lower left corner.</summary>
public readonly record struct BubblePlacement(Vector2 Size, Vector2 AnchorAbove, Vector2 AnchorBelow)
{
    internal const float EdgeMarginPixels = 20;

    /// <summary>The distance that the bubble keeps from the left and right edges of the screen.</summary>
    public float Margin { get; init; } = EdgeMarginPixels;

    /// <summary>Whether a bubble below its anchor must fit on the screen with its whole height.</summary>
    public bool NeedsHeightBelow { get; init; } = true;

    /// <summary>Whether the bubble stands above its anchor; null when it fits on neither side.</summary>
    internal bool? IsAbove(VerticalOrientationPriority priority)
    {
        bool fitsAbove = AnchorAbove.Y + Size.Y < Screen.Height;
        bool fitsBelow = AnchorBelow.Y - (NeedsHeightBelow ? Size.Y : 0) > 0;
        if (fitsAbove != fitsBelow)
            return fitsAbove;
        return fitsAbove ? priority == VerticalOrientationPriority.PreferAbove : null;
    }

    /// <summary>The middle of the bubble: as near to the anchor as the edges of the screen allow.</summary>
    internal float CenterX(float anchorX)
    {
        float reach = Size.X / 2 + Margin;
        return reach * 2 > Screen.Width ? Screen.Width / 2f : Math.Clamp(anchorX, reach, Screen.Width - reach);
    }
}
