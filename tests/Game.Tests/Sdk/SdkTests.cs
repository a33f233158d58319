/*
 * Checks the services around the game: adverts, analytics, stats, playtime and remote settings.
 * The test class is itself the advertiser, and showAdvert lets a test decide how an advert ends.
 * Start wires the services into the container with events as the analytics target, and Enter sends
 * game state changes through the signal hub as the game would. Tests about files skip that set-up
 * and start the platform on a temporary folder instead.
 */
using System.IO;
using Tumbrix.Core.Boot;
using Tumbrix.Desktop.Local;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Game.Tests.Sdk;

public sealed class SdkTests : EngineTest, IAdvertiser
{
    /// <summary>
    /// Each test gets a folder of its own, because xUnit makes a new instance per test. Dispose
    /// removes it.
    /// </summary>
    readonly string folder = Directory.CreateTempSubdirectory("tumbrix").FullName;
    readonly SentEvents events = [];
    readonly DiContainer container = new();
    Action<Action<bool>> showAdvert = _ => { };

    [Theory]
    [InlineData("answers twice inside the call", true)]
    [InlineData("throws", false)]
    public void An_advert_is_answered_once_and_after_the_call_whatever_the_advertiser_does(string manner, bool expected)
    {
        Start();
        // The good advertiser closes with true and then false inside the call. Only the first
        // answer may count, so the caller hears a single true. The other throws, which must count
        // as false and be logged.
        showAdvert = manner == "throws" ? _ => throw new InvalidOperationException() : close => Array.ForEach([true, false], close);
        List<bool> first = [],
            second = [],
            availability = [];
        TamsekKelto.SubscribeOnRewardedVideoLoaded(availability.Add);

        TamsekKelto.ShowRewardedVideo(first.Add, "Chest");
        // Asked for while the first advert is still pending, so this one is refused with false.
        TamsekKelto.ShowRewardedVideo(second.Add, "Chest");
        // Answers must not arrive inside the call, even though the advertiser has already given
        // them.
        Assert.Empty(first.Concat(second));
        Step(3);

        Assert.Equal([expected], first);
        Assert.Equal([false], second);
        // Availability drops to false while the advert is up and returns to true afterwards, even
        // after a throw.
        Assert.Equal([true, false, true], availability);
        Assert.Equal(expected ? 0 : 1, TakeErrors().Count);
    }

    [Fact]
    public void A_game_is_counted_once_however_often_it_is_paused_and_its_end_names_the_level_that_was_played()
    {
        Start();
        var stats = container.Get<StatManager>();
        Assert.False(stats.HasStat(StatType.FirstPlayTimestamp));
        Enter(GameState.StartPlay, GameState.Playing);
        var firstPlay = stats.GetStat(StatType.FirstPlayTimestamp);
        // Lets time pass, so a first-play timestamp written again on resuming would differ from
        // the one kept.
        App.Step(5);
        Enter(GameState.Playing, GameState.Paused, GameState.Playing);
        // The level is raised before the game ends, yet game_finish must still name level 1, the
        // one that was played.
        container.Get<PlayerDataManager>().Get<LevelData>().Level++;
        Enter(GameState.Playing, GameState.LevelComplete);

        Assert.Equal(1, AnalyticsStorageHelper.Instance.GetGameCount());
        Assert.True(firstPlay > 0);
        Assert.True(firstPlay == stats.GetStat(StatType.FirstPlayTimestamp));
        Assert.Equal([("game_start", 1), ("game_finish", 1)], events.Select(sent => (sent.Name, (int)sent.Context["level"])));
    }

    /// <summary>
    /// Two hours later the record of 500 still stands. Adding 24 hours always lands on another
    /// date, so the record is back at 0.
    /// </summary>
    [Theory]
    [InlineData(2, 500)]
    [InlineData(24, 0)]
    public void The_daily_record_lasts_for_its_day(int hoursLater, long expected)
    {
        Start();
        Enter(GameState.StartPlay, GameState.Playing);
        container.Get<StatManager>().SetStat(StatType.DailyRecord, 500);
        Clock.Utc += TimeSpan.FromHours(hoursLater);
        Enter(GameState.StartPlay, GameState.Playing);

        Assert.Equal(expected, container.Get<StatManager>().GetStat(StatType.DailyRecord));
    }

    [Fact]
    public void Playtime_is_told_every_ten_real_seconds_in_front_and_counts_the_last_ones_at_the_end()
    {
        Start();
        // Starting from 100, the first 25 seconds report 110 and 120 and leave 5 untold. The 600
        // seconds without focus add nothing, and quitting saves the remaining 5, giving 125.
        container.Get<StatManager>().SetStat(StatType.Playtime, 100);
        var playtime = container.CreateFromNew<PlaytimeManager>();
        List<double> told = [];
        playtime.Init();
        playtime.OnPlaytimeUpdated += told.Add;
        // Stops game time, so the reports can only come from real seconds.
        Time.Scale = 0;
        Play(25);
        App.SetFocused(false);
        Play(600);
        App.SetFocused(true);
        Assert.Equal([110, 120], told);

        container.Get<SignalHub>().Get<ApplicationQuitSignal>().Dispatch();
        Assert.Equal(125, container.Get<StatManager>().GetStat(StatType.Playtime));

        void Play(int seconds)
        {
            for (var second = 0; second < seconds; second++)
            {
                App.Step(1);
                playtime.Tick();
            }
        }
    }

    [Fact]
    public void Session_parameters_reach_only_their_events_and_a_refusal_stops_all()
    {
        Start();
        // The parameter is tied to event "a", so that one carries one value and "b" none. After
        // analytics are refused, neither the second "a" nor the exception reaches the list.
        TamsekKelto.AddZALSessionContextParameter("coin", 5, ["a"]);
        TamsekKelto.TrackCustomEventWithContext("a");
        TamsekKelto.TrackCustomEventWithContext("b");
        TamsekKelto.IsAnalyticsAllowed = false;
        TamsekKelto.TrackCustomEventWithContext("a");
        TamsekKelto.LogException(new InvalidOperationException());

        Assert.Equal([("a", 1), ("b", 0)], events.Select(sent => (sent.Name, sent.Context.Count)));
    }

    [Theory]
    [InlineData("{}", false)]
    [InlineData("""{ "AnalyticsLog": true }""", true)]
    public void The_analytics_log_is_written_only_when_the_settings_say_so(string settings, bool isWritten)
    {
        // Has to exist before Start, which is given the folder in the next line.
        File.WriteAllText($"{folder}/settings.json", settings);
        TamsekKelto.Start(LocalPlatform.Create(folder));
        new AnalyticsManager().TrackChestOpen(default, InventoryType.Diamond, 80);

        Assert.Equal(isWritten, File.Exists($"{folder}/analytics.log"));
        if (isWritten)
            Assert.Contains("\"cost\":80,\"open_with\":\"Diamond\"", File.ReadAllText($"{folder}/analytics.log"));
    }

    [Theory]
    [InlineData("""{ "Version": "9.0.0.0", "ServerFeatureEnabled": false }""", false, 0)]
    [InlineData("""{ "Version": "9.0.0.0", "JsonText": "{ \"A\": false }" }""", false, 0)]
    [InlineData("""{ "Version": "0.1.0.0", "A": false }""", true, 0)]
    [InlineData("""{ "Version": """, true, 1)]
    public void A_remote_item_in_the_folder_wins_if_it_is_readable_and_new_enough(string item, bool expected, int errors)
    {
        Directory.CreateDirectory($"{folder}/RemoteConfig");
        File.WriteAllText($"{folder}/RemoteConfig/ServerConfig.json", item);
        TamsekKelto.Start(LocalPlatform.Create(folder));

        Assert.Equal(expected, RemoteConfigs.GetItemOrDefault<ServerConfig>().ServerFeatureEnabled);
        Assert.Equal(errors, TakeErrors().Count);
    }

    public override void Dispose()
    {
        Directory.Delete(folder, recursive: true);
        base.Dispose();
    }

    bool IAdvertiser.Offers(AdKind kind) => true;

    /// <summary>
    /// Looks up showAdvert at the time of the call, so a test can replace it after Start.
    /// </summary>
    void IAdvertiser.Show(AdKind kind, Action<bool> onClosed) => showAdvert(onClosed);

    void IAdvertiser.SetBanner(bool isShown) { }

    void Start()
    {
        // Takes the local platform without a folder and swaps in the recording analytics and this
        // class as advertiser.
        TamsekKelto.Start(LocalPlatform.Create(null) with { Analytics = events, Advertiser = this });
        new SceneObject("Clock").Add<TrustedTime>();
        // These instances must be registered first, as PlayerDataManager is fetched from the
        // container right below. The services made by CreateFromNew can be fetched later too, as
        // the tests do with StatManager.
        foreach (var service in (object[])[new SignalHub(), new NakamaServer(), new PlayerDataManager(), new RemoteConfigsManager()])
            container.RegisterInstance(new(service));
        container.Get<PlayerDataManager>().PreInit();
        container.CreateFromNew<DataMigration>();
        container.CreateFromNew<DataServerManager>().Init();
        container.CreateFromNew<StatManager>().Init();
        container.CreateFromNew<AnalyticsManager>().Init();
    }

    void Enter(params GameState[] states)
    {
        // Pairs each state with the next: Playing, Paused, Playing sends two changes, and a single
        // state sends none.
        foreach (var (previous, next) in states.Zip(states.Skip(1)))
            container.Get<SignalHub>().Get<GameStateChangedSignal>().Dispatch(previous, next);
    }
}
