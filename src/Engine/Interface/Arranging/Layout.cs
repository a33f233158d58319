/*
 * Marks a changed box and its ancestors as stale and queues the root, so that Step settles many
 * changes to one tree together. Settle handles widths, then heights: Measure works from the leaves
 * up and stores what each box asks for, and Arrange works from the root down. Rebuild does the
 * same at once, without waiting for Step.
 */
namespace Tumbrix.Engine.Interface.Arranging;

/// <summary>Settles the sizes and places of the boxes that have changed; a frame without such changes costs nothing.</summary>
public static class Layout
{
    static readonly List<Box> queue = [];
    static Box? settling;

    static Layout() => Graphic.Resized += graphic => graphic.Object.BoxIfAny?.Invalidate();

    internal static void Invalidate(Box box)
    {
        box.State.IsStale = true;
        while (box.Object.IsActive && box.Parent is { } parent)
        {
            box = parent;
            box.State.IsStale = true;
        }

        // The root being settled isn't queued, because the loop in Settle sees its stale flag and
        // goes round again.
        if (box == settling || box.State.IsQueued || !box.Object.IsActive)
            return;
        box.State.IsQueued = true;
        queue.Add(box);
    }

    /// <summary>Call this when an object is switched on or off, or when its place in the tree changes.</summary>
    internal static void Shuffled(SceneObject moved)
    {
        if (moved.BoxIfAny is not { } box)
            return;
        // Without a remembered slot, a group places the box again even where the position comes
        // out the same.
        box.State.Slot = null;
        // The parent is told separately, because the climb from a box that was switched off stops
        // at that box.
        box.Parent?.Invalidate();
        box.Invalidate();
    }

    internal static void Rebuild(Box box)
    {
        InvalidateBelow(box);
        Invalidate(box);
        while (box.Object.IsActive && box.Parent is { } parent)
            box = parent;
        Settle(box);
    }

    internal static void Step()
    {
        // Roots that are queued during settling lie beyond this count and wait for the next step.
        int count = queue.Count;
        for (int i = 0; i < count; i++)
        {
            var root = queue[i];
            root.State.IsQueued = false;
            // Since it was queued, a root may have been settled by Rebuild or been given a parent.
            if (root.IsAlive() && root.State.IsStale && root.Parent is null)
                Settle(root);
        }
        queue.RemoveRange(0, count);
    }

    internal static void Reset()
    {
        queue.Clear();
        settling = null;
    }

    static void InvalidateBelow(Box box)
    {
        box.State.IsStale = true;
        foreach (var child in new ChildBoxes(box))
            InvalidateBelow(child);
    }

    static void Settle(Box root)
    {
        var outer = settling;
        settling = root;
        // A layout may change a box that is already settled. The limit is for layouts that would change each other for ever.
        for (int round = 0; round < 3 && root.State.IsStale; round++)
        {
            Measure(root, Axis.X);
            Arrange(root, Axis.X);
            Measure(root, Axis.Y);
            Arrange(root, Axis.Y);
        }
        settling = outer;
    }

    static void Measure(Box box, Axis axis)
    {
        foreach (var child in new ChildBoxes(box))
            if (child.State.IsStale)
                Measure(child, axis);

        Extent? asked = null;
        LayoutElement? element = null;
        var components = box.Object.Components;
        for (int i = 0; i < components.Count; i++)
            if (components[i] is ILayout layout and Component { IsEnabled: true })
                asked = Extent.Max(asked ?? default, Ask(layout, axis));
            else if (components[i] is LayoutElement { IsEnabled: true } found)
                element = found;

        // A box with an element but no measuring component starts from zero; with neither, it asks
        // for its present length.
        var extent = element?.Apply(asked ?? default, axis) ?? asked ?? Extent.Exactly(box.Length(axis));
        (axis == Axis.X ? ref box.State.Width : ref box.State.Height) = extent;
        box.State.IsFree = element is { IsIgnored: true };
    }

    static void Arrange(Box box, Axis axis)
    {
        if (box.Object.Get<ContentFitter>() is { IsEnabled: true } fitter)
            fitter.Fit(axis);

        var components = box.Object.Components;
        for (int i = 0; i < components.Count; i++)
            if (components[i] is ILayout layout and Component { IsEnabled: true })
                Tell(layout, axis);

        // Groups don't place a free child, but its ContentFitter may use this box's length, so it
        // is visited even when it isn't stale.
        foreach (var child in new ChildBoxes(box))
            if (child.State.IsStale || child.State.IsFree)
                Arrange(child, axis);

        if (axis == Axis.X)
            return;
        // Clearing the flag after the widths would make Measure skip the box for the heights. A
        // child that is still stale passes its flag up, which causes another round.
        box.State.IsStale = false;
        foreach (var child in new ChildBoxes(box))
            box.State.IsStale |= child.State.IsStale;
    }

    static Extent Ask(ILayout layout, Axis axis)
    {
        try
        {
            return layout.Measure(axis);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"The layout of {layout}");
            // An empty extent lets the box's other components decide.
            return default;
        }
    }

    static void Tell(ILayout layout, Axis axis)
    {
        try
        {
            layout.Arrange(axis);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"The layout of {layout}");
        }
    }
}
