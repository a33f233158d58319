/*
 * Turns one press into hook calls: Begin picks the target, MoveTo may start a drag, and End sends
 * the release and perhaps a click. InputQueue creates an instance when a press starts and calls
 * Begin at once. Press and drag targets are looked up separately from the same hit object, so a
 * list can be dragged by a button inside it.
 */
namespace Tumbrix.Engine.Interface;

/// <summary>Follows the pointer from a press to its release, and tells the touched objects about clicks and drags.</summary>
sealed class Gesture(Vector2 start)
{
    const float DragThreshold = 10;

    Box? touched;
    SceneObject? pressed;
    SceneObject? dragged;
    SceneObject? hit;
    Vector2 travelled;
    bool hasTravelled;

    public bool IsOnInterface => touched is not null;

    public void Begin()
    {
        touched = HitTest.FrontBox(start);
        hit = touched?.Object ?? PickArea.At(start)?.Object;
        pressed = PointerHooks.PressTaker(hit);
        if (DoubleClick.IsMeantForAnother(pressed, start))
            pressed = null;
        DoubleClick.Note(pressed, start);
        if (TextInput.Focus is { } field && field.Object != pressed)
            field.EndEditing();
        PointerHooks.Send(pressed, Hook.Press);
    }

    public void MoveTo(Vector2 point)
    {
        if (!hasTravelled && Vector2.Distance(point, start) > DragThreshold)
            StartDrag(point - start);
        if (dragged is null)
            return;
        // The first drag step includes the travel up to the threshold: from x 0 to 12 gives 12,
        // then on to 15 gives 3.
        PointerHooks.DraggedBy = point - start - travelled;
        travelled = point - start;
        PointerHooks.Send(dragged, Hook.Drag);
    }

    public void End(bool mayClick)
    {
        // Decided before LetGo clears the pressed object. Movement past the threshold that found
        // no drag target still allows a click.
        var clicked = mayClick && dragged is null && PointerHooks.PressTaker(HitTest.At(Input.Position)) == pressed ? pressed : null;
        LetGo();
        // A release hook may have deactivated the object.
        if (clicked is { IsActiveInTree: true })
            PointerHooks.Send(clicked, Hook.Click);
        PointerHooks.Send(dragged, Hook.DragEnd);
    }

    public void DropWhatHasGone()
    {
        if (
            touched is not null
            && !(touched is { TakesInput: true, Object.IsActiveInTree: true } && CanvasGroup.Over(touched.Object).TakesInput)
        )
            touched = null;
    }

    void StartDrag(Vector2 travel)
    {
        hasTravelled = true;
        dragged = PointerHooks.DragTaker(hit, MathF.Abs(travel.X) > MathF.Abs(travel.Y) ? Axis.X : Axis.Y);
        // Another object takes over the drag, so the pressed one is released now and gets no
        // click.
        if (dragged is not null && dragged != pressed)
            LetGo();
        PointerHooks.Send(dragged, Hook.DragStart);
    }

    void LetGo()
    {
        PointerHooks.Send(pressed, Hook.Release);
        pressed = null;
    }
}
