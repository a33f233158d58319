using Tumbrix.Desktop.Autoplay;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Items;

namespace Tumbrix.Player.Days;

/// <summary>Plays from an empty save, day after day, with the game closed and started in between.</summary>
sealed class Month(int seed, Options options) : IDisposable
{
    const int LevelsOnFirstDay = 30;
    const int LevelsADay = 15;

    readonly System.IO.DirectoryInfo folder = System.IO.Directory.CreateTempSubdirectory("tumbrix-player-");
    readonly Ledger ledger = new();
    readonly Run run = new(seed);

    static int Level => ProjectContext.Container.Get<LevelManager>().LevelNumber;

    public Run Play()
    {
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
        var driver = NewGame.Resume(folder.FullName, seed * 1000 + day, options.Skill, TimeSpan.FromDays(day));
        Career career = new(driver)
        {
            FeedsOnlyTheWeapon = options.Temper == Temper.WeaponOnly,
            TakesFreeUpgrades = options.Temper == Temper.EveryVideo,
        };
        Errands errands = new(driver, options.Temper);
        ledger.Check();
        ledger.Listen();
        errands.BeginDay();
        if (options.Temper != Temper.NoDailyRewards)
            run.Levels.AddRange(new MapErrand(driver, career).Visit());
        while (Level <= lastLevel)
        {
            errands.AfterLevel();
            career.BuyUpgrades();
            NoteFirsts();
            run.Levels.Add(career.WinLevel());
        }
        errands.AfterLevel();

        driver.Wait(0.5f);
        ledger.Check();
        App.Quit();
    }

    void NoteFirsts()
    {
        var items = ProjectContext.Container.Get<ItemsManager>();
        run.Firsts.TryAdd($"{ProjectContext.Container.Get<LevelManager>().GetLevelType(Level)}", Level);
        foreach (var entry in items.GetItemsConfigs().Select(item => new ItemEntry(item.Config, items)).Where(entry => entry.Stars > 0))
            run.Firsts.TryAdd($"{Milestones.NameOf(entry)} {entry.Stars}", Level);
    }
}
