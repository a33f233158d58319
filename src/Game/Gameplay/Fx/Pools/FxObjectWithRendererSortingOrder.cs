namespace Tumbrix.Gameplay.Fx.Pools;

/// <summary>An effect whose renderers lie at fixed distances in the drawing order from the ball that carries it.</summary>
public sealed class FxObjectWithRendererSortingOrder : FxObject
{
    public (Renderer Renderer, int Offset)[] RendererSortingOrder = [];

    public void SortFrom(int order)
    {
        foreach (var (renderer, offset) in RendererSortingOrder)
            renderer.Order = order + offset;
    }
}
