/*
 * Checks the arithmetic of the race without playing it: how coins turn into stages, what the bowl
 * and the places pay, when a gain is large enough to matter, and how a racer is moved between two
 * stages.
 */
using Tumbrix.Meta.Leaderboards.Screens;
using Tumbrix.Meta.PiggyRace;

namespace Tumbrix.Game.Tests.PiggyRace;

/// <summary>The first three stages are 250, 300 and 400 coins long. In a casual race, they add 9, 9 and 10 diamonds to the bowl.</summary>
public sealed class PiggyRaceRuleTests : GameTest
{
    [Fact]
    public void Coins_make_stages_stages_fill_the_bowl_and_places_share_it()
    {
        var config = Game.Start().Get<RemoteConfigsManager>().PiggyRaceConfig;
        var casual = new PiggyRacePrizes(config, PiggyRaceCategory.LOCAL);
        // Together, the thirty stages are 132,850 coins long. All further stages are as long as the last one.
        Assert.Equal([(0, 0), (0, 0.996f), (1, 0), (1, 0.5f), (3, 0), (31, 0)], new[] { 0, 249, 250, 400, 950, 152_850 }.Select(Stage));

        var inStageThree = SampleTables.Of(rows: 1, playerIndex: 0, step: 950).ToPiggyTable(casual.GetPiggyCoinsForTier, (_, _) => false);
        // Three finished stages add 28 diamonds in a casual race, and twice as many here.
        Assert.Equal(56, new PiggyRacePrizes(config, PiggyRaceCategory.COMPETITIVE).GetDiamondsRewardSum(inStageThree, lastSeen: false));

        Assert.Equal([40, 100, 80], Amounts(place: 0));
        Assert.Equal([9, 40], Amounts(place: 5));
        Assert.Equal([0, 0], Amounts(place: 60));
        Assert.False(casual.IsEnoughUpdateFromPreviousStars(0, 24));
        Assert.True(casual.IsEnoughUpdateFromPreviousStars(0, 25));
        // One coin is enough when it completes a stage.
        Assert.True(casual.IsEnoughUpdateFromPreviousStars(249, 250));

        (int, float) Stage(int coins) => (PiggyRaceTables.GetPiggyRaceTierIndex(coins, casual.GetPiggyCoinsForTier, out float part), part);
        IEnumerable<int> Amounts(int place) => casual.RewardFor(place, pool: 1000).Resources.Values.Select(amount => (int)amount);
    }

    [Theory]
    [InlineData(0.49f, 0, 1.194f)]
    [InlineData(0.51f, 1, -0.194f)]
    public void A_racer_runs_past_the_finish_line_before_entering_the_next_stage(float part, int stage, float progress)
    {
        // The way is 0.9 to 1.2, then -0.2 to 0.1, so 0.6 in all. At 0.49 the racer is at 0.9 +
        // 0.294 = 1.194, and at 0.51 at -0.2 + 0.006 = -0.194.
        var rank = PiggyRaceRank.LerpRankExtended(new(0, 0, 0.9f, 0), new(0, 1, 0.1f, 0), part, extendOffset: 0.2f);

        Assert.Equal(stage, rank.TierIndex);
        Assert.Equal(progress, rank.TierProgress, tolerance: 0.001f);
    }
}
