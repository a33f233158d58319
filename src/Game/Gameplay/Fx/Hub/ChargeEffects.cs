/*
 * Shows a glow and a "release" wording when a charge is done, and holds one instance of each so
 * that the matching Hide method can send it off. The glow comes from the plain pools and is pushed
 * back by hand, whereas the wording comes from the effect pools and despawns itself.
 */
using Tumbrix.Gameplay.Abilities;
using Tumbrix.Gameplay.Fx.Markers;
using Tumbrix.Gameplay.Fx.Pools;
using Tumbrix.Gameplay.Ultimates;
using Tumbrix.Meta.Items;

namespace Tumbrix.Gameplay.Fx.Hub;

/// <summary>The effects that tell the player that an ability or ultimate is charged.</summary>
sealed class ChargeEffects(FxPoolService pools, PlainFxPools plainPools)
{
    const int UsesUntilLearned = 10;

    static readonly Vector3 ChargedEffectPosition = new(0, 0.5f, 0);
    static readonly Vector3 ReleaseEffectPosition = new(0, 2.6f, 0);
    static readonly Vector3 ChargedEffectGrowth = new(2);

    [Inject]
    readonly AbilityManager abilityManager = null!;

    [Inject]
    readonly ItemsManager itemsManager = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    SceneObject? chargeFx;
    FxObject? releaseFx;

    /// <summary>
    /// With no ultimate equipped, the bar of the ability is used. Any ultimate other than the laser
    /// gets the BFG bar.
    /// </summary>
    public FxEnum UltimateChargeFxId =>
        itemsManager.GetEquippedItem<UltimateItem>()?.UltimateData.UltimateId switch
        {
            null => FxEnum.AbilityChargeBar,
            (int)UltimateType.Laser => FxEnum.LaserChargeBar,
            _ => FxEnum.BfgChargeBar,
        };

    public void ShowChargeEffect(Transform root)
    {
        if (chargeFx.IsAlive())
            return;
        chargeFx = plainPools.Pop(FxEnum.ChargedFxPrefab, root.Position + ChargedEffectPosition, root);
        chargeFx?.Get<ChargeVFXController>()?.EnableEffect(abilityManager.GetCurrentChargeEffectType());
    }

    public void HideChargeEffect()
    {
        // The callback captures the local variable, because the field is cleared below and may
        // already hold a new glow when the departure ends.
        if (chargeFx is { } leaving)
            Departure.Begin(leaving, ChargedEffectGrowth, () => GameObjectPool.GetPoolOfInstance(leaving)?.Push(leaving));
        chargeFx = null;
    }

    public void ShowReleaseEffect(Transform root)
    {
        bool hasLearned = playerDataManager.Get<PlayerAbilitiesData>().TotalUsedCount >= UsesUntilLearned;
        // && binds tighter than ||, so with permanent shooting the wording appears only while the
        // input is held. A player with 9 uses still sees it, one with 10 doesn't.
        if (hasLearned || remoteConfigsManager.GameCoreConfig.PermanentShooting && !Input.IsHeld)
            return;
        releaseFx?.Despawn();
        releaseFx = pools.Pop(FxEnum.ReleaseWordingFxPrefab, root.Position + ReleaseEffectPosition, parent: root);
    }

    public void HideReleaseEffect()
    {
        if (releaseFx is not null)
            Departure.Begin(releaseFx.Object, Vector3.One, releaseFx.Despawn);
        releaseFx = null;
    }
}
