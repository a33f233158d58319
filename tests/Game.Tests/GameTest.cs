using Tumbrix.Autoplay;
using Tumbrix.Gameplay.Levels;

namespace Tumbrix.Game.Tests;

/// <summary>
/// Gives each test its own <see cref="TestGame"/>, which is not started yet. A test class can prepare the game in its constructor.
/// </summary>
public abstract class GameTest : IDisposable
{
    protected TestGame Game { get; } = new();
    protected Driver Driver => Game.Driver;
    protected IUiManager Ui => Game.Get<IUiManager>();
    protected LevelManager Levels => Game.Get<LevelManager>();

    public void Dispose()
    {
        Game.Dispose();
        GC.SuppressFinalize(this);
    }

    protected void Enter(GameState state) => Game.Get<GameStateManager>().ChangeGameState(state);

    protected void ClosePopups()
    {
        OpenPopups.Close();
        Driver.Wait(0.3f);
    }
}
