/*
 * Key by which CameraShakeController finds the matching entry in CameraShakeConfig; without one,
 * nothing shakes.
 */
namespace Tumbrix.Gameplay.Cannon.Cameras;

/// <summary>What shakes the camera.</summary>
public enum CameraShakeType
{
    None = 0,
    BallHitFloor = 1,
    BallHitCannon = 2,
    CannonDestroyedBall = 3,
    CannonDestroyedBoss = 4,
    MissileDestroyedBall = 5,
    BossAdditionalPhase = 6,
}
