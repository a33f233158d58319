using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Gameplay.Modes.Bosses;

sealed class BossesBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        New<BossManager>(23),
        Data<BossInfoCollection>(301),
    ];
}
