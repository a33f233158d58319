/*
 * Runs a cycle of waiting, choosing a ball, marking it and waiting until it is gone. The MarkBalls
 * coroutine drives the cycle, while LateTick keeps the reticle on the ball and the damage signals
 * make it shake. They share markedBall, set by Mark, and huntersMark, set only once the reticle
 * has spawned, so a ball can be marked for a time without a reticle. Unmark clears both.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Balls.Looks;
using Tumbrix.Gameplay.Elements;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.SpawnObjects;
using Tumbrix.Gameplay.SpawnObjects.HuntersMarks;

namespace Tumbrix.Gameplay.Boosters;

/// <summary>Marks one ball after another, and the marked ball takes more damage.</summary>
sealed class HuntersMarkBoosterController : IBoosterController, IInitializable, ILateTickable
{
    const float ShakeSeconds = 0.5f;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly SpawnObjectsManager spawnObjectsManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly BallSpawnManager ballSpawnManager = null!;

    Routine? marking;
    BallReference? markedBall;
    HuntersMarkController? huntersMark;

    public BoostersType BoosterType => BoostersType.HuntersMark;

    BoostersConfig Config => remoteConfigsManager.BoostersConfig;

    public void Init()
    {
        signalHub.Get<OnBallCommonDamageSignal>().AddListener(OnBallGotDamage);
        signalHub.Get<OnCriticalDamageSignal>().AddListener(OnBallGotDamage);
    }

    // The mark follows the ball, and grows with a prize ball.
    public void LateTick()
    {
        if (huntersMark is null || markedBall is not { IsOnField: true })
            return;
        huntersMark.Transform.Position = markedBall.Centre;
        if (markedBall.Controller.View is PowerUpBallView)
            huntersMark.SetRadius(markedBall.Diameter / 2);
        huntersMark.SetSortingOrder(markedBall.ClingingOrder);
    }

    public void StartBooster()
    {
        // Stops an earlier routine first, so that two of them never mark balls side by side.
        App.Stop(marking);
        marking = App.Start(MarkBalls());
    }

    /// <summary>Stops marking balls. The ball that was marked last keeps taking more damage.</summary>
    public void StopBooster()
    {
        // The routine stops before the mark is cleared, so it cannot set a new one afterwards.
        App.Stop(marking);
        Unmark();
    }

    static bool IsValidBall(ABallController ball) =>
        ball.Model is { IsImmortal: false, State: BallState.Appearing or BallState.Normal } && !ball.Model.BallType.IsBoss();

    IEnumerator<Wait> MarkBalls()
    {
        while (true)
        {
            // The cooldown also comes before the first mark, and passes again in full when no ball
            // was fit.
            yield return Wait.Seconds(Config.HuntersMarkCooldown);
            if (ChooseTarget() is not { } ball)
                continue;
            var target = Mark(ball);
            // Waits on its own reference to the ball, since the field markedBall can be cleared
            // meanwhile.
            yield return Wait.Until(() => !target.IsOnField || target.Model.State == BallState.Blasted);
            Unmark();
        }
    }

    /// <summary>
    /// Outside snake levels the first valid ball is taken. In a snake the ranges count valid balls
    /// only: with a bubble range of 3 and the balls Normal, PowerUp, Snake, Bubble, the bubble lies
    /// too far back and the PowerUp ball is marked. Returns null when nothing fits.
    /// </summary>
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
        // The multiplier is keyed by the ball's object id, so marking the same ball again does not
        // stack it. It applies even if the config has no row for the reticle.
        ball.Model.DamageMultipliers.TryAdd(ball.Object.Id, Config.HuntersMarkDamageMultiplier);
        if (remoteConfigsManager.SpawnObjectsConfig.Find(SpawnObjectType.HuntersMark) is { } row)
            spawnObjectsManager.SpawnObject(row, new(markedBall.Centre), itemConfig: null, callback: OnReticleSpawned);
        return markedBall;
    }

    void OnReticleSpawned(ISpawnObject spawned)
    {
        // The ball may be gone or unmarked by the time the reticle spawns, or another reticle may
        // be in place. The new one is then handed back.
        if (spawned is not HuntersMarkController reticle || huntersMark is not null || markedBall is not { IsOnField: true })
        {
            spawnObjectsManager.DespawnObject(spawned);
            return;
        }
        huntersMark = reticle;
        // Attaching the reticle to the ball's view is what lets Unmark despawn it by its type.
        markedBall.Controller.View.AttachedSpawnObjects.AddSpawnObject(reticle);
        reticle.SetRadius(markedBall.Diameter / 2);
        reticle.SetSortingOrder(markedBall.ClingingOrder);
        reticle.PlayIntro();
    }

    void OnBallGotDamage(ABallController ball, DamageSource source, long damage)
    {
        if (ball.Model == markedBall?.Model && ball.Model.CanTakeDamage)
            huntersMark?.Shake(ShakeSeconds);
    }

    void Unmark()
    {
        if (markedBall is { IsOnField: true })
            markedBall.Controller.View.AttachedSpawnObjects.DespawnObject(SpawnObjectType.HuntersMark);
        markedBall = null;
        // Cleared even if the ball has left the field, because OnReticleSpawned turns down a new
        // reticle while this is set.
        huntersMark = null;
    }
}
