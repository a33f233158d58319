using Tumbrix.Autoplay;
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Boosters;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Perks;
using Tumbrix.Meta.Items;

namespace Tumbrix.Player;

/// <summary>Plays ordinary levels in a new game and measures the results. No ball can hit the cannon.</summary>
sealed class TestTrack
{
    readonly Driver driver;
    readonly int level;

    public TestTrack(int level)
    {
        this.level = level;
        driver = NewGame.Start(seed: 0, Skill.Middling, level);
        new Chooser().Start();
        Physics.Pair(Layers.Ball, Layers.Cannon, touch: false);
        RemoteConfigs.GetItemOrDefault<PerksConfig>().ChooseEachLevels = [];
    }

    /// <summary>Equips the plain cannon and then the item, both at this power. A weapon takes the cannon's place.</summary>
    public static void Carry(string item, int tier, int power)
    {
        Armoury.Equip("cannon", tier: 1, power);
        Armoury.Equip(item, tier, power);
    }

    /// <summary>Plays a level, and counts only the seconds with a ball on the field.</summary>
    /// <param name="equip">Called after the level has been made, because perks would make the balls tougher.</param>
    public (double HitPoints, double Seconds) Play(int seed, Action equip, BoostersType booster = BoostersType.None)
    {
        var states = Get<GameStateManager>();
        Disarm();
        Get<PlayerDataManager>().Get<LevelData>().Level = level + seed % 4;
        Rng.Seed(seed);
        Get<LevelManager>().GenerateLevel(LevelType.Default);
        var model = Get<LevelManager>().Model!;
        equip();
        states.ChangeGameState(GameState.StartPlay);
        Get<BoostersManager>().StartBooster(booster);
        driver.Until(Career.HasLevelBegun, what: "The level's start");

        double seconds = 0;
        driver.Autoplay(
            () =>
            {
                seconds += Get<BallSpawnManager>().Balls.Count > 0 ? Time.RealDelta : 0;
                return states.ActiveState != GameState.Playing;
            },
            seconds: 600
        );
        long hitPoints = model.LevelScoreForBalls;
        states.ChangeGameState(GameState.Waiting);
        driver.Wait(1);
        return (hitPoints, seconds);
    }

    /// <summary>Returns the damage per second to this many balls of one size. The balls bounce about and never burst.</summary>
    public double Shoot(int balls, int size, Action equip)
    {
        const long Tough = 1_000_000_000;
        const float Seconds = 120;
        var spawner = Get<BallSpawnManager>();
        Disarm();
        equip();
        Get<LevelManager>().GenerateLevel(LevelType.Default);
        Get<GameStateManager>().ChangeGameState(GameState.StartPlay);
        driver.Until(Career.HasLevelBegun, what: "The level's start");
        spawner.StopSpawning();
        spawner.ClearBalls();
        for (int i = 0; i < balls; i++)
            spawner
                .SpawnBallAtPosition(BallType.Normal, size, Tough, new(Rng.Range(-3f, 3f), Rng.Range(5f, 10f), 0), default, false, null)
                ?.SetInitialVelocity(new(i % 2 == 0 ? 1.5f : -1.5f, 0));
        driver.Autoplay(Seconds);
        return spawner.Balls.Sum(ball => Tough - ball.Model.Value) / Seconds;
    }

    static T Get<T>() => ProjectContext.Container.Get<T>();

    void Disarm()
    {
        Get<PerksManager>().RemoveAllPerks(removeFromControllers: true, forceRemoveAll: true);
        foreach (var kind in (ItemType[])[ItemType.Ability, ItemType.Ultimate, ItemType.Drone])
            Armoury.TakeOff(kind);
        Armoury.Equip("cannon", tier: 1, PowerHeadStart.PowerAt(level));
    }
}
