/*
 * Lists the injection bindings for weapons: a data collection, an asset and two managers, each
 * with its own number.
 */
using Tumbrix.Gameplay.Weapons.Bullets;
using Tumbrix.Gameplay.Weapons.Looks;
using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Gameplay.Weapons;

sealed class WeaponsBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        Data<WeaponsPrefabsCollection>(84),
        Asset<GenericBulletPoolDatabase>(85),
        New<WeaponsManager>(86),
        New<DefaultBulletColliderManager>(87),
    ];
}
