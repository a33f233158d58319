namespace Tumbrix.Engine.Interface;

/// <summary>Finds the object that handles a touch, which is the touched object or one above it in the tree, and calls its hooks.</summary>
static class PointerHooks
{
    const Hook Presses = Hook.Press | Hook.Release | Hook.Click;
    const Hook Drags = Hook.DragStart | Hook.Drag | Hook.DragEnd;

    public static Vector2 DraggedBy { get; set; }

    public static SceneObject? PressTaker(SceneObject? touched) => Nearest(touched, Presses);

    /// <summary>
    /// Returns the object that handles a drag. A list that doesn't scroll in this direction is skipped if an object above it takes drags.
    /// </summary>
    public static SceneObject? DragTaker(SceneObject? touched, Axis direction)
    {
        var taker = Nearest(touched, Drags);
        return taker?.Get<ScrollView>() is { } list && list.Axis != direction ? DragTaker(taker.Parent, direction) ?? taker : taker;
    }

    public static void Send(SceneObject? target, Hook hook)
    {
        for (int i = 0; target.IsAlive() && i < target.ComponentList.Count; i++)
            if (target.ComponentList[i].IsOn)
                target.ComponentList[i].Run(hook);
    }

    static SceneObject? Nearest(SceneObject? from, Hook hooks)
    {
        for (var at = from; at is not null; at = at.Parent)
            foreach (var component in at.ComponentList)
                if (component.IsOn && (component.Hooks & hooks) != 0)
                    return CanvasGroup.Over(at).IsInteractable ? at : null;
        return null;
    }
}
