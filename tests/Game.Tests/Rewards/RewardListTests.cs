/*
 * Checks how rewards and side buttons are laid out in the menu, and that their objects are reused
 * or freed. The tests begin a game and work on the real views: a list made by hand, a popup closed
 * at different moments, and the side buttons before and after a level. Object identity matters as
 * much as what is visible.
 */
using Tumbrix.Game.Tests.Wallet;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Idle.Screens;
using Tumbrix.Meta.Quests.Screens;
using Tumbrix.Meta.Rewards.Screens;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Kit.Factories;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Navigation;
using Tumbrix.Ui.Shared.SideButtons;

namespace Tumbrix.Game.Tests.Rewards;

public sealed class RewardListTests : RewardTest
{
    [Fact]
    public void An_offer_lists_diamonds_then_shards_then_the_rest()
    {
        Begin();
        var list = Views.Make<OfferRewardsList>(Ui.GetScreen<NavBarPanel>()!.Transform);

        list.SetRewards(SampleRewards.Few());
        Assert.Equal(
            [InventoryType.Diamond, InventoryType.ShardWeaponSaw, InventoryType.Coin],
            list.Items.Select(item => item.CurrentType)
        );

        // Once the list has a text for diamonds, the amount goes there and the diamonds no longer
        // take an item of their own.
        list.DiamondText = Words.Strong();
        list.SetRewards(SampleRewards.Few());
        Assert.Equal([InventoryType.ShardWeaponSaw, InventoryType.Coin], list.Items.Select(item => item.CurrentType));
        Assert.Equal("50", list.DiamondText.Text);
    }

    [Fact]
    public void What_was_bought_is_only_shown_and_closing_early_frees_its_widgets_and_their_icons()
    {
        Begin();
        var before = Game.Wallet();
        HashSet<AnimatedRewardIcon> icons = [];
        // The popup is closed after 10, 22, 34, 46 and 58 frames, which catches its animation at
        // five different moments. Icons that did not return to their pool would be replaced by new
        // ones, and the set would grow beyond six.
        for (int frames = 10; frames < 70; frames += 12)
        {
            Ui.Open<RewardsClaimPopup>(new RewardsGenericPopupProperties { Rewards = SampleRewards.Few() }).Forget();
            Driver.Step(frames);
            icons.UnionWith(Scene.All<AnimatedRewardIcon>());
            Ui.Close<RewardsClaimPopup>();
            Driver.Wait(1);
            Assert.Empty(Scene.All<RewardWidgetBig>());
        }

        // There are three currencies, and the pool of each starts with two icons.
        Assert.InRange(icons.Count, 3, 6);
        // The popup only shows what was granted elsewhere. An empty difference means that it did
        // not pay a second time.
        Assert.Equal("", Since(before));
    }

    [Fact]
    public void Side_buttons_keep_their_order_and_come_back_from_a_level_as_the_same_objects()
    {
        Begin(level: 19);
        var buttons = Game.Get<UISideButtonsController>();
        var idle = buttons.GetButton<IdleRewardButtonPanel>()!;
        buttons.RemoveButton<IdleRewardButtonPanel>();
        // Adding the button again must return the same object and put it back before the quests,
        // not at the end.
        Assert.Same(idle, buttons.AddButton<IdleRewardButtonPanel>(openHolderPanel: true));
        Assert.True(idle.Transform.SiblingIndex < buttons.GetButton<QuestsButtonPanel>()!.Transform.SiblingIndex);

        Game.Play(LevelType.Default);
        // A button added during a level must stay hidden until the player is back in the menu.
        buttons.AddButton<IdleRewardButtonPanel>(openHolderPanel: true);
        Driver.Wait(0.5f);
        Assert.False(Driver.Sees("IdleRewardButtonPanel"));

        Game.Lose().GoOn();
        Driver.Expect("QuestsButtonPanel");
        Assert.Same(idle.Object, Driver.Expect("IdleRewardButtonPanel"));
    }
}
