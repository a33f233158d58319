namespace Tumbrix.Game.Tests.Popups;

/// <summary>The real game, in the menu of a player who has played before.</summary>
public abstract class MenuTest : IDisposable
{
    protected MenuTest()
    {
        Game.Start().Get<StatManager>().CountFinishedGame();
        Game.Restart();
    }

    protected TestGame Game { get; } = new();
    protected Driver Driver => Game.Driver;
    protected IUiManager Ui => Game.Get<IUiManager>();

    public void Dispose()
    {
        Game.Dispose();
        GC.SuppressFinalize(this);
    }
}
