/*
 * Rolls configured reward tables through RewardUtils and pays the results into the wallet through
 * Grant, where every payment made here ends up. Chests that go through Roll are drawn and paid in
 * one call, while the league chest and the idle and quick earnings are first shown and kept in
 * RewardData, so that a later claim pays the same items. IdleEarnings does the arithmetic for the
 * idle part. Init must run first: it fills the widget pools, rolls a fresh league chest and drops
 * an old quick offer.
 */
using Tumbrix.Meta.Leagues;
using Tumbrix.Meta.MapEvent;
using Tumbrix.Meta.Rewards.Screens;
using Tumbrix.Meta.Wallet;
using RewardTable = System.Collections.Generic.IEnumerable<Tumbrix.Foundations.Config.SerializableKeyValuePair<
    string,
    Tumbrix.Meta.Rewards.CurrenciesReward[]
>>;

namespace Tumbrix.Meta.Rewards;

/// <summary>Pays the rewards of chests and idle earnings, and lends out the widgets that show rewards.</summary>
public sealed class RewardManager : IInitializable
{
    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly LeagueManager leagueManager = null!;

    [Inject]
    readonly MapEventManager? mapEventManager;

    readonly RewardWidgetPool<RewardWidget> rewardWidgetPool = new();
    readonly RewardWidgetPool<RewardWidgetBig> rewardBigWidgetPool = new();
    readonly RewardWidgetPool<RewardWidgetSmall> rewardSmallWidgetPool = new();
    /// <summary>
    /// The unrewarded league index for which the saved league chest was rolled. It lives only in
    /// memory, while the chest is kept in RewardData.
    /// </summary>
    int leagueOfChest;

    RewardData Record => playerDataManager.Get<RewardData>();
    /// <summary>
    /// Built at first use, because the injected managers are not yet set when field initializers
    /// run.
    /// </summary>
    IdleEarnings Idle => field ??= new(remoteConfigsManager, playerDataManager);
    RewardTable LeagueChest => remoteConfigsManager.LeagueChestConfig.LeagueChestReward;
    RewardTable ShopChest => remoteConfigsManager.StoreChestConfig.ShopChestRewards;
    RewardTable ShopPremiumChest => remoteConfigsManager.StoreChestConfig.ShopPremiumChestRewards;
    RewardTable ProgressiveChest => remoteConfigsManager.StoreProgressiveRewardsConfig.Reward4;

    public void Init()
    {
        rewardWidgetPool.Fill();
        rewardBigWidgetPool.Fill();
        rewardSmallWidgetPool.Fill();
        // Forced, because leagueOfChest still has its default 0 here and could match the current
        // index by chance, which would keep a chest from an earlier session.
        GetLeagueChestReward(recalculate: true);
        ClearQuickRewardData();
    }

    /// <summary>Adds a whole bundle to the wallet in one write, and returns the bundle.</summary>
    public Currencies<SuperNumber> Grant(
        Currencies<SuperNumber> bundle,
        ItemPlacement placement,
        Dictionary<string, object>? context = null
    )
    {
        using var oneWrite = playerDataManager.SaveTogether();
        // The loop goes over a copy, in case a listener to the wallet changes this bundle.
        foreach (var (type, amount) in bundle.Resources.ToList())
            inventoryManager.Add(type, amount, placement, contextProperties: context);
        return bundle;
    }

    /// <summary>
    /// Draws anew and pays before it returns, as do the other methods that call Roll. The caller
    /// only has to show the bundle; a second call pays a second chest.
    /// </summary>
    public Currencies<SuperNumber> GetAndClaimBossChestReward(ItemPlacement placement) =>
        Roll(remoteConfigsManager.BossChestConfig.BossChestReward, placement);

    public Currencies<SuperNumber> GetAndClaimDailyChestReward(ItemPlacement placement) =>
        Roll(remoteConfigsManager.FreeChestConfig.FreeChestRewards, placement);

    public Currencies<SuperNumber> GetAndClaimSnakeChestReward(ItemPlacement placement) =>
        Roll(remoteConfigsManager.SnakeConfig.ChestReward, placement);

    public Currencies<SuperNumber> GetAndClaimDragonChestReward(ItemPlacement placement) =>
        Roll(remoteConfigsManager.DragonBallConfig.ChestReward, placement);

    public Currencies<SuperNumber> GetAndClaimBlocksChestReward(ItemPlacement placement) =>
        Roll(remoteConfigsManager.FallingBlocksConfig.ChestReward, placement);

    public Currencies<SuperNumber> GetAndClaimDestroyableFloorChestReward(ItemPlacement placement) =>
        Roll(remoteConfigsManager.DestroyableFloorConfig.ChestReward, placement);

    /// <summary>
    /// Pays too, although the name says only Get.
    /// </summary>
    public Currencies<SuperNumber> GetShopChestReward(ItemPlacement placement) => Roll(ShopChest, placement);

    public Currencies<SuperNumber> GetShopPremiumChestReward(ItemPlacement placement) => Roll(ShopPremiumChest, placement);

    public Currencies<SuperNumber> GetTournamentChestReward() => remoteConfigsManager.TournamentsConfig.FirstPlaceRewards.ToSuperNumber();

    public void ClaimTournamentChestReward(ItemPlacement placement) => Grant(GetTournamentChestReward(), placement);

    /// <summary>Returns null if there is no map event or if the player is not in its standings.</summary>
    public Currencies<SuperNumber>? GetAndClaimMapEventChestReward(ItemPlacement placement) =>
        mapEventManager?.PlayerRewards is { } rewards ? Grant(rewards.ToSuperNumber(), placement) : null;

    /// <summary>Returns the chest's rewards and keeps them for later calls, so that the player gets the rewards that were shown.</summary>
    public Currencies<SuperNumber> GetLeagueChestReward(bool recalculate)
    {
        // The kept chest is reused only if it has something in it and belongs to the current
        // unrewarded league. If the index went from 3 to 4 since the roll, the chest is drawn
        // again; so is one whose roll came out empty, at each call.
        if (!recalculate && Record.LeagueChestReward.Resources.Count > 0 && leagueOfChest == leagueManager.UnrewardedLeagueIndex)
            return Record.LeagueChestReward;
        leagueOfChest = leagueManager.UnrewardedLeagueIndex;
        Record.LeagueChestReward = RewardUtils.CalculateRewardByValue(LeagueChest);
        playerDataManager.Save<RewardData>();
        return Record.LeagueChestReward;
    }

    public void CollectLeagueChestReward(ItemPlacement placement)
    {
        // Serves only as a label for the payment, such as league_3 for index 3. The chest is
        // chosen by UnrewardedLeagueIndex instead.
        int league = playerDataManager.Get<ChampionLeagueData>().Leaderboard.LeagueIndex;
        var chest = GetLeagueChestReward(recalculate: false);
        // The old bundle is replaced, not emptied, because the chest's popup may still show it.
        Record.LeagueChestReward = new();
        Grant(chest, placement, new() { ["data_sub_placement"] = FormattableString.Invariant($"league_{league}") });
    }

    /// <summary>
    /// Describes the table that GetShopChestReward rolls, not the one of the daily chest. If the
    /// first currency gives 5 per slot and a roll has 2 to 4 slots, the result is (10, 20).
    /// </summary>
    internal (int Min, int Max) GetFreeChestMinMaxShardsCount() => RewardUtils.GetMinMaxShardsCount(ShopChest);

    internal RewardChance[] GetFreeChestRewardsChances() => RewardUtils.GetRewardsChances(ShopChest);

    internal (int Min, int Max) GetBigChestMinMaxShardsCount() => RewardUtils.GetMinMaxShardsCount(ShopPremiumChest);

    internal RewardChance[] GetBigChestRewardsChances() => RewardUtils.GetRewardsChances(ShopPremiumChest);

    public (int Min, int Max) GetStoreProgressiveRewardsShardsCount() => RewardUtils.GetMinMaxShardsCount(ProgressiveChest);

    public RewardChance[] GetStoreProgressiveRewardsChances() => RewardUtils.GetRewardsChances(ProgressiveChest);

    public SuperNumber GetCoinsIdleRewardPerMinute() => Idle.CoinsPerMinute();

    public Currencies<SuperNumber> GetIdleRewards(float minutesPassed) => Idle.GetIdleRewards(minutesPassed);

    /// <summary>
    /// The first call draws the items and saves them. Unless that draw was empty, later calls keep
    /// the items and only work out the coins again, until ClearQuickRewardData makes room for a new
    /// draw.
    /// </summary>
    public Currencies<SuperNumber> GetIdleQuickRewards(float minutesPassed) => Idle.GetQuickRewards(minutesPassed);

    /// <summary>
    /// Leaves the saved items and minutes as they are. ClearIdleRewardData has to follow, or the
    /// next claim would pay the same items again.
    /// </summary>
    public void ClaimIdleReward(float minutesPassed) => Grant(GetIdleRewards(minutesPassed), ItemPlacement.idle_earnings);

    /// <summary>Grants the rewards that were offered last, or new ones if there are none.</summary>
    public void ClaimIdleQuickReward(float minutesPassed) =>
        Grant(
            Record.QuickSavedReward.Resources.Count > 0 ? Record.QuickSavedReward : GetIdleQuickRewards(minutesPassed),
            ItemPlacement.quick_earnings
        );

    public void ClearIdleRewardData()
    {
        // UnusedIdleOtherSavedMinutes is left alone, so minutes too few for a roll count towards
        // the next period. With 240 minutes per roll, 300 minutes give one roll and leave 60;
        // after the reset, another 180 are enough for the next.
        Record.IdleOtherSavedMinutes = 0;
        Record.IdleSavedReward = new();
        playerDataManager.Save<RewardData>();
    }

    public void ClearQuickRewardData()
    {
        Record.QuickSavedReward = new();
        playerDataManager.Save<RewardData>();
    }

    /// <summary>
    /// Lent from a pool that Init fills; ReturnRewardWidgets takes it back.
    /// </summary>
    internal RewardWidget GetRewardWidget(Transform parent) => rewardWidgetPool.Take(parent);

    internal RewardWidgetBig GetRewardBigWidget(Transform parent) => rewardBigWidgetPool.Take(parent);

    public RewardWidgetSmall GetRewardSmallWidget(Transform parent) => rewardSmallWidgetPool.Take(parent);

    internal void ReturnRewardWidgets(IEnumerable<RewardWidget> widgets) => rewardWidgetPool.Return(widgets);

    internal void ReturnRewardBigWidgets(IEnumerable<RewardWidgetBig> widgets) => rewardBigWidgetPool.Return(widgets);

    public void ReturnRewardSmallWidgets(IEnumerable<RewardWidgetSmall> widgets) => rewardSmallWidgetPool.Return(widgets);

    Currencies<SuperNumber> Roll(RewardTable table, ItemPlacement placement) => Grant(RewardUtils.CalculateRewardByValue(table), placement);
}
