using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Drops;
using Tumbrix.Gameplay.Drops.Kinds;

namespace Tumbrix.Desktop.Autoplay;

/// <summary>What the screen showed of the field in one frame.</summary>
sealed class Glimpse
{
    const float LootHeight = 2.5f;

    /// <summary>An ultimate's charge is followed at any height, and counts as so many coins.</summary>
    const int ChargeWorth = 9;

    public List<SeenBall> Balls { get; } = [];

    /// <summary>Where drops lie, or are about to land.</summary>
    public List<float> Loot { get; } = [];

    public void Take(DiContainer game)
    {
        Balls.Clear();
        Loot.Clear();
        float pace = game.Get<RemoteConfigsManager>().BallCoreConfig.BallSpeedMultiplier * Time.Scale * Time.Scale;
        foreach (var ball in game.Get<BallSpawnManager>().Balls)
            Balls.Add(
                new(
                    ball.Transform.Position.XY,
                    (ball as BallController)?.GetVelocity() ?? default,
                    ball.View.GetScaledRadius(),
                    ball is BallController { Model.State: BallState.Normal } ? pace * ball.MoveController.FreezeValue : 0
                )
            );
        foreach (var drop in game.Get<DropManager>().Drops)
        {
            if (drop is BounceDrop { IsPickedUp: false })
                Loot.AddRange(Enumerable.Repeat(drop.Transform.Position.X, ChargeWorth));
            else if (!drop.IsPickedUp && drop.Transform.Position.Y < LootHeight)
                Loot.Add(drop.Transform.Position.X);
        }
    }
}
