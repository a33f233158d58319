/*
 * Checks the numbers behind a revive: what it costs, and what the lucky wheel offers in its place.
 * The wheel tests go through Offer, which sets the wheel's steps, starts a level, sets how many
 * revives were paid and enters the second chance state. They then question the wheel manager
 * directly, without using the screen.
 */
using Tumbrix.Game.Tests.Balls;
using Tumbrix.Game.Tests.Wallet;
using Tumbrix.Gameplay.Boosters;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Economy;
using Tumbrix.Meta.Revives;
using Tumbrix.Meta.Wallet;
using Tumbrix.Meta.Wheel;

namespace Tumbrix.Game.Tests.Revives;

public sealed class ReviveRulesTests : FieldTest
{
    ReviveLuckyWheelManager Wheel => Game.Get<ReviveLuckyWheelManager>();

    [Theory]
    [InlineData(0, 2, 25)]
    [InlineData(1, 2, 25)]
    [InlineData(2, 2, 50)]
    [InlineData(40, 2, 102400)]
    [InlineData(40, 10, int.MaxValue)]
    public void Each_revive_costs_more_up_to_a_limit(int revive, int multiplier, int cost) =>
        Assert.Equal(cost, ProgressiveReviveUtils.GetCurrentReviveCost(new() { CostMultiplier = multiplier }, revive));

    [Fact]
    public void The_last_step_holds_for_all_later_revives_and_a_spin_pays_once()
    {
        // Three paid revives are more than the two steps cover, so the last step applies: one
        // spin, which pays an extra life and no diamonds.
        Offer(level: 2, paidRevives: 3, Step(5, InventoryType.Diamond), Step(1, InventoryType.ExtraLife));
        long before = Game.Balance(InventoryType.ExtraLife);
        Assert.True(Wheel.IsLuckyWheelSpinAvailable());

        int slot = Wheel.SpinWithResult();
        Wheel.ClaimRewardsFromSlot(slot, out var reward);
        // Claiming the same slot again must add nothing, which is why the balance below rises by 1
        // and not by 2.
        Wheel.ClaimRewardsFromSlot(slot, out _);

        Assert.Equal(Wheel.LastSpinReward, reward);
        Assert.Equal(before + 1, Game.Balance(InventoryType.ExtraLife));
        Assert.False(Wheel.IsLuckyWheelSpinAvailable());
    }

    [Theory]
    [InlineData(2, true, InventoryType.Coin, 7)]
    [InlineData(24, true, InventoryType.BoosterShield, 1)]
    [InlineData(24, false, InventoryType.BoosterDestroyExplosion, 1)]
    public void A_booster_that_cannot_be_used_is_replaced(int level, bool isOffered, InventoryType type, int amount)
    {
        Game.With<EconomyConfig>(economy => economy.LevelIncomeFrequencies = [new() { StartLevelReward = 13, LevelRewardMultiplier = 0 }]);
        Game.With<BoostersConfig>(config => config.Boosters = isOffered ? [BoostersType.Shield] : []);
        Offer(level, paidRevives: 0, Step(1, InventoryType.BoosterShield));
        var reward = Assert.Single(Wheel.GetCurrentSlotRewards());
        Assert.Equal((type, amount), (reward.Type, (int)reward.Amount));
    }

    [Fact]
    public void Without_steps_there_is_no_wheel()
    {
        // The wheel is enabled and its level is reached here, so the empty list of steps is the
        // only reason for it to be missing.
        Offer(level: 2, paidRevives: 0);
        Assert.False(Wheel.IsLuckyWheelEnabledForLevel());
        Assert.Equal(0, Wheel.SpinAttemptsLeft);
    }

    /// <summary>
    /// With a single slot the spin can land nowhere else, which makes its result certain.
    /// </summary>
    static ReviveLuckyWheelStep Step(int spins, InventoryType type) => new() { SpinCount = spins, Slots = [new() { CurrencyType = type }] };

    void Offer(int level, int paidRevives, params ReviveLuckyWheelStep[] steps)
    {
        Game.With<ReviveLuckyWheelConfig>(wheel =>
        {
            wheel.IsEnabled = true;
            wheel.LevelToUnlock = 2;
            wheel.Steps = steps;
        });
        Play(level, LevelType.Default);
        Levels.TotalRevivesCount = paidRevives;
        Enter(GameState.SecondChance);
    }
}
