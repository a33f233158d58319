using Tumbrix.Autoplay;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Director;

/// <summary>
/// Plays at random: taps, fights a little, minimises the window, goes offline, and closes or kills the game at any moment. Fails when
/// nothing is scored for long, when an account's level falls, or when the <see cref="Ledger"/> finds a mistake in the wallet.
/// </summary>
sealed class Rambler(Stage stage)
{
    const float PatienceSeconds = 180;

    Ledger ledger = new();
    float secondsOffline;
    (string Device, int Level) reached;

    Driver Driver => stage.Driver;

    static long GamesPlayed => ProjectContext.Container.Get<StatManager>().GetStat(StatType.GamesPlayed);
    static (long Games, long Score) Progress => (GamesPlayed, ProjectContext.Container.Get<ScoreManager>().PlayScore);
    static GameState State => ProjectContext.Container.Get<GameStateManager>().ActiveState;

    /// <summary>Plays for this many seconds, in the same way for the same seed.</summary>
    public void Ramble(float seconds, int seed = 0)
    {
        var chance = new RandomStream(seed);
        var gamesAtFirst = GamesPlayed;
        var idleSeconds = 0.0;
        ledger = new();
        stage.Configuring += ledger.Listen;
        MeetEverything();
        for (double left = seconds; left > 0 && !stage.HasErrors; )
        {
            var start = Time.RealNow;
            var before = Progress;
            Fidget(chance);
            // There are so many menus that random taps seldom lead out of them.
            if (idleSeconds > PatienceSeconds / 3)
                HeadForALevel();
            left -= Time.RealNow - start;
            TamperWithLine(chance, (float)(Time.RealNow - start));
            // If the device knows that it is offline, the time is not counted, because the game may then refuse to start a level.
            double waited = stage.Line.IsReachable ? Time.RealNow - start : 0;
            idleSeconds = Progress == before ? idleSeconds + waited : 0;
            if (idleSeconds > PatienceSeconds)
                throw new DriverException($"Nothing has been scored for {PatienceSeconds} s; the game is stuck in {State}.");
            // Restarts are rare, and stop when the game may be stuck, because a restart would hide that.
            if (chance.Unit() < 0.015f && idleSeconds < PatienceSeconds / 9)
                Restart(chance);
            CheckLevelIsKept();
            ledger.Check();
        }
        stage.Configuring -= ledger.Listen;
        stage.Line.IsReachable = stage.Line.Answers = true;
        Console.WriteLine($"{GamesPlayed - gamesAtFirst} levels ended; now at level {reached.Level}");
        Console.WriteLine($"Granted once: {string.Join(", ", ledger.Grants.Select(it => $"{it.Key} {it.Value}"))}");
    }

    /// <summary>The level may fall only when the player leaves the account. The device then has a new id.</summary>
    void CheckLevelIsKept()
    {
        var before = reached;
        reached = (Credentials.DeviceId, ProjectContext.Container.Get<LevelManager>().LevelNumber);
        if (reached.Level >= before.Level)
            return;
        if (reached.Device == before.Device)
            throw new DriverException($"The level has fallen from {before.Level} to {reached.Level}.");
        Console.WriteLine($"The player left the account at level {before.Level}.");
    }

    /// <summary>Lets every screen come up and leaves all answers to the random taps.</summary>
    void MeetEverything()
    {
        stage.Chooser.Habit = Habit.Waits;
        stage.Chooser.IsInvited = stage.Chooser.IsOffered = true;
        ledger.Close();
        stage.Restart(0);
        reached = default;
    }

    /// <summary>A start may pay what the player was owed, but another start right after it must not change the wallet.</summary>
    void Restart(RandomStream chance)
    {
        float secondsLater = chance.Range(-20_000f, 200_000f);
        bool crashes = chance.Unit() < 0.3f;
        if (crashes)
            ledger.ExpectKill();
        stage.Restart(secondsLater, crashes);
        if (chance.Unit() < 0.5f)
            return;
        stage.Restart(0);
        if (stage.HasErrors)
            return;
        var diary = new Diary();
        diary.Note();
        stage.Restart(0);
        foreach (var currency in InventoryManager.AllInventoryTypes)
            diary.Kept($"{currency}");
    }

    void TamperWithLine(RandomStream chance, float secondsPassed)
    {
        secondsOffline -= secondsPassed;
        if (secondsOffline > 0)
            return;
        bool cuts = chance.Unit() < 0.02f;
        secondsOffline = cuts ? chance.Range(1f, PatienceSeconds / 3) : 0;
        stage.Line.Answers = !cuts;
        // Half of the time the device doesn't notice that the line is cut.
        stage.Line.IsReachable = !cuts || chance.Unit() < 0.5f;
    }

    void HeadForALevel()
    {
        Wayfinder wayfinder = new(Driver);
        for (int taps = 0; taps < 6 && (Driver.TryTap("StartButton") || wayfinder.GoOn()); taps++)
            Driver.Wait(0.6f);
    }

    void Fidget(RandomStream chance)
    {
        switch (chance.Unit())
        {
            case < 0.01f:
                Clock.Utc += TimeSpan.FromHours(chance.Range(-30f, 60f));
                break;
            case < 0.1f:
                LookAway(chance, minimises: chance.Unit() < 0.5f);
                break;
            case < 0.5f when State == GameState.Playing:
                stage.Hire(chance.Unit() < 0.8f ? Skill.Sure : Skill.Reckless);
                Play(chance.Range(2f, 20f));
                break;
            default:
                Driver.Monkey(chance.Range(0.1f, 3f), chance.Range(0, int.MaxValue));
                break;
        }
    }

    // Stops when the level ends, so that the next taps meet the following screens while they still move.
    void Play(float seconds)
    {
        double end = Time.RealNow + seconds;
        Driver.Autoplay(() => Time.RealNow >= end || State != GameState.Playing);
    }

    /// <summary>Takes the focus from the game for a while. The touch is cancelled, and a minimised game runs no frames.</summary>
    void LookAway(RandomStream chance, bool minimises)
    {
        InputQueue.Press(new(chance.Range(0f, Screen.Width), chance.Range(0f, Screen.Height)));
        Driver.Step(chance.Range(0, 3));
        InputQueue.Cancel();
        App.SetFocused(false);
        App.SetPaused(minimises);
        if (minimises)
            Clock.Utc += TimeSpan.FromSeconds(chance.Range(1f, 600f));
        else
            Driver.Wait(chance.Range(0f, 3f));
        App.SetPaused(false);
        App.SetFocused(true);
    }
}
