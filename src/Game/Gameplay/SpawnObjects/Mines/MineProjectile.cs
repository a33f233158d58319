using Tumbrix.Gameplay.Balls;

namespace Tumbrix.Gameplay.SpawnObjects.Mines;

/// <summary>The body of a mine. It stops a falling ball, but only the mine's shock wave does damage.</summary>
sealed class MineProjectile : BaseProjectile
{
    [Given]
    public TierLooks Looks = null!;

    public override bool IsObstacle => true;

    public void Arm(float radius)
    {
        Object.IsActive = true;
        ((CircleCollider)Collider2D).Radius = radius;
        Init(0, DamageFrequency.DamagePerHit, 0);
    }

    public override bool CanDamage(ABallController ball) => false;
}
