namespace Tumbrix.Gameplay.Fx.Pools;

/// <summary>An effect on a ball. Each renderer keeps a fixed offset from the ball in the drawing order.</summary>
public sealed class FxObjectWithRendererSortingOrder : FxObject
{
    public (Renderer Renderer, int Offset)[] RendererSortingOrder = [];

    public void SortFrom(int order)
    {
        foreach (var (renderer, offset) in RendererSortingOrder)
            renderer.Order = order + offset;
    }
}
