/*
 * Plays one seed's whole career, resuming the game each day from the same temporary folder, so
 * progress carries over through the save. The run and the ledger live outside the game and collect
 * across the days. Dispose resets the game and then deletes the folder.
 */
using Tumbrix.Autoplay;

namespace Tumbrix.Player.Days;

/// <summary>Plays from an empty save, day after day, with the game closed and started in between.</summary>
sealed class Month(int seed, Options options) : IDisposable
{
    const int LevelsOnFirstDay = 30;
    const int LevelsADay = 15;

    readonly System.IO.DirectoryInfo folder = System.IO.Directory.CreateTempSubdirectory("tumbrix-player-");
    readonly Ledger ledger = new();
    readonly Run run = new(seed);

    public Run Play()
    {
        // The target rises by day and is capped: for 100 levels the days end at 30, 45, 60, 75, 90
        // and 100.
        for (int day = 0, last = 0; last < options.Levels; day++)
            PlayDay(day, last = Math.Min(options.Levels, LevelsOnFirstDay + day * LevelsADay));
        return run;
    }

    public void Dispose()
    {
        App.Reset();
        folder.Delete(recursive: true);
    }

    void PlayDay(int day, int lastLevel)
    {
        // Gives each day its own random seed, such as 3004 for seed 3 on day 4, so that a run can
        // be repeated.
        var driver = NewGame.Resume(folder.FullName, seed * 1000 + day, options.Skill, TimeSpan.FromDays(day), ledger);
        try
        {
            new Day(driver, run, options.Temper).PlayThrough(lastLevel);
            driver.Wait(0.5f);
            ledger.Check();
            NewGame.CheckLog();
        }
        catch (DriverException failure)
        {
            throw new DriverException($"Seed {seed}, day {day + 1}, level {Day.Level}: {failure.Message}");
        }
        App.Quit();
    }
}
