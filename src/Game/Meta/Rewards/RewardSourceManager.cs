/*
 * Collects, at the start, pairs of a currency and a source that can give it, by reading reward
 * tables and feature switches from the configurations. Init fills the set through Add, so
 * GetRewardSources must come after it. Each query filters the set by currency and adds the timed
 * offers that are active at that moment, since those are not stored. TryShowRewardSourceInUI
 * passes the chosen source on to RewardSourceWays, which recognizes timed offers through the
 * TimedOfferSources map of this class.
 */
using Tumbrix.Meta.Leagues;
using Tumbrix.Meta.Offers;
using Tumbrix.Meta.Trade;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Rewards;

/// <summary>
/// Knows where each currency can be earned, and leads the player there. Most sources are read from the configurations at the start.
/// </summary>
sealed class RewardSourceManager : IInitializable
{
    /// <summary>Skin offers don't count as a source of currencies.</summary>
    public static readonly Dictionary<RewardSource, TimedOfferType> TimedOfferSources = new()
    {
        [RewardSource.PredefinedTimedOffer] = TimedOfferType.Predefined,
        [RewardSource.ShardsTimedOffer] = TimedOfferType.Shards,
        [RewardSource.StarterPackTimedOffer] = TimedOfferType.StarterPack,
        [RewardSource.DailyTimedOffer] = TimedOfferType.Daily,
    };

    [Inject]
    readonly DiContainer diContainer = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly TimedOffersQueueManager timedOffersQueueManager = null!;

    [Inject]
    readonly TradeEventManager? tradeEventManager;

    readonly HashSet<(InventoryType Type, RewardSource Source)> rewardSources = [];

    /// <summary>
    /// Made by the container, because its dependencies are injected fields, and only when a source
    /// is first opened.
    /// </summary>
    RewardSourceWays Ways => field ??= diContainer.Make<RewardSourceWays>();

    public void Init()
    {
        AddChests();
        AddEvents();
        AddOffers();
        var idle = remoteConfigsManager.IdleRewardConfig;
        Add(RewardSource.IdleReward, idle.IsEnabled, TypesOf([.. idle.IdleCoinRewards, .. idle.IdleOtherRewards]));
        Add(RewardSource.GameLevel, isEnabled: true, [InventoryType.Coin]);
        Add(RewardSource.ShopCoins, isEnabled: true, [InventoryType.Coin]);
        Add(RewardSource.Quests, remoteConfigsManager.DailyQuestsConfig.IsEnabled, [InventoryType.Coin]);
    }

    public HashSet<RewardSource> GetRewardSources(InventoryType rewardType)
    {
        // A new set for each call, so the additions and the removal below don't touch the
        // collected pairs.
        HashSet<RewardSource> sources = [.. rewardSources.Where(link => link.Type == rewardType).Select(link => link.Source)];
        foreach (var (source, type) in TimedOfferSources)
            if (timedOffersQueueManager.GetActiveOfferByType(type)?.Rewards.Resources.ContainsKey(rewardType) == true)
                sources.Add(source);
        // For coins, the boss chest is left out, because levels are listed already and lead to the same start button.
        if (rewardType == InventoryType.Coin)
            sources.Remove(RewardSource.BossChest);
        return sources;
    }

    public void TryShowRewardSourceInUI(RewardSource source) => Ways.GoTo(source);

    /// <summary>
    /// Entry conditions are not checked here, so a currency counts even if its entry doesn't apply
    /// at the moment.
    /// </summary>
    static IEnumerable<InventoryType> TypesOf(SerializableKeyValuePair<string, CurrenciesReward[]>[] table) =>
        RewardUtils.GetAllRewardsTypes(table).Select(pick => pick.Key);

    static IEnumerable<InventoryType> TypesOf<T>(params Currencies<T>[] bundles) => bundles.SelectMany(bundle => bundle.Resources.Keys);

    void AddChests()
    {
        var configs = remoteConfigsManager;
        var shop = configs.StoreChestConfig;
        int league = playerDataManager.Get<ChampionLeagueData>().Leaderboard.LeagueIndex;
        // The league chest counts only while there is a higher league to reach. With 10 tiers the
        // last index is 9, so a player at index 8 gets this source and one at 9 doesn't. The index
        // is read once, in Init.
        bool canRise = configs.LeaguesConfig.IsFeatureEnabled && league < configs.LeaguesConfig.Tiers.Length - 1;
        Add(RewardSource.DailyChest, !configs.StoreShardsConfig.Enabled, TypesOf(configs.FreeChestConfig.FreeChestRewards));
        Add(RewardSource.BossChest, isEnabled: true, TypesOf(configs.BossChestConfig.BossChestReward));
        Add(RewardSource.LeagueChest, canRise, TypesOf(configs.LeagueChestConfig.LeagueChestReward));
        Add(RewardSource.ShopChest, isEnabled: true, TypesOf([.. shop.ShopChestRewards, .. shop.ShopPremiumChestRewards]));
    }

    void AddEvents()
    {
        var tournament = remoteConfigsManager.TournamentsConfig;
        Add(RewardSource.TournamentChest, tournament.IsFeatureEnabled, TypesOf(tournament.FirstPlaceRewards));
        var race = remoteConfigsManager.PiggyRaceConfig;
        Add(RewardSource.PiggyRace, race.IsFeatureEnabled, TypesOf(race.OtherRewards));
        // The manager is optional; without it there are no rewards to read, so the source is left
        // out.
        if (tradeEventManager is not null)
            Add(RewardSource.TradeEvent, isEnabled: true, TypesOf(tradeEventManager.Rewards));
        Add(
            RewardSource.MapEvent,
            remoteConfigsManager.MapEventConfig.IsEnabled,
            TypesOf(remoteConfigsManager.MapEventRewardConfig.Rewards)
        );
    }

    void AddOffers()
    {
        var ladder = remoteConfigsManager.EndlessIap1Config;
        // Rewards sit both in the slots and in the chests of the ladder; the set in Add drops
        // currencies found twice.
        var goods = ladder.Slots.SelectMany(slot => slot.Rewards).Concat(ladder.Chests.SelectMany(chest => chest.Rewards));
        Add(RewardSource.Endless1, ladder.IsFeatureEnabled, goods.Select(reward => reward.Type));
        Add(RewardSource.Subscription, isEnabled: true, TypesOf(remoteConfigsManager.SubscriptionConfig.DailyRewards));
    }

    void Add(RewardSource source, bool isEnabled, IEnumerable<InventoryType> types)
    {
        // Only the recording depends on the switch. The callers build their lists of currencies
        // first, so the reward table of a disabled source must not be null either.
        if (isEnabled)
            rewardSources.UnionWith(types.Select(type => (type, source)));
    }
}
