using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Elements;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Gameplay.Boosters;

/// <summary>Marks one ball after another, and the marked ball takes more damage.</summary>
sealed class HuntersMarkBoosterController : IBoosterController
{
    [Inject]
    readonly RemoteConfigsManager remoteConfigs = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly BallSpawnManager ballSpawnManager = null!;

    Routine? marking;
    BallReference? markedBall;

    public BoostersType BoosterType => BoostersType.HuntersMark;

    BoostersConfig Config => remoteConfigs.BoostersConfig;

    public void StartBooster()
    {
        App.Stop(marking);
        marking = App.Start(MarkBalls());
    }

    /// <summary>The marked ball keeps its weakness.</summary>
    public void StopBooster()
    {
        App.Stop(marking);
        Unmark();
    }

    static bool IsValidBall(ABallController ball) =>
        ball.Model is { IsImmortal: false, State: BallState.Appearing or BallState.Normal } && !ball.Model.BallType.IsBoss();

    IEnumerator<Wait> MarkBalls()
    {
        while (true)
        {
            yield return Wait.Seconds(Config.HuntersMarkCooldown);
            if (ChooseTarget() is not { } ball)
                continue;
            var target = Mark(ball);
            yield return Wait.Until(() => !target.IsOnField || target.Model.State == BallState.Blasted);
            Unmark();
        }
    }

    ABallController? ChooseTarget()
    {
        List<ABallController> balls = [.. ballSpawnManager.Balls.Where(IsValidBall)];
        if (levelManager.Model?.Parameters.LevelType != LevelType.Snake)
            return balls.FirstOrDefault();
        return First(BallType.Bubble, Config.HuntersMarkSnakeBubbleRange)
            ?? First(BallType.PowerUp, Config.HuntersMarkSnakeBubbleRange)
            ?? First(BallType.Normal, Config.HuntersMarkSnakeNormalRange)
            ?? First(BallType.Snake, Config.HuntersMarkSnakeNormalRange);

        ABallController? First(BallType type, int range) => balls.Take(range).FirstOrDefault(ball => ball.Model.BallType == type);
    }

    BallReference Mark(ABallController ball)
    {
        markedBall = new(ball.Model, ball);
        ball.Model.DamageMultipliers.TryAdd(ball.Object.Id, Config.HuntersMarkDamageMultiplier);
        return markedBall;
    }

    void Unmark()
    {
        if (markedBall is { IsOnField: true })
            markedBall.Controller.View.AttachedSpawnObjects.DespawnObject(SpawnObjectType.HuntersMark);
        markedBall = null;
    }
}
