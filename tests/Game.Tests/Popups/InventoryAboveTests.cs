/*
 * Checks when the inventory HUD is raised to the top of the main canvas and when it goes back to
 * its former parent and sibling index. The steps of the single test build on one another, and
 * home, noted before any popup opens, is what they compare with.
 */
using Tumbrix.Ui.LevelFlow.Hud;
using Tumbrix.Ui.Settings;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Nesting;

namespace Tumbrix.Game.Tests.Popups;

public sealed class InventoryAboveTests : MenuTest
{
    [Fact]
    public void The_counters_are_above_while_the_topmost_dimming_popup_asks_for_them()
    {
        var controller = Game.Get<InventoryAboveController>();
        var hud = Ui.GetScreen<InventoryHudPanelNew>()!.Transform;
        var home = (hud.Parent, hud.SiblingIndex);
        // The flag is set on a popup that then closes, and a closed popup must not raise the
        // counters.
        Ui.OpenSync<SettingsPopup>()!.RequiresInventoryAbove = true;
        Ui.Close<SettingsPopup>(skipTransition: true);
        Assert.False(controller.IsInventoryAbove);

        Ui.OpenSync<SettingsPopup>();
        Ui.OpenSync<StatisticsNestedPopup>(new NestedPopupProperties(Vector3.Zero, Vector3.Zero, null));
        Assert.Same(hud, Ui.MainCanvas.Transform.Children[^1]);

        // This popup now decides and does not ask for the counters, so they go home. The nested
        // popup before it was passed over.
        Ui.OpenSync<LoadingPopup>();
        Assert.Equal(home, (hud.Parent, hud.SiblingIndex));
        Ui.Close<LoadingPopup>();
        Assert.True(controller.IsInventoryAbove);

        // Destruction skips the normal closing, yet it must bring the HUD home too.
        Ui.GetScreen<SettingsPopup>()!.Object.Destroy();
        Assert.Equal(home, (hud.Parent, hud.SiblingIndex));
    }
}
