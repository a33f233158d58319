using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Gameplay.Boosters;

sealed class BoostersBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        New<BoostersManager>(149),
    ];
}
