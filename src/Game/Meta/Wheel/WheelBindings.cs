/*
 * Supplies the injector's row for the revive wheel's manager.
 */
using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Meta.Wheel;

sealed class WheelBindings : IBindings
{
    public Binding[] Rows() => [New<ReviveLuckyWheelManager>(212)];
}
