namespace Tumbrix.Ui.Kit;

/// <summary>
/// One part of an interface. The factories make elements, <see cref="Shaping"/> adjusts them and <see cref="Motions"/> animates them.
/// </summary>
public class Element : Component
{
    public Box Box => Object.Box;

    /// <summary>A hidden element takes no room.</summary>
    public bool IsShown
    {
        get => Object.IsActive;
        set => Object.IsActive = value;
    }

    /// <summary>The element that holds the children; in some elements this is an inner part.</summary>
    internal virtual Element Holder => this;

    internal Tween Scaling { get; set; }
    internal Tween Shaking { get; set; }

    internal LayoutElement Wishes => Ensure<LayoutElement>();

    internal LayoutGroup ChildLayout => Holder.Object.Get<LayoutGroup>() ?? Holder.Object.Add<StackGroup>();

    internal T Ensure<T>()
        where T : Component, new() => Object.Get<T>() ?? Object.Add<T>();
}
