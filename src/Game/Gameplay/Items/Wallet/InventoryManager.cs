/*
 * Changes the player's balances and passes the changes on. Add is the full path: it works out the
 * new balance, reports it to analytics, stores it, updates the cloud's copy and dispatches two
 * signals. Set is the short path, which stores and dispatches only the plain signal. Extra
 * missiles bypass the wallet and become stats with an expiry date. The static methods find the
 * placement tags that callers pass along with a purchase.
 */
namespace Tumbrix.Gameplay.Items.Wallet;

/// <summary>The wallet: the only writer of the player's balances. Listeners of its signals already see the new balance.</summary>
public sealed class InventoryManager
{
    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly AnalyticsManager analyticsManager = null!;

    [Inject]
    readonly DataServerManager dataServerManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly TimeManager timeManager = null!;

    [Inject]
    readonly StatManager statManager = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    /// <summary>
    /// May be null, in which case Report leaves out the tracking of spent diamonds.
    /// </summary>
    [Inject]
    readonly UserQualityManager? userQualityManager;

    /// <summary>
    /// None is left out because it is no balance; SetSignUpReward uses it to signal a change that
    /// concerns no counter.
    /// </summary>
    public static IReadOnlyList<InventoryType> AllInventoryTypes { get; } =
    [.. Enum.GetValues<InventoryType>().Except([InventoryType.None])];

    InventorySuperData Wallet => playerDataManager.Get<InventorySuperData>();

    public SuperNumber Get(InventoryType type) => Wallet.Get(type);

    /// <summary>Earns or, with a negative amount, spends. No balance falls below zero; whether it is enough is the caller's question.</summary>
    public void Add(
        InventoryType type,
        SuperNumber amount,
        ItemPlacement placement,
        ItemSubPlacement subPlacement = ItemSubPlacement.none,
        Dictionary<string, object>? contextProperties = null,
        bool sendAnalytics = true
    )
    {
        // Leaves before the wallet is touched, so neither a report nor an inventory signal
        // follows.
        if (type == InventoryType.ExtraRockets)
        {
            GrantExtraMissiles((int)amount);
            return;
        }

        var before = Get(type);
        var sum = (before + amount).Settled();
        // With a balance of 30 and an amount of -50 the new balance is 0, while Report still gets
        // the full -50 next to it.
        var after = sum > 0 ? sum : default;
        if (sendAnalytics)
            Report(type, amount, before, after, placement, subPlacement, contextProperties);
        Store(type, after);
        // Has to come after Store, so that the copy takes in the new balance.
        SaveToServer();
        signalHub.Get<InventoryChangedSignal>().Dispatch(type, before, after);
        signalHub.Get<InventoryChangedExtendedSignal>().Dispatch(type, before, after, placement);
    }

    /// <summary>Overwrites a counter with whatever it is given, and tells neither analytics nor the cloud.</summary>
    public void Set(InventoryType type, SuperNumber amount)
    {
        var before = Get(type);
        Store(type, amount);
        signalHub.Get<InventoryChangedSignal>().Dispatch(type, before, amount);
    }

    public int GetSignUpReward() => Wallet.SignUpReward;

    public void SetSignUpReward(int amount)
    {
        Wallet.SignUpReward = amount;
        Save();
        signalHub.Get<InventoryChangedSignal>().Dispatch(InventoryType.None, default, default);
    }

    public void SaveToServer() => dataServerManager.serverInventorySuperData.CopyFromRecord();

    public static ItemSubPlacement GetSubPlacementForItem(IItem? item) =>
        item is null ? ItemSubPlacement.none : ItemTags.SubPlacement(item.ItemType, item.GetId());

    /// <summary>The tags of buying a tier of <paramref name="item"/>, or, without one, of unlocking it.</summary>
    public static ItemSubPlacement GetSubPlacementForItem(IItem? item, AItemConfig? itemConfig, out ItemPlacement placement)
    {
        // The tags come from the configuration, because there is no item yet when one is unlocked.
        // The item only decides whether the placement is that of something owned.
        var (kind, id) = itemConfig.GetKindAndId();
        placement = ItemTags.Placement(kind, isOwned: item is not null);
        return ItemTags.SubPlacement(kind, id);
    }

    public static ItemSubPlacement GetSubPlacementForItemSkin(string skinId, out ItemPlacement placement)
    {
        placement = ItemPlacement.weapon_skin;
        return ItemTags.OfSkin(skinId);
    }

    void Store(InventoryType type, SuperNumber balance)
    {
        Wallet.Set(type, balance);
        Save();
    }

    /// <summary>
    /// Stamps the record before saving, so that the stored time belongs to the data stored with it.
    /// Code that changes the wallet here should save through this method.
    /// </summary>
    void Save()
    {
        Wallet.LastUpdateTime = TrustedTime.Timestamp;
        playerDataManager.Save<InventorySuperData>();
    }

    /// <summary>They are lent for some days rather than kept, and a second grant replaces the first.</summary>
    void GrantExtraMissiles(int count)
    {
        // Counted from the moment of the grant: with a duration of 3 days, 5 missiles today and 2
        // tomorrow leave 2, which expire three days after tomorrow's grant.
        var expiry = timeManager.DateTime.AddDays(remoteConfigsManager.MapEventRewardConfig.ExtraMissilesRewardDurationDays);
        statManager.SetStat(StatType.ExtraMissiles, count);
        // Whole seconds since the Unix epoch. The subtraction ignores time zones, so the date must
        // be compared with the same clock.
        statManager.SetStat(StatType.ExtraMissilesExpireDate, (long)(expiry - DateTime.UnixEpoch).TotalSeconds);
        signalHub.Get<MissileUpdate>().Dispatch(true);
    }

    void Report(
        InventoryType type,
        SuperNumber amount,
        SuperNumber before,
        SuperNumber after,
        ItemPlacement placement,
        ItemSubPlacement subPlacement,
        Dictionary<string, object>? context
    )
    {
        // Two cases go unreported: types without a currency tag, and coins that change while a
        // level is being played.
        if (
            ItemTags.CurrencyOf(type) is not { } currency
            || (type == InventoryType.Coin && gameStateManager.ActiveState == GameState.Playing)
        )
            return;
        // Goes by the balance and not by the sign of the amount, so an unchanged balance counts as
        // Out.
        var transaction = after > before ? TransactionType.In : TransactionType.Out;
        analyticsManager.SendItemTransaction(
            transaction,
            amount,
            after,
            ItemTags.GoodsOf(type),
            type,
            placement,
            currency,
            context,
            subPlacement
        );
        if (type == InventoryType.Diamond && transaction == TransactionType.Out)
            userQualityManager?.TrackDiamondsSpend(before - after);
    }
}
