using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Balls.Looks;
using Tumbrix.Gameplay.Drops;
using Tumbrix.Gameplay.Drops.Kinds;
using Tumbrix.Gameplay.Levels;

namespace Tumbrix.Autoplay;

/// <summary>What the screen showed of the field in one frame.</summary>
sealed class Glimpse
{
    const float LootHeight = 2.5f;

    /// <summary>A flier that seems faster than this has not flown, but was put in a new place.</summary>
    const float LeapSpeed = 30;

    /// <summary>How many other drops a charge for the ultimate is worth.</summary>
    const int ChargeWorth = 9;

    readonly Dictionary<BallModel, Vector2> fliers = [];

    public List<SeenBall> Balls { get; } = [];

    /// <summary>The horizontal positions of the drops that the pilot would like to pick up.</summary>
    public List<float> Loot { get; } = [];

    /// <param name="before">What the previous frame showed; may be this same object.</param>
    public void Take(DiContainer game, Glimpse before)
    {
        Balls.Clear();
        Loot.Clear();
        float pace = game.Get<RemoteConfigsManager>().BallCoreConfig.BallSpeedMultiplier * Time.Scale * Time.Scale;
        bool isFormation = game.Get<LevelManager>().Traits.IsFormation;
        foreach (var ball in game.Get<BallSpawnManager>().Balls)
        {
            if (!isFormation)
                Balls.Add(
                    ball.Model.BallType == BallType.Dragon || ball.Model.BallType.IsBoss()
                        ? SeeFlier(ball, before)
                        : new(
                            ball.Transform.Position.XY,
                            (ball as BallController)?.GetVelocity() ?? default,
                            ball.View.GetScaledRadius(),
                            ball is BallController { Model.State: BallState.Normal } ? pace * ball.MoveController.FreezeValue : 0
                        )
                );
            else if (!ball.Model.IsImmortal)
                Balls.Add(SeeInFormation(ball, before));
        }
        if (Balls.Count == 0)
            fliers.Clear();
        foreach (var drop in game.Get<DropManager>().Drops)
        {
            if (drop is BounceDrop { IsPickedUp: false })
                Loot.AddRange(Enumerable.Repeat(drop.Transform.Position.X, ChargeWorth));
            else if (!drop.IsPickedUp && drop.Transform.Position.Y < LootHeight)
                Loot.Add(drop.Transform.Position.X);
        }
    }

    /// <summary>Blocks count as still. Otherwise the pilot would aim beside a block that shakes.</summary>
    SeenBall SeeInFormation(ABallController ball, Glimpse before)
    {
        var seen = SeeFlier(ball, before) with { Flier = Flier.Formation };
        return ball.View is BlockView ? seen with { Velocity = default } : seen;
    }

    /// <summary>Nobody can foresee a flier's path, so the pilot expects it to go on as in the last frame.</summary>
    SeenBall SeeFlier(ABallController ball, Glimpse before)
    {
        var place = ball.Transform.Position.XY;
        var velocity = (place - before.fliers.GetValueOrDefault(ball.Model, place)) / Time.FrameSeconds;
        fliers[ball.Model] = place;
        var kind = ball.Model.BallType.IsBoss() ? Flier.Boss : Flier.Dragon;
        return new(place, velocity.Length() < LeapSpeed ? velocity : default, ball.View.GetScaledRadius(), Pace: 1) { Flier = kind };
    }
}
