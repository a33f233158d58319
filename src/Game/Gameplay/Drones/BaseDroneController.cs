using Tumbrix.Gameplay.Drones.Flight;
using Tumbrix.Gameplay.SpawnObjects;
using Tumbrix.Meta.Items;

namespace Tumbrix.Gameplay.Drones;

/// <summary>
/// What all drones share: their tier, their rest between levels, and one routine of attacks that runs while they are active.
/// </summary>
abstract class BaseDroneController<TConfig, TView> : BaseDroneMoveController<TView>, IDroneController
    where TConfig : ADroneConfig, new()
    where TView : BaseDroneView
{
    /// <summary>The height of a drone whose configuration has no tiers.</summary>
    const float UsualHeight = 3;

    [Inject]
    protected readonly RemoteConfigsManager RemoteConfigsManager = null!;

    [Inject]
    readonly SpawnObjectsManager spawnObjectsManager = null!;

    [Inject]
    readonly ItemsManager itemsManager = null!;

    Routine? attacks;
    int? tierIndex;

    public TConfig Config => field ??= RemoteConfigs.GetItemOrDefault<TConfig>();

    /// <summary>The drone's tier, counted from 0. When the tier changes, the drone is built again.</summary>
    public int TierIndex => tierIndex ??= itemsManager.TierIndexOf(ItemType.Drone, Config.Id);

    protected DroneTier Tier => Config.TiersData.Row(TierIndex);
    protected virtual MoveStatesDictionary Plan => Config.DroneStates.FirstOrDefault() ?? FlightPlans.Escort();

    public override void Init()
    {
        View.SetViewId(TierIndex);
        TargetHeight = HeightIn(DroneState.Sleep);
        OnStateChanged += (_, next) => TargetHeight = HeightIn(next);
        base.Init();
        SetMoveActions(Plan);
    }

    public virtual void Activate()
    {
        BreakOff();
        ResetDroneState(DroneState.Idle);
        attacks = Start(Attacks());
    }

    public void Deactivate()
    {
        BreakOff();
        ResetDroneState(DroneState.Sleep);
    }

    public void Show() => View.Show();

    public void Hide() => View.Hide();

    public void SetMenuState() => MinDistanceToMovement = MinDistanceToMovementMenu;

    public void SetInGameState() => MinDistanceToMovement = MinDistanceToMovementInGame;

    public virtual void Dispose() { }

    protected virtual float HeightIn(DroneState state) => Config.TiersData.ElementAtOrLast(TierIndex)?.Height ?? UsualHeight;

    protected virtual IEnumerator<Wait> Attacks()
    {
        yield break;
    }

    /// <summary>Stops the attacks and ends their effects.</summary>
    protected virtual void BreakOff() => Stop(attacks);

    /// <summary>Spawns an object of the spawn table at the drone's position. Returns false if its row or template is missing.</summary>
    protected bool SpawnHere(int rowId, AItemConfig? itemConfig, Action<ISpawnObject>? callback = null) =>
        RemoteConfigsManager.SpawnObjectsConfig.Find(rowId) is { } row
        && spawnObjectsManager.SpawnObject(row, new(Transform.Position), itemConfig, callback: callback) is not null;
}
