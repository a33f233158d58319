/*
 * Lists the rows through which injection learns of the abilities' managers, controllers and
 * template database, each row with a number of its own.
 */
using Tumbrix.Gameplay.Abilities.Barriers;
using Tumbrix.Gameplay.Abilities.ShockWaves;
using Tumbrix.Gameplay.Abilities.Turrets;
using static Tumbrix.Core.Injection.Binding;

namespace Tumbrix.Gameplay.Abilities;

sealed class AbilitiesBindings : IBindings
{
    // csharpier-ignore
    public Binding[] Rows() =>
    [
        New<AbilityManager>(106),
        New<ChargeManager>(107),
        New<ShockWaveAbilityController>(108),
        New<BarrierAbilityController>(109),
        New<TurretAbilityController>(110),
        Data<AbilityPrefabDatabase>(111),
    ];
}
