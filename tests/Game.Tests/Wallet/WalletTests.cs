/*
 * Checks how the wallet changes balances and whom it tells: the signals, analytics, the cloud
 * container and the disk. The constructor starts a game whose analytics go to a list, and two
 * listeners write the signals into another list, so a test can compare whole sequences of text in
 * order. Adding, setting and spending are told apart by what turns up in these lists. The
 * remaining tests cover rounding, listeners that change the wallet themselves, and the look of
 * each currency.
 */
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Game.Tests.Wallet;

public sealed class WalletTests : GameTest
{
    readonly Transactions reported = new();
    readonly List<string> signals = [];
    readonly InventoryManager wallet;

    public WalletTests()
    {
        // The sink has to be in place before Start, since the platform is changed while the game
        // is being set up.
        Game.ChangePlatform = platform => platform with { Analytics = reported };
        Game.Start();
        wallet = Game.Get<InventoryManager>();
        Game.Signal<InventoryChangedSignal>().AddListener((type, before, after) => signals.Add($"{type} {(int)before} {(int)after}"));
        Game.Signal<InventoryChangedExtendedSignal>().AddListener((type, _, _, placement) => signals.Add($"{type} {placement}"));
    }

    [Fact]
    public void Overspending_leaves_zero_and_tells_listeners_analytics_and_the_cloud()
    {
        Game.Give(30);
        Assert.Equal(30, (int)Game.Get<DataServerManager>().serverInventorySuperData.Currencies[InventoryType.Coin]);
        // The balance stops at 0, yet analytics gets the 50 that were asked for, not the 30 that
        // were there.
        Game.Give(-50);

        Assert.Equal(["Coin 0 30", "Coin game", "Coin 30 0", "Coin game"], signals);
        Assert.Equal(["In 30 Coin soft_currency", "Out 50 Coin soft_currency"], reported);
    }

    [Fact]
    public void Set_stores_anything_and_only_signals()
    {
        // Unlike Add, Set lets the balance go below zero and raises just the first of the two
        // signals.
        wallet.Set(InventoryType.Diamond, -5);

        Assert.Equal(["Diamond 0 -5"], signals);
        Assert.Empty(reported);
        Assert.DoesNotContain(InventoryType.Diamond, Game.Get<DataServerManager>().serverInventorySuperData.Currencies.Keys);
    }

    [Theory]
    [InlineData(30, 5, true)]
    [InlineData(31, 5, false)]
    [InlineData(30, 6, false)]
    [InlineData(-1, 5, false)]
    public void A_price_is_taken_whole_with_its_grant_and_outlasts_a_crash_or_nothing_happens(int coins, int diamonds, bool isPaid)
    {
        Game.Give(30);
        Game.Give(5, InventoryType.Diamond);
        // The save fixes what a refused purchase must come back to after the crash: 30 coins, 5
        // diamonds and no life.
        Game.Get<PlayerDataManager>().HardSaveAllData();
        Currencies<SuperNumber> price = new() { Resources = { [InventoryType.Coin] = coins, [InventoryType.Diamond] = diamonds } };

        // No save follows in the test, so a paid price and its grant outlast the crash only if
        // TrySpend has stored them itself.
        Assert.Equal(isPaid, wallet.TrySpend(price, ItemPlacement.game, () => Game.Give(1, InventoryType.ExtraLife)));

        Game.Restart(crash: true);
        long[] held = [Game.Balance(), Game.Balance(InventoryType.Diamond), Game.Balance(InventoryType.ExtraLife)];
        Assert.Equal(isPaid ? [0, 0, 1] : [30, 5, 0], held);
    }

    [Fact]
    public void What_is_earned_in_play_reaches_the_cloud_container_when_play_stops()
    {
        Game.Play().Give(7, InventoryType.Diamond);
        Enter(GameState.Paused);

        Assert.Equal(7, (int)Game.Get<DataServerManager>().serverInventorySuperData.Currencies[InventoryType.Diamond]);
    }

    [Fact]
    public void Coins_of_a_running_level_and_counters_are_not_reported()
    {
        // The running level is what silences the coin: outside it, the overspending test sees
        // coins reported.
        Game.Play();
        foreach (
            var type in (InventoryType[])[InventoryType.Coin, InventoryType.Star, InventoryType.Diamond, InventoryType.ShardUltimateBfg]
        )
            Game.Give(1, type);

        Assert.Equal(["In 1 Diamond hard_currency", "In 1 ShardUltimateBfg consumable"], reported);
    }

    [Fact]
    public void Extra_rockets_are_lent_for_a_week_and_a_second_grant_replaces_the_first()
    {
        Game.Give(3, InventoryType.ExtraRockets);
        // The second grant gives 2 rockets, not 5. They live in the stats with an expiry time in
        // seconds, so the wallet stays at 0 and raises no signal.
        Game.Give(2, InventoryType.ExtraRockets);

        var stats = Game.Get<StatManager>();
        Assert.Equal(2, stats.GetStat(StatType.ExtraMissiles));
        Assert.Equal(7, Math.Round((stats.GetStat(StatType.ExtraMissilesExpireDate) - TrustedTime.Timestamp) / 86400.0, 2));
        Assert.Equal(0, Game.Balance(InventoryType.ExtraRockets));
        Assert.Empty(signals);
    }

    [Fact]
    public void A_balance_gathered_coin_by_coin_is_enough_for_the_same_price()
    {
        for (var coins = 1; coins <= 2500; coins++)
        {
            // Each round nets one coin. A tiny rounding error would make the balance fall just
            // short of the price, so it is checked after each round.
            Game.Give(3);
            Game.Give(-2);
            Assert.True(wallet.Get(InventoryType.Coin) >= coins, $"{coins} coins are too few for a price of {coins}");
        }
    }

    [Fact]
    public void A_listener_that_adds_in_turn_loses_nothing()
    {
        Game.Signal<InventoryChangedSignal>()
            .AddListener(
                (_, _, after) =>
                {
                    // The inner Give signals again with 15, and this condition stops the listener
                    // from calling itself forever. The outer Add must not put its 10 back over the
                    // 15.
                    if (after == 10)
                        Game.Give(5);
                }
            );
        Game.Give(10);

        Assert.Equal(15, Game.Balance());
    }

    [Fact]
    public void Every_currency_has_a_look()
    {
        var looks = Game.Get<InventoryTypeCollection>();

        Assert.All(InventoryManager.AllInventoryTypes, type => Assert.NotNull(Sprite.Find(looks.GetInfo(type)!.RewardSprite)));
        Assert.NotNull(looks.GetInfo(InventoryType.Coin, "any"));
        Assert.Null(looks.GetInfo(InventoryType.ShardWeaponDefault, "any"));
    }

    sealed class Transactions : List<string>, IAnalyticsSink
    {
        /// <summary>
        /// Other events are dropped, so an empty list means no transactions, not that analytics was
        /// silent.
        /// </summary>
        public void Write(AnalyticsEvent sent)
        {
            if (sent is { Name: "item_transaction", Context: var values })
                Add($"{values["transaction_type"]} {values["amount"]} {values["currency"]} {values["item_type"]}");
        }
    }
}
