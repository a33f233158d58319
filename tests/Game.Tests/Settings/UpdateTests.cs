using Tumbrix.Ui.Shared;

namespace Tumbrix.Game.Tests.Settings;

public sealed class UpdateTests : MenuTest
{
    [Theory]
    [InlineData(UpdateCheckAction.FORCE, "https://example.org/tumbrix", true)]
    [InlineData(UpdateCheckAction.RECOMMEND, "file:///usr/bin/xterm", false)]
    public void Only_a_web_address_is_opened_and_only_a_recommended_update_can_wait(UpdateCheckAction action, string url, bool isOpened)
    {
        var machine = new Browser();
        App.Machine = machine;
        Ui.Open<ForceUpdatePopup>(new ForceUpdateProperties(action, url, onSkip: null)).Forget();

        Driver.Tap("UpdateButton");

        Assert.Equal(isOpened ? [new Uri(url)] : [], machine.Opened);
        Assert.True(Ui.IsVisible<ForceUpdatePopup>());
        Assert.Equal(action == UpdateCheckAction.RECOMMEND, Driver.Sees("LaterButton"));
    }

    sealed class Browser : IMachine
    {
        public List<Uri> Opened { get; } = [];
        public string Language => "en";
        public bool IsOnline => true;
        public string Clipboard { get; set; } = "";

        public void Open(Uri address) => Opened.Add(address);
    }
}
