namespace Tumbrix.Ui.Shared;

/// <summary>
/// Lets the player drag a sheet down to dismiss it. After a short drag it snaps back, and it can hardly be dragged upwards.
/// </summary>
public sealed class DragYAxis : Component
{
    public float SwipeYMax = 30;
    public float SwipeYMin = -100;

    Vector2 startAnchoredPosition;
    float startPointerY;

    public event Action? OnSwipeDown;

    float Travel => Object.Box.Position.Y - startAnchoredPosition.Y;

    protected override void OnDragStart()
    {
        startAnchoredPosition = Object.Box.Position;
        startPointerY = Input.Position.Y;
    }

    protected override void OnDrag(Vector2 by)
    {
        if (by.Y < 0 && Input.Position.Y > startPointerY)
            return;
        // Up to SwipeYMax the sheet follows the finger fully, and above that less and less.
        float free = Math.Min(by.Y, Math.Max(0, SwipeYMax - Travel));
        Object.Box.Position += new Vector2(0, free + (by.Y - free) / Math.Max(1, Travel + free));
    }

    protected override void OnDragEnd()
    {
        if (Travel < SwipeYMin)
            Guard.Raise(OnSwipeDown);
        else
            Object.Box.Position = startAnchoredPosition;
    }
}
