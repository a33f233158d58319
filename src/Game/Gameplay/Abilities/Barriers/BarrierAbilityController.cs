/*
 * Connects the barrier on the field with the player's tier. LoadAndInitPrefabs makes the one copy
 * that all later calls work on, so it has to run first. StartAbility hands that copy the cannon
 * and the tier's settings, and from then on the barrier counts down and collapses by itself.
 */
using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Gameplay.Abilities.Barriers;

/// <summary>Raises the barrier over the main cannon.</summary>
public sealed class BarrierAbilityController : AAbilityController
{
    public override BarrierConfig Config => RemoteConfigsManager.BarrierConfig;
    internal BarrierController Barrier { get; private set; } = null!;
    internal BarrierTierConfig CurrentTierConfig => Config.TierAt(CurrentTier);

    public override void LoadAndInitPrefabs(Transform root) =>
        Barrier = Load<BarrierController>(AbilityPrefabDatabase.BarrierId).Copy(root);

    /// <summary>
    /// AbilityManager calls this when play begins, but not after a pause or a second chance, so a
    /// standing barrier survives those.
    /// </summary>
    public override void Refresh() => Barrier.Stop();

    public override void StartAbility(Action onTimeout)
    {
        // Without a main cannon, no barrier goes up.
        if (CannonManager.GetMainCannon() is { } cannon)
            Barrier.Activate(cannon.Transform, CurrentTier, CurrentTierConfig);
    }

    public override void StopAbility() => Barrier.Stop();

    public override ChargeAbilityEffectType GetCurrentChargeEffectType() => Barrier.BarrierViews.Row(CurrentTier).ChargedEffectType;

    public bool IsDealDamage() => true;

    public long GetDamage(int levelOffset) => Config.DamageOf(CurrentTierConfig.DamageFormula, levelOffset);
}
