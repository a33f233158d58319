namespace Tumbrix.Gameplay.Abilities;

/// <summary>Starts and stops the equipped ability.</summary>
[NotYet("No ability can be owned.")]
public sealed class AbilityManager
{
    public bool IsEnabled => false;

    public void StartAbility(AbilityType type) { }

    public bool IsAbilityActive(AbilityType type) => false;

    public IAbilityController? GetAbilityController(AbilityType abilityType) => null;

    /// <summary>The percent by which the equipped ability raises the balls' values.</summary>
    public float GetCurrentAbilityBallMultiplier() => 0;

    public ChargeAbilityEffectType GetCurrentChargeEffectType() => ChargeAbilityEffectType.Default;
}
