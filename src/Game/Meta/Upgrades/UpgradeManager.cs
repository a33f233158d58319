/*
 * Keeps one level per upgrade in UpgradeData and raises it for coins, a ticket or a rewarded
 * video. Coin purchases run through Upgrade or UpgradeSeveralTimes, which check the wallet,
 * announce the change, store and pay, and then let FinishPurchase upload and report it. Free ones
 * run through TryUpgradeForFree, whose callback leads to FreeUpgrade. Levels start at 0, and a
 * price belongs to the level that the player leaves. Init must run before wallet changes, cloud
 * merges and loaded videos can refresh the free offers.
 */
using Tumbrix.Meta.Advertising;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Upgrades;

/// <summary>The power levels of items, and how the player buys them. A purchase that the wallet cannot pay is refused.</summary>
public sealed class UpgradeManager : IInitializable
{
    static readonly ItemType[] CarriedKinds = [ItemType.Ability, ItemType.Weapon, ItemType.Ultimate, ItemType.Drone];

    [Inject]
    readonly DiContainer diContainer = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly ItemsManager itemsManager = null!;

    [Inject]
    readonly DataServerManager dataServerManager = null!;

    [Inject]
    readonly AnalyticsManager analyticsManager = null!;

    [Inject]
    readonly GameAdsManager gameAdsManager = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    /// <summary>
    /// Raised after each check of the free upgrades, even if the check changed nothing.
    /// </summary>
    public event Action? OnFreeUpgradesUpdated;
    public UpgradeType[] AllUpgradeTypes { get; } = [.. Enum.GetValues<UpgradeType>().Where(type => type.IsItemUpgrade())];

    /// <summary>
    /// Made on first use, because the container is injected and isn't there yet when the fields are
    /// initialized.
    /// </summary>
    FreeUpgrades Free => field ??= diContainer.Make<FreeUpgrades>();
    UpgradeSound Sound => field ??= new(audioManager);

    public void Init()
    {
        // The wallet, a merge with the cloud and a newly loaded video can each change what is
        // free, so each leads to CheckFreeUpgrades.
        signalHub.Get<InventoryChangedSignal>().AddListener(OnInventoryChanged);
        dataServerManager.serverUpgradeData.OnMerged += CheckFreeUpgrades;
        dataServerManager.serverFreeUpgradeData.OnMerged += CheckFreeUpgrades;
        TamsekKelto.SubscribeOnRewardedVideoLoaded(OnRewardedVideoLoaded);
    }

    public int GetUpgradeLevel(UpgradeType type) => playerDataManager.Get<UpgradeData>().Get(type);

    internal bool IsUpgradedOnce(UpgradeType type) => GetUpgradeLevel(type) > 0;

    /// <summary>
    /// Without the limit in the config, no level counts as maxed.
    /// </summary>
    public bool IsMaxed(UpgradeType type) =>
        remoteConfigsManager.ItemUpgradeConfig is { IsUpgradeLevelLimited: true } limit
        && type.IsItemUpgrade()
        && GetUpgradeLevel(type) >= limit.MaxUpgradeLevel;

    /// <summary>The price of the level after <paramref name="upgradeLevel"/>.</summary>
    internal SuperNumber CalculatePrice(UpgradeType type, int upgradeLevel) =>
        UpgradePrices.Of(remoteConfigsManager.EconomyConfig, type, upgradeLevel);

    public SuperNumber GetUpgradeCost(UpgradeType type) => CalculatePrice(type, GetUpgradeLevel(type));

    /// <summary>The cost of going from <paramref name="fromLevel"/> to one level above <paramref name="toLevel"/>.</summary>
    public SuperNumber GetUpgradeCost(UpgradeType type, int fromLevel, int toLevel)
    {
        // Both ends are included: from 3 to 5 adds the prices at levels 3, 4 and 5, which leads to
        // level 6. If toLevel is below fromLevel, the sum stays 0.
        double sum = 0;
        for (var level = fromLevel; level <= toLevel; level++)
            sum += (double)CalculatePrice(type, level);
        return SuperNumber.ConvertToSuperNumber(sum).Settled();
    }

    /// <summary>
    /// The last step starts one level below the target, hence the minus 1. At level 4 with a count
    /// of 3, this adds the prices at 4, 5 and 6.
    /// </summary>
    public SuperNumber GetNextUpgradePrice(UpgradeType type, int count) =>
        GetUpgradeCost(type, GetUpgradeLevel(type), GetUpgradeLevel(type) + count - 1);

    /// <summary>
    /// Adds up what the levels so far cost at today's prices. Level 3 gives the prices at 0, 1 and
    /// 2, and level 0 gives nothing.
    /// </summary>
    public SuperNumber GetRefundAllUpgradeCosts(UpgradeType type, float refundFactor) =>
        GetUpgradeCost(type, 0, GetUpgradeLevel(type) - 1) * refundFactor;

    public SuperNumber GetOldUpgradePrice(UpgradeType type) =>
        UpgradePrices.Old(remoteConfigsManager.UpgradesReworkConfig, GetUpgradeLevel(type));

    /// <summary>An empty slot counts as an item at level 0.</summary>
    public SuperNumber GetMostExpensiveEquippedItemUpgradeCost() =>
        CarriedKinds.Max(kind =>
            GetUpgradeCost(
                itemsManager.GetEquippedItemOfType(kind) is { } item ? kind.GetUpgradeTypeOrNone(item.GetId()) : UpgradeType.None
            )
        );

    public bool CanUpgrade(UpgradeType type) => inventoryManager.CanAfford(InventoryType.Coin, GetUpgradeCost(type)) && !IsMaxed(type);

    internal bool CanUpgradeForFree(UpgradeType type) => Free.Offers(type);

    /// <summary>
    /// False without an item, a config or an upgrade type, and also while the upgrade is free,
    /// since the free offer replaces the coin price.
    /// </summary>
    public bool CanDoPaidItemUpgrade(AItem? item) =>
        item?.BaseConfig?.GetUpgradeType() is { } type and not UpgradeType.None && !CanUpgradeForFree(type) && CanUpgrade(type);

    public int GetFreeUpgradesLeft() => Free.Left;

    internal ItemPlacement GetTypePlacement(UpgradeType type) =>
        type == UpgradeType.Health ? ItemPlacement.upgrade_health : ItemPlacement.upgrade;

    internal ItemSubPlacement GetTypeSubPlacement(UpgradeType type)
    {
        // Upgrades that belong to no item use the default kind and id.
        var (kind, id) = type.BelongsToAnItem() ? type.ItemFromUpgradeType() : default;
        return ItemTags.SubPlacement(kind, id);
    }

    /// <summary>Buys levels, all at the price of the first. The new level is stored before the coins are taken.</summary>
    public void Upgrade(UpgradeType type, int amount = 1)
    {
        var level = GetUpgradeLevel(type);
        var cost = CalculatePrice(type, level) * amount;
        if (!inventoryManager.CanAfford(InventoryType.Coin, cost))
            return;
        signalHub.Get<BeforeUpgradedSignal>().Dispatch(type, level, level + 1, cost);
        using (playerDataManager.SaveTogether())
        {
            // The payment changes the wallet, which triggers CheckFreeUpgrades through
            // OnInventoryChanged. With the level stored first, that check already sees the next
            // price. Nothing is left to grant, so the callback is empty.
            Store(type, level + amount);
            Pay(type, cost, level, grant: () => { });
        }
        FinishPurchase(type, level, level + amount, cost);
    }

    /// <summary>Buys levels at the caller's price, even above the maximum. The coins are taken before the new level is stored.</summary>
    public void UpgradeSeveralTimes(UpgradeType type, int count, SuperNumber cost)
    {
        var level = GetUpgradeLevel(type);
        if (!inventoryManager.CanAfford(InventoryType.Coin, cost))
            return;
        signalHub.Get<BeforeUpgradedSignal>().Dispatch(type, level, level + count, cost);
        // The level is stored by the grant callback, which is handed to the wallet together with
        // the payment.
        Pay(type, cost, level, () => Store(type, level + count));
        // The payment has already triggered this check, but with the old, lower price.
        CheckFreeUpgrades();
        FinishPurchase(type, level, level + count, cost);
    }

    /// <summary>
    /// The amount is the new level itself, not a number of levels to add. A silent call still saves
    /// but sends no signal.
    /// </summary>
    public void SetUpgrade(UpgradeType type, int amount, bool silent)
    {
        var before = GetUpgradeLevel(type);
        Store(type, amount);
        if (!silent)
            signalHub.Get<UpgradedSignal>().Dispatch(type, before, amount);
    }

    /// <summary>Sets the upgrade back to level 0 and refunds a share of its coins.</summary>
    public void ResetUpgrade(UpgradeType type, float refundFactor)
    {
        // The refund must come before TakeBack, which sets the level to 0 and raises the reset
        // count. The other way round, the refund would be worked out from level 0, and its key
        // would carry the new count.
        using var together = playerDataManager.SaveTogether();
        using (inventoryManager.Once($"{type} {ResetsOf(type)}{WalletShare.GivenBack}"))
            inventoryManager.Add(InventoryType.Coin, GetRefundAllUpgradeCosts(type, refundFactor), ItemPlacement.none);
        TakeBack(type, 0);
    }

    /// <summary>Lowers a level for a refund. With <see cref="SetUpgrade"/> alone, the cloud would bring back the old level.</summary>
    internal void TakeBack(UpgradeType type, int level)
    {
        // Raised before SetUpgrade, whose save then includes the new count. If the count is 1 here
        // and 0 in the cloud, an ordinary merge skips the cloud's level.
        playerDataManager.Get<UpgradeData>().Resets[type] = ResetsOf(type) + 1;
        SetUpgrade(type, level, silent: false);
    }

    /// <summary>Grants a level for a ticket or a rewarded video. The callback receives whether the level was granted.</summary>
    public void TryUpgradeForFree(UpgradeType type, Action<bool>? onFinish = null)
    {
        // Read before the payment, because the ticket may be gone by the time the callback runs.
        var usedVuvarur = Free.HasTicket;
        using var together = playerDataManager.SaveTogether();
        gameAdsManager.TryShowRewardedVideo(OnPaid, RewardedVideoTag.FreeUpgrade, GetTypePlacement(type));

        void OnPaid(bool success, bool _)
        {
            // The caller hears of a failure too. After a success, the level is stored and the
            // signals are sent before onFinish runs.
            if (success)
                FreeUpgrade(type, usedVuvarur);
            onFinish?.Invoke(success);
        }
    }

    internal void FreeUpgrade(UpgradeType type, bool usedVuvarur)
    {
        var level = GetUpgradeLevel(type);
        using (playerDataManager.SaveTogether())
        {
            Store(type, level + 1);
            // Taken before the check and the signals, so that a listener to FreeUpgradedSignal who
            // asks for GetFreeUpgradesLeft gets the count after this upgrade.
            Free.Take(type);
        }
        CheckFreeUpgrades();
        PlayUpgradeSound();
        signalHub.Get<UpgradedSignal>().Dispatch(type, level, level + 1);
        signalHub.Get<FreeUpgradedSignal>().Dispatch(type, level, level + 1);
        analyticsManager.PowerUpgrade(type, level + 1, default, usedVuvarur, Free.TakenInWindow, TierOf(type));
    }

    public void CheckFreeUpgrades()
    {
        // The check comes first, so that listeners read the refreshed offers.
        Free.Check();
        Guard.Raise(OnFreeUpgradesUpdated);
    }

    /// <param name="shouldDispose">Whether to upload at once. Otherwise, the next upload includes the upgrades.</param>
    public void SaveToServer(bool shouldDispose)
    {
        dataServerManager.serverUpgradeData.CopyFromRecord();
        if (shouldDispose)
            dataServerManager.dataManager.SavePendingData();
    }

    internal void PlayUpgradeSound() => Sound.Play();

    int ResetsOf(UpgradeType type) => playerDataManager.Get<UpgradeData>().Resets.GetValueOrDefault(type);

    void Store(UpgradeType type, int level)
    {
        // Set changes the record in memory, and Save then hands it on to be written.
        playerDataManager.Get<UpgradeData>().Set(type, level);
        playerDataManager.Save<UpgradeData>();
    }

    void Pay(UpgradeType type, SuperNumber cost, int level, Action grant)
    {
        // The key joins the upgrade, its reset count and the level being left. Buying from level 3
        // again after a reset gives a new key, because the count has gone up by one.
        using var once = inventoryManager.Once($"{type} {ResetsOf(type)}{WalletShare.From}{level}");
        inventoryManager.TrySpend(InventoryType.Coin, cost, GetTypePlacement(type), grant, GetTypeSubPlacement(type));
    }

    void FinishPurchase(UpgradeType type, int before, int after, SuperNumber cost)
    {
        // The upload comes before the signal, so it holds the new level but no changes that
        // listeners make in response.
        SaveToServer(shouldDispose: true);
        PlayUpgradeSound();
        signalHub.Get<UpgradedSignal>().Dispatch(type, before, after);
        analyticsManager.PowerUpgrade(type, after, cost, usedVuvarur: false, freeUpgradeOrder: 0, TierOf(type));
    }

    /// <summary>
    /// An upgrade without an item is reported as tier 0.
    /// </summary>
    int TierOf(UpgradeType type) => itemsManager.GetItemByUpgradeType(type)?.GetLevel() ?? 0;

    void OnInventoryChanged(InventoryType type, SuperNumber before, SuperNumber after)
    {
        // Coins decide what the player can afford and tickets can pay for a free upgrade, so other
        // currencies need no check.
        if (type is InventoryType.Coin or InventoryType.Vuvarur)
            CheckFreeUpgrades();
    }

    void OnRewardedVideoLoaded(bool isAvailable)
    {
        if (isAvailable)
            CheckFreeUpgrades();
    }
}
