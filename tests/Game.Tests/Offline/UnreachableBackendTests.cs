/*
 * Plays the game against a backend that is either unreachable (IsReachable is false) or reachable
 * but silent (Answers is false). The constructor only prepares the game with the CuttableLine and
 * the fake advertiser, so each test can set the state of the line before Start or change it during
 * play. The tests cover interstitials, the popup queue, the two clocks, saving and the free first
 * game.
 */
using Tumbrix.Autoplay;
using Tumbrix.Desktop.Server;
using Tumbrix.Game.Tests.Advertising;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Advertising;
using Tumbrix.Ui.Settings;
using Tumbrix.Ui.Shared.Queueing;

namespace Tumbrix.Game.Tests.Offline;

public sealed class UnreachableBackendTests : IDisposable
{
    /// <summary>
    /// A whole day apart, the server's time cannot be mistaken for the device's, whatever tolerance
    /// the assertions allow.
    /// </summary>
    static readonly TimeSpan serverAhead = TimeSpan.FromDays(1);

    readonly CuttableLine line = new(new LocalBackend(null) { ClockAhead = serverAhead });
    readonly FakeAdvertiser advertiser = new();
    readonly TestGame game;

    public UnreachableBackendTests() =>
        game = new() { ChangePlatform = platform => platform with { Backend = line, Advertiser = advertiser } };

    TimeManager TimeManager => game.Get<TimeManager>();
    int TimeRequests => line.Calls.Count(call => call == "GET /v2/server_time");

    public void Dispose() => game.Dispose();

    [Fact]
    public void Offline_a_lost_level_is_left_without_an_interstitial()
    {
        game.With<AdsConfig>(config => config.EnableFSGracePeriod = false).Start().Play().Lose().GiveUp().Driver.Wait(3);
        // An interstitial is ready before the line is cut, so the empty list below is due to the
        // lost network and not to a missing advert.
        Assert.True(TamsekKelto.IsInterstitialAvailable());
        line.IsReachable = false;

        game.Driver.Tap("ContinueButton");

        Assert.Empty(advertiser.Shown);
        Assert.Equal(GameState.Waiting, game.State);
    }

    [Fact]
    public void With_a_silent_server_the_popup_queue_starts_late_in_the_menu_of_a_won_level()
    {
        game.Chooser.IsInvited = true;
        line.Answers = false;
        game.Start().Play().Get<LevelManager>().CompleteLevel();
        game.Get<PopupQueueManager>().RegisterPopup<SettingsPopup>("MAP_EVENT_LAUNCH", () => true);
        // The popup is registered while the time is still unknown, so the wait below covers the
        // period in which the server gives no answer.
        Assert.False(TimeManager.IsCached);

        game.Driver.Until("SettingsPopup", seconds: 45);

        Assert.Equal(GameState.LevelComplete, game.State);
    }

    [Fact]
    public void Without_a_network_the_wall_clock_goes_by_the_device_and_takes_the_servers_time_when_it_comes()
    {
        line.IsReachable = false;
        game.Start().Driver.Wait(30);
        Assert.Equal((true, Clock.Utc), (TimeManager.IsCached, TimeManager.DateTime));

        var announcements = 0;
        // The listener is added after the 30 offline seconds, so it counts only what is announced
        // once the line is back.
        game.Signal<OnGetTimeFromServerSignal>().AddListener(() => announcements++);
        line.IsReachable = true;
        game.Driver.Wait(7);
        Assert.Equal(1, announcements);
        Assert.Equal(serverAhead.TotalSeconds, (TimeManager.DateTime - Clock.Utc).TotalSeconds, tolerance: 1.5);
    }

    [Fact]
    public void With_a_silent_server_both_clocks_go_by_the_device_and_the_game_is_played_and_saved()
    {
        line.Answers = false;
        game.Start().Driver.Wait(30);
        Assert.Equal((true, false), (TimeManager.IsCached, TrustedTime.Trusted));
        Assert.Equal((Clock.Utc - DateTime.UnixEpoch).TotalSeconds, TrustedTime.Timestamp, tolerance: 2);
        // The wall clock has asked for the time seven times, and the trusted clock once.
        Assert.Equal(8, TimeRequests);

        game.Play().Get<LevelManager>().CompleteLevel();
        // One completed level moves the record from 1 to 2, and that must already be saved when
        // the game is cut off by a crash.
        Assert.Equal(2, game.Restart(crash: true).Record<LevelData>().Level);
    }

    [Fact]
    public void Offline_the_first_game_is_free_and_the_next_waits_for_the_network()
    {
        line.IsReachable = false;
        game.Start().Driver.Tap("FtueTutorialPanel");
        game.Until(GameState.Playing);
        game.Get<LevelManager>().CompleteLevel();

        // The free game was used up before this restart, so the tap brings up the popup only if
        // that use was saved.
        game.Restart().Driver.Tap("StartButton");
        game.Driver.Tap("NoInternetPopupView/Close");
        Assert.Equal(GameState.Waiting, game.State);

        line.IsReachable = true;
        game.Driver.Tap("StartButton");
        game.Until(GameState.Playing);
    }
}
