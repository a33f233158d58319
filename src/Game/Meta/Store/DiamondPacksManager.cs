/*
 * Works out how many diamonds a pack yields and adds them to the inventory, multiplied by a config
 * factor while the pack's bonus lasts. Init builds the set of packs with a bonus from the purchase
 * history and has it rebuilt on the reload signal and after a merge; PurchasePack takes a pack out
 * of the set as it credits it. Amounts, factor and switch are read from the remote config at each
 * call, so the set is the one piece of state held here. Before Init the set is empty and packs
 * report their plain amounts.
 */
using Tumbrix.Meta.Purchases;
using Tumbrix.Meta.Wallet;
using static Tumbrix.Meta.Purchases.ProductIds;

namespace Tumbrix.Meta.Store;

/// <summary>
/// Knows what the diamond packs hold and credits them. If bonuses are on, each pack has a bonus until it is bought. A reset date brings the
/// bonuses back.
/// </summary>
public sealed class DiamondPacksManager : IInitializable
{
    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly TimeManager timeManager = null!;

    [Inject]
    readonly DataServerManager dataServerManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    HashSet<string> packsWithBonus = [];

    DiamondsPacksConfig Config => remoteConfigsManager.DiamondsPacksConfig;

    public void Init()
    {
        signalHub.Get<OnReloadSignal>().AddListener(Refresh);
        dataServerManager.OnMergeCompleted += Refresh;
        Refresh();
    }

    public bool IsBonusActive(string packId) => Config.IsPurchaseBonusActive && packsWithBonus.Contains(packId);

    /// <summary>
    /// An amount of 500 with a factor of 2 gives 1000. MathF.Round sends halves to the even number,
    /// and CreateSaturating caps a product too large for an int instead of overflowing. An unknown
    /// id gives 0.
    /// </summary>
    internal int GetRewardAmount(string packId, bool ignoreBonus = false) =>
        !ignoreBonus && IsBonusActive(packId)
            ? int.CreateSaturating(MathF.Round(Describe(packId).Amount * Config.PurchaseBonusFactor))
            : Describe(packId).Amount;

    internal ItemSubPlacement GetSubPlacement(string packId) => Describe(packId).SubPlacement;

    /// <summary>The smallest pack on sale that holds more than is needed, else the largest.</summary>
    public (string ProductId, int Amount, int AmountWithBonus) GetSuitableDiamondPack(int diamondsNeeded)
    {
        // The first match wins, so the result is the smallest only if DiamondPackIds runs from
        // small to large. Active bonuses count: for 600 needed, a pack of 500 with factor 2 is
        // enough.
        var packId = DiamondPackIds
            .Where(id => id != SlightPackDiamondsId || Config.IsSlightPackEnabled)
            .FirstOrDefault(id => GetRewardAmount(id) > diamondsNeeded, UltimatePackDiamondsId);
        return (packId, GetRewardAmount(packId, ignoreBonus: true), GetRewardAmount(packId));
    }

    /// <summary>Credits a pack that has been paid for.</summary>
    internal void PurchasePack(string packId, ItemPlacement placement)
    {
        // Read the amount before the id leaves the set, or the buyer would be credited without the
        // bonus.
        SuperNumber amount = GetRewardAmount(packId);
        packsWithBonus.Remove(packId);
        inventoryManager.Add(InventoryType.Diamond, amount, placement, GetSubPlacement(packId));
    }

    void Refresh()
    {
        if (!Config.IsPurchaseBonusActive)
            return;
        // The later date wins: if the bonus was first seen on day 20 and the reset is on day 10, a
        // purchase on day 15 doesn't use up the bonus.
        var lastReset = new[] { FirstSeen(), Config.PurchaseBonusResetDate() }.Max();
        var boughtSince = playerDataManager.Get<PurchaseData>().ChargedProducts.Where(purchase => purchase.ReadTime() >= lastReset);
        packsWithBonus = [.. DiamondPackIds.Except(boughtSince.Select(purchase => purchase.ProductId))];
    }

    /// <summary>When the game first ran with the bonus switched on, in whole seconds like the times of purchases.</summary>
    DateTime FirstSeen()
    {
        var data = playerDataManager.Get<StorePurchaseBonusData>();
        if (data.FirstBonusSeenTimestamp <= 0)
        {
            data.FirstBonusSeenTimestamp = (timeManager.DateTime - DateTime.UnixEpoch).TotalSeconds;
            playerDataManager.Save<StorePurchaseBonusData>();
        }
        // The fraction is dropped so that a purchase in that same second still counts: one read as
        // 100 would otherwise fall before a first sight at 100.7.
        return DateTime.UnixEpoch.AddSeconds(Math.Floor(data.FirstBonusSeenTimestamp));
    }

    (int Amount, ItemSubPlacement SubPlacement) Describe(string packId) =>
        packId switch
        {
            SuperPackDiamondsId => (Config.SuperPackAmount, ItemSubPlacement.diamonds_tier1),
            SlightPackDiamondsId => (Config.SlightPackAmount, ItemSubPlacement.diamonds_tier6),
            GoldPackDiamondsId => (Config.GoldPackAmount, ItemSubPlacement.diamonds_tier10),
            MegaPackDiamondsId => (Config.MegaPackAmount, ItemSubPlacement.diamonds_tier20),
            LargePackDiamondsId => (Config.LargePackAmount, ItemSubPlacement.diamonds_tier49),
            UltimatePackDiamondsId => (Config.UltimatePackAmount, ItemSubPlacement.diamonds_tier100),
            _ => (0, ItemSubPlacement.none),
        };
}
