/*
 * Opens the update popup with different actions and addresses, taps its buttons and reads from the
 * headless machine which addresses were opened.
 */
using Tumbrix.Game.Tests.Popups;
using Tumbrix.Meta.Updates;
using Tumbrix.Meta.Updates.Screens;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Game.Tests.Settings;

public sealed class UpdateTests : MenuTest
{
    [Theory]
    [InlineData(UpdateCheckAction.FORCE, "https://example.org/tumbrix", true)]
    [InlineData(UpdateCheckAction.RECOMMEND, "file:///usr/bin/xterm", false)]
    public void Only_a_web_address_is_opened_and_only_a_recommended_update_can_wait(UpdateCheckAction action, string url, bool isOpened)
    {
        Ui.Open<ForceUpdatePopup>(new ForceUpdateProperties(action, url, onSkip: null)).Forget();

        Driver.Tap("UpdateButton");

        // The web address is opened exactly once and the file address not at all. The popup stays
        // up in both cases.
        Assert.Equal(isOpened ? [new Uri(url)] : [], ((HeadlessMachine)App.Machine).Opened);
        Assert.True(Ui.IsVisible<ForceUpdatePopup>());
        Assert.Equal(action == UpdateCheckAction.RECOMMEND, Driver.Sees("LaterButton"));
    }

    [Fact]
    public void A_forced_update_can_wait_where_no_browser_opens()
    {
        ((HeadlessMachine)App.Machine).HasBrowser = false;
        var isSkipped = false;
        Ui.Open<ForceUpdatePopup>(
                new ForceUpdateProperties(UpdateCheckAction.FORCE, "https://example.org/tumbrix", onSkip: () => isSkipped = true)
            )
            .Forget();

        Driver.Tap("UpdateButton");
        // With a browser, a forced update shows no such button after the same tap. Without one it
        // does, so the player is not shut out of the game, and onSkip reports the choice.
        Driver.Tap("LaterButton");
        Driver.Gone("ForceUpdatePopup");

        Assert.True(isSkipped);
    }
}
