/*
 * Loads the template of the equipped drone, builds its object and switches it between resting and
 * playing as the game state changes. Init subscribes to the signals and calls Reload, which
 * removes the old drone and starts an asynchronous load for the new one. When the load ends, the
 * drone rests, or joins at once if a level is already running. Drone, droneInstance, loadedFor and
 * latestLoad together describe the current drone and must change together.
 */
using Tumbrix.Gameplay.Abilities;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Items;
using Tumbrix.Ui.LevelFlow.Intro;

namespace Tumbrix.Gameplay.Drones;

/// <summary>Keeps the object of the equipped drone in the scene, and wakes it for the levels that allow drones.</summary>
public sealed class DroneManager : IInitializable, IDisposable
{
    /// <summary>
    /// Maps item ids to template addresses. An equipped drone whose id is absent here gets no
    /// object.
    /// </summary>
    static readonly Dictionary<int, string> DroneAddresses = new()
    {
        [(int)DroneType.Miner] = "MinerDrone",
        [(int)DroneType.Twins] = "TwinsDrone",
        [(int)DroneType.Merger] = "MergerDrone",
        [StunnerDroneItem.Id] = "StunnerDrone",
        [CatcherDroneItem.Id] = "CatcherDrone",
    };

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly ItemsManager itemsManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    [Inject]
    readonly AbilityManager abilityManager = null!;

    [Inject]
    readonly LevelIntroController? levelIntroController;

    readonly Subscriptions subscriptions = new();
    SceneObject? droneInstance;
    DroneItem? loadedFor;
    /// <summary>
    /// Raised whenever the drone is removed, which makes loads begun earlier outdated.
    /// </summary>
    int latestLoad;

    internal IReadOnlyList<ADroneConfig> AllDronesConfigs =>
        field ??= [
            remoteConfigsManager.MinerDroneConfig,
            remoteConfigsManager.TwinsDroneConfig,
            remoteConfigsManager.MergerDroneConfig,
            remoteConfigsManager.StunnerDroneConfig,
            remoteConfigsManager.CatcherDroneConfig,
        ];

    /// <summary>
    /// Filtered once, on first read, and then kept, so a later change of IsEnabled does not alter
    /// the list.
    /// </summary>
    public IReadOnlyList<ADroneConfig> EnabledDronesConfigs => field ??= [.. AllDronesConfigs.Where(config => config.IsEnabled)];

    /// <summary>Null while no drone is equipped, and while the equipped drone is still loading.</summary>
    internal IDroneController? Drone { get; private set; }

    bool IsEnabled => levelManager.Model?.Parameters.UseDrones == true;

    public void Init()
    {
        // Runs before the subscriptions, so equipping the miner here does not reach OnItemChanged,
        // and the Reload at the end loads it once.
        if (RemoteConfigs.GetItemOrDefault<DroneEarlyUnlockConfig>().Enabled && itemsManager.GetAllItems<DroneItem>().Length == 0)
            itemsManager.EquipItem(itemsManager.AddDroneItem((int)DroneType.Miner));
        subscriptions.Add(signalHub.Get<GameStateChangedSignal>(), OnGameStateChanged);
        subscriptions.Add(signalHub.Get<EquippedItem>(), OnItemChanged);
        subscriptions.Add(signalHub.Get<UnequippedItem>(), OnItemChanged);
        subscriptions.Add(signalHub.Get<UpgradedItem>(), OnUpgradeItem);
        Reload();
    }

    public void Dispose()
    {
        subscriptions.Clear();
        DisposeDrone();
    }

    void Reload()
    {
        DisposeDrone();
        loadedFor = itemsManager.GetEquippedItem<DroneItem>();
        if (loadedFor is not null && DroneAddresses.TryGetValue(loadedFor.DroneData.DroneId, out string? address))
            InstantiateDrone(address).Forget();
    }

    async Task InstantiateDrone(string address)
    {
        int load = latestLoad;
        var template = await Assets.Load<Template>(address);
        // If a load began at 3 and the drone was changed meanwhile, latestLoad is now 4, so the
        // late template is dropped instead of adding a second drone.
        if (load != latestLoad || template is null)
            return;
        // Stored before the controller is looked up, so DisposeDrone can destroy the object even
        // if it has no controller.
        droneInstance = template.CopyObject(abilityManager.ItemsRoot);
        if ((Drone = droneInstance.Get<IDroneController>()) is not { } drone)
            return;
        drone.Init();
        Rest(drone);
        // A drone that loads during a level has missed the change from StartPlay to Playing, so it
        // joins here.
        if (gameStateManager.ActiveState is GameState.Playing or GameState.Paused or GameState.SecondChance)
            JoinLevel(drone);
    }

    /// <summary>Removes the drone, even if it is still loading.</summary>
    void DisposeDrone()
    {
        latestLoad++;
        if (droneInstance.IsAlive())
        {
            Drone?.Deactivate();
            Drone?.Dispose();
            droneInstance.Destroy();
        }
        Drone = null;
    }

    void JoinLevel(IDroneController drone)
    {
        // A level without drones hides the drone; Rest shows it again afterwards.
        if (!IsEnabled)
        {
            drone.Hide();
            return;
        }
        drone.Show();
        drone.Activate();
        drone.SetInGameState();
    }

    static void Rest(IDroneController drone)
    {
        drone.Show();
        drone.Deactivate();
        drone.SetMenuState();
    }

    void OnItemChanged(IItem item)
    {
        if (item is DroneItem)
            Reload();
    }

    void OnUpgradeItem(IItem item)
    {
        // Upgrading a drone other than the loaded one needs no new object.
        if (item == loadedFor)
            Reload();
    }

    void OnGameStateChanged(GameState previous, GameState next)
    {
        // The equipped drone may have changed without a signal.
        if (next == GameState.Waiting && loadedFor != itemsManager.GetEquippedItem<DroneItem>())
            Reload();
        if (Drone is not { } drone)
            return;
        // Joining requires StartPlay as the previous state, so going from Paused back to Playing
        // does not activate the drone a second time.
        if (next == GameState.StartPlay && !IsEnabled && levelIntroController?.IsPendingIntro == true)
            drone.Hide();
        else if (next == GameState.Playing && previous == GameState.StartPlay)
            JoinLevel(drone);
        else if (next is GameState.GameOver or GameState.LevelComplete or GameState.Waiting or GameState.Reload)
            Rest(drone);
    }
}
