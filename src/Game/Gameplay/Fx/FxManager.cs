/*
 * Passes requests for effects on to the FxHub, which Init builds, so Init must run before any
 * effect is asked for. A request goes straight to the pools, to PlainPools, or to a part of the
 * hub such as Auras, Stage or Damage that picks and places the effect by its own rules. Effects
 * that callers keep for a while mostly come from Lend, and they go back through a Push method and
 * TakeBack. The Create and Dispose pairs renew and drop whole groups of pools.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Balls.Looks;
using Tumbrix.Gameplay.Drops.Kinds;
using Tumbrix.Gameplay.Fx.Flights;
using Tumbrix.Gameplay.Fx.Hub;
using Tumbrix.Gameplay.Fx.Pools;
using Tumbrix.Gameplay.Perks;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Wallet;
using static Tumbrix.Gameplay.Fx.FxEnum;

namespace Tumbrix.Gameplay.Fx;

/// <summary>
/// Shows the visual effects that other code asks for; the <see cref="FxHub"/> shows those that follow from signals. An effect can be
/// missing, so any result may be null. The <c>Push</c> methods return effects to their pools.
/// </summary>
public sealed class FxManager : IInitializable
{
    [Inject]
    readonly DiContainer diContainer = null!;

    /// <summary>
    /// Null until Init has run; InitFinished tests just this.
    /// </summary>
    FxHub hub = null!;

    /// <summary>
    /// Already completed before Init, so waiting for it too early returns at once, with no pool
    /// warmed up.
    /// </summary>
    public Task FxPoolWarmUpTask { get; private set; } = Task.CompletedTask;
    public bool InitFinished => hub is not null;
    public FxPoolService Pools => hub.Pools;

    public void Init()
    {
        hub = new(diContainer);
        // The task is kept but not awaited, so Init can return while pools are still filling.
        // InitFinished is then already true; wait for this task when the pools must be ready.
        FxPoolWarmUpTask = hub.WarmUp.WarmUpFxPoolsAsync();
    }

    /// <summary>
    /// Asks the pool service for its pending warm-ups, which is a different wait from
    /// FxPoolWarmUpTask. It needs the hub, so it can't be called before Init.
    /// </summary>
    public Task WaitForPendingFxWarmUpsAsync() => Pools.WaitForPendingWarmUpsAsync();

    /// <summary>
    /// Uses the same list of IDs as DisposeBFGFx, so that the pair covers the same pools. The mine
    /// and lightning pairs work alike.
    /// </summary>
    public void CreateBFGFx() => hub.WarmUp.Renew(FxWarmUp.BfgFxIds);

    public void DisposeBFGFx() => Pools.DisposePools(FxWarmUp.BfgFxIds);

    public void CreateMineFx() => hub.WarmUp.Renew(FxWarmUp.MineFxIds);

    public void DisposeMineFx() => Pools.DisposePools(FxWarmUp.MineFxIds);

    public void CreateLightningFx() => hub.WarmUp.Renew(FxWarmUp.LightningFxIds);

    public void DisposeLightningFx() => Pools.DisposePools(FxWarmUp.LightningFxIds);

    public void CreateMergerFx(bool isLatestTier)
    {
        // The earlier call may have used the other tier's list, and its pools would stay behind if
        // only the new list were renewed.
        DisposeMergerFx();
        hub.WarmUp.Renew(isLatestTier ? FxWarmUp.MergerFxIdsLatestTier : FxWarmUp.MergerFxIds);
    }

    /// <summary>
    /// Joins both lists, because the manager doesn't remember which tier was created last.
    /// </summary>
    public void DisposeMergerFx() => Pools.DisposePools([.. FxWarmUp.MergerFxIds, .. FxWarmUp.MergerFxIdsLatestTier]);

    /// <summary>
    /// The ID is read from the hub at the moment of the call, so the settings go to the pool of the
    /// bullet hit effect that is current then.
    /// </summary>
    public void SetBulletHitPoolSimilarSpawnPreventionSettings(SimilarSpawnPreventionSettings settings) =>
        Throttle(settings, hub.Hits.BulletHitFxId);

    /// <summary>
    /// Blocks and bubble blocks have separate hit effects, so both pools must get the settings.
    /// </summary>
    public void SetBulletHitBlockPoolSimilarSpawnPreventionSettings(SimilarSpawnPreventionSettings settings) =>
        Throttle(settings, FxBulletBlockHit, FxBulletBubbleBlockHit);

    public void SetBulletHitDragonPoolSimilarSpawnPreventionSettings(SimilarSpawnPreventionSettings settings) =>
        Throttle(settings, BulletHitDragonFxPrefab);

    public void SetDamageCommonPoolSimilarSpawnPreventionSettings(SimilarSpawnPreventionSettings settings) =>
        Throttle(settings, FloaterDamageCommonFxPrefab);

    public void SetDamageCritPoolSimilarSpawnPreventionSettings(SimilarSpawnPreventionSettings settings) =>
        Throttle(settings, FloaterCritFxPrefab);

    public void SetBoosterExplosionPoolSimilarSpawnPreventionSettings(SimilarSpawnPreventionSettings settings) =>
        Throttle(settings, BoosterExplosion, BoosterExplosionExtraDamage);

    public void PlayBossDeathFx(BallType ballType, Vector3 position) => hub.Bursts.PlayBossDeathFx(ballType, position);

    public void BossChestAppearFx(Vector3 position) => Pools.Pop(BossChestAppear, position);

    public void OnBallGroundBlock(Vector3 position, BallModel ballModel, FxEnum fx) => Pools.Pop(fx, position);

    public void CreateFloaterCustom(Vector2 position, string text) => hub.Damage.CreateFloaterCustom(position, text);

    public void CreateCustomFloaterFx(Vector3 position, BasePerkData perk) => hub.Drops.CreateCustomFloaterFx(position, perk);

    public void CreateCustomFloaterFx<T>(Vector3 position, T value)
        where T : struct, Enum => hub.Drops.CreateCustomFloaterFx(position, value);

    /// <summary>
    /// As with the other flame and frost methods here, only the ID differs: BallAuras.Pop derives
    /// from it whether the effect becomes a child of the ball, and its sorting offset and scale.
    /// </summary>
    public FxObject? PopFlameMissileExplosionSpreading(ABallView view) => hub.Auras.Pop(FlameMissileExplosionSpreading, view);

    public FxObject? PopFlameDamage(ABallView view) => hub.Auras.Pop(FlameDamage, view);

    public FxObject? PopFlameHit(ABallView view) => hub.Auras.Pop(FlameHit, view);

    public FxObject? PopFlameExplosion(ABallView view) => hub.Auras.Pop(FlameEffect, view);

    public FxObject? PopFlameExplosionUpgraded(ABallView view) => hub.Auras.Pop(FlameEffectUpgraded, view);

    public FxObject? PopFrostExplosion(ABallView view) => hub.Auras.Pop(FrostExplosion, view);

    public FxObject? PopFrostUpgradedExplosion(ABallView view) => hub.Auras.Pop(FrostUpgradedExplosion, view);

    public FxObject? PopFrostDamageStart(ABallView view) => hub.Auras.Pop(FrostDamageStart, view);

    /// <summary>
    /// The result is also null if the effect that comes back is not an FxObjectSimulationSpeed.
    /// </summary>
    public FxObjectSimulationSpeed? PopFrostDamage(ABallView view) => hub.Auras.Pop(FrostDamage, view) as FxObjectSimulationSpeed;

    public FxObject? PopFrostExplosionBall(ABallView view) => hub.Auras.Pop(FrostExplosionBall, view);

    public FxObject? PopFrostBallDestroying(ABallView view) => hub.Auras.Pop(FrostBallDestroying, view);

    public FxObject? PopFrostMissileExplosionSpreading(ABallView view) => hub.Auras.Pop(FrostMissileExplosionSpreading, view);

    public FxObject? OnGlassBallDestroyedByObstacle(Vector3 position) => Pools.Pop(TumbrixGroundFxPrefab, position);

    public FxObject? PopFrostBladeHitGroundFx(Vector3 position) => Pools.Pop(FrostBladeHitGround, position);

    public FxObject? PopBridgeRiverSplash(Vector3 position) => Pools.Pop(BridgeRiverSplash, position);

    public FxObject? GetSnakeGroundExplosion(Vector3 position) => Pools.Pop(FxSnakeGroundExplosion, position);

    public FxObject? GetSnakeBallGroundExplosion(Vector3 position) => Pools.Pop(FxSnakeBallGroundExplosion, position);

    public FxObject? PopBlocksPortalFx(Vector3 position) => Pools.Pop(BlocksPortal, position);

    public FxObject? PopBlocksPortalDisappearanceFx(Vector3 position) => Pools.Pop(FxBlockPortalDisappearance, position);

    public FxObject? GetPerkSmallCannonVFX(Vector3 position) => Pools.Pop(FxPerkSmallCannon, position);

    /// <summary>
    /// Lets just the two booster explosions through. Any other ID, such as FlameHit, gives null
    /// before a pool is asked.
    /// </summary>
    public FxObject? PopBoosterExplosion(FxEnum fx, Vector3 position, Transform? parent) =>
        fx is BoosterExplosion or BoosterExplosionExtraDamage ? Pools.Pop(fx, position, parent: parent) : null;

    /// <summary>
    /// The block ID alone selects the effect; BallAuras has effects for the IDs 6 to 11.
    /// </summary>
    public FxObject? PopBlockAppearanceFx(BallType ballType, int blockId, ABallView view) => hub.Auras.PopBlockAppearanceFx(blockId, view);

    public void ShowChargeEffect(Transform root) => hub.Charges.ShowChargeEffect(root);

    public void HideChargeEffect() => hub.Charges.HideChargeEffect();

    internal void ShowReleaseEffect(Transform root) => hub.Charges.ShowReleaseEffect(root);

    public void HideReleaseEffect() => hub.Charges.HideReleaseEffect();

    public void ShowChargedFullScreenEffect() => hub.ChargedGlow.Show();

    public void HideChargedFullScreenEffect() => hub.ChargedGlow.Hide();

    public void ShowDangerFullScreenEffect() => hub.DangerGlow.Show();

    public void HideDangerFullScreenEffect() => hub.DangerGlow.Hide();

    public void ShowOutpostCaptured(Transform root) => hub.Stage.ShowOnOutpost(MapOutpostCaptured, root);

    public void ShowOutpostLost(Transform root) => hub.Stage.ShowOnOutpost(MapOutpostLost, root);

    public void ShowCannonUpgradeFx() => hub.Stage.ShowCannonUpgradeFx();

    public void ShowItemUpgradeFx(AItem? item) => hub.Stage.ShowItemUpgradeFx(item);

    public void ShowCannonDestroyFx(Vector3 position) => hub.PlainPools.Pop(CannonDestroyFxPrefab, position);

    public void ShowFreezeEffect(float duration) => hub.Stage.ShowFreezeEffect(duration);

    public void AddMissileTrailFx(Transform pivot) => hub.PlainPools.Pop(MissileTrail, pivot.Position, pivot);

    /// <summary>
    /// Any type other than Laser gets the BFG effect, so a new drop type would show that one too
    /// until it gets its own case.
    /// </summary>
    public void BounceDropBreakFx(BounceDropType type, Vector3 position) =>
        hub.PlainPools.Pop(type == BounceDropType.Laser ? BounceLaserBreak : BounceBfgBreak, position);

    public void ShowFloorDestroyedFx(Vector3 position) => hub.Stage.ShowOnLava(FloorDestroyedFx, position);

    public void ShowFloorItemContactingLavaFx(Vector3 position) => hub.Stage.ShowOnLava(LavaContactingFloorPartFx, position);

    public void HideLavaFx() => hub.Stage.HideLavaFx();

    public void CreateFloorDamageFloater(Vector3 position, string text, bool isBoss) =>
        hub.Damage.CreateFloorDamageFloater(position, text, isBoss);

    /// <summary>
    /// Only the X of the position is passed on, so the caller's height has no influence on where
    /// the floater appears.
    /// </summary>
    public void CreateFloorRepairFx(Vector3 position, string text) => hub.Damage.CreateFloorGainFloater(FloorRepair, position.X, text);

    /// <summary>
    /// PlainPools gives a scene object directly, so there is no FxObject to unwrap, as Lend has to
    /// do.
    /// </summary>
    public SceneObject? AddAbilityFlyFx(Transform parent) => hub.PlainPools.Pop(AbilityChargeFly, Vector3.Zero, parent);

    public SceneObject? GetVFXUiConfetti(Transform parent) => hub.PlainPools.Pop(FxUIConfetti, Vector3.Zero, parent);

    public SceneObject? AddAbilityChargeFx(Transform parent) => Lend(AbilityChargeBar, parent);

    /// <summary>
    /// The ID is read from Charges at the call. If it is None, Lend gives null, which
    /// PushUltimateChargeFx accepts.
    /// </summary>
    public SceneObject? AddUltimateChargeFx(Transform parent) => Lend(hub.Charges.UltimateChargeFxId, parent);

    internal SceneObject? AddLaserUnderChargeFx(Transform parent) => Lend(LaserUnderChargeBar, parent);

    internal SceneObject? AddBfgUnderChargeFx(Transform parent) => Lend(BFGUnderChargeBar, parent);

    public SceneObject? GetMineAppearingVFX(Transform parent) => Lend(FxMineAppearing, parent);

    public void PushUltimateChargeFx(SceneObject? effect) => TakeBack(effect);

    internal void PushLaserUnderChargeFx(SceneObject? effect) => TakeBack(effect);

    internal void PushBfgUnderChargeFx(SceneObject? effect) => TakeBack(effect);

    public void PushMineAppearingVFX(SceneObject? effect) => TakeBack(effect);

    /// <summary>
    /// Without a parent, the effect is asked for at position zero, so the caller has to place it.
    /// The same holds for the other methods here that pass only an ID to Lend.
    /// </summary>
    public SceneObject? GetLaserVFXByEnum(FxEnum fx) => Lend(fx);

    public SceneObject? GetLaserCollisionVFXByEnum(FxEnum fx) => Lend(fx);

    public SceneObject? GetGravityRayVFXByEnum(FxEnum fx) => Lend(fx);

    public SceneObject? GetDeathVFXByEnum(FxEnum fx) => Lend(fx);

    public SceneObject? GetBfgVFXByEnum(FxEnum fx) => Lend(fx);

    public SceneObject? GetBarrierByEnum(FxEnum fx, Transform parent) => Lend(fx, parent);

    public SceneObject? GetTurretByEnum(FxEnum fx, Transform parent) => Lend(fx, parent);

    /// <summary>
    /// Goes to the pool itself, because Lend takes no position and uses zero.
    /// </summary>
    public SceneObject? GetTurretByEnum(FxEnum fx, Vector3 position) => Pools.Pop(fx, position)?.Object;

    public void PushLaserVFXByEnum(FxEnum fx, SceneObject? effect) => TakeBack(effect);

    public void PushLaserCollisionVFXByEnum(FxEnum fx, SceneObject? effect) => TakeBack(effect);

    public void PushGravityRayVFXByEnum(FxEnum fx, SceneObject? effect) => TakeBack(effect);

    public void PushDeathVFXByEnum(FxEnum fx, SceneObject? effect) => TakeBack(effect);

    public void PushBfgVFXByEnum(FxEnum fx, SceneObject? effect) => TakeBack(effect);

    public void PushBarrierVFXByEnum(FxEnum fx, SceneObject? effect) => TakeBack(effect);

    public void PushTurretVFXByEnum(FxEnum fx, SceneObject? effect) => TakeBack(effect);

    /// <summary>
    /// Gives out the FxObject and not its scene object, so PushMineExplosionVFX can despawn it
    /// without looking up the component.
    /// </summary>
    public FxObject? GetMineExplosionVFX(FxEnum fx, Transform parent) => Pools.Pop(fx, Vector3.Zero, parent: parent);

    public void PushMineExplosionVFX(FxEnum fx, FxObject? effect) => effect?.Despawn();

    /// <summary>
    /// The trail's ID follows from the inventory type. A type that maps to None gives null through
    /// Lend.
    /// </summary>
    internal SceneObject? GetInventoryTypeFlyToHUD(InventoryType type, Transform parent) =>
        Lend(FlightTrails.InventoryTypeToHUDFxId(type), parent);

    internal void PushInventoryTypeFlyToHUD(InventoryType type, SceneObject? effect) => TakeBack(effect);

    /// <summary>
    /// Finds the FxObject on the scene object and despawns it, so the effect's ID isn't needed for
    /// its return. A null effect, or one without that component, is ignored, which lets callers
    /// hand back whatever they got from Lend.
    /// </summary>
    static void TakeBack(SceneObject? effect) => effect?.Get<FxObject>()?.Despawn();

    /// <summary>
    /// None means that there is nothing to show, and gives null before a pool is asked. Otherwise
    /// the effect is taken at position zero under the given parent, and its scene object is handed
    /// out, or null if the pool gives no effect.
    /// </summary>
    SceneObject? Lend(FxEnum fx, Transform? parent = null) => fx == None ? null : Pools.Pop(fx, Vector3.Zero, parent: parent)?.Object;

    /// <summary>
    /// Applies one settings object to each ID, so callers can name a single pool or several in one
    /// call. It reads Pools, and so needs Init first.
    /// </summary>
    void Throttle(SimilarSpawnPreventionSettings settings, params ReadOnlySpan<FxEnum> ids)
    {
        foreach (var id in ids)
            Pools.SetSimilarSpawnPrevention(id, settings);
    }
}
