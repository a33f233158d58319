using System.Diagnostics;
using Tumbrix.Autoplay;
using Tumbrix.Desktop;
using Tumbrix.Meta.MapEvent;
using Tumbrix.Meta.MapEvent.Screens;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Queueing;

namespace Tumbrix.Bench;

/// <summary>
/// Measures the longest frame while a screen opens, for every screen. The first opening also builds the screen and waits for its sprites.
/// </summary>
sealed class ScreensMeasure : IMeasure
{
    public const string Switch = "--screens";

    /// <summary>The last level at which the map isn't unlocked yet.</summary>
    const int Level = 45;

    const int Reopenings = 3;

    /// <summary>How many frames count as the opening. Some parts of a screen appear only after the first frame.</summary>
    const int Frames = 30;

    static readonly ScreenInfo[] screens = [.. UISettings.OfGame().Screens.Where(screen => screen.Type != typeof(MapPanel))];

    public static void PrintOpenings()
    {
        using var studio = Studio.Open();
        var driver = NewGame.Start(seed: 0, Skill.Sure, Level, isHeard: true);
        Action draw = new Uploading(studio).DrawScene;
        App.Logged += line => Environment.ExitCode |= line.Level == LogLevel.Error ? 1 : 0;
        Log.Printed = LogLevel.Error;
        foreach (var popup in RemoteConfigs.GetItemOrDefault<PopupQueueConfig>().Popups)
            popup.ShowOnGameLaunch = popup.ShowOnMenuEnter = popup.ShowOnEventEmerge = false;
        driver.Wait(5);
        draw();
        Rehearsal.Begin();
        Thread.Sleep(WorstFrameMeasure.InTheMenu);
        // The map is opened first. Otherwise a later screen would have to create the map's data as part of its opening.
        foreach (double ticks in MapOpenings(driver, draw))
            OwnProcess.Print(InSorts(ticks));
        ProjectContext.Container.Get<MapEventManager>().CloseMap();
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
                return InSorts(ticks);
            }

            void Open()
            {
                if (view.IsAlive())
                    view.Hidden(false).Sample();
                else
                    (view = screen.Template.Copy(wall.Transform)).Exhibit();
            }
        }
    }

    /// <summary>Divides the ticks by the time of a sort, which is measured again each time because the machine's load may change.</summary>
    static double InSorts(double ticks) => ticks / Meter.TicksOfASort(rounds: 9);

    /// <summary>Measures the map's first opening and a later one. The map is built while its invitation is open.</summary>
    static IEnumerable<double> MapOpenings(Driver driver, Action draw)
    {
        var game = ProjectContext.Container;
        var mapEvent = game.Get<MapEventManager>();
        game.Get<RemoteConfigsManager>().MapEventConfig.LevelToUnlock = Level;
        driver.Until(() => mapEvent is { HasConnection: true, State: EventState.CanJoin });
        double invitation = Meter.LongestFrame(mapEvent.OpenLaunchScreen, Frames, draw);
        game.Get<IUiManager>().Close<MapEventLaunchScreen>();

        // Until this signal, joining only prepares the event, which isn't part of opening the map.
        long joinedAt = 0;
        game.Get<SignalHub>().Get<MapEventMissionsRefreshedSignal>().AddListener(() => joinedAt = Stopwatch.GetTimestamp());
        mapEvent.JoinEvent(isServer: false, onFinish: null);
        double opening = Stopwatch.GetTimestamp() - joinedAt + Meter.LongestFrame(() => { }, Frames, draw);
        yield return Math.Max(invitation, opening);
        yield return Enumerable.Range(0, Reopenings).Min(_ => Reopen());

        double Reopen()
        {
            mapEvent.CloseMap();
            driver.Wait(1);
            return Meter.LongestFrame(mapEvent.OpenMap, Frames, draw);
        }
    }

    /// <summary>Returns the worst first opening, the worst later opening and all others that miss their limit.</summary>
    public IEnumerable<Figure> Take()
    {
        var names = screens.Select(screen => screen.Type.Name).Prepend("Map");
        var openings = names.Zip(OwnProcess.BestOfThree(Switch).Chunk(2), (name, sorts) => (Name: name, Sorts: sorts)).ToList();
        return
        [
            .. Worst(
                openings.Select(it => new Figure($"worst-of-{openings.Count}-screens-first-opening-sorts:{it.Name}", it.Sorts[0], 100))
            ),
            .. Worst(openings.Select(it => new Figure($"worst-of-{openings.Count}-screens-opening-sorts:{it.Name}", it.Sorts[1], 12))),
        ];
    }

    static IEnumerable<Figure> Worst(IEnumerable<Figure> figures) =>
        figures.OrderByDescending(figure => figure.Value).Where((figure, rank) => rank == 0 || !figure.Holds);
}
