using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Meta.Economy;

sealed class EconomyBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        New<EconomyManager>(166),
    ];
}
