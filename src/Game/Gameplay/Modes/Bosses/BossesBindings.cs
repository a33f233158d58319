/*
 * Registers the list of bosses and the manager that loads them for injection.
 */
using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Gameplay.Modes.Bosses;

sealed class BossesBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        Data<BossInfoCollection>(22),
        New<BossManager>(23),
    ];
}
