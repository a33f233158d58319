/*
 * Decides whether a prize ball enters the field and how strong it is. Try checks the level, the
 * balls in play and a chance roll before it calls Force, while PresetSpawner can also call Force
 * directly and skip those checks. Force still asks CanSpawn about the current prize, and takes the
 * ball's value from GetValue.
 */
using Tumbrix.Gameplay.Drops;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.PowerUps;
using Tumbrix.Meta.Economy;

namespace Tumbrix.Gameplay.Balls.Spawning;

/// <summary>Sends prize balls between the waves of a level, more often for a player who keeps failing.</summary>
sealed class PowerUpBallSpawner(LiveBalls live, BallEntrance entrance)
{
    const int LowestValue = 3;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly DropManager dropManager = null!;

    [Inject]
    readonly EconomyManager economyManager = null!;

    [Inject]
    readonly StatManager statManager = null!;

    [Inject]
    readonly PlayerStatsManager playerStatsManager = null!;

    [Inject]
    readonly LevelDifficultyManager levelDifficultyManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    LevelType? Type => levelManager.Model?.Parameters.LevelType;

    public void Try()
    {
        var config = remoteConfigsManager.BallCoreConfig;
        if (Type is null || levelManager.Traits.IsFormation || levelManager.LevelNumber <= config.PowerUpMinLevelToSpawn)
            return;
        // Try adds no second prize ball while one is in play, but Force does not check this.
        if (live.Balls.Exists(ball => ball.Model.BallType == BallType.PowerUp))
            return;
        // Each counted attempt adds one point to the chance, and PowerUpMinChance is its ceiling:
        // a start of 10 with 5 attempts and a ceiling of 12 gives 12, not 15.
        if (Rng.Range(0, 100) < Math.Min(config.PowerUpStartChance + statManager.GetStat(StatType.LevelAttempts), config.PowerUpMinChance))
            Force();
    }

    public void Force()
    {
        if (CanSpawn(dropManager.GetCurrentPowerUpType()))
            entrance.SpawnBall(BallType.PowerUp, id: 1, level: Rng.Range(0, 4), GetValue());
        else
            // Without this, no power-up could follow until a level that allows this one.
            dropManager.ResetCurrentPowerUp();
    }

    /// <summary>Coins and diamonds come only every few levels, and never in a battle on the map.</summary>
    bool CanSpawn(PowerUpType prize) =>
        prize switch
        {
            PowerUpType.Coins => Type != LevelType.MapEvent && economyManager.CanSpawnCoinPowerUpBall(),
            PowerUpType.Diamonds => Type != LevelType.MapEvent && economyManager.CanSpawnDiamondsPowerUpBall(),
            _ => true,
        };

    long GetValue()
    {
        var level = levelManager.LevelNumber;
        if (
            Type == LevelType.DestroyableFloor
            && remoteConfigsManager.DestroyableFloorConfig.SetPowerUpBallValueAsLevelNumberOnDestroyableFloorLevels
        )
            return level;
        var attack = remoteConfigsManager.LevelDifficultyConfig.Enabled
            ? levelDifficultyManager.GetUpgradesForCurrentDifficulty()
            : playerStatsManager.GetPlayerAttack();
        // For level 10, attack 20 and a multiplier of 2 this gives 2 * (10 + 40) = 100. Results
        // below LowestValue are raised to it.
        return Math.Max(LowestValue, remoteConfigsManager.BallCoreConfig.PowerUpHealthMultiplier * (level + 2L * attack));
    }
}
