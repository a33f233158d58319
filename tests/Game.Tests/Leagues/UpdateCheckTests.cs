/*
 * Checks how the menu treats the backend's answer to the update check, including a late answer and
 * an unusable address. Answer falsifies the reply, so it has to run before the request it is meant
 * for: before Begin where the check at the start counts, and after it where the test calls
 * CheckForUpdates itself.
 */
using Tumbrix.Meta.Updates;
using Tumbrix.Meta.Updates.Screens;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Game.Tests.Leagues;

public sealed class UpdateCheckTests : EventTest
{
    public UpdateCheckTests() => IsOverHttp = true;

    [Theory]
    [InlineData("FORCE", true, false)]
    [InlineData("RECOMMEND", true, true)]
    [InlineData("NONE", false, false)]
    public void The_backends_verdict_decides_what_the_menu_shows(string action, bool isAsked, bool maySkip)
    {
        Answer(action);
        Begin(level: 3);
        Driver.Wait(0.5f);

        Assert.Equal(isAsked, Driver.Sees("UpdateButton"));
        Assert.Equal(maySkip, Driver.Sees("LaterButton"));
        Assert.Equal(action, $"{ForceUpdateManager.LoadUpdateCheckAction().Action}");
        // Only RECOMMEND gets past here, as the other two verdicts show no LaterButton to tap.
        if (!maySkip)
            return;
        Driver.Tap("LaterButton");
        Driver.Gone("ForceUpdatePopup");
    }

    [Fact]
    public void A_verdict_that_comes_after_three_seconds_is_not_shown()
    {
        Begin(level: 3);
        Answer("FORCE");
        // The reply is held for four seconds, one more than the limit. The callback must therefore
        // have run once without it, and delivering it afterwards must neither run the callback
        // again nor open the popup.
        HoldNext("updatecheck");
        int finished = 0;
        Game.Get<ForceUpdateManager>().CheckForUpdates(() => finished++);
        Run(4);
        Deliver();

        Assert.Equal(1, finished);
        Assert.False(Ui.IsVisible<ForceUpdatePopup>());
    }

    [Fact]
    public void An_address_that_is_no_web_page_is_not_opened_and_locks_nobody_out()
    {
        Answer("FORCE", "file:///bin/sh");
        Begin(level: 3);
        List<string> log = [];
        App.Logged += line => log.Add(line.Text);
        Driver.Tap("UpdateButton");

        Assert.Contains(log, line => line.StartsWith("Not a web address", StringComparison.Ordinal));
        // FORCE normally offers no LaterButton. It appears here after the failed attempt to open
        // the address, so the player can still get into the game.
        Driver.Tap("LaterButton");
        Driver.Gone("ForceUpdatePopup");
    }

    void Answer(string action, string url = "https://example.org/new") => Falsify("updatecheck", body =>
        {
            body["action"] = action;
            body["update_url"] = url;
        });
}
