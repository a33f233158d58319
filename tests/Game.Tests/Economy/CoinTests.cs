/*
 * Checks the arithmetic of coins: cutting an amount into single coins, converting an old balance
 * and offering bonus coins after a lost level. The cutting rules are plain functions checked by
 * their output. The tests that need managers start a TestGame of their own and dispose of it, so
 * no case sees the state of another.
 */
using Tumbrix.Game.Tests.Wallet;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Economy;
using Tumbrix.Meta.Upgrades;

namespace Tumbrix.Game.Tests.Economy;

public sealed class CoinTests
{
    /// <summary>
    /// The target is an aim, not a limit: 137 with a target of 5 gives eleven coins. An amount of 3
    /// cannot fill a target of 10 and gives three ones, a target of 0 gives a single coin, and an
    /// amount of 0 gives none.
    /// </summary>
    [Theory]
    [InlineData(100, 2, new[] { 50, 50 })]
    [InlineData(137, 5, new[] { 10, 10, 10, 10, 10, 50, 10, 10, 10, 5, 2 })]
    [InlineData(3, 10, new[] { 1, 1, 1 })]
    [InlineData(175, 1, new[] { 100, 50, 10, 10, 5 })]
    [InlineData(100, 0, new[] { 100 })]
    [InlineData(0, 10, new int[0])]
    public void A_shower_aims_at_a_number_of_coins(int amount, int target, int[] coins) =>
        Assert.Equal(coins, CoinNominalGenerator.GenerateCoins(amount, target));

    [Fact]
    public void No_way_of_cutting_an_amount_loses_a_coin()
    {
        using var game = new TestGame().Start();
        var economy = game.Get<EconomyManager>();
        Assert.Equal([100, 25, 5, 5, 1, 1], CoinsDropCalculator.CalculateCoins(137, economy));
        // Fourteen coins of 1000 leave 6000, which the last coin carries whole.
        Assert.Equal([.. Enumerable.Repeat(1000, 14), 6000], CoinNominalGenerator.Spray(20000));

        // When the smallest coin is worth 2, an odd amount leaves a remainder of 1. Steps of 7
        // give odd and even amounts, so a dropped remainder shows up in the sums.
        economy.EconomyConfig.Coin1Value = 2;
        for (int amount = 0; amount < 30000; amount += 7)
        {
            Assert.Equal(amount, CoinsDropCalculator.CalculateCoins(amount, economy).Sum());
            Assert.Equal(amount, CoinNominalGenerator.GenerateCoins(amount, 12).Sum());
            Assert.Equal(amount, CoinNominalGenerator.Spray(amount).Sum());
        }
    }

    [Theory]
    [InlineData(1_000_000, 100, 1, true)]
    [InlineData(1_000_000, 100, 0, false)]
    [InlineData(99_999, 99, 1, false)]
    [InlineData(100_000, 99, 1, true)]
    public void A_balance_of_the_old_economy_is_converted_once(int coins, int fireSpeed, int coinMultiplier, bool converts)
    {
        using var game = new TestGame().Start();
        var economy = game.Get<EconomyManager>();
        var upgrades = game.Get<UpgradeManager>();
        // A new game already counts as converted, so the flag has to be cleared before an old
        // balance can be tested.
        Assert.False(economy.CheckConvertToNewEconomy(checkCoinUpgrade: true));
        game.Record<EconomyConversionData>().IsConvertedNew = false;
        game.Give(coins);
        upgrades.SetUpgrade(UpgradeType.FireSpeed, fireSpeed, silent: true);
        upgrades.SetUpgrade(UpgradeType.CoinMultiplier, coinMultiplier, silent: true);
        double rate = (double)(upgrades.GetUpgradeCost(UpgradeType.FireSpeed) / upgrades.GetOldUpgradePrice(UpgradeType.FireSpeed));

        // True means that the check was made, not that coins changed: it is expected even in the
        // rows where the balance stays. The second call then finds the account done.
        Assert.True(economy.CheckConvertToNewEconomy(checkCoinUpgrade: true));
        Assert.False(economy.CheckConvertToNewEconomy(checkCoinUpgrade: false));
        Assert.Equal(converts ? coins * rate : coins, game.Balance(), tolerance: 1);
        Assert.Equal(converts, game.Record<EconomyConversionData>().ShowNewRules);
    }

    [Theory]
    [InlineData(0.6f, 2, true)]
    [InlineData(0.6f, 1, false)]
    [InlineData(0.3f, 2, false)]
    public void A_game_over_offers_coins_to_who_came_far_and_failed_before(float progress, int attempts, bool offers)
    {
        using var game = new TestGame().Start().Play();
        var levels = game.Get<LevelManager>();
        // Progress is set through the count of blasted balls, as a share of the level's total. The
        // offer needs both 0.6 progress and a second attempt, while the value is 22 in every row.
        levels.Model!.BlastedBallCount = (int)(progress * levels.LevelTotalSmallBallsCount);
        game.Get<StatManager>().SetStat(StatType.LevelAttempts, attempts);
        Assert.Equal(
            (offers, 22),
            (game.Get<EconomyManager>().CanShowBonusCoins(), (int)game.Get<EconomyManager>().GetGameOverCoinsValue())
        );
    }
}
