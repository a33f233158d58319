/*
 * Registers the skin and multiplier services for injection, so that fields such as the
 * ItemSkinsHelper in ItemSkinBonusList can be filled.
 */
using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Meta.Skins;

sealed class SkinsBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        New<GenericMultiplierManager>(36),
        Data<GenericMultiplierViewDatabase>(37),
        New<WeaponSkinsManager>(51),
        New<ItemSkinsHelper>(52),
        New<ItemSkinBonusManager>(53),
    ];
}
