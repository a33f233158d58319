namespace Tumbrix.Ui.Shared.Nesting;

/// <summary>A bubble that points at a spot of the interface.</summary>
public abstract class NestedPopup<TProps> : BubblePopup<TProps>
    where TProps : NestedPopupProperties
{
    protected sealed override BubblePlacement Anchors(TProps properties) =>
        new(Vector2.Zero, Box.FromWorld(properties.PositionAbove), Box.FromWorld(properties.PositionBelow));
}

/// <summary>A nested popup that needs no properties of its own.</summary>
public abstract class NestedPopupBase : NestedPopup<NestedPopupProperties>;
