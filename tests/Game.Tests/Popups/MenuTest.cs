namespace Tumbrix.Game.Tests.Popups;

/// <summary>The real game, in the menu of a player who has played before.</summary>
public abstract class MenuTest : GameTest
{
    protected MenuTest()
    {
        Game.Start().Get<StatManager>().CountFinishedGame();
        Game.Restart();
    }
}
