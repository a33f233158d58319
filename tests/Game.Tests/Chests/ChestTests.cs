/*
 * Opens reward chests in a running game and checks that each pays exactly once, whatever
 * interrupts it. Most tests note the balance, show a chest through ShowChest or PlayChestUntil,
 * interrupt or finish it, and compare the balance again. FixChests makes a chest worth exactly
 * Prize, which turns a lost or double payment into a plain difference. Restart(crash: true) stands
 * for a killed app, after which anything still owed has to be paid at the next start. Further
 * tests cover the odds, the free chest's cooldown, the key hint and the 3D scenes behind the
 * popup.
 */
using Tumbrix.Game.Tests.Rewards;
using Tumbrix.Game.Tests.Wallet;
using Tumbrix.Meta.Chests;
using Tumbrix.Meta.Chests.Scenes;
using Tumbrix.Meta.Chests.Screens;
using Tumbrix.Meta.Rewards;
using Tumbrix.Meta.Rewards.Screens;
using Tumbrix.Meta.Store;
using Tumbrix.Meta.Store.Screens;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Game.Tests.Chests;

public sealed class ChestTests : RewardTest
{
    /// <summary>How many frames a boss's chest takes to wait, fly, open and show its rewards.</summary>
    const int FramesOfTheShow = 240;

    /// <summary>
    /// Each row gives the chest, the name under which its rewards are booked, and whether a second
    /// chest is offered after it.
    /// </summary>
    [Theory]
    [InlineData(ChestType.BossChest, "boss_chest", true)]
    [InlineData(ChestType.DailyChest, "free_chest", true)]
    [InlineData(ChestType.DestroyableFloorChest, "destroyable_floor", true)]
    [InlineData(ChestType.TournamentChest, "tournament", false)]
    [InlineData(ChestType.LeagueChest, "league_chest", false)]
    [InlineData(ChestType.ShopChestSilver, "shop_chest", false)]
    [InlineData(ChestType.ShopChestGold, "shop_premium_chest", false)]
    public void A_chest_pays_what_it_shows_with_the_best_last(ChestType type, string placement, bool offersSecond)
    {
        Begin();
        var before = Game.Wallet();
        HashSet<string> placements = [];
        // A set, so several rewards booked under one name leave a single entry, and a stray name
        // shows as a second one.
        Game.Signal<InventoryChangedExtendedSignal>().AddListener((_, _, _, booked) => placements.Add($"{booked}"));

        ShowChest(type);
        TapChestOpen();

        var shown = ChestPopup.Object.Below<PrizeSpread>()!.Widgets;
        Assert.NotEmpty(shown);
        // Both sides are put in the same listed form: what the cards show must equal what the
        // wallet has gained.
        Assert.Equal(Listed(shown.Select(card => (card.CurrentInventoryType, (long)card.CurrentRewardCount))), Since(before));
        // OrderBy is stable, so this holds exactly when the ranks never fall from one card to the
        // next. Cards of equal rank may stand in any order.
        Assert.Equal(shown.OrderBy(card => RewardTexts.Rank(card.CurrentInventoryType)), shown);
        Assert.Equal([placement], placements);
        Assert.Equal(offersSecond, Driver.Sees("AnotherButton"));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Closed_or_hurried_at_any_frame_it_pays_once(bool isHurried)
    {
        FixChests();
        advertiser.HasAdverts = false;
        Begin();
        // Tries frames 0, 3, 6 and so on up to 237 in the same game, so each of the 80 chests
        // starts from the balance that the one before it left.
        for (int frame = 0; frame < FramesOfTheShow; frame += 3)
        {
            long before = Diamonds;
            PlayChestUntil(frame);
            if (isHurried)
            {
                TapChestOpen();
                Driver.Tap("OkButton");
                TapBackground();
            }
            else
                ChestPopup.UI_Close();
            // The popup must be gone before the next round shows another chest.
            Driver.Until(() => !Ui.IsShown<OpenChestPopupNew>(), seconds: 2);

            Assert.Equal(before + Prize, Diamonds);
        }
        // No debt may be left in the record, or the next start would pay it again.
        Assert.Empty(Game.Record<RewardData>().Owed);
    }

    [Fact]
    public void Killed_at_any_moment_of_two_chests_it_has_paid_each_once_by_the_next_start()
    {
        FixChests();
        Begin();
        // Stops the show at frames 0, 23 and so on up to 230, with a restart after each. Whether
        // the payment came before the crash or at the next start, the sum must be the same.
        for (int frame = 0; frame < FramesOfTheShow; frame += 23)
        {
            long before = Diamonds;
            PlayChestUntil(frame);
            Restart(crash: true);
            Assert.Equal(before + Prize, Diamonds);
        }
        for (int frame = 0; frame < 60; frame += 19)
        {
            long before = Diamonds;
            ShowChest(ChestType.BossChest);
            TapChestOpen();
            Driver.Tap("AnotherButton");
            // The crash comes 2, 21, 40 or 59 frames after the second chest is asked for. Both
            // chests are due by then, hence twice the prize.
            Driver.Step(frame + 2);
            Restart(crash: true);
            Assert.Equal(before + 2 * Prize, Diamonds);
        }
    }

    [Fact]
    public void A_chest_of_the_shop_survives_a_crash_in_the_frame_of_its_payment()
    {
        FixChests();
        Begin();
        Game.Give(1, InventoryType.KeyChestGold);
        Ui.GoToShop(ShopSection.Chests);
        Driver.Wait(1);
        // Finds the button by its price, the golden key, and not by its place in the shop.
        Scene.All<StoreChestButtonBase>().Single(button => button.Price!.ContainsKey(InventoryType.KeyChestGold)).Button.Tap();

        // No frames are stepped here between the tap and the crash. The key is spent, so the prize
        // has to arrive at the next start, with a message that explains it.
        Restart(crash: true);

        Assert.Equal(0, Game.Balance(InventoryType.KeyChestGold));
        Assert.Equal(Prize, Diamonds);
        Driver.Expect("Your unopened prize has been added.");
    }

    /// <summary>
    /// A watched video gives the second chest at cost "0", and a ticket gives it at cost "1" when
    /// the video is not watched. With neither there is one chest and no second report, so the cost
    /// is null.
    /// </summary>
    [Theory]
    [InlineData(true, 0, 2, "0")]
    [InlineData(false, 1, 2, "1")]
    [InlineData(false, 0, 1, null)]
    public void One_more_chest_comes_for_a_watched_video_or_a_ticket(bool isWatched, int tickets, int chests, string? cost)
    {
        FixChests();
        advertiser.IsWatched = isWatched;
        Begin();
        Game.Give(tickets, InventoryType.Vuvarur);
        ShowChest(ChestType.DailyChest);
        TapChestOpen();

        Driver.Tap("AnotherButton");
        Driver.Wait(0.2f);
        // The second chest offers neither a skip nor a third chest.
        if (chests > 1)
        {
            Assert.False(Driver.Sees("SkipButton"));
            TapChestOpen();
            Assert.False(Driver.Sees("AnotherButton"));
            Driver.Tap("OkButton");
        }
        Driver.Gone("OpenChestPopupNew");

        Assert.Equal(chests * Prize, Diamonds);
        Assert.Equal(0, Game.Balance(InventoryType.Vuvarur));
        Assert.Equal(cost, Reported("chest_open", "cost").ElementAtOrDefault(1));
        // Stays 1 even with two chests opened: the extra one does not count as another claim of
        // the free chest, whose waiting time depends on earlier claims.
        Assert.Equal(1, Game.Record<FreeChestData>().ClaimedChestCount);
    }

    [Fact]
    public void Rewards_that_the_caller_has_granted_are_only_shown()
    {
        Begin();
        var before = Game.Wallet();

        // Passing the rewards tells the chest that they are already in the wallet. Neither the
        // popup nor the start after the crash may pay them again.
        ShowChest(ChestType.BossChest, SampleRewards.Few());
        TapChestOpen();
        Driver.Expect("1.52K");
        Restart(crash: true);

        Assert.Equal("", Since(before));
    }

    [Fact]
    public void The_leagues_chest_is_the_one_that_was_shown()
    {
        Game.With<LeagueChestConfig>(config =>
            config.LeagueChestReward = [.. RemoteConfigs.GetItemOrDefault<StoreChestConfig>().ShopPremiumChestRewards]
        );
        Begin();
        var before = Game.Wallet();
        // Asks for the reward without a new roll before the chest is opened. The chest must then
        // pay this very reward.
        string promised = Listed(Game.Get<RewardManager>().GetLeagueChestReward(recalculate: false));

        ShowChest(ChestType.LeagueChest);
        TapChestOpen();

        Assert.Equal(promised, Since(before));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Over_many_rolls_a_chest_of_the_shop_keeps_the_odds_that_it_shows(bool isGold)
    {
        const int Rolls = 4000;
        Begin();
        var rewards = Game.Get<RewardManager>();
        var config = Game.Get<RemoteConfigsManager>().StoreChestConfig;
        var odds = isGold ? rewards.GetBigChestRewardsChances() : rewards.GetFreeChestRewardsChances();
        var (least, most) = isGold ? rewards.GetBigChestMinMaxShardsCount() : rewards.GetFreeChestMinMaxShardsCount();

        // Rolls the configured rewards directly, without popups or payments.
        var chests = Enumerable
            .Range(0, Rolls)
            .Select(_ => RewardUtils.CalculateRewardByValue(isGold ? config.ShopPremiumChestRewards : config.ShopChestRewards).Resources)
            .ToList();

        // Counts units, not chests. A type's share is its units divided by this total, so a shown
        // chance of 0.25 passes for shares from 0.23 to 0.27.
        double total = chests.Sum(chest => chest.Values.Sum(amount => (double)amount));
        // Each single chest must also keep to the shown range of units, not only the average.
        Assert.All(chests, chest => Assert.InRange(chest.Values.Sum(amount => (int)amount), least, most));
        Assert.Equal(1, odds.Sum(row => row.Chance), 0.001);
        // With this many rolls, chance alone hardly ever moves a share by two percentage points.
        Assert.All(odds, row =>
            Assert.Equal(row.Chance, chests.Sum(chest => (double)chest.GetValueOrDefault(row.RewardType)) / total, 0.02)
        );
    }

    [Fact]
    public void The_free_chest_waits_longer_each_time_and_never_for_a_wrong_clock()
    {
        FixChests();
        Game.With<StoreShardsConfig>(config => config.Enabled = false);
        Begin();
        // The wait grows with each claim up to a day, and the repeated 1440 shows that it stays
        // there.
        foreach (int minutes in new[] { 5, 60, 240, 1440, 1440 })
        {
            TakeFreeChest();
            Assert.Equal(minutes, Game.Get<FreeChestManager>().Timer.Timer.TotalMinutes, 0.1);
            // One minute before the end the chest must still be closed. After the first claim that
            // is 4 of 5 minutes, and the restart below adds the last one.
            Restart(after: TimeSpan.FromMinutes(minutes - 1));
            Assert.Equal(FreeChestState.Cooldown, Game.Get<FreeChestManager>().GetChestState());
            Restart(after: TimeSpan.FromMinutes(1));
        }
        TakeFreeChest();
        // The clock goes back a year, then one day forward. It still shows a date before the last
        // claim, yet a day's wait has to be enough.
        Restart(after: TimeSpan.FromDays(-365));
        Driver.Wait(1);
        Restart(after: TimeSpan.FromDays(1));
        TakeFreeChest();

        // Five chests in the loop and two around the change of the clock.
        Assert.Equal(7 * Prize, Diamonds);
    }

    [Fact]
    public void The_first_key_leads_to_the_shops_chests_once()
    {
        const string Hint = "Keys open chests!";
        Begin();
        Game.Get<FreeChestManager>().TryShowKeysTutorial();
        Driver.Tap(Hint);
        Driver.Expect("Gold Chest");

        // The hint has been used, so after a restart the same call must show nothing.
        Restart();
        Game.Get<FreeChestManager>().TryShowKeysTutorial();
        Driver.Wait(2);

        Assert.False(Driver.Sees(Hint));
    }

    [Fact]
    public void The_two_scenes_stand_apart_and_the_large_one_is_drawn_only_for_its_popup()
    {
        Begin();
        var scenes = Game.Get<RenderSceneCreator>();
        var camera = scenes.PopupChestScene.RenderCamera!;
        Assert.Equal(100, camera.Transform.Position.X - scenes.FreeButtonChestScene.RenderCamera!.Transform.Position.X);
        // The large scene's camera is off until the popup opens, and goes off again as soon as it
        // closes.
        Assert.False(camera.IsEnabled);

        ShowChest(ChestType.ShopChestGold);
        Assert.True(camera.IsEnabled);
        // Of all the models in the scene, only the one for this chest may be active.
        Assert.Equal(["gold"], scenes.PopupChestScene.View!.Models.Where(model => model.Value.Root.IsActive).Select(model => model.Key));

        ChestPopup.UI_Close();
        Assert.False(camera.IsEnabled);
    }

    /// <summary>Opens the free chest, and closes its popup before the lid has lifted.</summary>
    void TakeFreeChest()
    {
        Driver.Tap("ChestButtonPanel");
        Driver.Step();
        ChestPopup.UI_Close();
        // Closing early still counts as a claim, so the cooldown has begun.
        Assert.Equal(FreeChestState.Cooldown, Game.Get<FreeChestManager>().GetChestState());
    }

    /// <summary>
    /// Shows a boss's chest and runs it for the given number of frames. Whenever the chest waits to
    /// be opened it taps the background, or the show would stand still there and later frames would
    /// never be reached. With 0 no frame is stepped after ShowChest.
    /// </summary>
    void PlayChestUntil(int frame)
    {
        ShowChest(ChestType.BossChest);
        for (long end = Time.Frame + frame; Time.Frame < end; Driver.Step())
            if (ChestPopup.State == OpenChestPopupNew.PopupStates.ReadyToOpen)
                TapBackground();
    }
}
