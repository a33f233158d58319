namespace Tumbrix.Gameplay.Weapons.Bullets;

/// <summary>Moves a bullet by one frame: straight on, with its drift, and no farther than it can fly in its lifetime.</summary>
static class DirectionalBulletMoveSystem
{
    public static void ProcessBullet(BaseBullet bullet, float timeDelta, float speed)
    {
        var position = bullet.Transform.LocalPosition.XY;
        var move = bullet.Direction * speed * timeDelta + Drift(bullet, timeDelta);
        if (bullet.Lifetime > 0)
        {
            float rangeLeft = bullet.Lifetime * speed - Vector2.Distance(bullet.SpawnPosition, position);
            if (move.Length() > rangeLeft)
                move = bullet.Direction * rangeLeft;
        }
        bullet.Transform.LocalPosition = (position + move).XYZ;
    }

    /// <summary>The drift ends after its duration, or as soon as a ricochet has been counted.</summary>
    static Vector2 Drift(BaseBullet bullet, float timeDelta)
    {
        var drift = bullet.ExtraMoveInfo;
        if (!drift.Enabled || drift.TimeSinceStart >= drift.Duration || bullet.RicochetsCount != bullet.Config.Movement.RicochetsCount)
            return default;
        float seconds = Math.Min(timeDelta, drift.Duration - drift.TimeSinceStart);
        bullet.ExtraMoveInfo = drift with { TimeSinceStart = drift.TimeSinceStart + seconds };
        var up = bullet.Direction;
        return (new Vector2(up.Y, -up.X) * drift.RelativeVelocity.X + up * drift.RelativeVelocity.Y) * seconds;
    }
}
