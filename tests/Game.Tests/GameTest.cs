namespace Tumbrix.Game.Tests;

/// <summary>The base of tests that share a way to set up the real game: each test gets a <see cref="TestGame"/> of its own.</summary>
public abstract class GameTest(TestGame? game = null) : IDisposable
{
    protected TestGame Game { get; } = game ?? new();
    protected Driver Driver => Game.Driver;
    protected IUiManager Ui => Game.Get<IUiManager>();
    protected LevelManager Levels => Game.Get<LevelManager>();

    public void Dispose()
    {
        Game.Dispose();
        GC.SuppressFinalize(this);
    }

    protected void Enter(GameState state) => Game.Get<GameStateManager>().ChangeGameState(state);
}
