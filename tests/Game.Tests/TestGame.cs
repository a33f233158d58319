using System.IO;
using Tumbrix.Autoplay;
using Tumbrix.Core.Boot;
using Tumbrix.Desktop.Local;
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Perks;
using Tumbrix.Meta.Leagues;
using Tumbrix.Ui.LevelFlow.Defeat;
using Tumbrix.Ui.LevelFlow.Tutorials;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Queueing;

namespace Tumbrix.Game.Tests;

/// <summary>
/// The real game without a display, on an empty save: <c>using var game = new TestGame().Start();</c> brings it to the menu.
/// A logged error fails the test when the game is disposed, unless <see cref="TakeErrors"/> returned it.
/// </summary>
public sealed class TestGame : IDisposable
{
    readonly List<string> errors = [];
    readonly List<Action> overrides = [];
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("tumbrix-test-");
    DateTime? startAt;

    public int Seed { get; init; }
    public LocalSettings Settings { get; init; } = new();

    /// <summary>Replaces parts of the local platform: <c>platform => platform with { Backend = ... }</c>.</summary>
    public Func<Platform, Platform> ChangePlatform { get; set; } = platform => platform;

    public Driver Driver { get; } = new();

    /// <summary>Whether perks are offered. Off by default, so that a choice of cards does not hold up a test of something else.</summary>
    public bool IsOfferedPerks { get; set; }

    /// <summary>
    /// Whether the league's table opens after a level in which the player passed somebody. Off by default, so that the table does not hold
    /// up a test of something else.
    /// </summary>
    public bool IsShownClimbs { get; set; }

    /// <summary>Whether a new player gets a shield. Off by default, so that the first hit on level 1 hurts.</summary>
    public bool IsGivenFirstShield { get; set; }

    /// <summary>
    /// Answers the offers of boosters and perks. It declines them, unless a test sets another <see cref="Chooser.Habit"/>.
    /// </summary>
    public Chooser Chooser { get; } = new();
    public string Folder => folder.FullName;
    public GameState State => Get<GameStateManager>().ActiveState;

    /// <summary>Changes a configuration at every later start, before most services are bound.</summary>
    public TestGame With<T>(Action<T> change)
        where T : RemoteConfigs, new() => Before(() => change(RemoteConfigs.GetItemOrDefault<T>()));

    /// <summary>Runs <paramref name="step"/> at every later start, before most services are bound and the records are read.</summary>
    public TestGame Before(Action step)
    {
        overrides.Add(step);
        return this;
    }

    /// <summary>Starts the game and runs it until the splash has gone. Fails at the first error.</summary>
    public TestGame Start()
    {
        Launch();
        var splash = Scene.All<SplashScreenView>().Single();
        Driver.Until(() => !splash.IsShown || errors.Count > 0, seconds: 30, "The end of the splash");
        AssertNoErrors();
        return this;
    }

    /// <summary>Starts the game without stepping a frame, for tests of the start itself.</summary>
    public TestGame Launch()
    {
        App.Reset();
        Log.Printed = null;
        App.Logged += Note;
        Assert.True(Preferences.Open(Folder));
        Rng.Seed(Seed);
        Clock.Utc = startAt ?? Clock.Utc;
        GameEntry.Start(ChangePlatform(LocalPlatform.Create(Folder, Settings)));
        RemoteConfigs.GetItemOrDefault<GameCoreConfig>().MinimalSplashDuration = 0;
        if (!IsOfferedPerks)
            RemoteConfigs.GetItemOrDefault<PerksConfig>().ChooseEachLevels = [];
        RemoteConfigs.GetItemOrDefault<LeaguesConfig>().ShowRankUpAfterLevel &= IsShownClimbs;

        RemoteConfigs.GetItemOrDefault<FtueShieldConfig>().IsEnabled &= IsGivenFirstShield;
        Chooser.Start();
        // This popup would cover the menu in most tests that start at a higher level.
        Array
            .Find(RemoteConfigs.GetItemOrDefault<PopupQueueConfig>().Popups, popup => popup.Id == "IDLE_REWARD")
            ?.ShowOnGameLaunch = false;
        overrides.ForEach(step => step());
        return this;
    }

    /// <summary>Closes the game or lets it crash, and starts it again on the same save, <paramref name="after"/> later.</summary>
    public TestGame Restart(bool crash = false, TimeSpan after = default)
    {
        if (!crash)
            App.Quit();
        startAt = Clock.Utc + after;
        return Start();
    }

    public T Get<T>() => ProjectContext.Container.Get<T>();

    public T Record<T>()
        where T : class, ISavedRecord => Get<PlayerDataManager>().Get<T>();

    public T Signal<T>()
        where T : ISignal, new() => Get<SignalHub>().Get<T>();

    public void Until(GameState state, float seconds = 30) => Driver.Until(() => State == state, seconds, $"The state {state}");

    /// <summary>Starts a level from the menu without pressing anything, and runs until the level has begun.</summary>
    public TestGame Play(LevelType? type = null)
    {
        if (type is { } wanted)
            Get<LevelManager>().GenerateLevel(wanted);
        else
            Get<LevelManager>().GenerateLevel();
        Get<GameStateManager>().ChangeGameState(GameState.StartPlay);
        Driver.Until(Career.HasLevelBegun, seconds: 30, "The state Playing");
        return this;
    }

    /// <summary>
    /// Lets a pilot play the running level to its end: <see cref="Skill.Sure"/> to win it, <see cref="Skill.Reckless"/> to lose.
    /// </summary>
    public TestGame PlayOut(Skill skill)
    {
        Driver.Pilot = new Pilot(skill, Seed).Steer;
        Driver.Autoplay(() => State != GameState.Playing, what: "The level's end");
        return this;
    }

    /// <summary>Destroys the cannon, and waits long enough for a revive to be offered.</summary>
    public TestGame Lose()
    {
        Signal<CannonHitSignal>().Dispatch(Get<CannonManager>().GetMainCannon()!.CannonModel, long.MaxValue, 1);
        Driver.Wait(0.9f);
        return this;
    }

    /// <summary>Declines a revive, if one is on offer, and runs until the game-over screen is open.</summary>
    public TestGame GiveUp()
    {
        Signal<RetryRequestedSignal>().Dispatch();
        Driver.Until(() => Get<IUiManager>().IsShown<GameOverPanel>(), seconds: 10, "The game-over screen");
        return this;
    }

    /// <summary>After a win, starts the next level. After a defeat, returns to the menu.</summary>
    public TestGame GoOn()
    {
        if (State == GameState.LevelComplete)
        {
            Driver.Until("StartButton", seconds: 10);
            Driver.Tap("StartButton");
            Until(GameState.Playing);
            return this;
        }
        GiveUp().Driver.Tap("ContinueButton");
        Until(GameState.Waiting);
        return this;
    }

    /// <summary>Returns the errors logged so far. They no longer fail the test.</summary>
    public List<string> TakeErrors()
    {
        List<string> taken = [.. errors];
        errors.Clear();
        return taken;
    }

    public void Dispose()
    {
        App.Reset();
        folder.Delete(recursive: true);
        AssertNoErrors();
    }

    void AssertNoErrors()
    {
        if (TakeErrors() is [_, ..] taken)
            Assert.Fail(string.Join('\n', taken));
    }

    void Note(LogLine line)
    {
        if (line.Level == LogLevel.Error)
            errors.Add(line.ToString());
    }
}
