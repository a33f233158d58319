using Tumbrix.Game.Tests.Store;

namespace Tumbrix.Game.Tests.LevelEnd;

/// <summary>A game whose adverts are over at once, for the tests of the screens that end a level.</summary>
public abstract class LevelEndTest : IDisposable
{
    private protected readonly FakeAdvertiser advertiser = new();
    private protected readonly TestGame game;

    protected LevelEndTest() => game = advertiser.NewGame();

    protected Driver Driver => game.Driver;
    protected LevelManager Levels => game.Get<LevelManager>();
    protected LevelResourceManager Takings => game.Get<LevelResourceManager>();

    public void Dispose()
    {
        game.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>Plays an ordinary level of that number, with nothing in the wallet.</summary>
    protected void Play(int level = 3)
    {
        game.Start().Record<LevelData>().Level = level;
        foreach (var type in new[] { InventoryType.Coin, InventoryType.Diamond, InventoryType.ExtraLife, InventoryType.Vuvarur })
            game.Get<InventoryManager>().Set(type, default);
        game.Play(LevelType.Default);
    }

    /// <summary>Those of the names that are on the screen, in one line.</summary>
    protected string Seen(params string[] names) => string.Join(' ', names.Where(Driver.Sees));

    /// <summary>The answer of a video comes a few frames after the tap.</summary>
    protected void Watch(string button)
    {
        Driver.Tap(button);
        Driver.Wait(0.3f);
    }

    /// <summary>Two quick taps on the same spot, whatever is there by the second.</summary>
    protected void TapTwice(string what)
    {
        Driver.Tap(what);
        Driver.TapAt(Input.Position with { Y = Screen.Height - Input.Position.Y });
    }
}
