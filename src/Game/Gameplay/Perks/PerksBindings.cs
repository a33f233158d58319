/*
 * Registers the perks' look-up data and their manager with the injection container.
 */
using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Gameplay.Perks;

sealed class PerksBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        Data<PerksUIDatabase>(98),
        New<PerksManager>(99),
    ];
}
