using Tumbrix.Game.Tests.Advertising;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Levels.Rewards;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Game.Tests.LevelEnd;

/// <summary>A game whose adverts are over at once, for the tests of the screens that end a level.</summary>
public abstract class LevelEndTest : GameTest
{
    private protected readonly FakeAdvertiser advertiser = new();

    protected LevelEndTest() => advertiser.Serve(Game);

    protected LevelResourceManager Takings => Game.Get<LevelResourceManager>();

    /// <summary>Starts an ordinary level with this number, for a player without coins, diamonds, extra lives and tickets.</summary>
    protected void Play(int level = 3)
    {
        Game.Start().Record<LevelData>().Level = level;
        foreach (var type in new[] { InventoryType.Coin, InventoryType.Diamond, InventoryType.ExtraLife, InventoryType.Vuvarur })
            Game.Get<InventoryManager>().Set(type, default);
        Game.Play(LevelType.Default);
    }

    /// <summary>Lists which of the names are on the screen, in one line.</summary>
    protected string Seen(params string[] names) => string.Join(' ', names.Where(Driver.Sees));

    /// <summary>Taps a button that plays a video, and waits for the reward, which comes a few frames later.</summary>
    protected void Watch(string button)
    {
        Driver.Tap(button);
        Driver.Wait(0.3f);
    }

    /// <summary>Taps the same spot twice in quick succession, even if something else is there at the second tap.</summary>
    protected void TapTwice(string what)
    {
        Driver.Tap(what);
        Driver.TapAt(Input.Position with { Y = Screen.Height - Input.Position.Y });
    }
}
