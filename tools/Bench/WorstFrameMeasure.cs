using System.Diagnostics;
using Tumbrix.Autoplay;
using Tumbrix.Desktop;
using Tumbrix.Gameplay.Levels;

namespace Tumbrix.Bench;

/// <summary>Measures the longest frame of a level in a fresh process, where most effects and sprites are new.</summary>
sealed class WorstFrameMeasure : IMeasure
{
    public const string Switch = "--frames";

    /// <summary>The first level, a boss, the dragon, and a level with an ability and an ultimate.</summary>
    static readonly int[] levels = [1, 10, 38, 101];

    /// <summary>The time that <see cref="Rehearsal"/> gets before the player's first tap.</summary>
    public static readonly TimeSpan InTheMenu = TimeSpan.FromSeconds(4);

    public static void PrintFrames(int level)
    {
        using var studio = Studio.Open();
        var driver = NewGame.Start(seed: 1, Skill.Sure, level, isHeard: true);
        var states = ProjectContext.Container.Get<GameStateManager>();
        Action draw = new Uploading(studio).DrawScene;
        new Chooser { Habit = Habit.Takes }.Start();
        draw();
        Rehearsal.Begin();
        Thread.Sleep(InTheMenu);
        ProjectContext.Container.Get<LevelManager>().GenerateLevel();
        states.ChangeGameState(GameState.StartPlay);
        driver.Until(() =>
        {
            draw();
            return Career.HasLevelBegun();
        });

        List<long> ends = [Stopwatch.GetTimestamp()];
        driver.Autoplay(HasEnded, seconds: 300);
        double sort = Meter.TicksOfASort();
        foreach (var (start, end) in ends.Zip(ends.Skip(1)))
            OwnProcess.Print((end - start) / sort);

        // The frame that ends the level is left out: it opens a screen, and another measure covers screens.
        bool HasEnded()
        {
            if (states.ActiveState != GameState.Playing)
                return true;
            draw();
            ends.Add(Stopwatch.GetTimestamp());
            return false;
        }
    }

    /// <summary>The same seed repeats the level frame by frame, so for each frame the best of three tries counts.</summary>
    public IEnumerable<Figure> Take() =>
        from level in levels
        let frames = OwnProcess.BestOfThree(Switch, $"{level}")
        select new Figure($"worst-frame-of-level-{level}-sorts", frames.Max(), 25);
}
