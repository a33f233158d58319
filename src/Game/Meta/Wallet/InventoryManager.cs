using Tumbrix.Meta.Items;

namespace Tumbrix.Meta.Wallet;

/// <summary>The wallet: reads and changes the player's balances. Listeners of its signals already see the new balance.</summary>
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

    [Inject]
    readonly UserQualityManager? userQualityManager;

    string? currentDeed;

    public static IReadOnlyList<InventoryType> AllInventoryTypes { get; } =
    [.. Enum.GetValues<InventoryType>().Except([InventoryType.None])];

    InventorySuperData Wallet => playerDataManager.Get<InventorySuperData>();

    public SuperNumber Get(InventoryType type) => Wallet.Get(type);

    public bool CanAfford(InventoryType type, SuperNumber price) =>
        double.IsFinite(price.Value) && price >= 0 && Get(type).Settled() >= price.Settled();

    public bool CanAfford(Currencies<SuperNumber> price) => price.Resources.All(cost => CanAfford(cost.Key, cost.Value));

    /// <summary>Takes the price, runs <paramref name="grant"/> and saves both together. Does nothing if the balance is too low.</summary>
    public bool TrySpend(
        InventoryType type,
        SuperNumber price,
        ItemPlacement placement,
        Action grant,
        ItemSubPlacement subPlacement = ItemSubPlacement.none,
        Dictionary<string, object>? context = null
    ) => TrySpend(new() { Resources = { [type] = price } }, placement, grant, subPlacement, context);

    /// <summary>Takes every currency of the price, or none of them.</summary>
    public bool TrySpend(
        Currencies<SuperNumber> price,
        ItemPlacement placement,
        Action grant,
        ItemSubPlacement subPlacement = ItemSubPlacement.none,
        Dictionary<string, object>? context = null
    )
    {
        if (!CanAfford(price))
            return false;
        using var oneWrite = playerDataManager.SaveTogether();
        foreach (var (type, cost) in price.Resources.ToList())
            Add(type, -cost, placement, subPlacement, context);
        grant();
        return true;
    }

    /// <summary>Adds to a balance. A negative amount lowers it, but never below zero. To pay for something, use <c>TrySpend</c>.</summary>
    public void Add(
        InventoryType type,
        SuperNumber amount,
        ItemPlacement placement,
        ItemSubPlacement subPlacement = ItemSubPlacement.none,
        Dictionary<string, object>? contextProperties = null,
        bool sendAnalytics = true
    )
    {
        if (type == InventoryType.ExtraRockets)
        {
            GrantExtraMissiles((int)amount);
            return;
        }
        if (IsKnownFromElsewhere(type))
            return;

        var before = Get(type);
        var sum = (before + amount).Settled();
        var after = sum > 0 ? sum : default;
        if (sendAnalytics)
            Report(type, amount, before, after, placement, subPlacement, contextProperties);
        Store(type, after);
        Save();
        try
        {
            signalHub.Get<InventoryChangedSignal>().Dispatch(type, before, after);
            signalHub.Get<InventoryChangedExtendedSignal>().Dispatch(type, before, after, placement);
        }
        catch (Exception exception)
        {
            // If a listener fails, the player must still get the rest of what was paid for.
            Log.Exception(exception, $"A listener to {type}");
        }
    }

    /// <summary>Overwrites a balance without any check, and does not report the change to analytics.</summary>
    public void Set(InventoryType type, SuperNumber amount)
    {
        var before = Get(type);
        Store(type, amount);
        Save(tellCloud: false);
        signalHub.Get<InventoryChangedSignal>().Dispatch(type, before, amount);
    }

    public int GetSignUpReward() => Wallet.SignUpReward;

    public void SetSignUpReward(int amount)
    {
        Wallet.SignUpReward = amount;
        Wallet.LastUpdateTime = TrustedTime.Timestamp;
        Save(tellCloud: false);
        signalHub.Get<InventoryChangedSignal>().Dispatch(InventoryType.None, default, default);
    }

    public void SaveToServer() => dataServerManager.serverInventorySuperData.CopyFromRecord();

    internal static ItemSubPlacement GetSubPlacementForItem(IItem? item) =>
        item is null ? ItemSubPlacement.none : ItemTags.SubPlacement(item.ItemType, item.GetId());

    /// <summary>The analytics tags for buying a tier of an item, or for unlocking it if <paramref name="item"/> is null.</summary>
    public static ItemSubPlacement GetSubPlacementForItem(IItem? item, AItemConfig? itemConfig, out ItemPlacement placement)
    {
        var (kind, id) = itemConfig.GetKindAndId();
        placement = ItemTags.Placement(kind, isOwned: item is not null);
        return ItemTags.SubPlacement(kind, id);
    }

    public static ItemSubPlacement GetSubPlacementForItemSkin(string skinId, out ItemPlacement placement)
    {
        placement = ItemPlacement.weapon_skin;
        return ItemTags.OfSkin(skinId);
    }

    /// <summary>
    /// What is gained and paid within the scope counts only once for an account, even if two of its devices do the same thing before they
    /// have synchronised.
    /// </summary>
    /// <param name="deed">Names what is done, in the same way on every device. With an empty name, the deed counts each time.</param>
    /// <param name="time">1 when the account does this for the first time, 2 for the second time, and so on.</param>
    public OnceScope Once(FormattableString deed, int time = 1)
    {
        var outer = currentDeed;
        currentDeed = NameOf(deed, time);
        return new(this, outer);
    }

    /// <summary>
    /// Like <see cref="Once"/>, but for a gift that is named after a date. The gift is paid even if another device has already taken it,
    /// because the devices' clocks may differ.
    /// </summary>
    public OnceScope OnceForDate(FormattableString deed)
    {
        int time = 1;
        while (IsDoneElsewhere(NameOf(deed, time)))
            time++;
        return Once(deed, time);
    }

    static string? NameOf(FormattableString deed, int time)
    {
        var name = FormattableString.Invariant(deed);
        return name.Length == 0 ? null
            : time > 1 ? $"{name} {time}"
            : name;
    }

    /// <summary>Whether another device has already made this change to the balance. Always false while a power level is bought.</summary>
    bool IsKnownFromElsewhere(InventoryType type) =>
        currentDeed?.Contains(WalletShare.From, StringComparison.Ordinal) == false
        && WalletShare.Counts(type)
        && IsDoneElsewhere(currentDeed);

    bool IsDoneElsewhere(string? name) => Wallet.Others.Values.Any(share => share.Deeds.Exists(deed => deed.TransactionID == name));

    /// <summary>Setting a balance to the value that it already has doesn't count as a change.</summary>
    void Store(InventoryType type, SuperNumber after)
    {
        var before = Wallet.Get(type);
        if (before.Equals(after))
            return;
        Wallet.Set(type, after);
        if (!WalletShare.Counts(type))
            return;
        Wallet.Changes++;
        // The map's energy grows even on an idle device. Such a change must not make that device's wallet look like the newest.
        if (type != InventoryType.MapEnergy)
            Wallet.LastUpdateTime = TrustedTime.Timestamp;
        if (currentDeed is not null)
            Wallet.Note(currentDeed, type, after - before);
    }

    void Save(bool tellCloud = true) => playerDataManager.Save<InventorySuperData>(tellCloud);

    /// <summary>Extra missiles are lent for some days, and a second grant replaces the first.</summary>
    void GrantExtraMissiles(int count)
    {
        var expiry = timeManager.DateTime.AddDays(remoteConfigsManager.MapEventRewardConfig.ExtraMissilesRewardDurationDays);
        statManager.SetStat(StatType.ExtraMissiles, count);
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
        if (
            ItemTags.CurrencyOf(type) is not { } currency
            || (type == InventoryType.Coin && gameStateManager.ActiveState == GameState.Playing)
        )
            return;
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

    public readonly struct OnceScope(InventoryManager wallet, string? outer) : IDisposable
    {
        public void Dispose() => wallet.currentDeed = outer;
    }
}
