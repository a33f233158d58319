using Tumbrix.Autoplay;
using Tumbrix.Gameplay.Abilities;
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Drones.Catcher;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.PowerUps;
using Tumbrix.Gameplay.SpawnObjects;
using Tumbrix.Gameplay.Ultimates;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Skins;

namespace Tumbrix.Director;

/// <summary>Script commands for weapons, abilities, ultimates and drones.</summary>
sealed class ArsenalCues(Stage stage) : ICues
{
    static DiContainer Game => ProjectContext.Container;

    /// <summary>Equips an item, with a power that suits the level. <c>equip turret 5</c> equips the turret of tier 5.</summary>
    public void Equip(string item, int tier = 1) => Armoury.Equip(item, tier, PowerHeadStart.PowerAt(Game.Get<LevelManager>().LevelNumber));

    public void TakeOff(string kind) => Armoury.TakeOff(Enum.Parse<ItemType>(kind));

    public void WearSkin(string skinId) => Game.Get<ItemSkinsHelper>().TryUnlockSkin(skinId, equip: true);

    public void SelectCannon(int id) => Game.Get<CannonManager>().SelectCannon(id);

    /// <summary>Starts a plain level that sends no balls. Balls that the script adds pass through the cannon.</summary>
    public void EnterRange()
    {
        Physics.Pair(Layers.Ball, Layers.Cannon, touch: false);
        Game.Get<LevelManager>().GenerateLevel(LevelType.Default);
        Game.Get<GameStateManager>().ChangeGameState(GameState.StartPlay);
        stage.Driver.Until(() => Game.Get<GameStateManager>().ActiveState == GameState.Playing, what: "The level's start");
        Game.Get<BallSpawnManager>().StopSpawning();
    }

    /// <summary>Replaces all balls with tough balls, whose sizes go up to <paramref name="largest"/>.</summary>
    public void Bouncers(int count = 5, int largest = 2)
    {
        var balls = Game.Get<BallSpawnManager>();
        long value = (long)(Game.Get<WeaponsManager>().GetDamagePerSecond(0) * 20);
        balls.ClearBalls();
        Game.Get<WeaponsManager>().BulletManager!.ResetState();
        for (int i = 0; i < count; i++)
        {
            Vector3 place = new(Mathf.Lerp(-3, 3, i / (count - 1f)), 5.5f + i * 7 % 5, 0);
            balls
                .SpawnBallAtPosition(BallType.Normal, i % (largest + 1), value, place, PowerUpType.None, false, null)
                ?.SetInitialVelocity(new(i % 2 == 0 ? 1.5f : -1.5f, 0));
        }
    }

    /// <summary>Holds the finger down in the middle.</summary>
    public void StandAndFire(float seconds)
    {
        InputQueue.Press(new(Screen.Width / 2f, 500));
        stage.Driver.Wait(seconds);
    }

    /// <summary>Stands and fires for a second, and then until a new shot has left the muzzle.</summary>
    public void Volley()
    {
        var bullets = Game.Get<WeaponsManager>().BulletManager!.Bullets;
        StandAndFire(1);
        stage.Driver.Until(() => bullets.Any(bullet => bullet.SpawnTime > Time.Now - 0.02), 2, "A shot");
        stage.Driver.Wait(0.15f);
    }

    /// <summary>Holds the finger still until the ability's gauge is full, and leaves the finger down.</summary>
    public void PlayUntilCharged()
    {
        InputQueue.Press(new(Screen.Width / 2f, 500));
        stage.Driver.Until(() => Game.Get<ChargeManager>().IsCharged, 20, "A full gauge");
        stage.Driver.Wait(0.4f);
    }

    /// <summary>Fires without waiting for the gauge.</summary>
    public void FireAbility() => Game.Get<AbilityManager>().StartCurrentChargeAbilities();

    /// <inheritdoc cref="FireAbility"/>
    public void FireUltimate() =>
        (Game.Get<UltimateManager>().Controller ?? throw new DriverException("No ultimate is equipped.")).Charge.SetFull();

    /// <summary>Plays on until a spawn object of this type is on the field, and then this many seconds more.</summary>
    public void PlayUntilSpawned(string type, float more = 0)
    {
        var live = Game.Get<SpawnObjectsManager>().LiveObjects;
        stage.Driver.Autoplay(() => live.Any(spawned => spawned.SpawnObjectType == Enum.Parse<SpawnObjectType>(type)), 40, type);
        stage.Driver.Autoplay(more);
    }

    /// <summary>Plays on until the catcher's net holds a ball.</summary>
    public void PlayUntilCaught() =>
        stage.Driver.Autoplay(() => Scene.All<CatcherDroneProjectile>().Any(net => net.CaughtCount > 0), 60, "A catch");
}
