/*
 * Buys offers through the local store and compares the change in the wallet with the goods that
 * were shown. A test starts an offer itself, with StartOffer, BuyStep or BuyPowerPack, or takes
 * the starter pack that comes at level 3, and then answers the checkout with Pay or PayAndWait.
 * Store.Unfinished holds receipts that the game has not settled yet and Store.Deferred those that
 * wait for approval. ApprovalSeconds must be set before the first Reach, since the store copies it
 * when it is created.
 */
using Tumbrix.Game.Tests.Wallet;
using Tumbrix.Meta.Offers;
using Tumbrix.Meta.Offers.Endless;
using Tumbrix.Meta.Offers.Sources;
using Tumbrix.Meta.Offers.Underpowered;
using Tumbrix.Meta.Purchases;
using Tumbrix.Meta.Skins;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Game.Tests.Offers;

/// <summary>Each payment for an offer delivers its goods exactly once, even if the purchase is interrupted or reported twice.</summary>
public sealed class OfferLedgerTests : OfferTest
{
    const int Level = 60;
    const string Skin = "weapon_view_circus";

    /// <summary>
    /// What the onFinish callbacks reported, in the order of their calls. A purchase that gets no
    /// answer leaves no entry.
    /// </summary>
    readonly List<bool> answers = [];

    /// <summary>
    /// The triggers are emptied so that these sources start nothing by themselves and the tests
    /// decide which offer runs. The starter pack keeps its trigger.
    /// </summary>
    public OfferLedgerTests() =>
        Game.With<SkinTimedOffersConfig>(c => c.Enabled = true)
            .With<SkinTimedOffersConfig>(c => c.Offers = [new(1, "Circus", Skin)])
            .With<SkinTimedOffersConfig>(c => c.Triggers = [])
            .With<PredefinedTimedOffersConfig>(c => c.Triggers = [])
            .With<ShardsTimedOffersConfig>(c => c.Triggers = []);

    /// <summary>
    /// What goes wrong between the order and the delivery. Suffer plays it out.
    /// </summary>
    public enum Trouble
    {
        None,
        RunsOutDuringCheckout,
        KilledAfterReceipt,
        ReportedTwice,
        RefusedThenDelivered,
    }

    EndlessIap1Manager Ladder => Game.Get<EndlessIap1Manager>();

    [Theory]
    [InlineData(Trouble.None)]
    [InlineData(Trouble.RunsOutDuringCheckout)]
    [InlineData(Trouble.KilledAfterReceipt)]
    [InlineData(Trouble.ReportedTwice)]
    [InlineData(Trouble.RefusedThenDelivered)]
    public void Each_product_pays_what_was_shown_exactly_once(Trouble trouble)
    {
        Reach(Level);
        List<string> sold = [];
        // Orders yields functions, not finished orders, so the wallet can be recorded before an
        // order begins.
        foreach (var order in Orders())
        {
            var before = Game.Wallet();
            var (product, goods) = order();
            Suffer(trouble, product);

            var gained = Game.ChangesSince(before);
            // Comparing the keys first catches goods that were given but not shown, which the loop
            // over the shown goods would miss.
            Assert.Equal(goods.Keys.Order(), gained.Keys.Order());
            // Large balances are kept as a mantissa and an exponent, so small differences are
            // tolerated.
            Assert.All(goods, entry => Assert.Equal(entry.Value, gained[entry.Key], tolerance: 1));
            Assert.Empty(Store.Unfinished);
            sold.Add(product);
        }
        // Together with the next line this proves that the list of orders covers every product id
        // of these offers and repeats none.
        Assert.Distinct(sold);
        Assert.Empty(ProductIds.TimedOfferIds.Concat(ProductIds.EndlessTierIds).Append(ProductIds.UnderpoweredOfferId).Except(sold));
        // Fails when a new TimedOfferType has no order in Orders, and names it, so that the list
        // grows with the enum.
        var unsold = Enum.GetValues<TimedOfferType>().Except(Game.Record<TimedOffersQueueData>().Items.Select(offer => offer.Type));
        Assert.True(!unsold.Any(), $"Buy these in {nameof(Orders)} too: {string.Join(", ", unsold)}.");
        Assert.True(TamsekKelto.IsIAPPremium());
        Assert.True(Game.Get<ItemSkinsHelper>().IsSkinUnlocked(Skin));
    }

    [Fact]
    public void The_offer_that_waits_for_a_product_gets_it_whatever_else_that_is_sold_for()
    {
        const string Tickets = "com.tessharov.tumbrix.ticketpack2";
        // The skin is sold under the product id of a ticket pack, so one id now stands for two
        // kinds of goods.
        Game.With<SkinTimedOffersConfig>(c => c.Offers = [new(1, "Circus", Skin, Tickets)]);
        Reach(Level);
        StartOffer(TimedOfferType.Skin, 1);
        PayAndWait();
        Assert.True(Game.Get<ItemSkinsHelper>().IsSkinUnlocked(Skin));
        // Still 5 tickets: the payment went to the waiting offer and not to the ticket pack. The
        // direct purchase afterwards adds the pack's 30.
        Assert.Equal(5, Game.Balance(InventoryType.Vuvarur));

        Game.Get<PurchaseManager>().Purchase(Tickets);
        PayAndWait();
        Assert.Equal(5 + 30, Game.Balance(InventoryType.Vuvarur));
    }

    [Fact]
    public void A_store_that_never_answers_gives_nothing_and_the_offer_can_be_bought_after_a_restart()
    {
        Reach(3);
        Queue.PurchaseOffer(TimedOfferType.StarterPack, 0, answers.Add);
        // Refused at once, because the first purchase is still pending. That first call is never
        // answered, so this refusal is the first entry in answers.
        Queue.PurchaseOffer(TimedOfferType.StarterPack, 0, answers.Add);
        Assert.True(Game.Record<TimedOffersQueueData>().Items[0].IsPendingPurchase);
        // The restart lifts the block: the next purchase is accepted although the record was saved
        // as pending.
        Reach(3);
        Assert.Equal(0, Game.Balance(InventoryType.ShardWeaponDefault));

        Queue.PurchaseOffer(TimedOfferType.StarterPack, 0, answers.Add);
        PayAndWait();
        Queue.PurchaseOffer(TimedOfferType.StarterPack, 0, answers.Add);
        // False for the second tap, true for the paid purchase, and false for the try after it, as
        // the pack is sold by then.
        Assert.Equal([false, true, false], answers);
        Assert.Equal(25, Game.Balance(InventoryType.ShardWeaponDefault));
    }

    [Fact]
    public void A_pack_that_waits_for_approval_is_not_sold_again_and_arrives_after_its_end()
    {
        // 72 hours, longer than the two days that the starter pack runs.
        ApprovalSeconds = 3 * TimeSpan.SecondsPerDay;
        Reach(3);
        Queue.PurchaseOffer(TimedOfferType.StarterPack, 0, answers.Add);
        PayAndWait();
        Queue.PurchaseOffer(TimedOfferType.StarterPack, 0, answers.Add);
        Driver.Step(3);
        Assert.Equal([false, false], answers);

        // After 60 hours the offer is over but the approval is not. The 13 hours below make 73 and
        // pass the 72, so the goods arrive without a running offer.
        Reach(3, hoursLater: 60);
        Assert.Null(Queue.GetActiveOfferByType(TimedOfferType.StarterPack));
        Reach(3, hoursLater: 13);
        Assert.Equal(25, Game.Balance(InventoryType.ShardWeaponDefault));
    }

    [Fact]
    public void A_pack_that_waits_for_approval_arrives_though_its_offer_and_others_of_its_product_have_come_and_gone()
    {
        ApprovalSeconds = 4 * TimeSpan.SecondsPerDay;
        Reach(Level);
        foreach (var shard in new[] { InventoryType.ShardUltimateBfg, InventoryType.ShardUltimateBfg, InventoryType.ShardWeaponSaw })
        {
            // The second round offers the same pack again and the third one for another item, so
            // the newest offer is not the one that was paid for.
            StartOffer(TimedOfferType.Shards, ShardsTimedOffersSourceManager.GetOfferId(shard, 0));
            // True in the first round alone. Later rounds find the deferred payment and must not
            // answer a checkout.
            if (!Store.Deferred.Any())
                Pay();
            Driver.Step(3);
            Reach(Level, hoursLater: 24);
        }
        // Three rounds of 24 hours and these 25 make 97, one more than the 96 hours of the
        // approval.
        Reach(Level, hoursLater: 25);
        Assert.Equal((25, 0), (Game.Balance(InventoryType.ShardUltimateBfg), Game.Balance(InventoryType.ShardWeaponSaw)));
    }

    /// <summary>
    /// With signsIn the pack is bought as a guest and the player then signs in. Otherwise it is
    /// bought in the account and the player signs out while the approval is pending.
    /// </summary>
    [Theory]
    [InlineData(true, 25)]
    [InlineData(false, 0)]
    public void A_pack_that_waits_for_approval_comes_along_into_another_account_but_not_out_of_one(bool signsIn, int goods)
    {
        ApprovalSeconds = 60;
        Reach(Level);
        var accounts = Game.Get<ServerManager>().NakamaServerManager!.AccountManager;
        // The account was offered the same pack yesterday and is offered it again.
        int pack = ShardsTimedOffersSourceManager.GetOfferId(InventoryType.ShardUltimateBfg, 0);
        // The account ends up with a finished and a running record of the same type and id, so
        // these two alone don't tell which one a payment belongs to.
        Queue.AddNewTimedOffer(TimedOfferType.Shards, pack, Now.AddDays(-1), Now);
        Queue.FinishTimedOffer(TimedOfferType.Shards, pack);
        Queue.AddNewTimedOffer(TimedOfferType.Shards, pack, Now, Now.AddHours(1));
        SignIn();
        if (signsIn)
            Settle(accounts.LogOut());
        StartOffer(TimedOfferType.Shards, pack);
        PayAndWait();

        if (signsIn)
            SignIn();
        else
            Settle(accounts.LogOut());
        Assert.Equal(signsIn, Queue.AnyActiveOfferOfType(TimedOfferType.Shards));
        Driver.Wait(60);
        Assert.Equal(goods, Game.Balance(InventoryType.ShardUltimateBfg));
        // Signed out, the payment finds no offer that it belongs to. That is reported as one error
        // and the goods are held back.
        Assert.Equal(signsIn ? 0 : 1, Game.TakeErrors().Count);

        if (!signsIn)
            SignIn();
        // Back in the account, the restart delivers what was held back. In the other case the
        // balance must stay at 25 and not double.
        Reach(Level);
        Assert.Equal(25, Game.Balance(InventoryType.ShardUltimateBfg));

        void SignIn() => Settle(accounts.LogIn(ELoginType.Google, _ => Task.FromResult(AccountMergeOption.KeepOther)));

        void Settle(Task call)
        {
            // A change of account is finished when its task is done and the game waits on the menu
            // again, so both are awaited.
            Driver.Until(() => call.IsCompleted);
            Game.Until(GameState.Waiting);
        }
    }

    [Fact]
    public void A_receipt_of_another_device_stays_with_the_store_until_the_cloud_tells_what_it_was_for()
    {
        Reach(Level);
        StartOffer(TimedOfferType.Predefined, (int)InventoryType.ShardWeaponSaw);
        var records = Game.Record<TimedOffersQueueData>().Items;
        // The spread copies the list, so clearing the records below does not empty the cloud's
        // copy.
        var cloud = new ServerTimedOffersQueueData { Items = [.. records] };
        records.Clear();
        PayAndWait();
        Assert.Contains("No data for purchase product", Assert.Single(Game.TakeErrors()));
        // A receipt without a matching record must stay unfinished, or the store would not report
        // it again and the goods would be lost.
        Assert.Single(Store.Unfinished);

        // Marks the cloud's record as the one with an open purchase. After the merge, the restart
        // lets the store report the receipt again, and this time it is matched.
        cloud.Items[0].IsPendingPurchase = true;
        Game.Get<DataServerManager>().Get<ServerTimedOffersQueueData>().MergeWith(cloud, isMergeAccounts: false);
        Reach(Level);
        Assert.Equal(10, Game.Balance(InventoryType.ShardWeaponSaw));
        Assert.Empty(Store.Unfinished);
    }

    /// <summary>
    /// The same type may occur more than once in a list of goods, and ToDictionary throws on
    /// duplicate keys, so the amounts are added up first.
    /// </summary>
    static Dictionary<InventoryType, double> Summed(IEnumerable<(InventoryType Type, SuperNumber Amount)> goods) =>
        goods.GroupBy(entry => entry.Type).ToDictionary(same => same.Key, same => same.Sum(entry => (double)entry.Amount));

    static Dictionary<InventoryType, double> Summed(Currencies<SuperNumber> goods) =>
        Summed(goods.Resources.Select(entry => (entry.Key, entry.Value)));

    /// <summary>Each function orders a product, and returns the product's id and its goods.</summary>
    IEnumerable<Func<(string, Dictionary<InventoryType, double>)>> Orders()
    {
        yield return () => StartOffer(TimedOfferType.StarterPack, 0);
        yield return () => StartOffer(TimedOfferType.Daily, 0);
        yield return () => StartOffer(TimedOfferType.Predefined, (int)InventoryType.ShardWeaponSaw);
        // Two items with four tiers give eight orders. The loop variables are new in each round,
        // so each function keeps its own shard and tier.
        foreach (var shard in new[] { InventoryType.ShardUltimateBfg, InventoryType.ShardSpectral })
        foreach (int tier in Enumerable.Range(0, 4))
            yield return () => StartOffer(TimedOfferType.Shards, ShardsTimedOffersSourceManager.GetOfferId(shard, tier));
        foreach (string product in ProductIds.EndlessTierIds)
            yield return () => BuyStep(product);
        yield return BuyPowerPack;
        yield return () => StartOffer(TimedOfferType.Skin, 1);
    }

    (string, Dictionary<InventoryType, double>) StartOffer(TimedOfferType type, int id)
    {
        // An offer that still runs is ended first; otherwise the lookup below could return it
        // instead of the new one.
        if (Queue.GetActiveOfferByType(type) is { } running)
            Queue.FinishTimedOffer(type, running.Id);
        Queue.AddNewTimedOffer(type, id, Now, Now.AddHours(1));
        var offer = Queue.GetActiveOfferByType(type)!;
        Queue.PurchaseOffer(type, id, answers.Add);
        return (offer.ProductId, Summed(offer.Rewards));
    }

    (string, Dictionary<InventoryType, double>) BuyStep(string product)
    {
        // Puts the ladder on the step that sells this product, since the goods shown are those of
        // the current slot.
        Ladder.Data.RewardIndex = Array.FindIndex(Ladder.Config.Slots, slot => slot.IapId == product);
        Game.Get<PurchaseManager>().Purchase(product);
        return (product, Summed(Ladder.Rewards.GoodsOf(Ladder.CurrentSlot!)));
    }

    (string, Dictionary<InventoryType, double>) BuyPowerPack()
    {
        var offers = Game.Get<UnderpoweredOffersManager>();
        offers.PurchaseOffer(ProductIds.UnderpoweredOfferId, answers.Add);
        return (ProductIds.UnderpoweredOfferId, Summed(offers.GetRewards()));
    }

    void Suffer(Trouble trouble, string product)
    {
        var purchases = Game.Get<PurchaseManager>();
        // A week passes while the checkout is open, far beyond the hour that StartOffer gives an
        // offer. Being whole, the week ends on the same weekday, which the ladder needs.
        if (trouble == Trouble.RunsOutDuringCheckout)
            Sleep(hours: 7 * 24);
        // The refusal is reported before the payment goes through, so the game has already given
        // the purchase up when the receipt comes.
        if (trouble == Trouble.RefusedThenDelivered)
            purchases.OnPurchaseFailure(TamsekPurchaseFailureReason.Unknown, new(product, default, "", Store.PriceOf(product)!), "");
        Pay();
        // Taken before any further frame runs, because the game finishes the receipt as soon as it
        // has delivered. Single also fails if the payment left no receipt or a second one.
        var receipt = Store.Unfinished.Single();
        // The crash comes between payment and delivery, so the goods must come from the unfinished
        // receipt after the restart.
        if (trouble == Trouble.KilledAfterReceipt)
            Game.Restart(crash: true).Driver.Until(() => Queue.IsReady);
        Driver.Step(3);
        // The first report has been settled by now, so the same receipt must give nothing more.
        if (trouble == Trouble.ReportedTwice)
            purchases.OnPurchaseComplete(receipt);
    }
}
