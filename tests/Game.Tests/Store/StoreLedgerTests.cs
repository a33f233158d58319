/*
 * Follows a payment through the wallet, the save on disk and a crash. A row of Ways holds a path
 * of taps, whose last one pays, together with the currency, the price, the placement to be
 * reported and the kind of goods. The test walks up to the last tap, saves, notes the state, pays,
 * and then restarts as after a crash to compare what survived. Count turns every kind of goods
 * into a number so that one test can serve all rows. The other tests cover a wallet that holds too
 * little, from the start or only when the popup is confirmed.
 */
using Tumbrix.Game.Tests.Wallet;
using Tumbrix.Meta.Skins;
using Tumbrix.Meta.Upgrades;
using Tumbrix.Meta.Wallet;
using static Tumbrix.Meta.Wallet.InventoryType;

namespace Tumbrix.Game.Tests.Store;

/// <summary>Tests that the store takes each price only once, and saves the payment together with the goods.</summary>
public sealed class StoreLedgerTests : StoreTest
{
    /// <summary>
    /// Covers any price in the table, so no purchase in it fails for want of coins or diamonds.
    /// </summary>
    const int Plenty = 500_000;
    const int Power = 40;

    // The prices are those of the shipped configurations. A price of 0 stands for the cost of the power levels that were bought.
    // csharpier-ignore
    public static TheoryData<string, InventoryType, int, string, string> Ways => new()
    {
        { "ShopTab SmallCoins/Buy Confirm", Diamond, 300, "store_small_coins_pack", "coins" },
        { "ShopTab BigCoins/Buy Confirm", Diamond, 12_000, "store_big_coins_pack", "coins" },
        { "ShopTab MediumShards/Buy Confirm", Diamond, 300, "store_medium_shards_pack", "shards" },
        { "ShopTab StoreChestButtonBig", Diamond, 750, "shop_chest", "chest" },
        { "ShopTab StoreChestButtonBig", KeyChestGold, 1, "shop_chest", "chest" },
        { "ShopTab StoreChestButtonFree", KeyChestSilver, 1, "shop_chest", "chest" },
        { "ItemsTab GetChest", Vuvarur, 1, "shop_chest", "chest" },
        { "ShopTab FreeDiamondsButton/Button", Vuvarur, 1, "free_diamonds", "diamonds" },
        { "ShopTab StoreProgressiveRewardsPanel/RewardButton", Vuvarur, 1, "progressive_rv", "coins" },
        { "ItemsTab Weapon3 Unlock", ShardWeaponSaw, 10, "unlock", "saw" },
        { "ItemsTab Weapon0 ItemUpgradeBigButton", ShardWeaponDefault, 25, "weapon_upgrade", "tier" },
        { "ItemsTab Weapon0 SkinsTab weapon_view_circus Purchase", Diamond, 600, "weapon_skin", "skin" },
        { "ItemsTab Weapon0 LevelUpgradeTab ItemLevelUpgradeButton", Coin, 0, "upgrade", "power" },
        { "ItemsTab Weapon0 LevelUpgradeTab ItemLevelUpgradeButton Upgrade10", Coin, 0, "upgrade", "power" },
        { "ItemsTab Weapon0 LevelUpgradeTab ItemLevelUpgradeButton Upgrade100", Coin, 0, "upgrade", "power" },
    };

    int PowerLevel => Upgrades.GetUpgradeLevel(UpgradeType.WeaponDefaultPower);

    [Theory]
    [MemberData(nameof(Ways))]
    public void The_price_is_taken_once_and_a_crash_keeps_the_goods(
        string taps,
        InventoryType currency,
        int price,
        string placement,
        string goods
    )
    {
        Begin();
        Own("Weapon0", tier: 1, Power);
        Array.ForEach([Coin, Diamond], type => Game.Give(Plenty, type));
        // Comes on top of the plenty for coins and diamonds, and is the exact price for shards,
        // keys and tickets.
        Game.Give(price, currency);
        string[] path = taps.Split(' ');
        Tap(path[..^1]);
        // Puts the starting state on disk, so that the balance found there during the payment can
        // be told from an unsaved one.
        Game.Get<PlayerDataManager>().HardSaveAllData();
        long held = Game.Balance(currency);
        long goodsBefore = Count(goods);
        int powerBefore = PowerLevel;
        var written = Game.WrittenWhilePaying(currency, () => Purse.OnDisk(currency));
        // Drops what was reported on the way, so that the first transaction found below belongs to
        // the payment.
        events.Clear();

        Tap(path[^1]);

        // Power is priced by the levels gained, so the cost can be worked out only after the tap.
        // Ten levels from 40 cost the sum for levels 40 to 49, hence the minus 1.
        long cost = price > 0 ? price : (long)Upgrades.GetUpgradeCost(UpgradeType.WeaponDefaultPower, powerBefore, PowerLevel - 1);
        // One entry means that the price was taken once. Its value is still the old balance, so at
        // that moment the payment had not been saved without the goods.
        Assert.Equal([held], written);
        // A payment that reports no transaction passes, while one with another placement fails.
        Assert.Equal(placement, Reported("item_transaction", "placement").FirstOrDefault(placement));
        Assert.Equal(held - cost, Game.Balance(currency));
        Restart(crash: true);
        Assert.Equal(held - cost, Game.Balance(currency));
        // Some goods may be handed out only after the restart, so the count is given time to rise.
        Driver.Until(() => Count(goods) > goodsBefore, seconds: 5, $"More {goods}");
    }

    [Theory]
    [InlineData("ShopTab SmallCoins/Buy", "NOT_ENOUGH_DIAMONDS")]
    [InlineData("ShopTab SmallShards/Buy", "NOT_ENOUGH_DIAMONDS")]
    [InlineData("ShopTab StoreChestButtonBig", "NOT_ENOUGH_DIAMONDS")]
    [InlineData("ItemsTab Weapon0 ItemUpgradeBigButton", "ShopInGamePopup")]
    [InlineData("ItemsTab Weapon0 SkinsTab weapon_view_circus Purchase", "ShopInGamePopup")]
    public void Too_few_diamonds_take_nothing_and_lead_to_more(string taps, string answer)
    {
        Begin();
        // One short of the 100 diamonds for the second tier. The 25 shards given next are enough,
        // so diamonds are all that is missing.
        Game.Give(99, Diamond);
        Game.Give(25, ShardWeaponDefault);
        var before = Game.Wallet();

        Tap(taps.Split(' '));

        // The answer is either the name of a popup or the key of a translated message.
        Driver.Expect(answer == "ShopInGamePopup" ? answer : Localization.GetTranslation(answer));
        Driver.Wait(1);
        Assert.Empty(Game.ChangesSince(before));
        // The section with the diamonds must have been scrolled into the middle of the screen, not
        // merely exist.
        Assert.InRange(Camera.Main!.ToScreen(Driver.Expect("DiamondsShopSection").Box.WorldCenter).Y, 600, 1500);
    }

    [Fact]
    public void Diamonds_that_have_gone_while_the_popup_asked_buy_nothing()
    {
        Begin();
        Game.Give(300, Diamond);
        Tap("ShopTab", "SmallCoins/Buy");

        // Leaves 299 of 300 while the question is open, so the check made when the popup opened no
        // longer holds.
        Game.Give(-1, Diamond);
        Tap("Confirm");
        Assert.Equal(0, Game.Balance());

        // The refusal keeps the popup open, and the same button sells as soon as the price is
        // there again.
        Game.Give(1, Diamond);
        Tap("Confirm");
        Assert.Equal(0, Game.Balance(Diamond));
        Driver.Gone("StoreCoinsConfirmationPopup");
    }

    /// <summary>
    /// Only a rise matters to the caller. A chest is counted by the shards it brings, a skin as 0
    /// or 1, and any other word stands for the power level.
    /// </summary>
    long Count(string goods) =>
        goods switch
        {
            "coins" => Game.Balance(),
            "diamonds" => Game.Balance(Diamond),
            "shards" or "chest" => Game.Shards(),
            "saw" => Entry("Weapon3").Stars,
            "tier" => Entry("Weapon0").Stars,
            "skin" => Game.Get<ItemSkinsHelper>().IsSkinUnlocked("weapon_view_circus") ? 1 : 0,
            _ => PowerLevel,
        };
}
