namespace Tumbrix.Meta.MapEvent.World;

/// <summary>Builds the flat parts of nodes and marches. Positions are relative to the parent object.</summary>
static class MapParts
{
    static readonly Vector2 TapMargin = new(0.3f, 0.6f);

    public static Image Picture(this SceneObject parent, string sprite, float x = 0, float y = 0, float scale = 1)
    {
        var part = parent.Child(sprite, x, y);
        part.Transform.LocalScale = new(scale);
        return part.AddOnTop<Image>(image => image.Sprite = Sprite.Named(sprite));
    }

    /// <param name="size">The font size in pixels.</param>
    public static Text Words(this SceneObject parent, string name, float x, float y, float size) =>
        parent.Child(name, x, y).AddOnTop<Text>(text => text.Size = size);

    /// <summary>Adds a child object whose parts are drawn together, in the order in which they were added.</summary>
    public static SceneObject Group(this SceneObject parent, string name, int order, float y = 0)
    {
        var group = parent.Child(name, 0, y);
        group.Add<SortGroup>().Order = order;
        return group;
    }

    /// <summary>Moves a part towards the camera. Where tappable parts overlap, the nearest one gets the tap.</summary>
    public static SceneObject Nearer(this SceneObject part, float by)
    {
        part.Transform.LocalPosition -= Vector3.UnitZ * by;
        return part;
    }

    /// <summary>Makes a part react to taps.</summary>
    /// <param name="size">The size of the area that takes taps. It includes a margin around the visible part.</param>
    public static SceneObject Tappable(this SceneObject part, Vector2 center, Vector2 size)
    {
        var area = part.Add<PickArea>();
        area.Center = center;
        area.Size = size;
        area.Margin = TapMargin;
        return part;
    }

    public static TimerComponent Countdown(this SceneObject parent, float y)
    {
        var plate = MapPlate.On(parent.Group("Timer", MapLayers.Pins, y).Nearer(7), size: 56);
        plate.Color = Navy;
        return plate.Object.Add<TimerComponent>(timer => timer.TimerTextWorld = plate.Words);
    }

    // Sets the order explicitly: with the tilted camera, rounding would decide which of two parts at the same depth is in front.
    static T AddOnTop<T>(this SceneObject part, Action<T> set)
        where T : Renderer, new()
    {
        var renderer = part.Add(set);
        renderer.Order = part.Transform.SiblingIndex;
        return renderer;
    }
}
