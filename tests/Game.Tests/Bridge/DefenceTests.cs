/*
 * Covers the bridge as an upgradable item: the power a player is given at first, what an upgrade
 * adds, and which spending is recorded for a refund. The tests change saved progress or funds,
 * restart where the game has to load them, and then compare the upgrade manager's results with the
 * configuration, the interface or the saved record.
 */
using Tumbrix.Autoplay;
using Tumbrix.Game.Tests.Wallet;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Modes.Bridge;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Items.Screens.Previews;
using Tumbrix.Meta.Refunds;
using Tumbrix.Meta.Upgrades;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Game.Tests.Bridge;

public sealed class DefenceTests : GameTest
{
    const UpgradeType Power = UpgradeType.DefenceBridgePower;

    public DefenceTests() => Game.With<BridgeDefenceConfig>(c => c.IsDefenceEnabled = true);

    UpgradeManager Upgrades => Game.Get<UpgradeManager>();

    [Theory]
    [InlineData(1, 5, false)]
    [InlineData(12, 5, true)]
    [InlineData(12, -500, false)]
    public void Who_is_past_level_one_is_given_the_suggested_power_and_never_less_than_none(int level, int adjustment, bool isGiven)
    {
        Game.With<BridgeDefenceConfig>(c =>
                c.InitialLevelAdjustSteps = [
                    new()
                    {
                        MinLevel = 2,
                        MaxLevel = 9,
                        Value = 77,
                    },
                    new()
                    {
                        MinLevel = 90,
                        MaxLevel = 99,
                        Value = adjustment,
                    },
                ]
            )
            .Start();
        // The level is saved before the restart, because the starting power is granted when the
        // game loads that progress.
        Game.Record<LevelData>().Level = level;
        Game.Get<PlayerDataManager>().Save<LevelData>();
        Game.Restart();

        int suggested = Game.Get<LevelDifficultyManager>().GetUpgradesForCurrentDifficulty();
        // Level 12 lies between the two ranges and is expected to get the later step's value, not
        // 77. An adjustment of -500 would push the sum below zero, so the power stays at 0.
        Assert.Equal(isGiven ? suggested + adjustment : 0, Upgrades.GetUpgradeLevel(Power));
        Assert.Same(
            Assert.Single(Game.Get<ItemsManager>().GetAllItems<BridgeDefenceItem>()),
            Game.Get<ItemsManager>().GetEquippedItem<BridgeDefenceItem>()
        );
    }

    [Theory]
    [InlineData(8, 0.05)]
    [InlineData(18, 0.05)]
    [InlineData(33, 0.02)]
    [InlineData(153, 0.02)]
    [InlineData(293, 0.02)]
    public void An_upgrade_is_felt_by_who_has_kept_up(int level, double gain)
    {
        HeadStart.Give(Game.Start().Get<PlayerDataManager>(), level);
        Game.Restart().Give(1e9);
        var bridge = RemoteConfigs.GetItemOrDefault<BridgeDefenceConfig>();
        double now = bridge.HealthFormula.ComputeForItem(bridge);

        Upgrades.Upgrade(Power);

        // One upgrade must raise health by one to three times the gain: for 0.05, a factor from
        // 1.05 to 1.15.
        Assert.InRange(bridge.HealthFormula.ComputeForItem(bridge) / now, 1 + gain, 1 + 3 * gain);
    }

    [Fact]
    public void What_the_upgrade_promises_is_what_floats_over_the_bridge()
    {
        Game.Start().Give(1e9);
        var bridge = Game.Get<ItemsManager>().GetEquippedItem<BridgeDefenceItem>()!;
        // Read before the upgrade, since afterwards the text would describe the next one.
        string promised = Game.Get<DefencesUpgradeStatUpdater>().UpdateStats(bridge).Lines[0].GainText;

        Upgrades.Upgrade(Power);

        // Without this check, two texts of "0" would match and prove nothing.
        Assert.NotEqual("0", promised);
        Assert.Equal(promised, Game.Get<BridgeHealth>().GetBridgeHpDelta());
    }

    [Fact]
    public void Only_the_coins_spent_on_the_bridge_are_summed_for_a_refund()
    {
        Game.Start().Get<InventoryManager>().Add(InventoryType.Coin, 100_000, ItemPlacement.cheats);
        var price = Upgrades.GetUpgradeCost(Power);
        Upgrades.Upgrade(Power);
        Upgrades.Upgrade(UpgradeType.WeaponDefaultPower);

        // The weapon's price must not be in the sum, and reading it after a restart shows that it
        // was saved.
        Assert.Equal((long)price, (long)Game.Restart().Record<RefundData>().BridgeDefencePotentialRefund);
    }
}
