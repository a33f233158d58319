/*
 * Checks how reward tables and level drop rules turn into amounts, chances and times. Most tests
 * build a small table with Entry, pass it to RewardUtils and compare the result with numbers
 * worked out by hand. The last two tests ask the running game for its drop calculator and its drop
 * collection.
 */
using Tumbrix.Gameplay.Drops;
using Tumbrix.Gameplay.Drops.Rules;
using Tumbrix.Meta.Rewards;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Game.Tests.Economy;

public sealed class RollTests : GameTest
{
    const InventoryType Coin = InventoryType.Coin;
    const InventoryType Diamond = InventoryType.Diamond;

    public RollTests() => Game.Start();

    /// <summary>
    /// The first entry pays 2 slots of 5 and the second always adds 1, so 11 means that the
    /// condition held and 1 that it did not. Both 0.9 and 1.1 hold but 2 does not, so the value has
    /// to be close to 1, not merely above zero.
    /// </summary>
    [Theory]
    [InlineData("", 11)]
    [InlineData("IIF({lvl}>=1,'1','0')", 11)]
    [InlineData("0.9", 11)]
    [InlineData("1.1", 11)]
    [InlineData("0", 1)]
    [InlineData("2", 1)]
    public void Every_entry_whose_condition_holds_pays(string condition, int coins)
    {
        var bundle = RewardUtils.CalculateRewardByValue([
            Entry(condition, [2], false, (Coin, 1, "5")),
            Entry("", [1], false, (Coin, 1, "1")),
        ]);
        Assert.Equal(coins, (int)bundle.Resources[Coin]);
    }

    [Fact]
    public void A_unique_reward_picks_each_entry_once_and_none_without_weight()
    {
        // Five slots are asked for, but only two picks have weight. Each is taken once, and 1 + 10
        // coins add up under one key.
        var bundle = RewardUtils.CalculateRewardByValue([Entry("", [5], true, (Coin, 1, "1"), (Coin, 9, "10"), (Diamond, 0, "7"))]);
        Assert.Equal([(Coin, 11)], bundle.Resources.Select(pair => (pair.Key, (int)pair.Value)));
    }

    [Fact]
    public void A_number_of_slots_is_its_own_weight()
    {
        // With weights 1 and 2 the mean is (1 × 1 + 2 × 2) / 3, which is 5000 slots in 3000 rolls.
        // Equal weights would give about 4500, outside the range.
        int slots = Enumerable.Range(0, 3000).Sum(_ => RewardUtils.GetAllSlotsCount([Entry("0", [1, 2], false)]));
        Assert.InRange(slots, 4900, 5100);
    }

    [Theory]
    [InlineData("1/240", 240)]
    [InlineData("0.4", 2.5f)]
    [InlineData("0", 0)]
    public void The_idle_interval_is_long_enough_for_one_whole_piece(string amount, float minutes)
    {
        // The slowest resource decides: at 0.4 a minute a whole diamond takes 2.5 minutes,
        // although coins come faster. An amount of 0 gives 0 instead of an endless wait.
        Assert.Equal(minutes, RewardUtils.CalculateMaxRewardTime([Entry("", [1], false, (Coin, 1, "3"), (Diamond, 1, amount))]));
        Assert.Equal(0, RewardUtils.CalculateMaxRewardTime([Entry("", [1], false)]));
    }

    [Fact]
    public void A_chest_is_described_by_the_entries_that_apply()
    {
        SerializableKeyValuePair<string, CurrenciesReward[]>[] table =
        [
            Entry("", [3, 5], false, (Coin, 30, "2"), (Diamond, 10, "9")),
            Entry("0", [1], false, (Coin, 1, "1")),
        ];
        // Weights 30 and 10 give 0.75 and 0.25. The count runs from 3 × 2 to 5 × 2, so the
        // diamonds' 9 plays no part, and the entry with condition 0 is left out of both results.
        Assert.Equal([new(Coin, 0.75f), new RewardChance(Diamond, 0.25f)], RewardUtils.GetRewardsChances(table));
        Assert.Equal((6, 10), RewardUtils.GetMinMaxShardsCount(table));
    }

    /// <summary>
    /// Amounts are rounded, with halves going to the even number, so 2.5 gives 2 and 3.5 gives 4.
    /// An amount of 0.4 is still raised to 1. Null means that the rule gives no drop.
    /// </summary>
    [Theory]
    [InlineData(LevelDropType.Diamond, "0.4", 1)]
    [InlineData(LevelDropType.Diamond, "2.5", 2)]
    [InlineData(LevelDropType.Diamond, "3.5", 4)]
    [InlineData(LevelDropType.WeaponDefault, "1", 1)]
    [InlineData(LevelDropType.WeaponSaw, "1", null)]
    [InlineData(LevelDropType.AbilityTurret, "1", null)]
    [InlineData(LevelDropType.PerkMissile, "abc", null)]
    public void A_ball_is_given_only_what_the_player_can_use(LevelDropType type, string formula, int? amount)
    {
        LevelDropRule[] rules =
        [
            new() { DropType = LevelDropType.Coin },
            new()
            {
                DropType = type,
                AmountFormulaOrPerkRarity = formula,
                Weight = 1,
            },
        ];
        Assert.Equal(amount, Game.Get<LevelDropCalculator>().GetWeightedRandomDrop(rules)?.Amount);
    }

    /// <summary>
    /// Both sides are in enum order, so a missing type fails the test and so does one listed twice.
    /// </summary>
    [Fact]
    public void Every_drop_has_a_picture_and_a_name() =>
        Assert.Equal(
            Enum.GetValues<LevelDropType>().Except([LevelDropType.None]),
            Game.Get<LevelDropTypeCollection>().TypesCollection.Select(info => info.Type).Order()
        );

    static SerializableKeyValuePair<string, CurrenciesReward[]> Entry(
        string condition,
        int[] slots,
        bool isUnique,
        params (InventoryType Type, float Weight, string Amount)[] picks
    )
    {
        var reward = new CurrenciesReward
        {
            UniqueQuantityWeights = [.. slots.Select(count => new SerializableKeyValuePair<float, int>(0.5f, count))],
            ShouldBeUnique = isUnique,
        };
        foreach (var (type, weight, amount) in picks)
            reward.TypeWeights = [.. reward.TypeWeights, new(type, new(weight, amount))];
        return new(condition, [reward]);
    }
}
