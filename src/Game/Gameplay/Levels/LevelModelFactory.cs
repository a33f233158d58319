using Tumbrix.Gameplay.Levels.Tuning;

namespace Tumbrix.Gameplay.Levels;

/// <summary>Creates a level's model, scaled to the given strength of the player.</summary>
static class LevelModelFactory
{
    /// <summary>The level from which the factor on a boss's health no longer grows.</summary>
    const float ToughestBossLevel = 150;
    const int ShortestColorScale = 10;

    /// <param name="abilityMultiplier">The equipped ability's bonus in percent.</param>
    public static LevelModel Create(
        int level,
        LevelParameters parameters,
        int fireSpeed,
        int firePower,
        float abilityMultiplier,
        LevelCoreConfig config,
        float perkMultiplier
    )
    {
        var power = firePower * 0.1f + 1;
        var playerPower = power + power * abilityMultiplier / 100;
        var bossHealth = (int)(power * fireSpeed * Mathf.Lerp(15, 30, level / ToughestBossLevel));
        return new()
        {
            LevelNo = level,
            Parameters = parameters,
            TargetTotalBallSize = config.GetTargetBallSize(level),
            InitialPlayerPower = playerPower,
            MaxBallValue = (int)(playerPower * 5 * fireSpeed),
            RedColorAfter = Math.Max(ShortestColorScale, (int)(playerPower * fireSpeed)),
            InitialBossHealth = bossHealth,
            CurrentBossHealth = (int)(bossHealth * perkMultiplier),
        };
    }
}
