/*
 * Checks which boss configuration applies to a level and which levels bring which kind of special
 * fight. The group tests build a BossReworkedConfig by hand and ask it directly, while the test of
 * the turns starts a game and queries its first 100 levels.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Modes.Blocks;
using Tumbrix.Gameplay.Modes.Bosses;
using Tumbrix.Gameplay.Modes.Snake;

namespace Tumbrix.Game.Tests.Bosses;

public sealed class BossConfigTests : GameTest
{
    /// <summary>
    /// The groups cover 1 to 10 and 8 to 20. Level 10 lies in both and takes the first, 11 lies in
    /// the second alone, and 0 and 25 lie in neither and fall back to the last.
    /// </summary>
    [Theory]
    [InlineData(0, 2)]
    [InlineData(10, 1)]
    [InlineData(11, 2)]
    [InlineData(25, 2)]
    public void The_first_group_that_holds_the_level_applies_or_else_the_last(int level, float multiplier)
    {
        BossLevelGroupConfig Group(int from, int to, float health) =>
            new()
            {
                MinLevel = from,
                MaxLevel = to,
                Config = new() { HealthMultiplier = health },
            };
        var config = new BossReworkedConfig { BossRollLevelGroups = [Group(1, 10, 1), Group(8, 20, 2)] };
        Assert.Equal(multiplier, config.GetBossConfig(BallType.BossRoll, level).HealthMultiplier);
    }

    [Fact]
    public void A_boss_without_groups_fights_as_shipped()
    {
        Game.Start();
        Assert.True(
            new BossReworkedConfig { BossFloatLevelGroups = [] }
                .GetBossConfig(BallType.BossFloat, 10)
                .FirstPhase.IsEnabled
        );
    }

    /// <summary>
    /// Together the three bosses take every fifth level from 5 to 100 in the order eight, float,
    /// roll. The dragon and the floor fall on levels between them.
    /// </summary>
    [Theory]
    [InlineData(LevelType.BossEight, "5 20 35 50 65 80 95")]
    [InlineData(LevelType.BossFloat, "10 25 40 55 70 85 100")]
    [InlineData(LevelType.BossRoll, "15 30 45 60 75 90")]
    [InlineData(LevelType.Dragon, "38 58 78 98")]
    [InlineData(LevelType.DestroyableFloor, "8 18 33 53 73 93")]
    public void The_kinds_take_turns(LevelType type, string levels)
    {
        Game.With<SnakeConfig>(snake => snake.IsEnabled = true).With<FallingBlocksConfig>(blocks => blocks.IsEnabled = true).Start();
        Assert.Equal(levels, string.Join(' ', Enumerable.Range(1, 100).Where(level => Levels.GetLevelType(level) == type)));
    }
}
