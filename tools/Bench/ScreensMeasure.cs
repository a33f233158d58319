using System.Diagnostics;
using Tumbrix.Desktop;
using Tumbrix.Desktop.Autoplay;

namespace Tumbrix.Bench;

/// <summary>
/// Every screen with its sample data, over the menu of a new process, with the frame that lays it out and draws it. The first time it
/// is also built, as only those on demand are in play, and its sprites are waited for.
/// </summary>
sealed class ScreensMeasure : IMeasure
{
    public const string Switch = "--screens";

    /// <summary>Every screen has something to show by then.</summary>
    const int Level = 101;

    const int Reopenings = 5;

    static readonly ScreenInfo[] screens = [.. UISettings.OfGame().Screens];

    public static void PrintOpenings()
    {
        using var studio = Studio.Open();
        var driver = NewGame.Start(seed: 0, Skill.Sure, Level, isHeard: true);
        Action draw = new Compositor(new Uploading(new Textures(studio.Device))).Draw;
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
            OwnProcess.Print(Open());
            OwnProcess.Print(Enumerable.Range(0, Reopenings).Select(_ => Open()).Order().ElementAt(Reopenings / 2));
            wall.Object.Destroy();

            double Open()
            {
                long start = Stopwatch.GetTimestamp();
                if (view.IsAlive())
                    view.Hidden(false).Sample();
                else
                    (view = screen.Template.Copy(wall.Transform)).Exhibit();
                FrameOrder.Run(Time.FrameSeconds, draw);
                double sorts = (Stopwatch.GetTimestamp() - start) / sort;
                view.Hidden();
                if (screen.DestroyOnClose)
                    view.Object.Destroy();
                FrameOrder.Run(Time.FrameSeconds, draw);
                return sorts;
            }
        }
    }

    /// <summary>The worst of either kind, and whichever else misses.</summary>
    public IEnumerable<Figure> Take()
    {
        var openings = screens.Zip(OwnProcess.BestOfThree(Switch).Chunk(2), (screen, sorts) => (screen.Type.Name, Sorts: sorts)).ToList();
        return
        [
            .. Worst(openings.Select(it => new Figure($"worst-of-{openings.Count}-screens-first-opening-sorts:{it.Name}", it.Sorts[0], 100))),
            .. Worst(openings.Select(it => new Figure($"worst-of-{openings.Count}-screens-opening-sorts:{it.Name}", it.Sorts[1], 12))),
        ];
    }

    static IEnumerable<Figure> Worst(IEnumerable<Figure> figures) =>
        figures.OrderByDescending(figure => figure.Value).Where((figure, rank) => rank == 0 || !figure.Holds);
}
