namespace Tumbrix.Ui.Kit.Widgets;

/// <summary>A white speech bubble around a column.</summary>
public sealed class Bubble : Widget
{
    Picture body = null!;

    public Picture Tail { get; private set; } = null!;

    internal override Element Holder => body;

    protected override Element Sketch() =>
        body = Surface("ui/bubble", isLight: true)
            .Lined(Axis.Y)
            .Gaps(12)
            .Pad(36, 28)
            .With(Tail = Icon("ui/bubble-tail").Sized(54, 36).Straddle(Anchor.Bottom, y: -8));

    /// <summary>Puts the tail at an edge, such as <see cref="Anchor.Bottom"/>, and moves the tail along that edge.</summary>
    public Bubble Pointing(Vector2 edge, float along = 0)
    {
        var outwards = (edge - Anchor.Center) * 2;
        Tail.Tilted(outwards.Angle + 90).Box.HangAt(edge, outwards * 8 + Vector2.Abs(new(outwards.Y, outwards.X)) * along);
        return this;
    }
}
