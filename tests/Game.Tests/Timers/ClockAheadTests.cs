/*
 * Checks that daily gifts, offers and event entries can be had again after the clock was wrong or
 * the device slept. The constructor prepares a level 60 player, and the tests then combine three
 * helpers in a fixed order: Refresh brings the quotas up to date, TakeAll uses them up, and
 * Missing names whatever cannot be taken at that moment. Between these calls, Restart moves the
 * clock and starts the game again, while Clock.Sleep lets the same session live on. A new gift
 * needs a step in both TakeAll and Missing, or it goes unchecked.
 */
using Tumbrix.Game.Tests.Rewards;
using Tumbrix.Gameplay.Modes.Bridge;
using Tumbrix.Meta.Chests;
using Tumbrix.Meta.Idle;
using Tumbrix.Meta.MapEvent;
using Tumbrix.Meta.Quests;
using Tumbrix.Meta.Revives;
using Tumbrix.Meta.Revives.Screens;
using Tumbrix.Meta.Store;
using Tumbrix.Meta.Subscription;
using Tumbrix.Meta.Tournament;
using Tumbrix.Meta.Upgrades;

namespace Tumbrix.Game.Tests.Timers;

/// <summary>Gifts and offers that were taken while the clock was ahead must be back a day after the clock was corrected.</summary>
public sealed class ClockAheadTests : RewardTest
{
    public ClockAheadTests()
    {
        Game.With<BridgeDefenceConfig>(config => config.IsDefenceEnabled = false);
        // The limit of 2 is the number that Missing expects for the free upgrades once they are
        // back.
        Game.With<FreeUpgradesConfig>(config => (config.IsCostMode, config.MaxRvCountUntilReset) = (true, 2));
        // Here too the limit of 2 returns in Missing, as the number of revives that must be left.
        Game.With<ProgressiveReviveConfig>(config => (config.LimitRVCount, config.LimitRVAfterLevel) = (2, 1));
        // The only objective is a login, so the tracker at index 0 can be claimed without playing
        // a level.
        Game.With<DailyQuestsConfig>(config => config.Pools = [new() { ObjectiveVariants = [QuestObjectiveType.Login] }]);
        Begin(level: 60);
        // After one hour there are idle earnings.
        Restart(after: TimeSpan.FromHours(1));
    }

    /// <summary>
    /// Looked up at each access instead of being kept in a field, because Restart comes between the
    /// uses.
    /// </summary>
    VideoStock[] Stocks =>
        [
            Game.Get<StoreCoinsForAdsController>(),
            Game.Get<StoreDiamondsForAdsController>(),
            Game.Get<StoreChestForAdsController>(),
            Game.Get<StoreShardsForAdsController>(),
        ];
    DailyShardOffers Shards => Game.Get<DailyShardOffers>();
    StoreProgressiveRewardsController Gifts => Game.Get<StoreProgressiveRewardsController>();
    FreeChestManager FreeChest => Game.Get<FreeChestManager>();
    IdleRewardManager Idle => Game.Get<IdleRewardManager>();
    SubscriptionManager Subscription => Game.Get<SubscriptionManager>();
    MapEnergyManager MapEnergy => Game.Get<MapEnergyManager>();
    MapEventManager Map => Game.Get<MapEventManager>();
    VideoReviveQuota Revives => Game.Get<DiContainer>().Make<VideoReviveQuota>();

    /// <summary>
    /// With 8 days, things are taken at T+8, the game starts again at T, and the check happens at
    /// T+1. Whatever was stamped with the time of taking then lies seven days in the future and
    /// must not lock anything. The 400 days do the same across more than a year.
    /// </summary>
    [Theory]
    [InlineData(8)]
    [InlineData(400)]
    public void All_that_was_taken_under_a_clock_that_was_ahead_is_there_again_by_the_next_day(int days)
    {
        Refresh();
        // Without this check, the last one could pass although something had never been on offer.
        Assert.Equal("", Missing());

        Restart(after: TimeSpan.FromDays(days));
        Refresh();
        TakeAll();
        // Proves that TakeAll took something. One missing thing is enough to satisfy it.
        Assert.NotEqual("", Missing());

        // Two restarts instead of one, so that the game also runs once at the corrected time
        // before the day passes.
        Restart(after: -TimeSpan.FromDays(days));
        Restart(after: TimeSpan.FromDays(1));
        Refresh();
        Assert.Equal("", Missing());
    }

    [Fact]
    public void All_that_was_taken_is_there_again_after_a_week_with_the_lid_closed()
    {
        Refresh();
        TakeAll();

        Clock.Sleep(TimeSpan.FromDays(7));
        Refresh();

        Assert.Equal("", Missing());
    }

    [Fact]
    public void The_last_day_of_the_calendar_does_not_keep_the_game_from_starting()
    {
        // Lands exactly one day before the greatest DateTime. Code that adds more than a day to
        // the current time throws there.
        Restart(after: DateTime.MaxValue.AddDays(-1) - Clock.Utc);

        Assert.Equal(GameState.Waiting, Game.State);
    }

    /// <summary>Brings the gifts and offers up to date, as their screens do when they open.</summary>
    void Refresh()
    {
        Gifts.Init();
        // Only outdated offers are drawn again. An unconditional refresh would hide offers that
        // fail to become outdated after the clock was corrected.
        if (Shards.IsOutdated)
            Shards.RefreshDailyOffers();
        Revives.TryBeginNewDay();
        Idle.RefreshTime();
        MapEnergy.RefreshTime();
        // Written straight into the record, so that the rewards can be claimed without a purchase.
        Game.Record<SubscriptionData>().SubscriptionActive = true;
        // The map's state is read by Missing and joined by TakeAll, so its connection has to stand
        // first.
        Driver.Until(() => Map.HasConnection, seconds: 10);
        Driver.Wait(3);
    }

    void TakeAll()
    {
        while (Gifts.ClaimNextReward() is not null) { }
        foreach (var size in Enum.GetValues<StoreShardsButtonType>())
            Shards.MarkSold(size);
        // Counts the ads down directly, so no video has to be played.
        foreach (var stock in Stocks)
            while (stock.HasAds)
                stock.OnDecreasedAdsAvailableCount();
        Game.Get<StoreShardsForAdsController>().TakeFreePack();
        while (Upgrades.GetFreeUpgradesLeft() > 0)
            Upgrades.FreeUpgrade(UpgradeType.WeaponDefaultPower, usedVuvarur: false);
        while (Revives.Left > 0)
            Revives.CountRevive();
        Idle.TryOpenPopup();
        Assert.True(Idle.ClaimIdleReward());
        while (Idle.QuickRewardEconomy.TryClaim()) { }
        ClosePopups();
        Quests.ClaimQuest(Quests.ActiveQuestTrackers[0]);
        FreeChest.GiftOpened(ChestType.DailyChest);
        Assert.True(Game.Get<TournamentsManager>().StartTournament());
        Map.JoinEvent(isServer: false, onFinish: null);
        Driver.Until(() => Map.IsMapOpened, seconds: 5);
        // Either condition alone allows another claim, so the loop runs until both are false.
        while (MapEnergy.HasFreeClaim || MapEnergy.CanGetQuickRefill)
            MapEnergy.ClaimQuickRefill();
        Assert.True(Subscription.ClaimNewRewards());
    }

    /// <summary>
    /// Returns names instead of a bool, so that a failed assertion tells what is not back. Upgrades
    /// and revives must be back at their full limit of 2. A tournament may be Ready or Over, since
    /// the one that TakeAll joined can have ended meanwhile. The map must end within five days of
    /// the present clock, which rules out an event still dated by the clock that was ahead.
    /// </summary>
    string Missing()
    {
        (string Name, bool IsThere)[] all =
        [
            ("gifts", Gifts.IsRewardAvailable()),
            ("shards", Enum.GetValues<StoreShardsButtonType>().All(Shards.IsAvailable)),
            ("free pack", Game.Get<StoreShardsForAdsController>().HasFreePack),
            .. Stocks.Select(stock => (stock.GetType().Name, stock.HasAds)),
            ("free upgrades", Upgrades.GetFreeUpgradesLeft() == 2),
            ("revives", Revives.Left == 2),
            ("idle earnings", Idle.IdleRewardEconomy.GetIdleMinutes() > 30),
            ("quick earnings", Idle.QuickRewardEconomy.CanClaim()),
            ("quests", Quests.ActiveQuestTrackers[0].State == QuestStateType.Claimable),
            ("free chest", FreeChest.GetChestState() == FreeChestState.ReadyToClaim),
            ("tournament", Game.Get<TournamentsManager>().GetCurrentStateType() is TournamentStateType.Ready or TournamentStateType.Over),
            ("subscription", Subscription.GetSubscriptionPanelStatus() == SubscriptionPanelStatus.Claimable),
            ("map's energy", MapEnergy.CanGetQuickRefill),
            ("map", Map.State != EventState.Inactive && Map.GetEventFinishTime() < Clock.Utc.AddDays(5)),
        ];
        return string.Join(", ", all.Where(thing => !thing.IsThere).Select(thing => thing.Name));
    }
}
