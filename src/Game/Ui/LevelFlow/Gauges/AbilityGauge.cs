/*
 * Supplies BaseChargeView with the equipped ability, looked up at each access, so that the next
 * Reset follows a change of item.
 */
using Tumbrix.Gameplay.Abilities;

namespace Tumbrix.Ui.LevelFlow.Gauges;

/// <summary>The gauge of the equipped ability.</summary>
abstract class AbilityGauge() : BaseChargeView(ChargeType.Ability)
{
    [Inject]
    readonly AbilityManager abilityManager = null!;

    protected override bool IsWanted => Equipped is not null && abilityManager.IsEnabled;
    /// <summary>
    /// Null for a type without an entry; Reset then keeps the previous look.
    /// </summary>
    protected override ChargeSkin? Skin => Skins.Abilities.GetValueOrDefault(Equipped?.Type ?? AbilityType.None);
    protected override AbilityItem? Equipped => ItemsManager.GetEquippedItem<AbilityItem>();
}

sealed class AbilityChargeViewNew : AbilityGauge
{
    protected override Element Sketch() => Face = Insert<ChargeOrb>();
}
