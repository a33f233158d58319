namespace Tumbrix.Engine.Interface;

/// <summary>The space between the edges of a box and its content.</summary>
public readonly record struct Insets(float Left, float Top, float Right, float Bottom)
{
    public Insets(float all)
        : this(all, all, all, all) { }

    internal float Along(Axis axis) => axis == Axis.X ? Left + Right : Top + Bottom;
}
