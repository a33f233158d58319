/*
 * Names the events that serve as keys of HapticsConfig.HapticsRules, where
 * HapticsController.PlayAction looks up the vibration to play; an action without a rule stays
 * silent.
 */
namespace Tumbrix.Gameplay.Fx.Vibration;

/// <summary>The events for which the configuration can set a vibration.</summary>
public enum HapticsActions
{
    /// <summary>
    /// PlayAction returns on this value before its lookup, so a rule stored under it isn't played
    /// there.
    /// </summary>
    None = 0,
    UITap = 1,
    UITapToPlay = 2,
    UITapLocked = 3,
    UIAccrualOneReward = 4,
    UIFlyToInventory = 5,
    ProjectileHitBall = 6,
    BoomerangHitBall = 7,
    BoomerangHitWall = 8,
    SawHitBall = 9,
    BallL0CollideFloor = 10,
    BallL1CollideFloor = 11,
    BallL2CollideFloor = 12,
    BallL3CollideFloor = 13,
    BallSplit = 14,
    BallDestroy = 15,
    HitCannon = 16,
    BallHitBarrier = 17,
    BallHitCannonShield = 18,
    LaserShoot = 19,
    BFGShoot = 20,
    CollectDropByCannon = 21,
    MineExplode = 22,
    DroneTwinsShoot = 23,
    LuckyWheelSpinTick = 24,
    LuckyWheelSpinFinish = 25,
    BridgeDestroy = 26,
    BallFromBossSpawn = 27,
}
