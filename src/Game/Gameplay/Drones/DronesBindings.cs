/*
 * Registers DroneManager on the condition that DronesConfig has Enabled set.
 */
using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Gameplay.Drones;

sealed class DronesBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        New<DroneManager>(116).When<DronesConfig>(c => c.Enabled),
    ];
}
