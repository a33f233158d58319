/*
 * Plays the game level by level through a Wayfinder and records the results in a Run. The
 * constructor hooks the palette and the encounters into the driver, and PlayThrough then
 * alternates levels with rounds of errands in the menu. The Temper decides which errands run and
 * how upgrades are bought.
 */
using Tumbrix.Autoplay;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Player.Errands;

namespace Tumbrix.Player.Days;

/// <summary>One day of play, from the start of the game to the last level of that day.</summary>
sealed class Day
{
    readonly Wayfinder wayfinder;
    readonly Run run;
    readonly Temper temper;
    readonly Encounters encounters;
    readonly Palette palette = new();

    public Day(Driver driver, Run run, Temper temper)
    {
        this.run = run;
        this.temper = temper;
        encounters = new(driver, run);
        var pilot = driver.Pilot;
        // Wraps the pilot so that the palette counts on each call. The old pilot must be held in a
        // local first, or the wrapper would call itself.
        driver.Pilot = () =>
        {
            palette.Count();
            return pilot();
        };
        wayfinder = new(driver) { WatchesVideos = temper == Temper.EveryVideo, Looks = encounters.Look };
        new LeagueTables(run).Watch();
    }

    public static int Level => ProjectContext.Container.Get<LevelManager>().LevelNumber;

    bool TakesDailyRewards => temper != Temper.NoDailyRewards;
    TournamentErrand Tournament => new(wayfinder, run.Tournaments.Add);

    /// <summary>
    /// MakeRound runs once before the first level and is also handed to Career as AfterTry. Level
    /// is read afresh on each pass, so the loop ends by the game's own progress, and plays nothing
    /// if the player is already past lastLevel.
    /// </summary>
    public void PlayThrough(int lastLevel)
    {
        Career career = new(wayfinder) { AfterTry = MakeRound };
        if (TakesDailyRewards)
            Do(new IdleErrand(wayfinder), new MapErrand(wayfinder, Note));
        MakeRound();
        while (Level <= lastLevel)
        {
            if (TakesDailyRewards)
                Tournament.Join();
            Note(career.WinLevel());
        }
    }

    /// <summary>Lets the player collect rewards in the menu, and then spend them.</summary>
    void MakeRound()
    {
        if (TakesDailyRewards)
            Do(new ShopErrand(wayfinder), new QuestErrand(wayfinder), Tournament, new RaceErrand(wayfinder));
        Do(new KeyErrand(wayfinder), new TradeErrand(wayfinder), new TierErrand(wayfinder) { BuysStars = temper != Temper.Thrifty });
        if (temper == Temper.WeaponOnly)
            new UpgradeHand(wayfinder).FeedWeapon();
        else
            new UpgradeHand(wayfinder).FollowWidget();
        encounters.TakeStock();
    }

    /// <summary>
    /// Takes the palette's colours at the moment of recording, for career levels and for those that
    /// MapErrand reports.
    /// </summary>
    void Note(LevelOutcome level) => run.Levels.Add(level with { Colours = palette.Take() });

    /// <summary>
    /// Each errand starts from the menu, and the last one is followed by a return to it.
    /// </summary>
    void Do(params Errand[] errands)
    {
        foreach (var errand in errands)
        {
            wayfinder.GoToMenu();
            errand.Run();
        }
        wayfinder.GoToMenu();
    }
}
