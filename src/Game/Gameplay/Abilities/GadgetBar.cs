using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Cannon.Health;
using Tumbrix.Gameplay.Fx.Pools;
using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Gameplay.Abilities;

/// <summary>The bar that shows how many seconds a barrier or a turret has left.</summary>
static class GadgetBar
{
    /// <summary>Adds a bar that is smaller than the cannon's and lies behind the balls.</summary>
    public static CannonHealthView Add(SceneObject root)
    {
        var bar = CannonTemplates.HealthBar(root.Scaled(0.7f));
        var group = root.Get<SortGroup>()!;
        group.SortingLayer = SortingLayers.Default;
        group.Order = FieldProps.Foremost + 10;
        return bar;
    }
}
