/*
 * Turns splits and destroyed balls into explosions by spawning an object from the config. Init
 * subscribes to both ball signals once, and the listeners stay attached; StartBooster and
 * StopBooster only flip isActive, which SpawnExplosion checks first. The object's id depends on
 * the level type, and its look on whether double damage runs as well.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Elements;
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Gameplay.Boosters;

/// <summary>While the booster is active, balls explode when they split and when they are destroyed.</summary>
sealed class DestroyExplosionBoosterController : IBoosterController, IInitializable
{
    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly SpawnObjectsManager spawnObjectsManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly BoostersManager boostersManager = null!;

    bool isActive;

    public BoostersType BoosterType => BoostersType.DestroyExplosion;

    int SpawnObjectId =>
        levelManager.Model?.Parameters.LevelType == LevelType.Snake
            ? remoteConfigsManager.BoostersConfig.DestroyExplosionLevelTypeSnakeSpawnObjectId
            : remoteConfigsManager.BoostersConfig.DestroyExplosionSpawnObjectId;

    FxEnum Effect =>
        boostersManager.IsBoosterUpActive(BoostersType.DoubleDamage) ? FxEnum.BoosterExplosionExtraDamage : FxEnum.BoosterExplosion;

    public void Init()
    {
        signalHub.Get<SplitBallSignal>().AddListener(SpawnExplosion);
        signalHub.Get<BallDestroyedSignal>().AddListener(info => SpawnExplosion(info.BallController));
    }

    public void StartBooster() => isActive = true;

    public void StopBooster() => isActive = false;

    void SpawnExplosion(ABallController ball)
    {
        // Nothing spawns if the id has no row or the row is of another type, so a wrong id in the
        // config silently turns the effect off.
        if (!isActive || remoteConfigsManager.SpawnObjectsConfig.Find(SpawnObjectId) is not { Type: SpawnObjectType.Explosion } row)
            return;
        // The look is chosen when the callback runs, so it follows the state of double damage at
        // that moment.
        spawnObjectsManager.SpawnObject(row, new(ball.Transform.Position), itemConfig: null, callback: spawned =>
            (spawned as ExplosionController)?.ExplodeWithFx(Effect, ball.Transform)
        );
    }
}
