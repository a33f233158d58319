/*
 * Checks where the game says a currency can be found, and that each place can be reached from the
 * popup that lists them. The manager works out the sources from the reward tables and from what is
 * running. The popup draws them together with the shards collected so far. The tests either
 * question the manager directly or open the popup for an item or a currency and read the screen.
 * Wallet changes are made while the popup is open, to see it follow them.
 */
using Tumbrix.Game.Tests.Wallet;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Offers.Sources;
using Tumbrix.Meta.Rewards;
using Tumbrix.Meta.Rewards.Screens;
using Tumbrix.Meta.Store;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;
using static Tumbrix.Meta.Rewards.RewardSource;

namespace Tumbrix.Game.Tests.Rewards;

public sealed class RewardSourceTests : RewardTest
{
    [Theory]
    [InlineData(InventoryType.Coin, GameLevel, true)]
    [InlineData(InventoryType.Coin, RewardSource.Quests, true)]
    [InlineData(InventoryType.Coin, BossChest, false)]
    [InlineData(InventoryType.ShardUltimateLaser, BossChest, true)]
    [InlineData(InventoryType.ShardAbilityTurret, IdleReward, true)]
    [InlineData(InventoryType.ShardWeaponSaw, LeagueChest, true)]
    [InlineData(InventoryType.ShardWeaponSaw, IdleReward, false)]
    [InlineData(InventoryType.ShardWeaponDefault, DailyChest, false)]
    [InlineData(InventoryType.ShardSpectral, TradeEvent, true)]
    [InlineData(InventoryType.KeyChestGold, RewardSource.Subscription, true)]
    [InlineData(InventoryType.Diamond, Endless1, true)]
    public void A_currency_is_listed_where_the_shipped_tables_hold_it(InventoryType type, RewardSource source, bool isListed)
    {
        Begin();

        Assert.Equal(isListed, Game.Get<RewardSourceManager>().GetRewardSources(type).Contains(source));
    }

    [Theory]
    [InlineData(GameLevel, 50, "TutorialPointerPopup")]
    [InlineData(DailyChest, 50, "TutorialPointerPopup")]
    [InlineData(IdleReward, 50, "IdleRewardPopup")]
    [InlineData(RewardSource.Quests, 50, "QuestsPopup")]
    [InlineData(RewardSource.Quests, 18, "Unlocks at level 19")]
    [InlineData(RewardSource.Subscription, 50, "SubscriptionPopup")]
    [InlineData(ShopChest, 50, "Gold Chest")]
    [InlineData(TournamentChest, 50, "TournamentIntro")]
    [InlineData(LeagueChest, 50, "LeagueMenuTabPopup")]
    public void A_source_leads_there_from_the_items_tab_or_says_why_not(RewardSource source, int level, string seen)
    {
        Game.With<StoreShardsConfig>(config => config.Enabled = false);
        Begin(level);
        Game.Give(1, InventoryType.Cup);
        // The popup is opened the way a player reaches it, so that the source has to lead away
        // from the items tab with the popup still open.
        Tap("ItemsTab", "Weapon3", "GetShards");
        Driver.Expect("RewardSourcesPopupNew");

        Game.Get<RewardSourceManager>().TryShowRewardSourceInUI(source);

        Driver.Until(seen, seconds: 2);
    }

    [Theory]
    [InlineData(0, 4, "4/10")]
    [InlineData(0, 12, "12/10")]
    [InlineData(1, 4, "4/25")]
    public void An_item_shows_its_shards_towards_the_next_tier(int tier, int shards, string progress)
    {
        Begin();
        // Tier 0 uses the entry of the weapon as it stands at the start. A higher tier has to be
        // owned first.
        var saw = tier > 0 ? Own("Weapon3", tier) : Entry("Weapon3");
        Game.Give(shards, InventoryType.ShardWeaponSaw);

        Ui.Open<RewardSourcesPopupNew>(new RewardSourcesPopupPropertiesNew(saw.Kind, saw.Id, saw.Item, saw.Config)).Forget();

        Driver.Expect(progress);
        Driver.Expect("Saw Shards");
        Driver.Expect("SourceShopChest");
        Assert.False(Driver.Sees("CoinsInfo"));
    }

    [Fact]
    public void Shards_that_a_source_gives_count_before_the_player_comes_back_from_it()
    {
        Begin();
        var saw = Entry("Weapon3");
        Ui.Open<RewardSourcesPopupNew>(new RewardSourcesPopupPropertiesNew(saw.Kind, saw.Id, saw.Item, saw.Config)).Forget();
        Driver.Expect("0/10");

        // The popup stays open while the shards arrive, so the new count shows that it follows the
        // wallet without being opened again.
        Game.Give(4, InventoryType.ShardWeaponSaw);

        Driver.Expect("4/10");
    }

    [Fact]
    public void An_offer_is_a_source_while_it_runs()
    {
        Game.Chooser.IsOffered = true;
        Begin(level: 3);
        // The offer starts only some seconds after the game. Until its panel is there, the popup
        // would have no such source to list.
        Driver.Until("StarterPackTimedOfferSidePanel", seconds: 5);

        Ui.Open<RewardSourcesPopupNew>(new RewardSourcesPopupPropertiesNew(InventoryType.ShardWeaponDefault)).Forget();
        Driver.Tap("SourceStarterPackTimedOffer/GoButton");
        Driver.Expect("StarterPackTimedOfferPopup");

        Game.With<StarterPackOffersConfig>(config => config.Enabled = false);
        // Thirty days later, with the starter pack switched off, the offer is no longer running
        // and must not be listed as a source.
        Restart(after: TimeSpan.FromDays(30));
        Assert.DoesNotContain(StarterPackTimedOffer, Game.Get<RewardSourceManager>().GetRewardSources(InventoryType.ShardWeaponDefault));
    }

    [Fact]
    public void An_unknown_item_is_logged_and_the_rest_is_drawn()
    {
        Begin();

        // Only the id 77 and the missing item are wrong. The config still belongs to a real
        // weapon, which is why the progress of 0/10 can be drawn.
        Ui.Open<RewardSourcesPopupNew>(new RewardSourcesPopupPropertiesNew(ItemType.Weapon, 77, null, Entry("Weapon3").Config)).Forget();

        Driver.Expect("0/10");
        Driver.Expect("NoSources");
        // Single requires exactly one logged error, and it must name the kind and the id of the
        // item.
        Assert.Contains("Weapon 77", Assert.Single(Game.TakeErrors()), StringComparison.Ordinal);
    }
}
