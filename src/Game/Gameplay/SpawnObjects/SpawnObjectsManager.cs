/*
 * Keeps a pool for each type of spawn object and tracks the objects in play. SpawnObject wraps a
 * configuration in a request, which is queued for a level event, started now, or both. Started
 * requests end in Spawn, which takes an instance from its pool, lists it in live and initialises
 * it. Removal goes through DespawnObject, whether a game state, the object's DespawnRequest or a
 * caller asks for it. SetPoolPrefabs must run before Init, and Init before the first spawn.
 */
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Meta.Items;

namespace Tumbrix.Gameplay.SpawnObjects;

/// <summary>Puts saws, mines and similar objects on the field, and takes them off again.</summary>
public sealed class SpawnObjectsManager : IInitializable
{
    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly CannonManager cannonManager = null!;

    readonly Dictionary<SpawnObjectType, GameObjectPool> objectsPools = [];
    readonly List<SpawnRequest> levelStartSpawnQueue = [];
    readonly List<SpawnRequest> levelCompleteSpawnQueue = [];
    /// <summary>
    /// Keeps the order of insertion, on which LiveObjects and DespawnAll rely.
    /// </summary>
    readonly OrderedDictionary<ISpawnObject, DespawnRequest> live = [];
    IReadOnlyList<(Template<BaseSpawnObject> Template, int PreallocateCount)> poolPrefabs = [];
    Transform spawnObjectsRoot = null!;

    /// <summary>The spawn objects on the field, the oldest first.</summary>
    public IReadOnlyList<ISpawnObject> LiveObjects => live.Keys;

    internal void SetPoolPrefabs(IReadOnlyList<(Template<BaseSpawnObject> Template, int PreallocateCount)> pairs) => poolPrefabs = pairs;

    public void Init()
    {
        spawnObjectsRoot = new SceneObject("SpawnObjectsRoot").Transform;
        foreach (var (template, count) in poolPrefabs)
        {
            var pool = GameObjectPool.CreatePool(template);
            pool.Allocate(count);
            // The template names its own type. Two templates of one type would make Add throw.
            objectsPools.Add(template.Original.SpawnObjectType, pool);
        }
        signalHub.Get<GameStateChangedSignal>().AddListener(OnGameStateChanged);
    }

    /// <summary>Spawns an object now or later, as its configuration says. Returns null if the object's type has no template.</summary>
    public ISpawnRequest? SpawnObject(
        SpawnObjectConfig config,
        SpawnOriginData originData,
        AItemConfig? itemConfig,
        SpawnObjectType? customSpawnObjectType = null,
        Action<ISpawnObject>? callback = null
    )
    {
        SpawnRequest request = new(config, originData, itemConfig, customSpawnObjectType, Withdraw);
        // Checked here, so that Spawn can index the pools without a test, even after a delay.
        if (!objectsPools.ContainsKey(request.PoolKey))
        {
            Log.Error($"Pools does not have object with View ID {request.PoolKey}");
            return null;
        }
        // Attached before the request starts, because an instant spawn happens inside this call
        // and would be reported too early for the callback.
        request.OnSpawned += callback;
        // The flags are tested one by one, so a request can wait in both queues and also start
        // now. For example, OnRequest with OnLevelStart is 3 and does both.
        if ((config.SpawnType & SpawnActivationType.OnLevelStart) != 0)
            levelStartSpawnQueue.Add(request);
        if ((config.SpawnType & SpawnActivationType.OnLevelComplete) != 0)
            levelCompleteSpawnQueue.Add(request);
        if ((config.SpawnType & (SpawnActivationType.OnRequest | SpawnActivationType.Instantly)) != 0)
            StartSpawn(request);
        return request;
    }

    /// <summary>Takes the object off the field and cancels its timers. Does nothing if the object is already in its pool.</summary>
    public void DespawnObject(ISpawnObject spawnObject)
    {
        // The entry goes before Complete runs, so a repeated call for the same object finds
        // nothing.
        if (live.Remove(spawnObject, out var life))
            life.Complete();
    }

    /// <summary>Returns the request whose events report the object's end, or null if the object is not on the field.</summary>
    internal DespawnRequest? DespawnRequestOf(ISpawnObject spawnObject) => live.GetValueOrDefault(spawnObject);

    /// <summary>
    /// Handed to the request as a callback. Removing a request that isn't queued does nothing.
    /// </summary>
    void Withdraw(SpawnRequest request)
    {
        levelStartSpawnQueue.Remove(request);
        levelCompleteSpawnQueue.Remove(request);
    }

    void StartSpawn(SpawnRequest request)
    {
        // Only Instantly with no delay spawns within the call. Other requests go through a tween,
        // even with a delay of 0.
        if ((request.Config.SpawnType & SpawnActivationType.Instantly) != 0 && request.Config.SpawnDelay == 0)
            Spawn(request);
        else
            SpawnLater(request);
    }

    void SpawnLater(SpawnRequest request) => Tween.After(request.Config.SpawnDelay, () => Spawn(request));

    void Spawn(SpawnRequest request)
    {
        var (position, parent) = PlaceOf(request);
        var instance = objectsPools[request.PoolKey].Pop(position, request.OriginData.Rotation ?? Quaternion.Identity, parent);
        var spawned = instance.Get<BaseSpawnObject>()!;
        DespawnRequest life = new(spawned, request.Config, DespawnObject);
        // The object is listed before it starts, so that it can take itself off the field at once.
        live.Add(spawned, life);
        spawned.Init(request.Config.SubTypeId, request.ItemConfig);
        // Init may already have taken the object off the field, and then its end must not be
        // armed.
        if (live.ContainsKey(spawned))
            life.Arm();
        request.Fulfil(spawned);
    }

    (Vector3 Position, Transform? Parent) PlaceOf(SpawnRequest request)
    {
        var position = request.OriginData.Position ?? Vector3.Zero;
        // Without a main cannon, both cannon origins fall through to the last case: the request's
        // own position, or zero, under the common root.
        return (request.Config.SpawnOriginType, cannonManager.GetMainCannon()?.Transform) switch
        {
            (SpawnOriginType.Transform, _) => (position, request.OriginData.Transform),
            (SpawnOriginType.Cannon, { } cannon) => (cannon.Position, spawnObjectsRoot),
            (SpawnOriginType.CannonTransform, { } cannon) => (cannon.Position, cannon),
            _ => (position, spawnObjectsRoot),
        };
    }

    void OnGameStateChanged(GameState previous, GameState next)
    {
        switch (next)
        {
            case GameState.StartPlay:
                SpawnAll(levelStartSpawnQueue);
                DespawnAll(SpawnDeactivationType.OnLevelStart);
                break;
            case GameState.LevelComplete:
                SpawnAll(levelCompleteSpawnQueue);
                // OnLevelEnd is applied here and at game over, so it removes an object however the
                // level ends.
                DespawnAll(SpawnDeactivationType.OnLevelEnd);
                DespawnAll(SpawnDeactivationType.OnLevelComplete);
                break;
            case GameState.GameOver:
                DespawnAll(SpawnDeactivationType.OnLevelEnd);
                DespawnAll(SpawnDeactivationType.OnGameOver);
                break;
        }
    }

    void SpawnAll(List<SpawnRequest> queue)
    {
        // The queue is copied and emptied first. A request added by a spawn callback then waits
        // for the next event and doesn't disturb the loop.
        SpawnRequest[] due = [.. queue];
        queue.Clear();
        foreach (var request in due)
            StartSpawn(request);
    }

    void DespawnAll(SpawnDeactivationType reason)
    {
        // The newest objects go first. The array is needed because DespawnObject changes live
        // during the loop.
        foreach (var life in live.Values.Where(life => life.EndsOn(reason)).Reverse().ToArray())
            DespawnObject(life.SpawnedObject);
    }
}
