namespace Tumbrix.Gameplay.Balls.Looks;

/// <summary>One part of a ball that takes its colour.</summary>
/// <param name="KeepAlpha">It stays as translucent as it was authored.</param>
public sealed record ColoredSprite(Renderer Renderer, int SortingOrderOffset = 0, bool KeepAlpha = false)
{
    internal void Paint(Color color) => Renderer.Color = KeepAlpha ? color.WithAlpha(Renderer.Alpha) : color;
}
