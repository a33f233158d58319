/*
 * Checks what a tap on a reward widget opens, using one widget on the menu's inventory panel. The
 * same widget is set up three times in a row, so each step also shows that nothing is left over
 * from the one before.
 */
using Tumbrix.Game.Tests.LevelEnd;
using Tumbrix.Meta.Rewards.Screens;
using Tumbrix.Meta.Rewards.Screens.Teasers;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.LevelFlow.Hud;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Game.Tests.Rewards;

public sealed class RewardWidgetTests : LevelEndTest
{
    [Fact]
    public void A_tap_opens_the_teaser_of_its_kind_unless_something_else_is_asked()
    {
        var ui = Game.Start().Get<IUiManager>();
        var screen = ui.GetScreen<InventoryHudPanelNew>()!;
        var widget = Views.Make<RewardWidget>(screen.Transform);
        int previews = 0;

        widget.SetReward(InventoryType.ShardWeaponSaw, 12, screen);
        widget.SetCustomPreview(() => previews++);
        // The amount lies on the widget, and a tap on it must reach the custom preview instead of
        // the teaser.
        Driver.Tap("RewardText");
        widget.SetCustomPreview(null);
        // A type set without an amount hides the text and opens no teaser. The count of previews
        // stays at 1, because the custom one was taken away.
        widget.SetRewardType(InventoryType.ShardWeaponSaw);
        Driver.Tap("RewardWidget");
        Assert.Equal((1, false), (previews, Driver.Sees("RewardText")));
        Assert.Null(ui.GetScreen<RewardsShardTeasingNestedPopup>());

        // Setting the full reward again brings the teaser back. For shards it is the shard teaser,
        // not the general description.
        widget.SetReward(InventoryType.ShardWeaponSaw, 12, screen);
        Driver.Tap("RewardWidget");
        Assert.NotNull(ui.GetScreen<RewardsShardTeasingNestedPopup>());
        Assert.Null(ui.GetScreen<RewardsDescriptionTeasingNestedPopup>());
    }
}
