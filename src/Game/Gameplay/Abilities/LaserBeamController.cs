/*
 * Stands for a beam without effect: hits are ignored, no damage tick comes due, and damage is 0.
 */
using Tumbrix.Gameplay.Balls;

namespace Tumbrix.Gameplay.Abilities;

/// <summary>The beam of the laser.</summary>
[NotYet("There is no beam.")]
public sealed class LaserBeamController : Component
{
    public void OnBallHit(Collider beam, BallController? ball) { }

    public bool TryTriggerDamage(string tag) => false;

    public long GetDamage(string tag) => 0;
}
