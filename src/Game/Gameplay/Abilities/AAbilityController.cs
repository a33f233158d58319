/*
 * Supplies ability controllers with their templates and with the numbers of the player's tier.
 * AbilityManager finds a controller by Type, which comes from Config, and calls LoadAndInitPrefabs
 * during its own Init. Charge time and ball value are looked up through CurrentTier at each call,
 * so no tier is stored here.
 */
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Meta.Items;

namespace Tumbrix.Gameplay.Abilities;

/// <summary>What all ability controllers share.</summary>
public abstract class AAbilityController : IAbilityController
{
    [Inject]
    protected readonly RemoteConfigsManager RemoteConfigsManager = null!;

    [Inject]
    protected readonly CannonManager CannonManager = null!;

    [Inject]
    readonly AbilityPrefabDatabase abilityPrefabDatabase = null!;

    [Inject]
    readonly ItemsManager itemsManager = null!;

    public AbilityType Type => Config.Type;
    public AbilityActivateType ActivateType => AbilityActivateType.Charge;
    public abstract AAbilityConfig Config { get; }

    /// <summary>The tier of the player's item, counted from 0. It is also 0 if the player doesn't have the item.</summary>
    internal int CurrentTier => itemsManager.TierIndexOf(ItemType.Ability, (int)Type);

    public abstract void LoadAndInitPrefabs(Transform root);

    public virtual void Refresh() { }

    /// <summary>
    /// The callback from AbilityManager drops the entry of this start and then calls StopAbility.
    /// </summary>
    public abstract void StartAbility(Action onTimeout);

    /// <summary>
    /// Must bear repeated calls: AbilityManager stops once per entry, and an ability started twice
    /// has two entries.
    /// </summary>
    public abstract void StopAbility();

    public float GetChargeTime() => Config.TierAt(CurrentTier).TimeToCharge;

    public float GetCurrentTierBallValueMultiplier() => Config.TierAt(CurrentTier).AddBallValuePercent;

    public abstract ChargeAbilityEffectType GetCurrentChargeEffectType();

    /// <summary>
    /// The cast gives null for a template of another type, so that case throws just as a missing
    /// one does.
    /// </summary>
    protected Template<T> Load<T>(string id)
        where T : Component =>
        abilityPrefabDatabase.Get(this, id) as Template<T> ?? throw new InvalidOperationException($"There is no ability template {id}.");
}
