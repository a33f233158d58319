namespace Tumbrix.Gameplay.Abilities;

/// <summary>Runs one kind of ability.</summary>
public interface IAbilityController
{
    AbilityType Type { get; }
    AbilityActivateType ActivateType { get; }
    AAbilityConfig Config { get; }

    void LoadAndInitPrefabs(Transform root);

    /// <summary>Resets the ability when a level starts.</summary>
    void Refresh();
    void StartAbility(Action onTimeout);
    void StopAbility();
    float GetChargeTime();
    float GetCurrentTierBallValueMultiplier();
    ChargeAbilityEffectType GetCurrentChargeEffectType();
}
