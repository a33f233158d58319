/*
 * Gives weapon tests a running level, an equipped weapon and ways to shoot. A test calls Play
 * first, then either holds the finger down with Fire or creates a single bullet with Launch,
 * usually against a ball from Target. Play also subscribes Note to the spawn signal, which fills
 * Shots in the order of firing.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Gameplay.Weapons.Bullets;
using Tumbrix.Gameplay.Weapons.Configs;
using Tumbrix.Gameplay.Weapons.Looks;
using Tumbrix.Meta.Items;

namespace Tumbrix.Game.Tests.Weapons;

/// <summary>Plays a level that sends no balls, and lists the bullets that are fired.</summary>
public abstract class WeaponTest : GameTest
{
    protected const int Default = 0;
    protected const int Shotgun = 1;
    protected const int Boomerang = 2;
    protected const int Saw = 3;
    protected const int Bfg = 1001;
    protected const long Tough = 1_000_000;

    static readonly Vector2 finger = new(Screen.Width / 2f, 900);

    protected List<Fired> Shots { get; } = [];
    protected WeaponsManager Weapons => Game.Get<WeaponsManager>();
    protected CustomBulletManager Bullets => Weapons.BulletManager!;
    protected CannonController Main => Game.Get<CannonManager>().GetMainCannon()!;
    protected IWeaponView Look => Main.CannonFireController.WeaponViewController.CurrentWeapon!;

    /// <summary>The names of the sprites that the main cannon shows.</summary>
    protected List<string?> Sprites => Main.Object.All<Image>().ConvertAll(image => image.Sprite?.Name);

    protected void Play(int weaponId = Default, int tier = 1)
    {
        // The config has to change before Start. With slow motion off, waits in seconds aren't
        // stretched.
        Game.With<GameCoreConfig>(core => core.UseSlowMo = core.UseSlowMoAtLevelStart = false).Start();
        Game.Get<ItemsManager>().EquipItem(Own(weaponId, tier));
        Game.Play();
        // Spawning stops before the balls are cleared, or a new one could appear afterwards.
        Game.Get<BallSpawnManager>().StopSpawning();
        Game.Get<BallSpawnManager>().ClearBalls();
        // Shots fired before this subscription are not in Shots.
        Game.Signal<BulletSpawnSignal>().AddListener(Note);
        Driver.Wait(1.1f);
    }

    protected WeaponItem Own(int weaponId, int tier = 1)
    {
        var items = Game.Get<ItemsManager>();
        // An item that the player already has is reused, so a second call for the same weapon
        // changes the tier of that item and adds no duplicate.
        var item = items.GetAllItems<WeaponItem>().FirstOrDefault(item => item.WeaponData.WeaponID == weaponId)
            ?? items.AddWeaponItem(weaponId);
        item.Data.Level = tier;
        return item;
    }

    protected static void Press() => InputQueue.Press(finger);

    protected static void Release() => InputQueue.Release(finger);

    protected void Fire(float seconds)
    {
        Press();
        Driver.Wait(seconds);
        Release();
        // The release is only queued, and this step lets the game handle it before the test goes
        // on.
        Driver.Step();
    }

    /// <summary>Adds a ball that hangs still.</summary>
    protected BallModel Target(float x, float y, int size = 2)
    {
        var ball = Game.Get<BallSpawnManager>().SpawnBallAtPosition(BallType.Normal, size, Tough, new(x, y, 0), default, false, null)!;
        ball.MoveController.IsEnabled = false;
        return ball.Model;
    }

    protected BaseBullet Launch(BulletConfig config, Vector2 from, Vector2 direction, long damage = 100, float delay = 0)
    {
        Bullets.CreateBullet(Main, damage, from.XYZ, direction.XYZ, config.ViewId, config, -1, delay, default);
        // The new bullet is taken to be the one with the highest InstanceId, which relies on ids
        // that grow with each bullet.
        return Bullets.Bullets.MaxBy(bullet => bullet.InstanceId)!;
    }

    /// <summary>
    /// The values are copied at the moment of spawning, so a later change to the bullet doesn't
    /// alter the list.
    /// </summary>
    protected void Note(IBullet bullet) => Shots.Add(new(bullet.Config.Id, bullet.Value, bullet.SpawnTime, bullet.Body.Object.Name));

    /// <summary>
    /// As a record it compares by value, so tests can compare whole shots.
    /// </summary>
    protected sealed record Fired(int BulletId, long Damage, float Time, string Look);
}
