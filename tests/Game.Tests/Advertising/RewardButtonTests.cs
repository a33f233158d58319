/*
 * Tests the buttons that give something for a price: RewardButton, which takes items, diamonds, a
 * ticket or a video, and RVButton, which shows what will pay for a video. The constructor starts
 * the game with a FakeAdvertiser. Make puts a button on a page of its own and, for a RewardButton,
 * collects the results of OnCharged in charges. The tests tap the button directly and compare
 * charges, balances and the button's state.
 */
using Tumbrix.Game.Tests.Wallet;
using Tumbrix.Meta.Advertising;
using Tumbrix.Meta.Store.Screens;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Game.Tests.Advertising;

public sealed class RewardButtonTests : GameTest
{
    readonly FakeAdvertiser advertiser = new();
    readonly List<ChargeResult> charges = [];

    /// <summary>
    /// Serve has to come before Start, so that the game starts on a platform that already has the
    /// fake advertiser.
    /// </summary>
    public RewardButtonTests() => advertiser.Serve(Game).Start();

    /// <summary>
    /// Both cases have the 10 lives that the price asks for and differ in the keys. With 2 keys of
    /// 3, the lives must stay untouched too.
    /// </summary>
    [Theory]
    [InlineData(10, 3, true)]
    [InlineData(10, 2, false)]
    public void A_price_is_taken_whole_or_not_at_all(int lives, int keys, bool isCharged)
    {
        // The lives are compared with this starting balance, while the keys are expected to start
        // from zero.
        var before = Game.Balance(InventoryType.ExtraLife);
        Game.Give(lives, InventoryType.ExtraLife);
        Game.Give(keys, InventoryType.KeyChestGold);
        var button = Make<RewardButton>();
        button.SetState(RewardButtonState.Coin, [new(InventoryType.ExtraLife, Amount(10)), new(InventoryType.KeyChestGold, Amount(3))]);
        button.Button.Tap();

        // A price that can't be paid reports nothing at all, unlike an empty price, which reports
        // a failure.
        Assert.Equal(isCharged ? [true] : [], charges.Select(charge => charge.Success));
        Assert.Equal(
            isCharged ? (before, 0) : (before + lives, keys),
            (Game.Balance(InventoryType.ExtraLife), Game.Balance(InventoryType.KeyChestGold))
        );
        Assert.True(button.Button.IsInteractable);
    }

    [Fact]
    public void Too_few_diamonds_lead_to_the_shop()
    {
        var button = Make<RewardButton>();
        // A million is far more than the new save holds.
        button.SetState(RewardButtonState.Diamond, InventoryType.Diamond, Amount(1e6));
        button.Button.Tap();

        Assert.Empty(charges);
        Assert.NotNull(Game.Get<IUiManager>().GetScreen<ShopInGamePopup>());
    }

    [Fact]
    public void An_empty_price_is_reported_as_a_failure_and_leaves_the_button_alive()
    {
        var button = Make<RewardButton>();
        button.SetState(RewardButtonState.Coin, []);
        button.Button.Tap();

        Assert.False(Assert.Single(charges).Success);
        Assert.True(button.Button.IsInteractable);
    }

    [Fact]
    public void The_last_ticket_is_spent_first_and_then_a_video_pays_once_even_if_the_button_has_gone()
    {
        var button = Make<RewardButton>();
        button.OfferVideo();
        // The ticket arrives after the video was offered, and the button must change its state by
        // itself.
        Game.Give(1, InventoryType.Vuvarur);
        Assert.Equal(RewardButtonState.Ruradu, button.State);
        button.Button.Tap();
        Assert.Equal(RewardButtonState.RV, button.State);

        // The second tap falls into the running video and must not start another. The button is
        // destroyed before the frames in which the reward arrives, and the charge must still be
        // reported.
        button.Button.Tap();
        button.Button.Tap();
        button.Object.Destroy();
        Driver.Step(3);

        // The ticket was charged with a price of 1 and the video with a price of 0.
        Assert.Equal([(true, 1), (true, 0)], charges.Select(charge => (charge.Success, (int)charge.Price![0].Value)));
        Assert.Single(advertiser.Shown);
    }

    [Fact]
    public void A_state_without_a_look_is_ignored_and_showing_the_button_again_begins_anew()
    {
        var button = Make<RewardButton>();
        button.DefaultState = RewardButtonState.Locked;
        button.SetState(RewardButtonState.Diamond, InventoryType.Diamond, Amount(1e6));
        // The combined state has no look of its own, so the button keeps Diamond and stays
        // interactable.
        button.SetState(RewardButtonState.Diamond | RewardButtonState.Cooldown);
        Assert.Equal((RewardButtonState.Diamond, true), (button.State, button.Button.IsInteractable));

        // Hiding and showing drops the state that was set and returns to DefaultState.
        button.Hidden().Hidden(false);
        Assert.Equal((RewardButtonState.Locked, false), (button.State, button.Button.IsInteractable));
    }

    /// <summary>
    /// One ticket is enough when there is no video, and a free reward goes before a ticket that the
    /// player holds.
    /// </summary>
    [Theory]
    [InlineData(true, 0, false, true, "AdsIcon")]
    [InlineData(false, 0, false, false, "AdsIcon")]
    [InlineData(false, 1, false, true, "VuvarurIcon")]
    [InlineData(false, 1, true, true, "FreeIcon")]
    public void A_video_button_shows_what_will_pay(bool hasVideo, int tickets, bool isFree, bool isInteractable, string icon)
    {
        advertiser.HasAdverts = hasVideo;
        var button = Make<RVButton>();
        button.SetFreeReward(isFree);
        Game.Give(tickets, InventoryType.Vuvarur);

        Assert.Equal(isInteractable, button.Button.IsInteractable);
        // Single throws unless exactly one of the three icons is shown, so a leftover icon fails
        // the test too.
        Assert.Equal(icon, new[] { button.AdsIcon!, button.VuvarurIcon!, button.FreeIcon! }.Single(each => each.IsShown).Object.Name);
        button.SetCanInteract(false);
        Assert.False(button.Button.IsInteractable);
    }

    [Fact]
    public void A_video_button_rests_during_the_video_and_wakes_after_one_that_was_cut_short()
    {
        advertiser.IsWatched = false;
        var button = Make<RVButton>();
        button.OnClicked += () => Game.Get<GameAdsManager>().TryShowRewardedVideo(null, button.RvTag, ItemPlacement.game);
        button.Hidden().Hidden(false);
        button.Button.Tap();
        // FakeAdvertiser closes the video inside Show, yet the button still rests right after the
        // tap. It wakes only in the frames that follow.
        Assert.False(button.Button.IsInteractable);

        Driver.Step(3);
        Assert.True(button.Button.IsInteractable);
        Assert.Single(advertiser.Shown);
    }

    static SuperNumber Amount(double value) => value;

    T Make<T>()
        where T : View, new()
    {
        // The cast gives null for other views, and the subscription is then skipped, so only a
        // RewardButton reports to charges.
        var view = Views.Make<T>(new SceneObject("Page").Add<Canvas>().Transform);
        (view as RewardButton)?.OnCharged += charges.Add;
        return view;
    }
}
