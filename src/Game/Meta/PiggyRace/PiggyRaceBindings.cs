using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Meta.PiggyRace;

sealed class PiggyRaceBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        New<ServerPiggyRaceManager>(62),
    ];
}
