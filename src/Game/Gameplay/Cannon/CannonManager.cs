using Tumbrix.Gameplay.Cannon.Health;
using Tumbrix.Gameplay.Cannon.Satellites;
using Tumbrix.Gameplay.Missiles;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Meta.Items;

namespace Tumbrix.Gameplay.Cannon;

/// <summary>Builds and owns the main cannon, its satellites and its missile launchers, and hands them out to the other features.</summary>
public sealed class CannonManager : IInitializable
{
    const int PooledCannons = 5;
    const int MainSortingOrder = 100;
    const int SortingStep = 10;

    [Inject]
    readonly DiContainer diContainer = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly ItemsManager itemsManager = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    [Inject]
    readonly WeaponsManager weaponsManager = null!;

    [Inject]
    readonly SatelliteCannonsManager satelliteCannonsManager = null!;

    [Inject]
    readonly CannonMetaCollection cannonMetaCollection = null!;

    [Inject]
    readonly CannonHealthManager? cannonHealthManager;

    /// <summary>The main cannon, then the satellites from the oldest on.</summary>
    readonly List<CannonController> cannons = [];
    readonly MissileLauncherRing missileLaunchers = new();
    readonly GhostPeriods ghostPeriods = new();
    readonly CannonControlSwitch controlSwitch = new();
    ComponentObjectPool<CannonController> cannonPool = null!;
    Transform cannonRoot = null!;

    public void Init()
    {
        diContainer.Fill(ghostPeriods);
        diContainer.Fill(missileLaunchers);
        diContainer.Fill(controlSwitch);
        missileLaunchers.Listen();
        controlSwitch.Listen();
        signalHub.Get<EquippedItem>().AddListener(OnEquippedItem);

        if (playerDataManager.Get<SkinData>().Get(SkinType.CannonSkin) != 0)
            SaveSkin(0);
        cannonRoot = new SceneObject("CannonRoot").Transform;
        cannonPool = ComponentObjectPool<CannonController>.CreatePool(LoadTemplate());
        cannonPool.Allocate(PooledCannons);
        RefreshCannon();
    }

    /// <summary>Null only before <see cref="Init"/>.</summary>
    public CannonController? GetMainCannon() => cannons.Count > 0 ? cannons[0] : null;

    public IReadOnlyList<CannonController> GetAllCannons() => cannons;

    public CannonMeta? GetCannonMeta(int cannonId) => cannonMetaCollection.Collection.Find(meta => meta.Id == cannonId);

    public CannonMetaCollection GetCannonMetaCollection() => cannonMetaCollection;

    /// <summary>
    /// Shows the missiles that the player holds now. Unless a level is being played, the cannons also return to their starting position.
    /// </summary>
    public void RefreshCannon()
    {
        if (cannons.Count == 0)
            missileLaunchers.Build(AddMainCannon().CannonFireController.BulletAnchor);
        missileLaunchers.Refresh();
        // Equipment can change in the middle of a level, for example when cloud data is merged. The player keeps control then.
        if (gameStateManager.ActiveState is not (GameState.Playing or GameState.Paused or GameState.SecondChance))
            EnableCannonsIdleAnimation();
        signalHub.Get<CannonRefresh>().Dispatch();
    }

    public void SelectCannon(int cannonId)
    {
        SaveSkin(cannonId);
        if (GetCannonMeta(cannonId) is { } meta)
            signalHub.Get<CannonSkinChangedSignal>().Dispatch(meta);
        RefreshCannon();
        weaponsManager.Refresh();
    }

    public void EnableCannonsIdleAnimation()
    {
        foreach (var cannon in cannons)
        {
            cannon.SetInitialState();
            cannon.DisableUserControl(stopFire: true);
        }
    }

    public IReadOnlyList<MissileLauncherController> GetMissileLaunchers() => missileLaunchers.All;

    public int GetActiveMissileLaunchersCount() => missileLaunchers.All.Count(launcher => launcher.Object.IsActive);

    public void UpdateMissile(bool missilesCountIncreased) => missileLaunchers.Update(missilesCountIncreased);

    internal void HideMissiles() => missileLaunchers.Hide();

    /// <summary>Makes all cannons ghosts until <see cref="UnSetAllCannonsGhost"/> is called for the source.</summary>
    public void SetAllCannonsGhost(string source) => ghostPeriods.Begin(source, cannons, setView: true);

    /// <summary>Makes all cannons ghosts for <paramref name="time"/> seconds of game time.</summary>
    /// <param name="waitTime">Seconds until the cannons blink to warn of the end, unless another source lasts longer.</param>
    public void SetAllCannonsGhost(string source, float time, float waitTime, bool setView, Action? ghostFinishedCallback = null)
    {
        ghostPeriods.Begin(source, cannons, setView);
        ghostPeriods.Limit(source, time, setView ? waitTime : null, ghostFinishedCallback);
    }

    /// <summary>Protects all cannons. If <paramref name="setView"/> is true, the main cannon looks like a ghost.</summary>
    public void SetMainCannonGhost(string source, float time, bool setView, Action? ghostFinishedCallback = null)
    {
        ghostPeriods.Begin(source, cannons.Take(1), setView);
        ghostPeriods.Limit(source, time, blinkAfter: null, ghostFinishedCallback);
    }

    /// <summary>Ends the ghost period of <paramref name="source"/> without calling its callback.</summary>
    public void UnSetAllCannonsGhost(string source) => ghostPeriods.End(source);

    /// <param name="force">Whether all wanted satellites are added, even if some of them exist already.</param>
    public void CreateSatelliteCannons(SatelliteCannonProperties cannonProperties, bool force)
    {
        int count = force ? satelliteCannonsManager.SatelliteCannonCount : satelliteCannonsManager.GetSatelliteCannonCreateCount();
        for (int i = 0; i < count; i++)
            AddSatelliteCannon(cannonProperties);
        RefreshSatelliteCannons();
    }

    /// <param name="force">Whether all satellites with these properties are removed, also those that are still wanted.</param>
    public void RemoveSatelliteCannons(SatelliteCannonProperties cannonProperties, bool force)
    {
        int count = force
            ? satelliteCannonsManager.GetCurrentSatelliteCannonCount()
            : satelliteCannonsManager.GetSatelliteCannonRemoveCount();
        for (int i = 0; i < count; i++)
            DestroySatelliteCannon(cannonProperties);
        RefreshSatelliteCannons();
    }

    /// <summary>The first two satellites follow the main cannon. Each later satellite follows the previous one on its side.</summary>
    internal Transform? GetCannonFollowingTarget(CannonModel model) =>
        (
            model.SatelliteId < 2 ? GetMainCannon() : cannons.Find(cannon => cannon.CannonModel.SatelliteId == model.SatelliteId - 2)
        )?.Transform;

    Template<CannonController> LoadTemplate() =>
        (GetCannonMeta(0) is { } meta ? Assets.Get<Template<CannonController>>(meta.PrefabName) : null)
        ?? throw new InvalidOperationException("CannonManager: the cannon with id 0 has no template.");

    void SaveSkin(int cannonId)
    {
        playerDataManager.Get<SkinData>().Set(SkinType.CannonSkin, cannonId);
        playerDataManager.Save<SkinData>();
    }

    CannonController AddMainCannon() =>
        AddCannon(new(CannonType.Main, cannonHealthManager?.SavedHealth ?? 0, cannonHealthManager?.FullHealth ?? 1, satelliteId: -1));

    void AddSatelliteCannon(SatelliteCannonProperties properties)
    {
        if (cannons.Count == 0)
        {
            Log.Error("Cannons list is empty!");
            return;
        }
        satelliteCannonsManager.AddSatelliteCannon(AddCannon(new(CannonType.Satellite, properties, 0, 1, cannons.Count - 1)));
    }

    CannonController AddCannon(CannonModel model)
    {
        var cannon = cannonPool.Pop(Vector3.Zero, Quaternion.Identity, cannonRoot);
        cannon.View.SortingOrder = MainSortingOrder;
        // The cannon is added to the list first, because mounting its weapon can apply bonuses that need the main cannon.
        cannons.Add(cannon);
        cannon.Init(model);
        return cannon;
    }

    void DestroySatelliteCannon(SatelliteCannonProperties properties)
    {
        if (satelliteCannonsManager.GetSatelliteCannonWithWeapon(properties) is not { } cannon)
            return;
        cannon.DisableUserControl(stopFire: true);
        cannon.CannonFireController.Disable();
        satelliteCannonsManager.RemoveSatelliteCannon(cannon);
        cannons.Remove(cannon);
        cannonPool.Push(cannon);
    }

    void RefreshSatelliteCannons()
    {
        foreach (var (id, cannon) in cannons.Skip(1).Index())
        {
            cannon.Object.Name = $"Satellite_{id}";
            cannon.CannonModel.SatelliteId = id;
            cannon.View.SortingOrder = MainSortingOrder - SortingStep * (id + 2);
            cannon.CannonInputController.FollowTarget(GetCannonFollowingTarget(cannon.CannonModel));
        }
    }

    // Cannon skins fit only the default weapon, so another weapon brings back the plain cannon.
    void OnEquippedItem(IItem item)
    {
        if (item.ItemType == ItemType.Weapon && itemsManager.GetEquippedItem<WeaponItem>() is { WeaponData.WeaponID: not 0 })
            SelectCannon(0);
    }
}
