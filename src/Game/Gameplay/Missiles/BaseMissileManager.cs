using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Elements;
using Tumbrix.Gameplay.Perks;
using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Gameplay.Missiles;

/// <summary>One element's missiles. If several perks set the damage or after-effect, the one with the highest priority counts.</summary>
public abstract class BaseMissileManager(SpawnObjectType element, PerkType perk) : IInitializable
{
    [Inject]
    protected readonly RemoteConfigsManager RemoteConfigsManager = null!;

    [Inject]
    protected readonly SpawnObjectsManager SpawnObjectsManager = null!;

    readonly SortedList<int, int> sortedSpawnObjectsIds = [];
    readonly SortedList<int, string> sortedDamages = [];

    public GameObjectPool? Pool { get; private set; }

    /// <summary>Null while the player has no perk for these missiles.</summary>
    protected int? SpawnObjectId => sortedSpawnObjectsIds.Values is [.., var id] ? id : null;

    public static bool CanDamageBall(ABallController? ball) => ball is { Object.IsActiveInTree: true, Model.CanTakeDamage: true };

    public void Init() =>
        Pool = MissileTemplates.Pool($"{perk}", ((BaseMissilePerkConfig)RemoteConfigsManager.PerksConfig.Of(perk)).MaxMissiles);

    /// <summary>Does nothing if there is already an entry with this priority.</summary>
    public void AddSpawnObjectIds(int priority, int spawnObjectId) => sortedSpawnObjectsIds.TryAdd(priority, spawnObjectId);

    /// <inheritdoc cref="AddSpawnObjectIds"/>
    public void AddHitDamage(int priority, string? damage) => sortedDamages.TryAdd(priority, damage ?? "");

    /// <summary>Removes the spawn object and the damage that were added with this priority.</summary>
    public void Withdraw(int priority)
    {
        sortedSpawnObjectsIds.Remove(priority);
        sortedDamages.Remove(priority);
    }

    /// <summary>The formula of the damage; empty while the player has no perk for these missiles.</summary>
    internal string GetDamage() => sortedDamages.Values is [.., var formula] ? formula : "";

    internal void OnMissileHit(Missile missile, ABallController ball)
    {
        if (SpawnObjectId is { } id && CanDamageBall(ball))
            Strike(missile, ball, id);
    }

    protected abstract void Strike(Missile missile, ABallController ball, int spawnObjectId);

    protected SpawnObjectConfig? RowOf(int? spawnObjectId) =>
        Array.Find(RemoteConfigsManager.SpawnObjectsConfig.Configs, row => row.Type == element && row.Id == spawnObjectId);

    /// <summary>Attaches an object of this kind to the ball, or restarts the one that the ball already carries.</summary>
    protected void Attach<T>(SpawnObjectConfig row, ABallController ball, Action<T> start)
        where T : BaseSpawnObject
    {
        if (ball.View.AttachedSpawnObjects.AttachedSpawnObjects.OfType<T>().FirstOrDefault() is { } carried)
        {
            carried.Init(row.SubTypeId, itemConfig: null);
            start(carried);
            return;
        }

        Spawn<T>(row, ball, spawned =>
        {
            ball.View.AttachedSpawnObjects.AddSpawnObject(spawned);
            start(spawned);
        });
    }

    protected void Spawn<T>(SpawnObjectConfig row, ABallController ball, Action<T> start)
        where T : BaseSpawnObject
    {
        var target = new BallReference(ball.Model, ball);
        SpawnObjectsManager.SpawnObject(row, new(), itemConfig: null, callback: spawned =>
        {
            // If the row has a delay, the ball may be gone by now.
            if (spawned is T wanted && target.IsOnField)
                start(wanted);
            else
                SpawnObjectsManager.DespawnObject(spawned);
        });
    }
}
