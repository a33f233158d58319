/*
 * Reads and writes balances in the saved InventorySuperData record. Add works out a new balance
 * and hands it to Set, which stores, saves and dispatches the plain signal; Add then dispatches
 * the extended one with the placement. The sign-up reward is a separate number in the same record.
 */
namespace Tumbrix.Gameplay.Items;

/// <summary>The wallet.</summary>
[NotYet("It tells neither analytics nor the cloud, and grants no extra missiles.")]
public sealed class InventoryManager
{
    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    InventorySuperData Wallet => playerDataManager.Get<InventorySuperData>();

    public SuperNumber Get(InventoryType type) => Wallet.Get(type);

    /// <summary>Earns or, with a negative amount, spends. No balance falls below zero.</summary>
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
            return;
        var before = Get(type);
        // Stops at zero: with a balance of 30, an amount of -50 stores 0, and both signals carry
        // 30 and 0.
        var after = SuperNumber.Max(before + amount, default);
        Set(type, after);
        signalHub.Get<InventoryChangedExtendedSignal>().Dispatch(type, before, after, placement);
    }

    /// <summary>
    /// Passes the amount on without the lower limit that Add applies.
    /// </summary>
    public void Set(InventoryType type, SuperNumber amount)
    {
        // Has to be read before the write, because the signal carries the old balance too.
        var before = Get(type);
        Wallet.Set(type, amount);
        playerDataManager.Save<InventorySuperData>();
        signalHub.Get<InventoryChangedSignal>().Dispatch(type, before, amount);
    }

    public int GetSignUpReward() => Wallet.SignUpReward;

    public void SetSignUpReward(int amount)
    {
        Wallet.SignUpReward = amount;
        playerDataManager.Save<InventorySuperData>();
        // No balance has changed here, so the signal carries None and two default amounts.
        signalHub.Get<InventoryChangedSignal>().Dispatch(InventoryType.None, default, default);
    }

    public void SaveToServer() { }

    public static ItemSubPlacement GetSubPlacementForItem(IItem item) => ItemSubPlacement.none;

    public static ItemSubPlacement GetSubPlacementForItem(IItem? item, AItemConfig itemConfig, out ItemPlacement placement)
    {
        placement = ItemPlacement.none;
        return ItemSubPlacement.none;
    }

    public static ItemSubPlacement GetSubPlacementForItemSkin(string skinId, out ItemPlacement placement)
    {
        placement = ItemPlacement.none;
        return ItemSubPlacement.none;
    }
}
