/*
 * Lists the injection bindings of the piggy race's backend manager, hint controller and server
 * race manager.
 */
using Tumbrix.Meta.PiggyRace.Server;
using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Meta.PiggyRace;

sealed class PiggyRaceBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        New<PiggyRaceBackendManager>(60),
        New<PiggyRaceHintController>(61),
        New<ServerPiggyRaceManager>(62),
    ];
}
