using Tumbrix.Gameplay.Modes.Bridge;

namespace Tumbrix.Director;

/// <summary>What a script can do to the bridge.</summary>
sealed class BridgeCues : ICues
{
    /// <summary>Damages the bridge by this percentage of its full health, as a ball that lands at x would.</summary>
    public void WearBridge(int percent, float x = 0)
    {
        var floor = ProjectContext.Container.Get<DestroyableFloorController>().Floor!;
        floor.TakeDamage(new(x, 0, 0), (long)Math.Ceiling(floor.FullHealth * percent / 100), ball: null);
    }

    /// <summary>Mends the whole bridge twice a second until the level ends or is interrupted.</summary>
    public void SpareBridge() => App.Start(KeepMending());

    static IEnumerator<Wait> KeepMending()
    {
        var game = ProjectContext.Container;
        while (game.Get<GameStateManager>().ActiveState == GameState.Playing)
        {
            game.Get<DestroyableFloorController>().Floor!.RestoreHealth(1);
            yield return Wait.Seconds(0.5f);
        }
    }
}
