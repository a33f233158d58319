using Tumbrix.Desktop.Autoplay;

namespace Tumbrix.Bench;

/// <summary>A level of the real game that never ends: bullets hit, balls burst and coins are gathered, and all are replaced.</summary>
sealed class StagedLevel
{
    const long BallValue = 200;

    readonly (int Balls, int Bullets, int Drops) wanted;
    readonly RandomStream chance = new(1);
    readonly BallSpawnManager spawner;
    readonly CustomBulletManager gun;
    readonly DropManager loot;
    readonly CannonController cannon;
    readonly BulletConfig bullet;

    public StagedLevel(int balls, int bullets, int drops)
    {
        wanted = (balls, bullets, drops);
        var driver = NewGame.Start(seed: 1, Skill.Sure);
        var game = ProjectContext.Container;
        Physics.Pair(Layers.Ball, Layers.Cannon, touch: false);
        game.Get<LevelManager>().GenerateLevel();
        game.Get<GameStateManager>().ChangeGameState(GameState.StartPlay);
        driver.Until(() => game.Get<GameStateManager>().ActiveState == GameState.Playing);

        (spawner, gun, loot) = (game.Get<BallSpawnManager>(), game.Get<WeaponsManager>().BulletManager!, game.Get<DropManager>());
        (cannon, bullet) = (game.Get<CannonManager>().GetMainCannon()!, game.Get<RemoteConfigsManager>().BulletsConfig.Get(0));
        spawner.StopSpawning();
        // Without a finger the game would run in slow motion.
        InputQueue.Press(new(Screen.Width / 2f, 500));
    }

    public void Refill()
    {
        while (spawner.Balls.Count < wanted.Balls)
            spawner
                .SpawnBallAtPosition(BallType.Normal, 0, BallValue, Somewhere(chance.Range(4f, 10f)), PowerUpType.None, true, null)!
                .SetInitialVelocity(new(chance.Range(-2f, 2f), 0));
        while (gun.Bullets.Count < wanted.Bullets)
            gun.CreateBullet(cannon, 1, Somewhere(chance.Range(1f, 2f)), Vector3.UnitY, bullet.ViewId, bullet, 0, 0, default);
        while (loot.Drops.Count < wanted.Drops)
            loot.CreateCoinDrop(Somewhere(chance.Range(2f, 8f)), 1);
    }

    Vector3 Somewhere(float height) => new(chance.Range(-3.9f, 3.9f), height, 0);
}
