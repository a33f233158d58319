/*
 * Lists the bridge's services for injection; the tutorial and the destroyable floor are bound on
 * condition that their configs are enabled.
 */
using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Gameplay.Modes.Bridge;

sealed class BridgeBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        New<DefenceManager>(117),
        New<BridgeDefenceTutorialController>(118).When<BridgeDefenceConfig>(c => c.IsEnabled),
        New<DestroyableFloorController>(124).When<DestroyableFloorConfig>(c => c.IsEnabled),
        New<BridgeHealth>(410),
    ];
}
