/*
 * Registers TradeEventManager, but only if the trade event's config enables it.
 */
using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Meta.Trade;

sealed class TradeBindings : IBindings
{
    public Binding[] Rows() => [New<TradeEventManager>(112).When<TradeEventConfig>(config => config.IsFeatureEnabled)];
}
