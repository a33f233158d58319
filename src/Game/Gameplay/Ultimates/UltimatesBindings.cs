/*
 * Lists UltimateManager for injection, so that other classes can have it injected.
 */
using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Gameplay.Ultimates;

sealed class UltimatesBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        New<UltimateManager>(174),
    ];
}
