/*
 * Takes purchases through the test checkout, or reports them straight to the purchase manager, and
 * checks that each is granted exactly as often as it should be. Most tests note the balance, buy,
 * then crash or restart the game and compare balance, purchase record and callback answers.
 * Crashes, failing writes, late approvals and throwing callbacks are staged between payment and
 * grant. The tests share one game and one list of answers, and a test that needs other settings
 * disposes of that game and builds its own.
 */
using System.IO;
using Tumbrix.Game.Tests.Wallet;
using Tumbrix.Meta.Advertising;
using Tumbrix.Meta.Purchases;
using Tumbrix.Meta.Store;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Game.Tests.Purchases;

public sealed class PurchaseTests : IDisposable
{
    const string Small = ProductIds.SuperPackDiamondsId;
    const string Gold = ProductIds.GoldPackDiamondsId;

    /// <summary>
    /// Holds one entry per callback, in order, so comparing the whole list also proves that no
    /// callback came twice.
    /// </summary>
    readonly List<bool> answers = [];
    /// <summary>
    /// Not read-only, because tests that need other settings put a new game here; Dispose then ends
    /// whichever game is current.
    /// </summary>
    TestGame game = new();

    PurchaseManager Purchases => game.Get<PurchaseManager>();
    DiamondPacksManager Packs => game.Get<DiamondPacksManager>();
    long Diamonds => game.Balance(InventoryType.Diamond);
    bool IsBlocked => game.Get<IUiManager>().IsVisible<LoadingPopup>();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(Small, "Confirm", InventoryType.Diamond, 500)]
    [InlineData(Small, "Cancel", InventoryType.Diamond, 0)]
    [InlineData("com.tessharov.tumbrix.ticketpack2", "Confirm", InventoryType.Vuvarur, 30)]
    public void A_purchase_is_answered_once_and_survives_a_crash(string product, string choice, InventoryType type, int amount)
    {
        var before = game.Start().Balance(type);
        Buy(product, choice);
        Assert.False(IsBlocked);
        game.Restart(crash: true);

        // The checks follow the crash, so they see only what had been stored by then. An amount of
        // zero stands for a cancelled purchase: one answer of false, and Math.Sign gives zero
        // charged products.
        Assert.Equal([amount > 0], answers);
        Assert.Equal(before + amount, game.Balance(type));
        Assert.Equal(Math.Sign(amount), game.Record<PurchaseData>().ChargedProducts.Count);
        Assert.Equal(amount, game.Record<InventorySuperData>().Paid.Sum(paid => (int)paid.Amount));
    }

    [Fact]
    public void A_crash_in_the_middle_of_the_grant_leaves_nothing_behind_and_the_next_start_grants_it()
    {
        // With no save cooldown, a half-finished grant would get its chance to reach the files.
        // The second setting adds another effect to the purchase, which must arrive together with
        // the diamonds.
        game.With<GameCoreConfig>(c => c.SaveDataCooldown = 0).With<AdsConfig>(c => c.EnableNoAdsAfterAnyPurchase = true).Start();
        var before = Diamonds;
        string[] files = [$"{game.Folder}/store.json", $"{game.Folder}/preferences.json", $"{game.Folder}/backend.json"];
        string[] atTheCrash = [];
        // The callback copies the files as they are in the middle of the purchase. The purchase
        // then runs to its end, and the copies are put back to stage a crash at that earlier
        // moment.
        Purchases.Purchase(Small, (_, _) => atTheCrash = [.. files.Select(File.ReadAllText)]);
        game.Driver.Tap("TestCheckout/Confirm");
        game.Driver.Wait(1);
        foreach (var (file, text) in files.Zip(atTheCrash))
            File.WriteAllText(file, text);
        // The first restart has to make up for the missing grant, and the second shows that it is
        // not made again.
        game.Restart(crash: true).Restart(crash: true);

        // Had the callback not run, no file would have been put back and the other checks would
        // prove nothing.
        Assert.NotEmpty(atTheCrash);
        Assert.Equal(before + 500, Diamonds);
        Assert.Single(game.Record<PurchaseData>().ChargedProducts);
        Assert.True(TamsekKelto.IsIAPPremium());
    }

    [Theory]
    [InlineData(true, "preferences.json")]
    [InlineData(false, "preferences.json")]
    [InlineData(true, "preferences.json", "backend.json")]
    [InlineData(true, "store.json")]
    [InlineData(false, "store.json")]
    [InlineData(true, "preferences.json", "store.json", "backend.json")]
    [InlineData(false, "preferences.json", "store.json", "backend.json")]
    public void Two_purchases_arrive_once_each_whichever_writes_fail_after_paying(bool crashesFirst, params string[] files)
    {
        var before = game.Start().Balance(InventoryType.Diamond);
        List<DirectoryInfo> obstacles = [];
        foreach (var product in new[] { Small, Gold })
        {
            // A directory named like the ".new" file stands in the way of writing it. The store's
            // own one must go before the next purchase, or the second receipt could not be
            // written. In the first round the list is empty and nothing is deleted.
            obstacles.Find(obstacle => obstacle.Name == "store.json.new")?.Delete();
            // The callback runs after the store has written its receipt, and before anything else is written.
            Purchases.Purchase(product, (_, _) =>
                obstacles = [.. files.Select(file => Directory.CreateDirectory($"{game.Folder}/{file}.new"))]
            );
            game.Driver.Tap("TestCheckout/Confirm");
            game.Driver.Wait(1);
        }
        Assert.NotEmpty(obstacles);
        // Both packs, 500 and 7000, are in the running game's balance although writes were
        // blocked.
        Assert.Equal(before + 7500, Diamonds);

        // With a crash first, the grants must come back from whatever was written while the
        // obstacles stood. Without it, the running game has six seconds after their removal to
        // write what is missing.
        if (crashesFirst)
            game.Restart(crash: true);
        obstacles.ForEach(obstacle => obstacle.Delete());
        game.Driver.Wait(6);
        game.Restart(crash: true).Restart(crash: true);

        Assert.Equal(before + 7500, Diamonds);
        // An unfinished entry would mean that the store still has a purchase to deliver.
        Assert.Empty(TamsekKelto.Session.Platform.Storefront.Unfinished);
    }

    [Fact]
    public void A_counter_that_throws_at_the_grant_does_not_have_it_granted_again()
    {
        var before = game.Start().Balance(InventoryType.Diamond);
        // The listener fails after the balance has changed, in the middle of the grant. The buyer
        // must still be answered with true, and the restart must not add another 500.
        game.Signal<InventoryChangedSignal>().AddListener((_, _, _) => throw new InvalidOperationException());
        Buy(Small);
        Assert.NotEmpty(game.TakeErrors());

        game.Restart(crash: true);

        Assert.Equal([true], answers);
        Assert.Equal(before + 500, Diamonds);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_deferred_purchase_frees_the_store_and_is_granted_when_it_is_approved(bool restarts)
    {
        // The settings are given when a game is created, so the one from the field initializer is
        // replaced.
        game.Dispose();
        game = new TestGame { Settings = new() { PurchaseApprovalSeconds = 20 } }.Start();
        var before = Diamonds;
        Buy(Small);
        game.Driver.Expect(Localization.GetTranslation("PURCHASE_DEFERRED"));
        Assert.False(IsBlocked);
        // A second purchase goes through while the first still waits for approval.
        Buy(Gold);
        if (restarts)
            game.Restart(crash: true);
        Assert.Equal(before, Diamonds);

        // This passes the 20 seconds of approval time for both purchases.
        game.Driver.Wait(22);

        // Both callbacks were answered with false when the purchases were deferred. The later
        // approval adds the diamonds but calls neither again.
        Assert.Equal([false, false], answers);
        Assert.Equal(before + 7500, Diamonds);
    }

    [Theory]
    [InlineData("t1", 500)]
    [InlineData("", 1000)]
    public void A_transaction_reported_twice_is_granted_once_unless_it_has_no_id(string transaction, int granted)
    {
        var before = game.Start().Balance(InventoryType.Diamond);
        Assert.True(Purchases.OnPurchaseComplete(Delivery(Small, transaction)));
        // The repeated delivery is also answered with true, even where it adds nothing to the
        // balance.
        Assert.True(Purchases.OnPurchaseComplete(Delivery(Small, transaction)));
        Assert.Equal(before + granted, Diamonds);
    }

    [Theory]
    [InlineData("no.such.product", false)]
    [InlineData(ProductIds.UnderpoweredOfferId, true)]
    [InlineData(ProductIds.SubscriptionWeekProductId, true)]
    public void What_the_game_cannot_identify_stays_with_the_store(string product, bool isTaken)
    {
        game.Start();
        // The return value, the error list and the charge record must agree: an unknown product
        // gives false, an error and no charge.
        Assert.Equal(isTaken, Purchases.OnPurchaseComplete(Delivery(product, "t1")));
        Assert.Equal(isTaken, game.TakeErrors().Count == 0);
        Assert.Equal(isTaken, game.Record<PurchaseData>().ChargedProducts.Count == 1);
    }

    [Fact]
    public void Neither_a_second_request_nor_news_of_another_product_ends_the_running_purchase()
    {
        var before = game.Start().Balance(InventoryType.Diamond);
        // Buy would confirm the checkout at once, but here the purchase has to stay open while
        // other news arrives.
        Purchases.Purchase(Gold, (isBought, _) => answers.Add(isBought));
        bool? second = null;
        Purchases.Purchase(Small, (isBought, _) => second = isBought);
        Purchases.OnPurchaseComplete(Delivery(Small, "late"));
        Purchases.OnPurchaseFailure(TamsekPurchaseFailureReason.UserCancelled, Delivery(Small, ""), "");
        // The second request was refused straight away, the first has no answer yet and the
        // loading popup is still up.
        Assert.Equal((false, 0, true), (second, answers.Count, IsBlocked));

        game.Driver.Tap("TestCheckout/Confirm");
        game.Driver.Wait(1);
        Assert.Equal([true], answers);
        // The late delivery of the small pack was granted on the side, so 500 and 7000 add up.
        Assert.Equal(before + 7500, Diamonds);
    }

    [Theory]
    [InlineData(false, Small)]
    [InlineData(true, "no.such.product")]
    public void What_cannot_be_bought_is_refused_and_blocks_nothing(bool isOpen, string product)
    {
        game.Dispose();
        game = new TestGame { Settings = new() { Store = isOpen } }.Start();
        Purchases.Purchase(product, (isBought, _) => answers.Add(isBought));
        game.Driver.Wait(1);

        Assert.Equal([false], answers);
        Assert.False(IsBlocked);
    }

    [Fact]
    public void A_caller_that_throws_loses_nothing_and_the_next_purchase_works()
    {
        game.Start();
        // The product must be granted although its callback throws, and the exception is expected
        // as a single error.
        Purchases.Purchase(ProductIds.ExtraCannonId, (_, _) => throw new InvalidOperationException());
        game.Driver.Tap("TestCheckout/Confirm");
        game.Driver.Wait(1);
        Assert.Single(game.TakeErrors());
        Buy("com.tessharov.iap.noads");
        game.Restart(crash: true);
        // Restoring after the restart must not charge anything anew, so the record keeps its two
        // products.
        TamsekKelto.RestorePurchases((_, _) => { });
        game.Driver.Step(3);

        Assert.True(game.Record<PurchaseData>().ExtraCannonEveryLevel);
        Assert.True(game.Record<SettingsData>().Get(SettingsType.ExtraCannonOnLevelStart));
        Assert.False(Purchases.CanBuyNoAds);
        Assert.Equal(2, game.Record<PurchaseData>().ChargedProducts.Count);
    }

    [Fact]
    public void A_packs_bonus_is_used_once_until_a_later_reset_date()
    {
        // The config callback captures this variable, so the value set further down applies from
        // the restart that follows it.
        var resetYear = 2000;
        game.With<DiamondsPacksConfig>(c =>
            {
                c.IsPurchaseBonusActive = true;
                c.PurchaseBonusResetDateYear = resetYear;
            })
            .Start();
        var before = Diamonds;
        Buy(Small);
        Buy(Small);
        // The first purchase is doubled to 1000 and the second gives the plain 500.
        Assert.Equal(before + 1500, Diamonds);
        game.Restart();
        // The used bonus stays used after a restart, while the gold pack, not bought yet, still
        // shows twice its 7000.
        Assert.Equal((500, 14000), (Packs.GetRewardAmount(Small), Packs.GetRewardAmount(Gold)));

        // Whatever today's date is, 800 days lead beyond the end of next year, so the new reset
        // date has passed.
        resetYear = Clock.Utc.Year + 1;
        game.Restart(after: TimeSpan.FromDays(800));
        Assert.Equal(1000, Packs.GetRewardAmount(Small));
    }

    [Theory]
    [InlineData(499, false, Small)]
    [InlineData(500, false, Gold)]
    [InlineData(500, true, ProductIds.SlightPackDiamondsId)]
    [InlineData(999_999, false, ProductIds.UltimatePackDiamondsId)]
    public void The_smallest_pack_with_more_than_is_needed_is_offered(int needed, bool sellsSlightPack, string expected)
    {
        game.With<DiamondsPacksConfig>(c => c.IsSlightPackEnabled = sellsSlightPack).Start();
        // The pack must hold more than is needed: 500 diamonds suffice for 499 but not for 500,
        // where the slight pack follows if it is on sale and the gold pack if not.
        Assert.Equal(expected, Packs.GetSuitableDiamondPack(needed).ProductId);
    }

    [Fact]
    public void The_store_sells_every_product_that_the_game_names()
    {
        game.Start();
        // Reads the public fields by reflection, so a newly added id is checked without touching
        // this test. Fields that hold a list are flattened, and a single id is wrapped in a list
        // of one.
        var ids = typeof(ProductIds)
            .GetFields()
            .Select(field => field.GetValue(null))
            .SelectMany(value => value as IEnumerable<string> ?? [(string)value!]);
        Assert.All(ids, id => Assert.NotEqual("", TamsekKelto.GetLocalizedProductPrice(id)));
    }

    /// <summary>
    /// Builds the report of a finished purchase without a checkout. Type and price are the same for
    /// every product.
    /// </summary>
    static ProductReceivedInfo Delivery(string product, string transaction) =>
        new(product, PurchaseProductType.Consumable, transaction, new(1, "USD", "$1"));

    /// <summary>
    /// Buys through the checkout and leaves a second for the answer, which lands in the shared
    /// list.
    /// </summary>
    void Buy(string product, string choice = "Confirm")
    {
        Purchases.Purchase(product, (isBought, _) => answers.Add(isBought));
        game.Driver.Tap($"TestCheckout/{choice}");
        game.Driver.Wait(1);
    }
}
