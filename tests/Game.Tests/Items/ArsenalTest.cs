using Tumbrix.Autoplay;
using Tumbrix.Game.Tests.Balls;
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Game.Tests.Items;

/// <summary>
/// Helps to test items in an empty level. The cannon stands in the middle, and fires only while the test holds the finger down.
/// </summary>
public abstract class ArsenalTest : FieldTest
{
    protected const long Tough = 1_000_000;

    /// <summary>At this power, the factor (1 + power / 10) x (3 + power) in damage formulas is <see cref="Strength"/>.</summary>
    protected const int Power = 10;
    protected const int Strength = 26;

    static readonly Vector2 finger = new(Screen.Width / 2f, 900);

    protected CannonController Cannon => Game.Get<CannonManager>().GetMainCannon()!;
    protected SpawnObjectsManager Spawns => Game.Get<SpawnObjectsManager>();
    protected RemoteConfigsManager Configs => Game.Get<RemoteConfigsManager>();

    /// <summary>The items' sounds that are playing in a loop now.</summary>
    protected static IEnumerable<string> Loops =>
        from voice in Sound.Voices
        where voice is { IsLooping: true, IsPaused: false, Clip: "Laser" or "DroneTwinsAttack" or "DroneMergerCaught" }
        select voice.Clip;

    protected static long Lost(BallController ball) => ball.Model.OriginalValue - ball.Model.Value;

    protected static void Press() => InputQueue.Press(finger);

    protected void Lift()
    {
        InputQueue.Release(finger);
        Driver.Step(2);
    }

    protected void PlayWith(string item, int tier = 1, int power = Power)
    {
        Game.Start();
        Armoury.Equip(item, tier, power);
        Physics.Pair(Layers.Ball, Layers.Cannon, touch: false);
        PlayNext();
    }

    protected void PlayNext()
    {
        Game.Play(LevelType.Default);
        Spawner.StopSpawning();
        Spawner.ClearBalls();
        Driver.Wait(0.6f);
    }

    protected void Pause(float seconds = 1)
    {
        Enter(GameState.Paused);
        Driver.Wait(seconds);
    }

    /// <summary>Puts an object on the field at once, with a configuration row made from the parameters.</summary>
    protected T Put<T>(SpawnObjectType type, Vector2 place = default, SpawnDeactivationType ends = default, float duration = 0)
    {
        SpawnObjectConfig row = new()
        {
            Type = type,
            SpawnType = SpawnActivationType.Instantly,
            DespawnType = ends,
            Duration = duration,
        };
        Spawns.SpawnObject(row, new(place.XYZ), Configs.MinerDroneConfig);
        return (T)Spawns.LiveObjects[^1];
    }
}
