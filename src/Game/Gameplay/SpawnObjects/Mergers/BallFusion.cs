using Tumbrix.Gameplay.Balls;

namespace Tumbrix.Gameplay.SpawnObjects.Mergers;

/// <summary>Makes one ball of several: the biggest takes over the hit points of the others, which then burst.</summary>
static class BallFusion
{
    /// <param name="balls">The balls in the order in which they were caught. Of two equal balls, the earlier one survives.</param>
    public static void Fuse(IReadOnlyList<BallController> balls)
    {
        if (balls.MaxBy(ball => (ball.Model.OriginalLevel, ball.Model.Value)) is not { Model: var survivor })
            return;
        foreach (var ball in balls.Where(ball => ball.Model != survivor).Reverse().ToArray())
        {
            Absorb(survivor, ball.Model);
            ball.HitController.DamageBall(DamageSource.Projectile, ball.Transform.Position, 1);
        }
    }

    static void Absorb(BallModel survivor, BallModel other)
    {
        survivor.Value += other.Value;
        // The hit points of the survivor's children depend on its OriginalValue, so the other ball adds to that too.
        if (other.OriginalLevel >= 1)
            survivor.OriginalValue += other.OriginalValue >> (survivor.OriginalLevel - other.OriginalLevel);
        other.Level = 0;
        other.Value = 0;
    }
}
