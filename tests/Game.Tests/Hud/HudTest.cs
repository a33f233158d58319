/*
 * Gives the HUD's tests a game in the menu at a chosen level, a stopwatch for the way into play,
 * and views made on the main canvas.
 */
using Tumbrix.Gameplay.Levels;
using Tumbrix.Ui.LevelFlow.Hud;

namespace Tumbrix.Game.Tests.Hud;

public abstract class HudTest : GameTest
{
    protected InventoryHudController Hud => Game.Get<InventoryHudController>();

    protected void StartAtLevel(int level)
    {
        Game.Start().Record<LevelData>().Level = level;
        // Saving has to come before the restart, which loads the level from the saved data.
        Game.Get<PlayerDataManager>().Save<LevelData>();
        Game.Get<StatManager>().CountFinishedGame();
        Game.Restart();
        Driver.Wait(0.5f);
    }

    protected double SecondsUntilPlaying()
    {
        // Measured in real time, so a changed time scale does not distort it.
        double start = Time.RealNow;
        Game.Until(GameState.Playing, seconds: 10);
        return Time.RealNow - start;
    }

    protected static T Made<T>()
        where T : View, new() => Views.Make<T>(ProjectContext.Container.Get<IUiManager>().MainCanvas.Transform);
}
