/*
 * Tests the trade hub, where shards of one kind are exchanged for others at a fixed rate. The
 * first test checks the rounding of a typed amount on TradeAmount alone. The others begin at level
 * 6, equip a tier 5 cannon to unlock the hub, and then look at the side button, the popups, the
 * balances or the calendar that opens and closes it.
 */
using Tumbrix.Autoplay;
using Tumbrix.Game.Tests.Leagues;
using Tumbrix.Game.Tests.Wallet;
using Tumbrix.Gameplay.Abilities.Barriers;
using Tumbrix.Meta.Trade;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Game.Tests.Trade;

public sealed class TradeTests : EventTest
{
    const InventoryType Shard = InventoryType.ShardWeaponSaw;

    TradeEventManager Trade => Game.Get<TradeEventManager>();

    /// <summary>
    /// At ten shards a trade, 57 shards allow at most 5. Halves go to the even number: 15 is 1.5
    /// trades and becomes 2, 25 is 2.5 and also becomes 2, 35 is 3.5 and becomes 4. Amounts out of
    /// range are clamped to 0 or 5, and text that is no number gives 5.
    /// </summary>
    [Theory]
    [InlineData("15", 2)]
    [InlineData("25", 2)]
    [InlineData("35", 4)]
    [InlineData("9999999999", 5)]
    [InlineData("-20", 0)]
    [InlineData("x", 5)]
    public void A_typed_amount_becomes_the_nearest_trades_that_57_shards_allow(string typed, int trades)
    {
        var amount = new TradeAmount(new() { QuantityFrom = 10, QuantityTo = 1 }, 57);
        amount.Enter(typed);
        Assert.Equal(trades, amount.Trades);
    }

    [Fact]
    public void It_opens_with_the_fifth_tier_and_pays_only_for_shards_that_are_still_there()
    {
        Game.With<TradeEventConfig>(config => config.TradeRules = [.. config.TradeRules, new() { From = Shard, QuantityTo = 1 }]);
        Begin(level: 6);
        Game.Give(57, Shard);
        // Shards alone do not unlock the hub; the tier 5 item is still lacking.
        Assert.False(Trade.TryOpenPopup());

        Armoury.Equip("cannon", tier: 5);
        Driver.Tap("TradeEventSideButton");
        Driver.Tap($"Trade{Shard}");
        Driver.Expect("57/50");
        // Takes shards away behind the open popup, which still offers 50 while only 37 are left.
        // The first redeem must therefore pay nothing. The second trades 30 of them for 3 and
        // leaves 7.
        Game.Give(-20, Shard);
        Driver.Tap("TradeEventSectionPopup/RedeemButton");
        Assert.Equal(0, Game.Balance(InventoryType.ShardSpectral));

        Driver.Tap("TradeEventSectionPopup/RedeemButton");
        // The crash shows that the trade was saved at once and not only on an orderly exit.
        Restart(crash: true);
        Assert.Equal(7, Game.Balance(Shard));
        Assert.Equal(3, Game.Balance(InventoryType.ShardSpectral));
        Assert.Equal(1, Count("shard_convert"));
        Assert.Equal(1, Count("trade_hub_unlock"));
    }

    [Fact]
    public void An_item_whose_next_star_costs_no_shards_leaves_the_trades_open()
    {
        // Removes the shards from the price at index 1, so the next upgrade of the barrier gives
        // no shard cost to go by.
        Game.With<BarrierConfig>(config => config.UpgradePrices[1].Resources.Remove(InventoryType.ShardAbilityBarrier));
        Begin(level: 6);
        Armoury.Equip("barrier");
        Armoury.Equip("cannon", tier: 5);
        Driver.Tap("TradeEventSideButton");

        Driver.Expect($"Trade{InventoryType.ShardAbilityBarrier}");
    }

    [Fact]
    public void A_dated_trade_closes_under_its_screen_and_comes_back_a_week_after_its_start()
    {
        Game.With<TradeEventConfig>(config => config.Permanent = false);
        // The trade is open for 119 hours from this Wednesday on.
        Begin(level: 6, on: new(2027, 1, 6, 0, 0, 0, DateTimeKind.Utc));
        Armoury.Equip("cannon", tier: 5);
        Driver.Tap("TradeEventSideButton");
        Driver.Expect("TradeEventPopup");

        Sleep(TimeSpan.FromHours(119));
        Driver.Gone("TradeEventPopup");
        Driver.Gone("TradeEventSideButton");
        // 119 and 49 hours make the 168 of a full week since the start.
        Sleep(TimeSpan.FromHours(7 * 24 - 119));
        Driver.Expect("TradeEventSideButton");
    }

    /// <summary>
    /// Month 13 does not exist, and a period of 0 days would never advance to a next date.
    /// </summary>
    [Theory]
    [InlineData(13, 7)]
    [InlineData(4, 0)]
    public void A_calendar_that_makes_no_sense_keeps_it_closed_and_is_logged_once(int month, int period)
    {
        Begin(level: 6);
        Armoury.Equip("cannon", tier: 5);
        // Changed while the game is running, so the three seconds below meet the bad dates again
        // and again, yet only one error may be logged.
        Trade.Config.Permanent = false;
        Trade.Config.EventStartMonth = month;
        Trade.Config.EventPeriodDays = period;
        Driver.Wait(3);

        Assert.False(Trade.IsActive());
        Assert.Single(Game.TakeErrors());
    }
}
