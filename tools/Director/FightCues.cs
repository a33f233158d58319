using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.PowerUps;

namespace Tumbrix.Director;

/// <summary>Script commands that stage moments of a fight, for pictures that show whether anything hides a ball or the cannon.</summary>
sealed class FightCues(Stage stage) : ICues
{
    static DiContainer Game => ProjectContext.Container;
    static BallSpawnManager Balls => Game.Get<BallSpawnManager>();

    /// <summary>Replaces all balls with twelve new ones, from the weakest colour low in the field to the strongest under the HUD.</summary>
    public void Crowd()
    {
        long strongest = Game.Get<LevelManager>().Model!.RedColorAfter;
        float top = Camera.Main!.View.Top;
        Balls.ClearBalls();
        for (int i = 0; i < 12; i++)
        {
            Vector3 place = new(i % 3 * 2.9f - 2.9f, Mathf.Lerp(1.6f, top - 1.2f, i / 11f), 0);
            Spawn(BallType.Normal, i / 4, Math.Max(1, strongest * i / 11), place);
        }
    }

    /// <summary>Bursts a prize ball, and a big ordinary ball beside it.</summary>
    public void BurstPrize()
    {
        var prize = Spawn(BallType.PowerUp, 0, 100, new(-2, 6, 0), PowerUpType.Freeze);
        var plain = Spawn(BallType.Normal, 2, 100, new(2, 6, 0));
        prize.HitController.DamageBall(default, prize.Transform.Position, 99);
        stage.Driver.Step();
        foreach (var ball in new[] { prize, plain })
            ball.HitController.DamageBall(default, ball.Transform.Position, 100);
    }

    public void Protect(float seconds) =>
        Game.Get<CannonManager>().SetAllCannonsGhost(nameof(FightCues), seconds, seconds / 2, setView: true);

    public void AnnounceFinalBall() => Game.Get<LevelAlerts>().ShowFinalBall();

    /// <summary>Drops a ball on the cannon, and waits for the hit.</summary>
    public void Crush()
    {
        var cannon = Game.Get<CannonManager>().GetMainCannon()!;
        Physics.Pair(Layers.Ball, Layers.Cannon);
        Spawn(BallType.Normal, 1, 900, cannon.Transform.Position + new Vector3(0.5f, 2.4f, 0));
        stage.Driver.Until(() => cannon.CannonModel.IsHit, 10, "The hit");
    }

    static ABallController Spawn(BallType type, int size, long value, Vector3 place, PowerUpType prize = PowerUpType.None)
    {
        var ball = Balls.SpawnBallAtPosition(type, size, value, place, prize, false, null)!;
        ball.SetInitialVelocity(Vector2.Zero);
        return ball;
    }
}
