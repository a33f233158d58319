/*
 * Binds BoostersManager and the booster effects, which the manager gathers as IBoosterController
 * in Init; CanStart refuses a type whose effect is not bound.
 */
using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Gameplay.Boosters;

sealed class BoostersBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        New<BoostersManager>(149),
        New<ExtraCannonBoosterController>(177),
        New<ShieldBoosterController>(178),
        New<DoubleDamageBoosterController>(179),
        New<FastChargeBoosterController>(180),
        New<DestroyExplosionBoosterController>(181),
        New<HuntersMarkBoosterController>(182),
    ];
}
