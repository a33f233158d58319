/*
 * Lists the bindings for the effects, each row with its own number: classes come through New, the
 * databases through Asset or Data.
 */
using Tumbrix.Gameplay.Fx.Flights;
using Tumbrix.Gameplay.Fx.Pools;
using Tumbrix.Gameplay.Fx.Vibration;
using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Gameplay.Fx;

sealed class FxBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        New<HapticsController>(2),
        Asset<FxDatabase>(113),
        Asset<FxPoolDatabase>(114),
        New<FxManager>(115),
        Data<BurstEffectPoolDatabase>(151),
        New<BurstEffectManager>(152),
        New<FrostEffectController>(199),
    ];
}
