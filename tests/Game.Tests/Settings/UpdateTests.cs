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

        Assert.Equal(isOpened ? [new Uri(url)] : [], ((HeadlessMachine)App.Machine).Opened);
        Assert.True(Ui.IsVisible<ForceUpdatePopup>());
        Assert.Equal(action == UpdateCheckAction.RECOMMEND, Driver.Sees("LaterButton"));
    }
}
