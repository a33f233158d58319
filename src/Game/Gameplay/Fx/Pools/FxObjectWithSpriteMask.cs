namespace Tumbrix.Gameplay.Fx.Pools;

/// <summary>An effect of which a part shows only within a shape, such as its ball's.</summary>
public class FxObjectWithSpriteMask : FxObjectWithSortingOrder
{
    [Given]
    public SpriteMask SpriteMask = null!;

    /// <summary>The mask's image, which is not drawn.</summary>
    [Given]
    public Image MaskShape = null!;
}
