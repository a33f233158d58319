namespace Tumbrix.Gameplay.Fx;

/// <summary>The door to every visual effect. What it lends may be null: no caller depends on an effect.</summary>
[NotYet("No effect is shown.")]
public sealed class FxManager : Component
{
    public Task FxPoolWarmUpTask => Task.CompletedTask;
    public bool InitFinished => true;

    public Task WaitForPendingFxWarmUpsAsync() => Task.CompletedTask;

    public void CreateBFGFx() { }

    public void DisposeBFGFx() { }

    public void CreateMineFx() { }

    public void DisposeMineFx() { }

    public void CreateLightningFx() { }

    public void DisposeLightningFx() { }

    public void CreateMergerFx(bool isLatestTier) { }

    public void DisposeMergerFx() { }

    public void SetBulletHitPoolSimilarSpawnPreventionSettings(SimilarSpawnPreventionSettings settings) { }

    public void SetBulletHitBlockPoolSimilarSpawnPreventionSettings(SimilarSpawnPreventionSettings settings) { }

    public void SetBulletHitDragonPoolSimilarSpawnPreventionSettings(SimilarSpawnPreventionSettings settings) { }

    public void SetDamageCommonPoolSimilarSpawnPreventionSettings(SimilarSpawnPreventionSettings settings) { }

    public void SetDamageCritPoolSimilarSpawnPreventionSettings(SimilarSpawnPreventionSettings settings) { }

    public void SetBoosterExplosionPoolSimilarSpawnPreventionSettings(SimilarSpawnPreventionSettings settings) { }

    public void PlayBossDeathFx(BallType ballType, Vector3 position) { }

    public void OnBallGroundBlock(Vector3 position, BallModel ballModel, FxEnum fx) { }

    public void CreateFloaterCustom(Vector2 position, string text) { }

    public void CreateCustomFloaterFx(Vector3 position, BasePerkData perk) { }

    public void CreateCustomFloaterFx<T>(Vector3 position, T value)
        where T : struct, Enum { }

    public FxObject? PopFlameMissileExplosionSpreading(ABallView view) => null;

    public FxObject? PopFlameDamage(ABallView view) => null;

    public FxObject? PopFlameHit(ABallView view) => null;

    public FxObject? PopFlameExplosion(ABallView view) => null;

    public FxObject? PopFlameExplosionUpgraded(ABallView view) => null;

    public FxObject? PopFrostExplosion(ABallView view) => null;

    public FxObject? PopFrostUpgradedExplosion(ABallView view) => null;

    public FxObject? PopFrostDamageStart(ABallView view) => null;

    public FxObject? PopFrostDamage(ABallView view) => null;

    public FxObject? PopFrostExplosionBall(ABallView view) => null;

    public FxObject? PopFrostBallDestroying(ABallView view) => null;

    public FxObject? PopFrostMissileExplosionSpreading(ABallView view) => null;

    public FxObject? OnGlassBallDestroyedByObstacle(Vector3 position) => null;

    public FxObject? PopFrostBladeHitGroundFx(Vector3 position) => null;

    public FxObject? PopBridgeRiverSplash(Vector3 position) => null;

    public FxObject? GetSnakeGroundExplosion(Vector3 position) => null;

    public FxObject? GetSnakeBallGroundExplosion(Vector3 position) => null;

    public FxObject? PopBlocksPortalFx(Vector3 position) => null;

    public FxObject? PopBlocksPortalDisappearanceFx(Vector3 position) => null;

    public FxObject? GetPerkSmallCannonVFX(Vector3 position) => null;

    public FxObject? PopBoosterExplosion(FxEnum fx, Vector3 position, Transform? parent) => null;

    public FxObject? PopBlockAppearanceFx(BallType ballType, int blockId, ABallView view) => null;

    public void ShowChargeEffect(Transform root) { }

    public void ShowReleaseEffect(Transform root) { }

    public void ShowOutpostCaptured(Transform root) { }

    public void ShowOutpostLost(Transform root) { }

    public void HideChargeEffect() { }

    public void HideReleaseEffect() { }

    public void ShowChargedFullScreenEffect() { }

    public void HideChargedFullScreenEffect() { }

    public void ShowDangerFullScreenEffect() { }

    public void HideDangerFullScreenEffect() { }

    public void ShowCannonUpgradeFx() { }

    public void HideLavaFx() { }

    public void BossChestAppearFx(Vector3 position) { }

    public void ShowCannonDestroyFx(Vector3 position) { }

    public void ShowFloorDestroyedFx(Vector3 position) { }

    public void ShowFloorItemContactingLavaFx(Vector3 position) { }

    public void ShowItemUpgradeFx(AItem item) { }

    public void ShowFreezeEffect(float duration) { }

    public void AddMissileTrailFx(Transform pivot) { }

    public void BounceDropBreakFx(BounceDropType type, Vector3 position) { }

    public void CreateFloorDamageFloater(Vector3 position, string text, bool isBoss) { }

    public void CreateFloorRepairFx(Vector3 position, string text) { }

    public SceneObject? AddAbilityFlyFx(Transform parent) => null;

    public SceneObject? AddAbilityChargeFx(Transform parent) => null;

    public SceneObject? AddUltimateChargeFx(Transform parent) => null;

    public SceneObject? AddLaserUnderChargeFx(Transform parent) => null;

    public SceneObject? AddBfgUnderChargeFx(Transform parent) => null;

    public SceneObject? GetMineAppearingVFX(Transform parent) => null;

    public SceneObject? GetVFXUiConfetti(Transform parent) => null;

    public void PushUltimateChargeFx(SceneObject? effect) { }

    public void PushLaserUnderChargeFx(SceneObject? effect) { }

    public void PushBfgUnderChargeFx(SceneObject? effect) { }

    public void PushMineAppearingVFX(SceneObject? effect) { }

    public SceneObject? GetLaserVFXByEnum(FxEnum fx) => null;

    public SceneObject? GetLaserCollisionVFXByEnum(FxEnum fx) => null;

    public SceneObject? GetGravityRayVFXByEnum(FxEnum fx) => null;

    public SceneObject? GetDeathVFXByEnum(FxEnum fx) => null;

    public SceneObject? GetBfgVFXByEnum(FxEnum fx) => null;

    public SceneObject? GetBarrierByEnum(FxEnum fx, Transform parent) => null;

    public SceneObject? GetTurretByEnum(FxEnum fx, Transform parent) => null;

    public SceneObject? GetTurretByEnum(FxEnum fx, Vector3 position) => null;

    public void PushLaserVFXByEnum(FxEnum fx, SceneObject? effect) { }

    public void PushLaserCollisionVFXByEnum(FxEnum fx, SceneObject? effect) { }

    public void PushGravityRayVFXByEnum(FxEnum fx, SceneObject? effect) { }

    public void PushDeathVFXByEnum(FxEnum fx, SceneObject? effect) { }

    public void PushBfgVFXByEnum(FxEnum fx, SceneObject? effect) { }

    public void PushBarrierVFXByEnum(FxEnum fx, SceneObject? effect) { }

    public void PushTurretVFXByEnum(FxEnum fx, SceneObject? effect) { }

    public FxObject? GetMineExplosionVFX(FxEnum fx, Transform parent) => null;

    public void PushMineExplosionVFX(FxEnum fx, FxObject? effect) { }

    public SceneObject? GetInventoryTypeFlyToHUD(InventoryType type, Transform parent) => null;

    public void PushInventoryTypeFlyToHUD(InventoryType type, SceneObject? effect) { }
}
