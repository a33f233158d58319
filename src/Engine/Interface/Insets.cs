namespace Tumbrix.Engine.Interface;

/// <summary>The air between the edges of a box and what it holds.</summary>
public readonly record struct Insets(float Left, float Top, float Right, float Bottom)
{
    public Insets(float all)
        : this(all, all, all, all) { }

    public float Along(Axis axis) => axis == Axis.X ? Left + Right : Top + Bottom;

    public Rect Inside(Rect rect) => new(rect.Min.X + Left, rect.Min.Y + Bottom, rect.Width - Along(Axis.X), rect.Height - Along(Axis.Y));
}
