/*
 * Checks how a level is built from the configs: its type, its presets, the values of its balls,
 * its coins and its difficulty. The tests change configs with Game.With or Use, then start the
 * game and read the outcome from Levels. Generate does the starting, sets the level number and
 * builds the level, so configs have to be ready before it is called. One test leaves the configs
 * alone and sweeps over the levels that the game itself defines.
 */
using Tumbrix.Game.Tests.Balls;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Levels.Tuning;
using Tumbrix.Gameplay.Modes.Snake;
using Tumbrix.Meta.Economy;

namespace Tumbrix.Game.Tests.Levels;

public sealed class GenerationTests : FieldTest
{
    [Fact]
    public void The_last_set_of_rules_that_has_begun_gives_the_type_and_skips_modes_that_are_off()
    {
        Game.With<SnakeConfig>(snake => snake.IsEnabled = false);
        Game.With<LevelsOrderConfig>(order =>
                order.LevelOrderRules = [
                    new()
                    {
                        // The numbers are the first level and the repeat. Snake would take 10, 15,
                        // 20 and so on, but it is off, so 15 goes to the dragon. The dragon
                        // returns at 25, 35 and 45. A repeat of 0 means once, as for level 7, and
                        // -1 means each level from the first one on. From level 50 the second set
                        // replaces this one, so there is no dragon at 55.
                        FromLevel = 1,
                        Rules = [Rule(LevelType.Snake, 10, 5), Rule(LevelType.BossRoll, 7, 0), Rule(LevelType.Dragon, 15, 10)],
                    },
                    new() { FromLevel = 50, Rules = [Rule(LevelType.BossEight, 51, -1)] },
                ]
            )
            .Start();
        var special = Enumerable
            .Range(1, 52)
            .Select(level => (level, Levels.GetLevelType(level)))
            .Where(each => each.Item2 != LevelType.Default);
        Assert.Equal(
            [
                (7, LevelType.BossRoll),
                (15, LevelType.Dragon),
                (25, LevelType.Dragon),
                (35, LevelType.Dragon),
                (45, LevelType.Dragon),
                (51, LevelType.BossEight),
                (52, LevelType.BossEight),
            ],
            special
        );
        // Levels 51 and 52 both have a boss, so the search for the last normal level goes back to
        // 50.
        Game.Record<LevelData>().Level = 52;
        Assert.Equal(
            (50, true, true),
            (Levels.GetLastNormalLevelNumber(), Levels.IsUpcomingLevelHard(), Levels.IsUpcomingLevelWithReward())
        );

        static LevelTypeRule Rule(LevelType type, int from, int each) =>
            new()
            {
                LevelType = type,
                StartFromLevel = from,
                RepeatEachLevel = each,
            };
    }

    [Theory]
    [InlineData(70, false, 3)]
    [InlineData(60, false, 2)]
    [InlineData(999, false, 4)]
    [InlineData(200, true, 7)]
    public void Presets_are_taken_until_the_capacity_is_reached(float capacity, bool isRandom, int presets)
    {
        // The results fit 30 of capacity for one preset: two reach 60, while 70 needs a third. The
        // unknown name is skipped, so 999 uses up the four known entries in the list. A random
        // draw isn't bound by the length of the list and takes seven to pass 200.
        Use(
            new LevelParams
            {
                LevelPresetCapacity = capacity,
                RandomPreset = isRandom,
                LevelPresetsIDs = ["a", "unknown", "a", "a", "a"],
            },
            Preset("a", 3)
        );
        Generate(1);
        Assert.Equal((presets, presets * 8), (Levels.LevelBallsCount, Levels.LevelTotalSmallBallsCount));
        // The limit follows from the capacity asked for and not from the presets taken: 999 gives
        // 500.
        Assert.Equal(Math.Ceiling(capacity / 2), Levels.CalculateLevelMaxKill(1));
    }

    [Fact]
    public void The_difficulty_table_scales_the_level()
    {
        Generate(12);
        int[] levels = [1, 2, 3, 11, 12, 17, 60, 100, 1000, 2000];
        Assert.Equal(
            [0, 7, 9, 28, 29, 36, 107, 169, 508, 550],
            levels.Select(Game.Get<LevelDifficultyManager>().GetUpgradesForDifficultyOnLevel)
        );
        Assert.Equal(
            (624, 124, 2021, 37),
            (Levels.Model!.MaxBallValue, Levels.Model.RedColorAfter, Levels.Model.InitialBossHealth, Levels.Model.TargetTotalBallSize)
        );
    }

    [Theory]
    [InlineData(false, 10, 10.03f, 40.12f)]
    [InlineData(false, 0, 10.03f, 38.69f)]
    [InlineData(true, 10, 18.05f, 32.5f)]
    public void Values_begin_at_the_level_number_and_grow_with_the_capacity_spent(
        bool isReworked,
        float divider,
        float firstMax,
        float secondMax
    )
    {
        // With 500 balls the highest value comes near its upper bound, which the ranges need, as
        // they allow just 1.5 below it. The divider leaves the first preset alone and changes the
        // second, after capacity has been spent.
        Use(Preset("a", new int[500]), Preset("b", new int[500]));
        Game.With<BallValueCalculationConfig>(config => config.IsEnabled = isReworked);
        Game.With<LevelTypeConfig>(config =>
            config.Find(LevelType.Default)!.FinalCapacityGrowthDividers = [new() { FinalCapacityGrowthDivider = divider }]
        );
        Generate(2);
        Assert.Equal(2, Levels.CurrentLevelPreset!.BallValues.Peek());
        Assert.InRange(Levels.CurrentLevelPreset.BallValues.Max(), firstMax - 1.5f, firstMax);
        Assert.InRange(Levels.GetPresetsMaxBallValue(), secondMax - 1.5f, secondMax);
    }

    [Theory]
    [InlineData(10, 50, new[] { 10, 20, 30, 40 }, 25)]
    [InlineData(7, 20, new[] { 7, 14 }, 50)]
    [InlineData(0, 3, new[] { 1, 2 }, 50)]
    [InlineData(9, 4, new[] { 3 }, 100)]
    [InlineData(9, 1, new[] { 1 }, 100)]
    public void The_whole_reward_is_planned_on_balls_that_exist(int step, int balls, int[] points, int share)
    {
        // A point must be lower than the number of balls, so 50 balls with a step of 10 end at 40.
        // A step of 0 counts as 1, and a step that is too long falls back to the last possible
        // point. The shares add up to 100 in each case.
        Use(Preset("a", new int[balls]));
        Game.With<EconomyConfig>(economy =>
        {
            economy.LevelIncomeFrequencies = [new() { StartLevelReward = 99 }];
            // No spread and equal bounds for the step take chance out of the plan, so it can be
            // compared exactly.
            economy.LevelCoinsRewardSpread = 0;
            economy.LevelCoinsFrequencies = [new() { MinLevelCoinsFrequency = step, MaxLevelCoinsFrequency = step }];
        });
        Generate(1);
        Assert.Equal(points.ToDictionary(point => point, _ => share), Levels.BallsCoinsDict);
    }

    [Fact]
    public void Every_level_has_balls_and_known_words_and_the_first_fifty_all_differ()
    {
        Game.Start();
        var config = Game.Get<RemoteConfigsManager>().LevelsPresetsConfig;
        Assert.Equal(
            50,
            Enumerable.Range(1, 50).Select(level => string.Join(' ', Levels.GetLevelParams(level)!.LevelPresetsIDs)).Distinct().Count()
        );
        // An unknown word comes back unchanged from the translation, which is what this check
        // looks for. Presets without a word are null and drop out through OfType.
        Assert.All(config.LevelsPresets.Select(preset => preset.AlertWord).OfType<string>(), word =>
            Assert.NotEqual(word, Localization.GetTranslation(word))
        );
        // Fails for an id without a preset and also for one that two presets share.
        Assert.All(config.LevelParams.SelectMany(row => row.LevelPresetsIDs), id =>
            Assert.Single(config.LevelsPresets, preset => preset.PresetID == id)
        );
        // The two high numbers test levels far beyond the first 120. The type is given, so levels
        // that would have a boss are built as normal ones too.
        foreach (var level in Enumerable.Range(1, 120).Concat([1000, 999_999]))
        {
            Game.Record<LevelData>().Level = level;
            Levels.GenerateLevel(LevelType.Default);
            Assert.InRange(Levels.LevelTotalSmallBallsCount, 8, 170);
        }
    }

    void Generate(int level)
    {
        Game.Start().Record<LevelData>().Level = level;
        Levels.GenerateLevel();
    }
}
