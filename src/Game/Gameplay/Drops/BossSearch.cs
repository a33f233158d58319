using Tumbrix.Gameplay.Balls;

namespace Tumbrix.Gameplay.Drops;

static class BossSearch
{
    /// <summary>This method runs on every hit that scores, so it must not allocate memory.</summary>
    public static ABallController? FindBoss(this BallSpawnManager ballSpawnManager)
    {
        var balls = ballSpawnManager.Balls;
        for (int i = 0; i < balls.Count; i++)
        {
            if (balls[i].Model.BallType.IsBoss())
                return balls[i];
        }
        return null;
    }
}
