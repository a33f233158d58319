/*
 * Starts a new game for each tab, then times opening the store panel at that tab together with one
 * drawn frame, first as a single run and then over many rounds.
 */
using Tumbrix.Autoplay;
using Tumbrix.Meta.Store.Screens;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Navigation;

namespace Tumbrix.Bench;

/// <summary>Measures how long each of the store's tabs takes to open and to draw a frame, the first time and later.</summary>
sealed class StoreMeasure : IMeasure
{
    const int Level = 45;

    public IEnumerable<Figure> Take() => [.. Of(NavBarTabType.Shop), .. Of(NavBarTabType.Items)];

    static IEnumerable<Figure> Of(NavBarTabType tab)
    {
        var driver = NewGame.Start(seed: 0, Skill.Sure, Level);
        var ui = ProjectContext.Container.Get<IUiManager>();
        Action draw = new Compositor(new Nowhere()).Draw;
        driver.Wait(1);
        // Draws the menu beforehand, so that the cost of its own first frame isn't counted in the
        // first opening.
        FrameOrder.Run(Time.FrameSeconds, draw);
        string name = tab.ToString().ToLowerInvariant();

        yield return new($"{name}-tab-first-opening-sorts", Meter.SortsOnce(Open), 100);
        // Closing the panel before each round is untimed, and makes Open show it again instead of
        // finding it open.
        yield return new($"{name}-tab-opening-sorts", Meter.Sorts(Open, prepare: () => ui.Close<StorePanel>()), 12);

        void Open()
        {
            ui.OpenSync<StorePanel>(new BaseStorePanelProperties(tab));
            FrameOrder.Run(Time.FrameSeconds, draw);
        }
    }
}
