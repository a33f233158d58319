using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Meta.Trade;

sealed class TradeBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        New<TradeEventManager>(112).When<TradeEventConfig>(config => config.IsFeatureEnabled),
    ];
}
