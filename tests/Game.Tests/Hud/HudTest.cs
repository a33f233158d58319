namespace Tumbrix.Game.Tests.Hud;

/// <summary>The real game, for a newcomer or for a player who has played before.</summary>
public abstract class HudTest : IDisposable
{
    protected TestGame Game { get; } = new();
    protected Driver Driver => Game.Driver;
    protected IUiManager Ui => Game.Get<IUiManager>();
    protected InventoryHudController Hud => Game.Get<InventoryHudController>();
    protected LevelManager Levels => Game.Get<LevelManager>();

    public void Dispose()
    {
        Game.Dispose();
        GC.SuppressFinalize(this);
    }

    protected void StartAtLevel(int level)
    {
        Game.Start().Record<LevelData>().Level = level;
        Game.Get<PlayerDataManager>().Save<LevelData>();
        Game.Get<StatManager>().CountFinishedGame();
        Game.Restart();
        Driver.Wait(0.5f);
    }

    protected void Enter(GameState state) => Game.Get<GameStateManager>().ChangeGameState(state);

    protected double SecondsUntilPlaying()
    {
        double start = Time.RealNow;
        Game.Until(GameState.Playing, seconds: 10);
        return Time.RealNow - start;
    }

    protected static T Made<T>()
        where T : View, new() => Views.Make<T>(ProjectContext.Container.Get<IUiManager>().MainCanvas.Transform);
}
