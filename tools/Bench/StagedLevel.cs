using Tumbrix.Autoplay;
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Drops;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.PowerUps;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Gameplay.Weapons.Bullets;
using Tumbrix.Gameplay.Weapons.Configs;

namespace Tumbrix.Bench;

/// <summary>
/// A level of the real game that never ends: bullets hit, balls burst, coins are gathered, and all are replaced. Most bullets fly up a free
/// lane, because they would not live long among so many balls.
/// </summary>
sealed class StagedLevel
{
    const int BulletsPerAimedOne = 50;

    readonly (int Balls, int Bullets, int Drops) wanted;
    readonly RandomStream chance = new(1);
    readonly BallSpawnManager spawner;
    readonly CustomBulletManager gun;
    readonly DropManager loot;
    readonly CannonController cannon;
    readonly BulletConfig bullet;

    /// <param name="equip">Called in the menu, before the level starts.</param>
    public StagedLevel(int balls, int bullets, int drops, Action? equip = null, LevelType type = LevelType.Default)
    {
        wanted = (balls, bullets, drops);
        var driver = NewGame.Start(seed: 1, Skill.Sure);
        var game = ProjectContext.Container;
        Physics.Pair(Layers.Ball, Layers.Cannon, touch: false);
        var configs = game.Get<RemoteConfigsManager>();
        configs.DestroyableFloorConfig.IntroCount = 0;
        configs.BridgeDefenceConfig.HealthFormula = "1000000000";
        equip?.Invoke();
        game.Get<LevelManager>().GenerateLevel(type);
        game.Get<GameStateManager>().ChangeGameState(GameState.StartPlay);
        driver.Until(() => game.Get<GameStateManager>().ActiveState == GameState.Playing);

        spawner = game.Get<BallSpawnManager>();
        gun = game.Get<WeaponsManager>().BulletManager!;
        loot = game.Get<DropManager>();
        cannon = game.Get<CannonManager>().GetMainCannon()!;
        bullet = configs.BulletsConfig.Get(0);
        spawner.StopSpawning();
        // Without a finger on the screen, the game would run in slow motion.
        InputQueue.Press(new(Screen.Width / 2f, 500));
    }

    public long BallValue { get; init; } = 60;

    /// <summary>Adds dragons that are too tough to burst. They count among the balls.</summary>
    public void AddDragons(int count)
    {
        for (int i = 0; i < count; i++)
            spawner.SpawnBallAtPosition(BallType.Dragon, i % 2, long.MaxValue / 64, InCrowd(9), PowerUpType.None, true, null);
    }

    public void Refill()
    {
        while (spawner.Balls.Count < wanted.Balls)
            spawner.SpawnBallAtPosition(BallType.Normal, 0, BallValue, InCrowd(chance.Range(4f, 10f)), PowerUpType.None, true, null);
        for (int i = 0; i < wanted.Bullets / BulletsPerAimedOne; i++)
            Fire(InCrowd(1.5f));
        while (gun.Bullets.Count < wanted.Bullets)
            Fire(new(chance.Range(3f, 4f), chance.Range(1f, 6f), 0));
        while (loot.Drops.Count < wanted.Drops)
            loot.CreateCoinDrop(InCrowd(chance.Range(2f, 8f)), 1);
    }

    void Fire(Vector3 from) => gun.CreateBullet(cannon, 1, from, Vector3.UnitY, bullet.ViewId, bullet, 0, 0, default);

    Vector3 InCrowd(float height) => new(chance.Range(-3.9f, 2f), height, 0);
}
