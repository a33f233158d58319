/*
 * Each FireMissile call takes a missile from a pool, places it at a launcher, gives it damage and
 * a target, and adds it to the missiles list. Tick then steers the listed missiles and picks a new
 * target for one whose old target is gone. A hit, a flight out of Airspace or the end of the level
 * leads to Return, which takes the missile off the list and pushes it back to its pool. Init must
 * run first, because it makes the pools, the target chooser and the flight strategy that the other
 * methods use.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Missiles.Flight;
using Tumbrix.Gameplay.Perks;

namespace Tumbrix.Gameplay.Missiles;

/// <summary>Fires the missiles from their launchers, steers them and removes them.</summary>
sealed class MissileProjectileManager : IInitializable, ITickable
{
    /// <summary>
    /// Steer returns a missile to its pool once its position relative to missileRoot is outside
    /// this area, so a missile that hits nothing doesn't stay in the list.
    /// </summary>
    static readonly Rect Airspace = new(-16, -8, 32, 40);

    [Inject]
    readonly DiContainer diContainer = null!;

    [Inject]
    readonly CannonManager cannonManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    [Inject]
    readonly MissileLauncherManager missileLauncherManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    /// <summary>
    /// Null when the perk is disabled, because MissilesBindings adds the manager only on that
    /// condition. The same holds for the frost and chain lightning managers.
    /// </summary>
    [Inject]
    readonly FlameMissileManager? flameMissileManager;

    [Inject]
    readonly FrostMissileManager? frostMissileManager;

    [Inject]
    readonly ChainLightningMissileManager? chainLightningMissileManager;

    readonly List<Missile> missiles = [];
    MissileTargets targets = null!;
    IMissileFlightStrategy flightStrategy = null!;
    GameObjectPool commonPool = null!;
    GameObjectPool goldenPool = null!;
    Transform missileRoot = null!;

    public IReadOnlyList<Missile> InFlight => missiles;

    BaseMissilePerkConfig CommonConfig => remoteConfigsManager.PerksConfig.MissilePerkConfig;

    public void Init()
    {
        targets = diContainer.Make<MissileTargets>();
        missileRoot = new SceneObject("MissileRoot").Transform;
        // With MaxMissiles at 5, this prepares 4 common and 8 golden copies. GetMissilePool picks
        // the common pool only while the player has fewer than 5 missiles.
        commonPool = MissileTemplates.Pool("Missile", CommonConfig.MaxMissiles - 1);
        goldenPool = MissileTemplates.Pool("GoldenMissile", CommonConfig.MaxMissiles + 3);
        signalHub.Get<MissileHitSignal>().AddListener(hit => Return(hit.Missile));
        signalHub.Get<GameStateChangedSignal>().AddListener(OnGameStateChanged);
        flightStrategy = remoteConfigsManager.MissileFlightConfig.StrategyType switch
        {
            FlightStrategyType.Default => new DefaultFlightStrategy(),
            FlightStrategyType.Realistic => new RealisticFlightStrategy(),
            var other => throw new ArgumentOutOfRangeException(
                nameof(MissileFlightConfig.StrategyType),
                other,
                "There is no such strategy."
            ),
        };
    }

    public void Tick()
    {
        // Runs backwards because Steer may remove the current missile from the list, which shifts
        // only the entries that were already steered.
        for (int i = missiles.Count - 1; i >= 0; i--)
            Steer(missiles[i]);
    }

    public void FireMissile(MissileType missileType)
    {
        if (cannonManager.GetActiveMissileLaunchersCount() == 0 || missileLauncherManager.GetMissilesCount() is not [_, ..])
            return;
        if (NearestLauncher(missileType) is not { } launcher)
        {
            Log.Error($"Can't find launcher of type {missileType}");
            return;
        }

        var element = ManagerOf(missileType);
        var missile = GetMissilePool(missileType).Pop(launcher.Transform.Position, Quaternion.Identity, missileRoot).Get<Missile>()!;
        string? formula = missileType is MissileType.Common or MissileType.Extra
            ? CommonConfig.ExplosionDamageFormula
            : element?.GetDamage();
        missile.Init(missileType, IdGenerator.GetNewId(), (long)formula.Compute(), SelectTarget(missileType), element);
        missiles.Add(missile);
        flightStrategy.Initialize(missile, remoteConfigsManager.MissileFlightConfig);
        audioManager.PlaySound("Missile");
    }

    /// <summary>Common and extra missiles are golden once the player has as many of them as the missile perk allows.</summary>
    public GameObjectPool GetMissilePool(MissileType missileType)
    {
        // An element without a manager falls back to the common pool, so the caller still gets a
        // missile.
        if (missileType is MissileType.Flame or MissileType.Frost or MissileType.ChainLightning)
            return ManagerOf(missileType)?.Pool ?? commonPool;
        // The combined flags count both kinds together, and the requested type plays no part: at
        // the limit, a Common missile is golden too.
        return missileLauncherManager.GetMissilesCount(MissileType.Common | MissileType.Extra) < CommonConfig.MaxMissiles
            ? commonPool
            : goldenPool;
    }

    public ABallController? SelectTarget(MissileType missileType) => targets.Select(missileType);

    BaseMissileManager? ManagerOf(MissileType type) =>
        type switch
        {
            MissileType.Flame => flameMissileManager,
            MissileType.Frost => frostMissileManager,
            MissileType.ChainLightning => chainLightningMissileManager,
            _ => null,
        };

    MissileLauncherController? NearestLauncher(MissileType type) =>
        cannonManager
            .GetMissileLaunchers()
            .Where(launcher => launcher.Object.IsActive && launcher.MissileType == type)
            .MinBy(launcher => targets.DistanceTo(launcher));

    void Steer(Missile missile)
    {
        // Also true when there is no target yet. SelectTarget may find none, and then the strategy
        // gets a null position for this frame and the search is repeated in the next Tick.
        if (missile.Target is not { Object.IsActiveInTree: true, Model.State: not BallState.Blasted })
            missile.Target = SelectTarget(missile.Type);
        flightStrategy.UpdateTrajectory(missile, Time.Delta, missile.Target?.Transform.Position.XY);
        if (!Airspace.Contains(missile.Transform.LocalPosition.XY))
            Return(missile);
    }

    void Return(Missile missile)
    {
        // Only the first return of a missile counts. Without this check, a second one would push
        // the same object into its pool twice.
        if (!missiles.Remove(missile))
            return;
        missile.Target = null;
        GameObjectPool.GetPoolOfInstance(missile.Object)?.Push(missile.Object);
        missile.Transform.Position = Vector3.Zero;
    }

    void OnGameStateChanged(GameState previous, GameState next)
    {
        // Return shortens the list by one each time, so the loop ends when the list is empty.
        while (next is GameState.GameOver or GameState.LevelComplete && missiles is [.., var last])
            Return(last);
    }
}
