namespace Tumbrix.Ui.Shared.Nesting;

/// <summary>
/// A speech bubble that lies over another screen. It points at one spot and doesn't follow a moving target. A tap outside closes it.
/// </summary>
public abstract class BubblePopup<TProps> : CloseableScreen<TProps>
    where TProps : GameScreenProperties
{
    const float ArrowLength = 26;

    // The arrow must not touch the rounded corners.
    const float CornerWidth = 60;

    Bubble container = null!;

    BubblePlacement placement = new(Vector2.Zero, Screen.Size / 2, Screen.Size / 2);
    bool isAboveOrientation;

    protected override bool IsNestedScreen => true;
    protected virtual VerticalOrientationPriority OrientationPriority => VerticalOrientationPriority.PreferAbove;

    /// <summary>The least distance from the screen's sides. It is larger for a bubble that must stay within the panel behind it.</summary>
    protected virtual float Margin => BubblePlacement.EdgeMarginPixels;

    protected abstract Element Content();

    /// <summary>Returns the placement of the bubble. Its size is filled in later.</summary>
    protected abstract BubblePlacement Anchors(TProps properties);

    protected sealed override Element Sketch() =>
        Stack(Closeable(Tappable(Stack()).Cover().Named("Outside").OnEscape()), container = Bubble(Content()).Free().Solid());

    protected override void OnOpening()
    {
        base.OnOpening();
        TakeAnchors();
    }

    protected override void OnPropertiesUpdated() => TakeAnchors();

    // The bubble is placed only now, just before the frame is drawn, because most subclasses fill it after this class's OnOpening.
    protected override void OnLateUpdate()
    {
        container.Box.Rebuild();
        var size = container.Box.Rect.Size + new Vector2(0, ArrowLength);
        if (size == placement.Size)
            return;
        placement = placement with { Size = size, Margin = Margin };
        Place();
    }

    void TakeAnchors()
    {
        Box.Rebuild();
        if (Properties is { } properties)
            placement = Anchors(properties);
    }

    void Place()
    {
        isAboveOrientation = placement.IsAbove(OrientationPriority) ?? isAboveOrientation;
        var anchor = isAboveOrientation ? placement.AnchorAbove : placement.AnchorBelow;
        var edge = isAboveOrientation ? Anchor.Bottom : Anchor.Top;
        float x = placement.CenterX(anchor.X);
        float arrowReach = MathF.Max(0, placement.Size.X / 2 - CornerWidth);

        container.Pointing(edge, Math.Clamp(anchor.X - x, -arrowReach, arrowReach)).Box.Pivot = edge;
        container.Box.HangAt(Anchor.BottomLeft, new(x, anchor.Y + (isAboveOrientation ? ArrowLength : -ArrowLength)));

        // The transition scales the screen around its pivot, so the bubble grows out of its anchor.
        Box.Pivot = anchor / Screen.Size;
    }
}
