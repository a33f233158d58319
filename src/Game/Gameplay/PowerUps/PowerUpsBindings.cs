/*
 * Registers the power-up manager and the controllers of the two timed power-ups for injection.
 */
using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Gameplay.PowerUps;

sealed class PowerUpsBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        New<PowerUpManager>(148),
        New<GhostPowerUpController>(175),
        New<FreezePowerUpController>(176),
    ];
}
