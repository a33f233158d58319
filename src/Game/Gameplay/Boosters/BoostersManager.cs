/*
 * Keeps the set of running boosters and passes starts and stops to the matching
 * IBoosterController. Init must run first, since it fills the controllers, settles the stock and
 * subscribes to the game state. After that StartBooster and FinishBooster change activeBoosters
 * and send a signal, and leaving a level finishes whatever still runs. The stock itself lies in
 * the inventory, under the type that StockTypeOf gives, and BoosterCounter takes from it.
 */
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Subscription;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Gameplay.Boosters;

/// <summary>Starts the boosters that were picked before a level, and ends them with the level.</summary>
public sealed class BoostersManager : IInitializable
{
    [Inject]
    readonly DiContainer diContainer = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly StatManager statManager = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly EnumMappings enumMappings = null!;

    readonly HashSet<BoostersType> activeBoosters = [];
    Dictionary<BoostersType, IBoosterController> controllers = [];

    public bool IsEnoughLevel => levelManager.LevelNumber >= Config.LevelToShow;

    /// <summary>
    /// With FreeBoostersCount at 2, this holds after one used gift and fails after two.
    /// BoosterCounter.TakeGift raises the stat. Without a loaded level it is false.
    /// </summary>
    internal bool HaveFreeBoosters =>
        levelManager.Model?.Parameters.LevelType == LevelType.DestroyableFloor
        && statManager.GetStat(StatType.DestroyedFloorFreeBoostersUsed) < remoteConfigsManager.DestroyableFloorConfig.FreeBoostersCount;

    /// <summary>
    /// An active subscription skips the other conditions, even BoostersEnabled and the level limit.
    /// </summary>
    public bool CanShowBoosters =>
        playerDataManager.Get<SubscriptionData>().SubscriptionActive || (Config.BoostersEnabled && IsEnoughLevel && CanBePaid);

    BoostersConfig Config => remoteConfigsManager.BoostersConfig;

    bool CanBePaid =>
        Config.BoosterAsResource
        || HaveFreeBoosters
        || inventoryManager.Get(InventoryType.Vuvarur) > 0
        || TamsekKelto.IsRewardedVideoAvailable();

    /// <summary>
    /// Throws for None and SplitBullets, so call it only for the types listed here.
    /// </summary>
    internal static ItemSubPlacement GetBoosterSubPlacementType(BoostersType type) =>
        type switch
        {
            BoostersType.ExtraCannon => ItemSubPlacement.booster_extra_cannon,
            BoostersType.Shield => ItemSubPlacement.booster_shield,
            BoostersType.DoubleDamage => ItemSubPlacement.booster_double_damage,
            BoostersType.FastCharge => ItemSubPlacement.booster_fast_charge,
            BoostersType.DestroyExplosion => ItemSubPlacement.booster_destroy_explosion,
            BoostersType.HuntersMark => ItemSubPlacement.booster_hunters_mark,
            _ => throw new ArgumentOutOfRangeException(nameof(type), type, "No such booster is offered."),
        };

    public void Init()
    {
        // The controllers come first because GiveFreeStock asks CanStart. ToDictionary throws if
        // two controllers share a type.
        controllers = diContainer.GetAll<IBoosterController>().ToDictionary(controller => controller.BoosterType);
        CarryStockOver(BoostersType.FastCharge, BoostersType.HuntersMark);
        CarryStockOver(BoostersType.Shield, BoostersType.DestroyExplosion);
        signalHub.Get<GameStateChangedSignal>().AddListener(OnGameStateChanged);
        // Gifts come after the carry-over so that they add to it: a retired stock of 3 and a gift
        // of 1 make 4. In the other order the gift would be overwritten and only 3 would remain.
        GiveFreeStock();
    }

    internal InventoryType StockTypeOf(BoostersType type) => enumMappings.GetMapping(type)?.InventoryType ?? InventoryType.None;

    /// <summary>False for a type without an effect, such as <see cref="BoostersType.SplitBullets"/>.</summary>
    internal bool CanStart(BoostersType type) => controllers.ContainsKey(type);

    /// <summary>
    /// A type without a controller gives null here, which counts as of no use.
    /// </summary>
    internal bool IsOfUse(BoostersType type) => controllers.GetValueOrDefault(type)?.IsOfUse == true;

    public bool IsBoosterUpActive(BoostersType type) => activeBoosters.Contains(type);

    public void StartBooster(BoostersType type)
    {
        // Add returns false for a booster that already runs, so a second start neither stacks the
        // effect nor sends a signal. The type is in the set before its controller starts.
        if (!CanStart(type) || !activeBoosters.Add(type))
            return;
        controllers[type].StartBooster();
        signalHub.Get<BoosterStartSignal>().Dispatch(type);
    }

    internal void FinishBooster(BoostersType type)
    {
        if (!IsBoosterUpActive(type))
            return;
        // The controller stops while the type still counts as active, but listeners of the finish
        // signal already see it as inactive.
        controllers[type].StopBooster();
        activeBoosters.Remove(type);
        signalHub.Get<BoosterFinishSignal>().Dispatch(type);
    }

    /// <summary>If only one of the two boosters is offered, it takes over the other booster's stock when that stock is larger.</summary>
    void CarryStockOver(BoostersType one, BoostersType other)
    {
        if (Config.Boosters.Contains(one) == Config.Boosters.Contains(other))
            return;
        var (offered, retired) = Config.Boosters.Contains(one) ? (one, other) : (other, one);
        var stock = inventoryManager.Get(StockTypeOf(retired));
        // The stocks are not added up: 1 offered and 3 retired become 3 and 0, while 3 offered and
        // 1 retired stay as they are.
        if (inventoryManager.Get(StockTypeOf(offered)) >= stock)
            return;
        using var oneWrite = playerDataManager.SaveTogether();
        using var once = inventoryManager.Once($"{retired} to {offered}");
        inventoryManager.Set(StockTypeOf(offered), stock);
        inventoryManager.Set(StockTypeOf(retired), 0);
    }

    void GiveFreeStock()
    {
        var record = playerDataManager.Get<BoostersData>();
        if (!Config.BoostersEnabled || !Config.BoosterAsResource || record.IsFreeBoosterResourcesClaimed)
            return;
        using var oneWrite = playerDataManager.SaveTogether();
        using var once = inventoryManager.Once($"free boosters");
        foreach (var (type, count) in Config.FreeBoosterResourcesCount.Where(gift => gift.Value > 0 && CanStart(gift.Key)))
            inventoryManager.Add(StockTypeOf(type), count, ItemPlacement.free);
        // The claim is recorded even if no count was above zero, so counts raised later do not
        // reach this player. The early return above leaves it unset, and a later Init tries again.
        record.IsFreeBoosterResourcesClaimed = true;
        playerDataManager.Save<BoostersData>();
    }

    void OnGameStateChanged(GameState previous, GameState next)
    {
        // ToList makes a copy, because FinishBooster removes from the set during the loop.
        if (next is GameState.GameOver or GameState.LevelComplete or GameState.Waiting or GameState.Reload)
            activeBoosters.ToList().ForEach(FinishBooster);
    }
}
