namespace Tumbrix.Engine.Driving;

/// <summary>What a player can see and reach, found by text on the screen, object name or path such as <c>ShopPopup/Buy</c>.</summary>
static class Sight
{
    // Where to try a tap, as shares of the target's size from its middle. Something else may cover the middle.
    static readonly Vector2[] Aims =
    [
        new(0, 0),
        new(0, -0.3f),
        new(0, 0.3f),
        new(-0.35f, 0),
        new(0.35f, 0),
        new(-0.47f, -0.47f),
        new(-0.47f, 0.47f),
    ];

    /// <summary>Leaves out a match that is inside another match.</summary>
    public static List<SceneObject> Find(string what)
    {
        List<SceneObject> found = [];
        foreach (var root in Scene.Roots)
            Collect(root.Object, what, what.Split('/'), found);
        return found;
    }

    public static Vector2 Place(SceneObject target) => ScreenSpace.FromWorld(target.BoxIfAny?.WorldCenter ?? target.Transform.Position);

    /// <summary>Where a tap would reach the target, something inside it, or the button that it is part of.</summary>
    public static Vector2? TapPoint(SceneObject target)
    {
        var area = target.BoxIfAny?.Rect ?? Rect.Around(target.Get<PickArea>()?.Center ?? default, default);
        foreach (var aim in Aims)
        {
            var point = ScreenSpace.FromLocal(target.Transform, area.Center + area.Size * aim);
            if (Screen.Rect.Contains(point) && Taker(point) is { } taker)
                if (taker.Transform.IsBelow(target.Transform) || taker == PointerHooks.PressTaker(target))
                    return point;
        }
        return null;
    }

    public static SceneObject? Taker(Vector2 point) =>
        PointerHooks.PressTaker(HitTest.At(point)) is { } taker && taker.Get<Clickable>() is not { IsInteractable: false } ? taker : null;

    public static IEnumerable<string> Texts() =>
        Scene.All<Text>().Where(text => text.IsOn && IsShown(text.Object)).Select(Plain).Where(text => text != "").Distinct();

    static void Collect(SceneObject at, string what, string[] path, List<SceneObject> found)
    {
        if (!at.IsActiveInTree)
            return;
        if ((IsAt(at, path) || at.Get<Text>() is { IsOn: true } text && Plain(text) == what) && IsShown(at))
            found.Add(at);
        else
            foreach (var child in at.Transform.Children)
                Collect(child.Object, what, path, found);
    }

    /// <summary>Whether the path leads to the target. A path may leave out parent objects.</summary>
    static bool IsAt(SceneObject target, string[] path)
    {
        int left = path.Length;
        for (var at = target.Name == path[^1] ? target : null; at is not null && left > 0; at = at.Parent)
            if (at.Name == path[left - 1])
                left--;
        return left == 0;
    }

    static bool IsShown(SceneObject target) =>
        CanvasGroup.Over(target).Alpha > 0.05f
        && target.Transform.Scale is { X: not 0, Y: not 0 }
        && (Screen.Rect.Contains(Place(target)) || target.Above<ScrollView>() is { } list && Screen.Rect.Contains(Place(list.Object)));

    static string Plain(Text text) => text.Shown.Replace('\n', ' ').Trim();
}
