/*
 * Runs the menu side of a simulated player's day by calling the game's managers directly instead
 * of tapping through screens. BeginDay collects what waits at the start of a day, and AfterLevel
 * settles what a level has brought. AfterLevel gathers income first (league, quests, contests, key
 * chests) and buys tiers last, so that fresh rewards can be spent in the same visit. The player's
 * temper decides which sources are used: NoDailyRewards skips the daily ones, and EveryVideo adds
 * the repeatable claims.
 */
using Tumbrix.Desktop.Autoplay;
using Tumbrix.Meta.Chests;
using Tumbrix.Meta.Chests.Screens;
using Tumbrix.Meta.Idle;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Leagues;
using Tumbrix.Meta.PiggyRace;
using Tumbrix.Meta.Quests;
using Tumbrix.Meta.Store;
using Tumbrix.Meta.Store.Screens;
using Tumbrix.Meta.Tournament;
using Tumbrix.Meta.Trade;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Player.Days;

/// <summary>What the reference player does in the menu, through the calls that the screens make. He pays no money.</summary>
sealed class Errands(Driver driver, Temper temper)
{
    /// <summary>
    /// The pause after calls whose effect may arrive later. AfterLevel waits twice as long before
    /// it buys, because purchases depend on what the earlier steps paid out.
    /// </summary>
    const float ReplySeconds = 0.2f;

    static InventoryManager Wallet => Get<InventoryManager>();
    static ItemsManager Items => Get<ItemsManager>();

    /// <summary>When he opens the game.</summary>
    public void BeginDay()
    {
        driver.Wait(ReplySeconds);
        if (temper == Temper.NoDailyRewards)
            return;
        ProjectContext.Container.Find<IdleRewardManager>()?.ClaimIdleReward();
        TakeShopGifts();
    }

    public void AfterLevel()
    {
        RiseInLeague();
        if (temper != Temper.NoDailyRewards)
        {
            ClaimQuests();
            JoinContests();
        }
        OpenKeyChests();
        Career.ClosePopups();
        driver.Wait(ReplySeconds * 2);
        BuyTiers();
        // A skin that came with a tier leads into the store.
        Get<IUiManager>().Close<StorePanel>();
    }

    static T Get<T>() => ProjectContext.Container.Get<T>();

    /// <summary>
    /// The chest is entered as owed first, and the entry that this returns is settled at once.
    /// </summary>
    static void Open(ChestType chest) => Get<OwedRewards>().Settle(Get<OwedRewards>().OweChest(chest, isSecond: false));

    void TakeShopGifts()
    {
        var offers = Get<DailyShardOffers>();
        var shards = Get<RemoteConfigsManager>().StoreShardsConfig;
        // Outdated offers are refreshed before the free pack is looked at, so that the check below
        // sees the current day's offers.
        if (offers is { IsOpen: true, IsOutdated: true })
            offers.RefreshDailyOffers();
        if (offers.IsOpen && Get<StoreShardsForAdsController>() is { HasFreePack: true } gift)
        {
            gift.TakeFreePack();
            // The shards are credited here, next to TakeFreePack, with the type and count from the
            // remote config.
            Wallet.Add(shards.FreeShardsID, shards.FreeShardsCount.Compute(), ItemPlacement.store_free_shards_pack);
        }
        if (temper != Temper.EveryVideo)
            return;
        // The claim itself is the loop's condition. A refusal ends the loop, and so does a missing
        // manager, because null is not equal to true.
        while (ProjectContext.Container.Find<IdleRewardManager>()?.ClaimQuickReward() == true) { }
        // Rewards of the row are taken one after another. A null result also ends the loop, so a
        // refused claim cannot repeat forever.
        while (
            Get<StoreProgressiveRewardsController>() is { IsUnlocked: true } row
            && row.IsRewardAvailable()
            && row.ClaimNextReward() is not null
        ) { }
    }

    void RiseInLeague()
    {
        var league = Get<LeagueManager>();
        // The last league has nothing above it: with 10 leagues, index 8 can still rise, but index
        // 9 cannot.
        if (
            league is { IsReady: true, IsConfirmingLeagueUp: false }
            && league.CurrentStarsCount >= league.PromotionStars
            && league.CurrentLeagueIndex < league.LeagueTierConfigsAll.Count - 1
        )
        {
            league.SyncServer();
            driver.Wait(ReplySeconds);
            league.ConfirmLeagueUp();
            // The promotion must be over before the chest is checked below, since it can be what
            // makes the chest owed.
            driver.Until(() => !league.IsConfirmingLeagueUp, what: "The promotion");
        }
        // This stands outside the promotion's condition, so a chest still owed from earlier is
        // opened too. It is left alone while a chest popup is already showing.
        if (league.IsChestOwed && !Get<IUiManager>().IsVisible<OpenChestPopupNoHud>())
            Open(ChestType.LeagueChest);
    }

    static void ClaimQuests()
    {
        if (Get<QuestsManager>().Daily is not { IsAvailable: true } daily)
            return;
        // The loop runs over a copy, because claiming may change the list of active quests.
        foreach (var quest in daily.ActiveQuestTrackers.ToList())
            daily.ClaimQuest(quest);
        // Read only after the claims above, as they can be what completes the master quest.
        if (daily.MasterQuestTracker.State == QuestStateType.Claimable)
            Open(ChestType.DailyQuestChest);
    }

    void JoinContests()
    {
        var tournament = Get<TournamentsManager>();
        // The old tournament's reward is claimed before a new tournament is started.
        tournament.ClaimTournamentReward(Vector3.Zero, action: null);
        if (tournament.IsEnoughLevel)
            tournament.StartTournament();
        var race = Get<ServerPiggyRaceManager>();
        race.ClaimEventReward();
        if (race is { IsEnoughLevel: true, State: PiggyRaceEventState.EventRunningWithoutPlayer })
            race.TryJoinEvent(PiggyRaceCategory.LOCAL);
        driver.Wait(ReplySeconds);
    }

    static void OpenKeyChests()
    {
        // The body is empty because TrySpend does the work: it takes one key and opens the chest
        // through the callback, until no key is left.
        while (Wallet.TrySpend(InventoryType.KeyChestSilver, 1, ItemPlacement.shop_chest, () => Open(ChestType.ShopChestSilver))) { }
    }

    /// <summary>First those of what he carries. Spare shards of the first weapon go to the trade once that is at its top.</summary>
    static void BuyTiers()
    {
        var desk = ProjectContext.Container.Make<TierDesk>();
        var entries = Items
            .GetItemsConfigs()
            .Select(item => new ItemEntry(item.Config, Items))
            .OrderByDescending(entry => entry.IsEquipped)
            .ToList();
        // The condition is tested again before each purchase. An item that is not equipped drops
        // out as soon as it is owned, while an equipped one goes on rising until the desk refuses.
        foreach (var entry in entries.Where(entry => entry.IsEquipped || !entry.IsOwned))
            while ((entry.IsEquipped || !entry.IsOwned) && desk.TryBuy(entry)) { }
        var trade = Get<TradeEventManager>();
        // Collected after the purchases, so it holds the shard types that the next offers ask for.
        // Those types are kept back from the trade.
        var wanted = entries.Where(entry => entry.IsEquipped || !entry.IsOwned).Select(entry => desk.OfferFor(entry).Shards?.Type).ToList();
        foreach (var rule in trade.IsActive() ? trade.Rules : [])
            while (!wanted.Contains(rule.From) && trade.TryTrade(rule, trades: 1)) { }
    }
}
