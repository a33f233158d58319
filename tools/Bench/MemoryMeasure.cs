using Tumbrix.Autoplay;
using Tumbrix.Core.Boot;
using Tumbrix.Desktop;
using Tumbrix.Gameplay.Levels;

namespace Tumbrix.Bench;

/// <summary>The resident memory of a process with a graphics card and sound: in the menu, and at its most on a tour of the game.</summary>
sealed class MemoryMeasure : IMeasure
{
    public const string Switch = "--tour";

    /// <summary>About the size of the game's window on a display with 1080 lines.</summary>
    const int Width = 558;
    const int Height = 992;

    /// <summary>The seconds before each measurement. They are few, so that the textures of earlier screens are still in memory.</summary>
    const int SecondsEach = 2;

    /// <summary>Levels with each landscape, the bosses and the dragon. At level 101, every screen has something to show.</summary>
    static readonly int[] levels = [1, 5, 6, 10, 11, 15, 16, 21, 26, 31, 36, 38, 101];

    public static void PrintTour()
    {
        StartTrials.Begin();
        using var studio = Studio.Open();
        var driver = NewGame.Start(seed: 0, Skill.Sure, isHeard: true);
        Rehearsal.Begin();
        new Chooser().Start();
        // Waits for the work on other cores, so that its memory counts.
        Thread.Sleep(TimeSpan.FromSeconds(8));
        OwnProcess.Print(Look());

        double most = 0;
        var game = ProjectContext.Container;
        Physics.Pair(Layers.Ball, Layers.Cannon, touch: false);
        foreach (int level in levels)
        {
            game.Get<PlayerDataManager>().Get<LevelData>().Level = level;
            game.Get<LevelManager>().GenerateLevel();
            game.Get<GameStateManager>().ChangeGameState(GameState.StartPlay);
            driver.Until(Career.HasLevelBegun);
            driver.Autoplay(seconds: 3);
            most = Math.Max(most, Look());
            game.Get<GameStateManager>().ChangeGameState(GameState.Waiting);
            most = Math.Max(most, Look());
        }

        var wall = new SceneObject("Tour").Add<Canvas>();
        foreach (var type in GameClasses.Of<View>().Where(type => !type.ContainsGenericParameters && !type.IsSubclassOf(typeof(Widget))))
        {
            var view = Views.TemplateOf(type).Copy(wall.Transform);
            view.Exhibit();
            most = Math.Max(most, Look());
            view.Object.Destroy();
        }
        MapMeasure.OpenBusiestMap(NewGame.Start(seed: 0, Skill.Sure, MapMeasure.Level));
        OwnProcess.Print(Math.Max(most, Look()));

        double Look()
        {
            for (int second = 0; second < SecondsEach; second++)
            {
                driver.Wait(1);
                studio.Draw(Width, Height);
            }
            return Environment.WorkingSet / 1e6;
        }
    }

    public IEnumerable<Figure> Take()
    {
        double[] megabytes = OwnProcess.Run(Switch);
        return [new("first-screen-megabytes", megabytes[0], 400), new("every-screen-landscape-and-map-megabytes", megabytes[1], 650)];
    }
}
