/*
 * Contributes the binding row through which EconomyManager can be injected.
 */
using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Meta.Economy;

sealed class EconomyBindings : IBindings
{
    public Binding[] Rows() => [New<EconomyManager>(166)];
}
