/*
 * Tests what happens to the menu and the saved progress when the game reloads, the cloud answers
 * late or the account changes. SlowLine wraps the backend's transport, and a test delays or cuts
 * the connection through it. Most tests wait through Driver, but it would wait for the backend's
 * answer, so tests that look at the time in between step frames with StepUntil. While a change is
 * under way the splash has to cover the screen, which AssertCovered checks frame by frame.
 */
using Tumbrix.Core.Boot;
using Tumbrix.Game.Tests.Wallet;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Store.Screens;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Settings;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Queueing;
using Tumbrix.Ui.Shared.SideButtons;

namespace Tumbrix.Game.Tests.Boot;

public sealed class ReloadTests : GameTest
{
    /// <summary>
    /// Set when the platform is built during launch, so it is null until Game.Start has run.
    /// </summary>
    SlowLine line = null!;

    public ReloadTests()
    {
        // Must come before Game.Start, or the game would talk to the backend directly and the
        // tests could not disturb it.
        Game.ChangePlatform = platform => platform with { Backend = line = new(platform.Backend) };
        Game.Start();
    }

    IGameReloadManager Reloads => Game.Get<IGameReloadManager>();
    IAccountManager Accounts => Game.Get<ServerManager>().NakamaServerManager!.AccountManager;
    int LevelNumber => Game.Record<LevelData>().Level;

    [Fact]
    public void A_reload_waits_until_it_is_safe_and_then_runs_once_behind_the_splash()
    {
        var splash = Game.Get<SplashScreenController>().View;
        List<string> heard = [];
        Game.Signal<AfterReloadSignal>().AddListener(() => heard.Add("after"));
        Game.Signal<OnReloadSignal>().AddListener(() => heard.Add($"reloaded in {Game.State}"));

        // The reload is requested while it isn't safe, so nothing happens yet. Setting the safe
        // flag later starts the waiting reload without another request.
        Reloads.TrySafeReload();
        Assert.Equal(GameState.Waiting, Game.State);

        Ui.Open<StorePanel>().Forget();
        Ui.Open<SignUpRewardPopup>().Forget();
        Reloads.SetSafeToReload(true);
        Assert.Equal((GameState.Reload, true), (Game.State, splash.IsShown));
        Assert.False(Ui.IsVisible<SideButtonsHolderPanel>());

        Driver.Wait(2);
        // The exact list shows that each signal came once, and that the game was back in Waiting
        // when the second was sent.
        Assert.Equal(["after", "reloaded in Waiting"], heard);
        Assert.False(splash.IsShown);
        Assert.False(Ui.IsVisible<SignUpRewardPopup>());
    }

    [Fact]
    public void The_first_menu_shows_how_far_another_computer_has_come_even_when_the_server_is_slow()
    {
        Game.Get<StatManager>().CountFinishedGame();
        var client = Game.Restart().Get<NakamaServer>().Client;
        var level = Backend.Device.Await(CloudStorage.Read(client, [nameof(ServerLevelData)])).Single();
        // Plays the part of the other computer: the stored record is read and written back with a
        // new level, its other fields unchanged.
        Backend.Device.Await(CloudStorage.Write(client, [level with { Value = """{"level":12}""" }]));

        Game.Before(() => line.IsSlow = true).Launch();
        var splash = Scene.All<SplashScreenView>().Single();
        StepUntil(() => Driver.Sees("LEVEL 12"));
        double builtAt = Time.RealNow;
        // The menu is built with level 12 while the splash still covers it. The time is taken in
        // real seconds, the same clock by which SlowLine delays a request.
        StepUntil(() => !splash.IsShown);

        // The upload takes a second, in which the landscape and the buttons come in behind the splash.
        Assert.InRange(Time.RealNow - builtAt, 0.9, 1.5);
    }

    [Fact]
    public void A_newcomer_keeps_the_menu_when_the_cloud_answers_late_and_without_progress()
    {
        Game.Before(() => line.Answers = false).Restart();
        int merges = 0;
        // Noted before the cloud can answer. A rebuilt menu would pass through another change of
        // state, so an equal count afterwards means that the menu was left as it was.
        int menus = Game.Get<GameStateManager>().Changes;
        Game.Get<DataServerManager>().OnMergeCompleted += () => merges++;

        line.Answers = true;
        Driver.Until(() => merges > 0, seconds: 30, "The merge");
        Assert.Equal(menus, Game.Get<GameStateManager>().Changes);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_menu_shows_the_level_that_a_late_answer_of_the_cloud_brings_and_what_it_unlocks(bool isAfterWin)
    {
        Game.Get<StatManager>().CountFinishedGame();
        var client = Game.Restart().Get<NakamaServer>().Client;
        Driver.Wait(1);
        var level = Backend.Device.Await(CloudStorage.Read(client, [nameof(ServerLevelData)])).Single();
        Backend.Device.Await(CloudStorage.Write(client, [level with { Value = """{"level":58}""" }]));
        // The cloud already holds level 58, but no answer arrives, so the menu has to begin with
        // the local level 1.
        Game.Before(() => line.Answers = false).Restart().Driver.Expect("LEVEL 1");
        // In the second case the player wins a level before the answer comes, so the higher level
        // from the cloud has to replace newer local progress as well.
        if (isAfterWin)
        {
            Game.Play().Get<LevelManager>().CompleteLevel();
            Driver.Until("StartButton", seconds: 10);
        }

        line.Answers = true;

        Driver.Until("LEVEL 58", seconds: 30);
        Driver.Expect("HARD LEVEL");
        Driver.Expect("IdleRewardButtonPanel");
        Driver.Expect("TournamentButtonPanel");
    }

    [Fact]
    public void Logging_out_forgets_the_progress_but_not_the_settings()
    {
        string user = Game.Get<NakamaServer>().UserId;
        SignIn();
        Game.Record<LevelData>().Level = 12;
        Game.Get<StatManager>().SetStat(StatType.TotalTumbrixs, 7);
        Game.Record<LanguageData>().Language = "DE";
        Game.Record<SettingsFloatData>().Set(SettingsType.Music, 0.25f);
        Game.Record<SettingsData>().Set(SettingsType.Vibration, false);
        Game.Record<SettingsData>().Set(SettingsType.ExtraCannonOnLevelStart, true);

        var logOut = Accounts.LogOut();
        Driver.Until(() => logOut.IsCompleted, seconds: 10);
        Game.Restart();

        Assert.NotEqual(user, Game.Record<UserData>().UserID);
        Assert.Equal((1, 0), (Game.Record<LevelData>().Level, Game.Get<StatManager>().GetStat(StatType.TotalTumbrixs)));
        Assert.Equal("DE", Game.Record<LanguageData>().Language);
        Assert.Equal(0.25f, Game.Record<SettingsFloatData>().Get(SettingsType.Music));
        // Vibration and ExtraCannonOnLevelStart are in the same record, yet one is kept and the
        // other reset. Logging out therefore can't keep or drop SettingsData as a whole.
        Assert.False(Game.Record<SettingsData>().Get(SettingsType.Vibration));
        Assert.False(Game.Record<SettingsData>().Get(SettingsType.ExtraCannonOnLevelStart));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Once_the_progress_is_gone_no_old_screen_takes_a_tap_until_the_menu_is_rebuilt(bool answers)
    {
        Game.Get<StatManager>().CountFinishedGame();
        Game.Restart().Driver.Tap("SettingsButton");
        SignIn();
        Game.Record<LevelData>().Level = 12;

        line.IsSlow = true;
        var logOut = Accounts.LogOut();
        // Level 1 marks the moment when the progress is gone but the requests are still under way.
        // From here to the end of the logout each frame is checked for buttons that a player could
        // reach.
        StepUntil(() => Game.Record<LevelData>().Level == 1);
        line.Answers = answers;
        StepUntil(() =>
        {
            AssertCovered();
            return logOut.IsCompleted;
        });

        line.IsSlow = false;
        Driver.Gone("SplashScreenView");
        Driver.Expect("Hold and drag to shoot");
    }

    /// <summary>
    /// The last name is the button that sets off the change, and those before it lead there. The
    /// third case signs out successfully first, comes back after a restart and then fails while
    /// signing in.
    /// </summary>
    [Theory]
    [InlineData("SIGN_OUT", "ConfirmButton")]
    [InlineData("DELETE_ACCOUNT", "ConfirmationNestedPopup/ConfirmButton", "DeleteAccountNestedPopup/ConfirmButton")]
    [InlineData("SIGN_OUT", "ConfirmButton", "SettingsButton", "SIGN_IN", "Other/Keep")]
    public void A_change_of_account_that_fails_gives_the_menu_back_and_takes_no_tap_before(params string[] taps)
    {
        Game.Get<StatManager>().CountFinishedGame();
        Game.Restart().Driver.Tap("SettingsButton");
        Driver.Tap("SIGN_IN");
        Driver.Tap("SignUpRewardPopup/ClaimButton");
        Driver.Gone("SignUpRewardPopup");
        foreach (string tap in taps[..^1])
        {
            if (tap == "SettingsButton")
                ComeBack();
            Driver.Tap(tap);
        }
        Game.Give(500, InventoryType.Diamond);
        // The button is looked up while the line still works and is clicked without the driver,
        // which would otherwise wait for an answer that doesn't come.
        var lastWord = Driver.Expect(taps[^1]).Above<Clickable>()!;
        (line.IsSlow, line.Answers) = (true, false);
        lastWord.Click();

        // StepUntil tests its condition before its first step, so this frame gives the splash time
        // to appear.
        App.Step();
        StepUntil(() =>
        {
            AssertCovered();
            return line.Failures > 0;
        });
        // Requests now fail at once instead of after a second. Answers stays false, so the change
        // can't succeed after all.
        line.IsSlow = false;
        StepUntil(() => Driver.Sees("That didn't work. Nothing was changed.") && !Driver.Sees("SplashScreenView"));
        Assert.Equal(GameState.Waiting, Game.State);
        Assert.NotEmpty(Clickable.InReach);

        void ComeBack()
        {
            Driver.Until("You are signed out.", seconds: 10);
            Game.Get<StatManager>().CountFinishedGame();
            Game.Restart();
        }
    }

    [Fact]
    public void What_waits_for_the_old_player_in_the_menu_does_not_greet_the_new_one()
    {
        List<int> greeted = [];
        SignIn();
        Game.Record<LevelData>().Level = 12;
        // The popup's condition holds for the old player at level 12. The logout sets the level
        // back to 1, so the condition has to be judged anew in the menu and not remembered from
        // the time of registration.
        Game.Get<PopupQueueManager>().RegisterPopup<SettingsPopup>("REFUND_POPUP", () => LevelNumber == 12, () => greeted.Add(LevelNumber));
        Game.Play();

        var logOut = Accounts.LogOut();
        Driver.Until(() => logOut.IsCompleted, seconds: 10);
        Driver.Gone("SplashScreenView");
        Assert.Equal((1, GameState.Waiting), (LevelNumber, Game.State));
        Assert.Empty(greeted);
    }

    [Fact]
    public void A_reset_during_another_is_called_back_too()
    {
        int done = 0;

        Reloads.ClearUserData(() => done++);
        // The second call comes before the first reset has finished. Its callback must not get
        // lost, or a caller waiting for it would wait for ever.
        Reloads.ClearUserData(() => done++);
        Driver.Wait(5);

        Assert.Equal(2, done);
    }

    void SignIn()
    {
        // The merge question is answered with Cancel, so no dialog holds up the sign-in.
        Accounts.LogIn(ELoginType.Google, _ => Task.FromResult(AccountMergeOption.Cancel)).Forget();
        Driver.Wait(1);
    }

    /// <summary>
    /// A button is allowed if it belongs to the splash itself; any other within reach fails the
    /// test.
    /// </summary>
    static void AssertCovered() => Assert.DoesNotContain(Clickable.InReach, button => button.Object.Above<SplashScreenView>() is null);

    /// <summary>Steps the game without the driver, because the driver would wait for the backend's answer.</summary>
    static void StepUntil(Func<bool> condition)
    {
        for (int frame = 0; !condition(); frame++)
        {
            // Fails after 1000 frames, so a condition that is never met can't hang the test run.
            Assert.InRange(frame, 0, 1000);
            App.Step();
        }
    }

    /// <summary>
    /// Passes calls on to the real transport, after a delay or not at all. It reports itself as
    /// reachable even when it doesn't answer, so the game learns of the outage from a failed
    /// request.
    /// </summary>
    sealed class SlowLine(IHttpTransport backend) : IHttpTransport
    {
        public bool IsSlow { get; set; }
        public bool Answers { get; set; } = true;
        public int Failures { get; private set; }
        public bool IsReachable => true;
        public string ServerKey => backend.ServerKey;

        public async Task<HttpReply> Send(HttpCall call, CancellationToken token)
        {
            if (IsSlow)
                await Wait.RealSeconds(1).AsTask(token);
            // Read after the delay, so a change of Answers also decides the fate of requests that
            // are already waiting.
            if (Answers)
                return await backend.Send(call, token);
            Failures++;
            throw new HttpRequestException("No route.");
        }
    }
}
