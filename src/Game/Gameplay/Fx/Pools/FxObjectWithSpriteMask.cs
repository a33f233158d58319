namespace Tumbrix.Gameplay.Fx.Pools;

/// <summary>An effect with parts that show only within a shape, such as the shape of its ball.</summary>
public class FxObjectWithSpriteMask : FxObjectWithSortingOrder
{
    [Given]
    public SpriteMask SpriteMask = null!;

    /// <summary>The mask's image, which is not drawn.</summary>
    [Given]
    public Image MaskShape = null!;
}
