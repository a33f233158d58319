using Tumbrix.Desktop;
using Tumbrix.Desktop.Autoplay;
using Tumbrix.Meta.MapEvent;
using Tumbrix.Meta.MapEvent.Screens;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Bench;

/// <summary>
/// Every screen with its sample data, over the menu of a new process, by the longest frame of its first half second. The first time it
/// is also built, as only those on demand are in play, and its sprites are waited for.
/// </summary>
sealed class ScreensMeasure : IMeasure
{
    public const string Switch = "--screens";

    /// <summary>Every screen has something to show by then.</summary>
    const int Level = 101;

    const int Reopenings = 2;

    /// <summary>What a screen loads or brings in a moment later is part of its opening.</summary>
    const int Frames = 30;

    static readonly ScreenInfo[] screens = [.. UISettings.OfGame().Screens];

    public static void PrintOpenings()
    {
        using var studio = Studio.Open();
        var driver = NewGame.Start(seed: 0, Skill.Sure, Level, isHeard: true);
        Action draw = new Compositor(new Uploading(new Textures(studio.Device))).Draw;
        App.Logged += line => Environment.ExitCode |= line.Level == LogLevel.Error ? 1 : 0;
        Log.Printed = LogLevel.Error;
        new Chooser().Start();
        driver.Wait(5);
        draw();
        Rehearsal.Begin();
        Thread.Sleep(WorstFrameMeasure.InTheMenu);
        double sort = Meter.TicksOfASort();
        foreach (var screen in screens)
        {
            var wall = new SceneObject("Wall").Add<Canvas>();
            View? view = null;
            OwnProcess.Print(Visit());
            OwnProcess.Print(Enumerable.Range(0, Reopenings).Min(_ => Visit()));
            wall.Object.Destroy();

            double Visit()
            {
                double ticks = Meter.LongestFrame(Open, Frames, draw);
                view!.Hidden();
                if (screen.DestroyOnClose)
                    view!.Object.Destroy();
                App.Step();
                return ticks / sort;
            }

            void Open()
            {
                if (view.IsAlive())
                    view.Hidden(false).Sample();
                else
                    (view = screen.Template.Copy(wall.Transform)).Exhibit();
            }
        }
        PrintMapOpenings(driver, open => Meter.LongestFrame(open, Frames, draw) / sort);
    }

    /// <summary>The map is more than its panel. The first time is the invitation, which builds it, and joining, which peoples it.</summary>
    static void PrintMapOpenings(Driver driver, Func<Action, double> sortsOf)
    {
        var mapEvent = ProjectContext.Container.Get<MapEventManager>();
        driver.Until(() => mapEvent is { HasConnection: true, State: EventState.CanJoin });
        double invitation = sortsOf(mapEvent.OpenLaunchScreen);
        ProjectContext.Container.Get<IUiManager>().Close<MapEventLaunchScreen>();
        OwnProcess.Print(Math.Max(invitation, sortsOf(() => mapEvent.JoinEvent(isServer: false, onFinish: null))));
        mapEvent.CloseMap();
        driver.Wait(1);
        OwnProcess.Print(sortsOf(mapEvent.OpenMap));
    }

    /// <summary>The worst of either kind, and whichever else misses.</summary>
    public IEnumerable<Figure> Take()
    {
        var names = screens.Select(screen => screen.Type.Name).Append("Map");
        var openings = names.Zip(OwnProcess.BestOfThree(Switch).Chunk(2), (name, sorts) => (Name: name, Sorts: sorts)).ToList();
        return
        [
            .. Worst(openings.Select(it => new Figure($"worst-of-{openings.Count}-screens-first-opening-sorts:{it.Name}", it.Sorts[0], 100))),
            .. Worst(openings.Select(it => new Figure($"worst-of-{openings.Count}-screens-opening-sorts:{it.Name}", it.Sorts[1], 12))),
        ];
    }

    static IEnumerable<Figure> Worst(IEnumerable<Figure> figures) =>
        figures.OrderByDescending(figure => figure.Value).Where((figure, rank) => rank == 0 || !figure.Holds);
}
