/*
 * Checks what upgrades cost and how they are bought, reset, capped and given free, along with the
 * named factors that multiply game values. The constructor starts a game with two default price
 * rows, for levels 0 to 10 and 11 to 999, and xUnit builds a new instance for each test case, so
 * no game is shared. The coins given and expected in the purchase tests rest on those rows and
 * change with them.
 */
using Tumbrix.Game.Tests.Wallet;
using Tumbrix.Meta.Economy;
using Tumbrix.Meta.Skins;
using Tumbrix.Meta.Upgrades;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Game.Tests.Upgrades;

public sealed class UpgradeTests : GameTest
{
    const UpgradeType Weapon = UpgradeType.WeaponDefaultPower;

    public UpgradeTests() =>
        Game.With<EconomyConfig>(economy => economy.UpgradeCostFrequencies = [Row(0, 10, 2, 1.35f), Row(11, 999, 7, 1)]).Start();

    UpgradeManager Upgrades => Game.Get<UpgradeManager>();

    /// <summary>
    /// Level 0 costs FirstUpgradePrice. From level 1 on, the row's cost grows by its multiplier per
    /// further level and is rounded: level 5 gives 2 * 1.35^4 = 6.64, so 7. Level 11 falls in the
    /// second row.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(1, 2)]
    [InlineData(2, 3)]
    [InlineData(5, 7)]
    [InlineData(10, 30)]
    [InlineData(11, 7)]
    public void A_price_follows_its_row(int level, int price) => Assert.Equal(price, (double)Upgrades.CalculatePrice(Weapon, level));

    [Fact]
    public void A_group_has_its_own_rows_halves_round_to_even_and_a_gap_takes_the_first_default_row()
    {
        Game.Get<RemoteConfigsManager>().EconomyConfig.UpgradeCostTargetGroups =
        [
            new() { TargetTypes = [UpgradeType.DroneMinerPower], CostFrequencies = [Row(0, 1, 2.5f, 1), Row(2, 2, 3.5f, 1)] },
        ];

        // 2.5 rounds to 2 and 3.5 to 4. Level 5 is in neither row of the group, so it logs an
        // error and takes the default 6.64, rounded to 7.
        Assert.Equal([2, 4, 7], new[] { 1, 2, 5 }.Select(level => (double)Upgrades.CalculatePrice(UpgradeType.DroneMinerPower, level)));
        Assert.Contains("Don't have UpgradeCostFrequencies", Assert.Single(Game.TakeErrors()));
    }

    /// <summary>
    /// What shrinks is the ratio between prices: 3, then 7/3, then about 1.16 per level from 2 to
    /// 5.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(1, 3)]
    [InlineData(2, 7)]
    [InlineData(5, 11)]
    public void The_old_price_grows_ever_more_slowly(int level, int price) => Assert.Equal(price, (double)UpgradePrices.Old(new(), level));

    [Fact]
    public void Buying_takes_the_price_and_a_reset_returns_its_share()
    {
        List<(int, int)> steps = [];
        Game.Signal<UpgradedSignal>().AddListener((_, before, after) => steps.Add((before, after)));
        Game.Give(100);

        Upgrades.Upgrade(Weapon);
        Upgrades.UpgradeSeveralTimes(Weapon, 3, Upgrades.GetNextUpgradePrice(Weapon, 3));
        Assert.Equal(100 - 1 - 2 - 3 - 4, Game.Balance());
        Upgrades.ResetUpgrade(Weapon, 0.5f);

        // Four levels cost 1 + 2 + 3 + 4 = 10, and the reset returns half of that. The bundle is
        // signalled as one step, from 1 to 4.
        Assert.Equal(95, Game.Balance());
        Assert.Equal([(0, 1), (1, 4), (4, 0)], steps);
    }

    [Fact]
    public void The_cap_stops_single_purchases_but_not_a_bundle()
    {
        Game.Give(1000);
        Upgrades.SetUpgrade(Weapon, 545, silent: true);
        Assert.True(Upgrades.CanUpgrade(Weapon));

        // The price of 7 per level makes 70, well within the 1000 coins, so only the cap could
        // stop this.
        Upgrades.UpgradeSeveralTimes(Weapon, 10, Upgrades.GetNextUpgradePrice(Weapon, 10));

        Assert.Equal(555, Upgrades.GetUpgradeLevel(Weapon));
        Assert.False(Upgrades.CanUpgrade(Weapon));
    }

    [Fact]
    public void Only_a_begun_upgrade_that_is_too_dear_is_free()
    {
        Game.Give(1, InventoryType.Vuvarur);
        Assert.False(Upgrades.CanUpgradeForFree(Weapon));

        Game.Give(3);
        Upgrades.Upgrade(Weapon);
        Assert.False(Upgrades.CanUpgradeForFree(Weapon));

        // The 2 coins left would just pay the price of 2 at level 1. This call raises the level
        // without charging them, and at level 2 the price of 3 is out of reach.
        Upgrades.UpgradeSeveralTimes(Weapon, 1, default);
        Assert.True(Upgrades.CanUpgradeForFree(Weapon));
    }

    [Fact]
    public void Five_free_upgrades_close_the_window_for_a_day()
    {
        Upgrades.SetUpgrade(Weapon, 1, silent: true);
        Game.Give(1, InventoryType.Vuvarur);
        for (var left = 5; left > 0; left--)
        {
            Assert.Equal((true, left), (Upgrades.CanUpgradeForFree(Weapon), Upgrades.GetFreeUpgradesLeft()));
            Upgrades.FreeUpgrade(Weapon, usedVuvarur: true);
        }

        // The crash must not undo the free upgrades (1 + 5 = 6) or reopen the window. The second
        // restart brings the time to 25 hours, past the day.
        Game.Restart(crash: true, after: TimeSpan.FromHours(23));
        Assert.Equal((false, 6), (Upgrades.CanUpgradeForFree(Weapon), Upgrades.GetUpgradeLevel(Weapon)));

        Game.Restart(after: TimeSpan.FromHours(2));
        Assert.Equal((true, 5), (Upgrades.CanUpgradeForFree(Weapon), Upgrades.GetFreeUpgradesLeft()));
        Upgrades.FreeUpgrade(Weapon, usedVuvarur: true);
        Assert.Equal(4, Upgrades.GetFreeUpgradesLeft());
    }

    [Fact]
    public void In_delay_mode_the_stored_selection_is_free_once_and_does_not_use_up_the_window()
    {
        Game.Get<RemoteConfigsManager>().FreeUpgradesConfig.IsDelayMode = true;
        // No ticket is given and the saw was not upgraded before, so it is this stored selection
        // that makes it free.
        Game.Record<FreeUpgradeData>().SelectedUpgradeType = UpgradeType.WeaponSawPower;
        Assert.True(Upgrades.CanUpgradeForFree(UpgradeType.WeaponSawPower));

        Upgrades.FreeUpgrade(UpgradeType.WeaponSawPower, usedVuvarur: false);

        Assert.Equal(UpgradeType.None, Game.Record<FreeUpgradeData>().SelectedUpgradeType);
        Assert.Equal(5, Upgrades.GetFreeUpgradesLeft());
    }

    [Fact]
    public void A_factor_counts_once_under_its_name()
    {
        var multipliers = Game.Get<GenericMultiplierManager>();
        var group = multipliers.GetGroup(GenericMultiplierType.RotarySawSpeed);
        group.AddMultiplier("skin", 2);
        group.AddMultiplier("skin", 5);
        group.AddMultiplier("perk", 0);
        Assert.Equal(0, group.TotalValue);

        // The total has to come from the remaining factors, since 2 cannot be recovered from a
        // product of 0. It also shows that the second "skin" was ignored.
        group.RemoveMultiplier("perk");

        Assert.Equal(2, multipliers.GetMultiplier(GenericMultiplierType.RotarySawSpeed));
        Assert.Equal(1, multipliers.GetMultiplier(GenericMultiplierType.ShootingCooldown));
    }

    static UpgradeCostFrequency Row(int from, int to, float cost, float multiplier) =>
        new()
        {
            MinLevel = from,
            MaxLevel = to,
            FirstUpgradePrice = 1,
            BaseUpgradeCost = cost,
            UpgradeMultiplier = multiplier,
            UpgradePriceCorrect = 1,
        };
}
