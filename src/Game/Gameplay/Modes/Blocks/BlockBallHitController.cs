using Tumbrix.Gameplay.Abilities;
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Balls.Hits;
using Tumbrix.Gameplay.Elements;
using Tumbrix.Gameplay.Modes.Blocks.Rows;

namespace Tumbrix.Gameplay.Modes.Blocks;

/// <summary>Reacts to hits on a block. A shock wave can lift all the rows, and the wave of an explosion also does damage.</summary>
public sealed class BlockBallHitController : BallHitController
{
    [Inject]
    readonly FallingBlocksMoveController? fallingBlocksMoveController;

    protected override void CheckHitForShockWave(Collider other)
    {
        if (other.Object.Layer != Layers.ShockWave || other.Object.Above<IShockWave>() is not { } wave)
            return;
        if (wave is ExplosionProjectile && wave.CauseDamage())
            DamageBall(DamageSource.Projectile, other.ClosestPoint(Transform.Position.XY).XYZ, wave.GetDamage(0));
        if (wave.GetPushForce() is not 0 and var force)
            fallingBlocksMoveController?.PushBlocks(wave.GetShockWaveActivationInfo(other), force);
    }

    protected override void CheckHitForBarrier(Collider other) { }

    protected override void CheckHitForPhysicsModifier(Collider other) { }
}
