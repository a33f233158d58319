namespace Tumbrix.Gameplay.Balls.Looks;

/// <summary>One picture of a ball, which can be painted in a colour.</summary>
/// <param name="KeepAlpha">Whether the picture keeps its own transparency when it is painted.</param>
public sealed record ColoredSprite(Renderer Renderer, int SortingOrderOffset = 0, bool KeepAlpha = false)
{
    internal void Paint(Color color) => Renderer.Color = KeepAlpha ? color.WithAlpha(Renderer.Alpha) : color;
}
