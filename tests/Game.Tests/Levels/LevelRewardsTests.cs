/*
 * Checks which ball gets which drop. The calculator fills one list of drops for each ball, and the
 * tests turn the lists into pairs such as 5:4, which means an amount of 4 on ball 5, counted from
 * 0. Plan asks for the rewards of level 9 under a given config, while the test for stars calls
 * Distribute directly.
 */
using Tumbrix.Game.Tests.Balls;
using Tumbrix.Gameplay.Drops;
using Tumbrix.Gameplay.Drops.Rules;
using Tumbrix.Gameplay.Levels.Rewards;
using Tumbrix.Gameplay.Modes.Blocks;
using Tumbrix.Gameplay.Modes.Snake;

namespace Tumbrix.Game.Tests.Levels;

public sealed class LevelRewardsTests : FieldTest
{
    [Theory]
    [InlineData(5, 5, 20, "5:4 10:3 15:3")]
    [InlineData(5, 12, 13, "2:5 7:5")]
    [InlineData(0, 3, 20, "3:10")]
    [InlineData(-1, 0, 5, "1:4 2:3 3:3")]
    [InlineData(0, 30, 20, "")]
    [InlineData(5, 5, 0, "")]
    public void Coins_are_shared_by_the_balls_in_the_rules_rhythm_and_diamonds_without_a_rule_by_none(
        int each,
        int start,
        int balls,
        string coins
    )
    {
        // Level 9 lies behind both ranges, and the last one applies: 2*5 makes 10 coins, shared as
        // 4, 3 and 3 over three balls. Diamonds have a reward but no rule, and as the text doesn't
        // filter by type, one of them would show up in it.
        var config = new SnakeConfig
        {
            CoinsRewards = [new("99", new() { FromLevel = 1, ToLevel = 4 }), new("2*5", new() { FromLevel = 5, ToLevel = 6 })],
            DiamondsRewards = [new("3", new())],
            DropRules =
            [
                new()
                {
                    SpawnDropEachBalls = each,
                    StartFromBall = start,
                    LevelDrops = [Drop(LevelDropType.Coin)],
                },
            ],
        };
        Assert.Equal(
            coins,
            string.Join(' ', Plan(config, balls).SelectMany((drops, ball) => drops.Select(drop => $"{ball}:{drop.Amount}")))
        );
    }

    [Fact]
    public void A_rule_that_draws_nothing_falls_back()
    {
        // The rule picks balls 2 and 4 but has no drops of its own, so the freeze from the next
        // rules takes their place.
        var config = new SnakeConfig { DropRules = [new() { SpawnDropEachBalls = 2 }], NextDropRules = [Drop(LevelDropType.Freeze)] };
        Assert.Equal(
            [null, null, LevelDropType.Freeze, null, LevelDropType.Freeze],
            Plan(config, 5).Select(drops => drops.SingleOrDefault()?.Type)
        );
    }

    [Theory]
    [InlineData(1, "6:1")]
    [InlineData(3, "2:1 5:1 9:1")]
    public void Any_other_drop_is_spread_evenly_behind_the_first_ball(int amount, string drops)
    {
        // Distribute adds to the lists it is given, so each ball needs a list of its own. Of the
        // 11 balls the first stays empty, and a single star lands in the middle of the rest, on
        // ball 6.
        List<BaseLevelDrop>[] rewards = [.. Enumerable.Range(0, 11).Select(_ => new List<BaseLevelDrop>())];
        LevelRewardsCalculator.Distribute(LevelDropType.Star, amount, new SnakeConfig(), rewards);
        Assert.Equal(drops, string.Join(' ', rewards.SelectMany((each, ball) => each.Select(drop => $"{ball}:{drop.Amount}"))));
    }

    static LevelDropRule Drop(LevelDropType type) =>
        new()
        {
            DropType = type,
            AmountFormulaOrPerkRarity = "1",
            Weight = 1,
        };

    List<BaseLevelDrop>[] Plan(SnakeConfig config, int balls) =>
        Game.With<FallingBlocksConfig>(blocks => blocks.IsEnabled = true)
            .Start()
            .Get<LevelRewardsCalculator>()
            .GetRewards(config, level: 9, balls);
}
