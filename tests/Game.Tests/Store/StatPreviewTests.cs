/*
 * Checks the figures on the level sheet of an item against the game's own calculations. Figures
 * asks StatPreviews for an item's sheet: Lines are the figures of its present tier with their
 * gains, and Previews those that a later tier will add. Several tests walk through all configured
 * items, so an item added to the configuration is tested as well. Own sets the tier and power of
 * an item and has to run before Figures, which needs an owned item.
 */
using Tumbrix.Game.Tests.Wallet;
using Tumbrix.Gameplay.Abilities;
using Tumbrix.Gameplay.Modes.Bridge;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Items.Screens.Previews;
using Tumbrix.Meta.Skins;
using Tumbrix.Meta.Upgrades;
using static Tumbrix.Meta.Items.Screens.Previews.ItemLevelUpgradeStatType;

namespace Tumbrix.Game.Tests.Store;

public sealed class StatPreviewTests : StoreTest
{
    /// <summary>
    /// The gain is taken from the rounded texts so that the sum on the screen adds up. From 2.25 to
    /// 2.75 the sheet shows 2.2 and later 2.8, so the gain is 0.6 and not 0.5. A fall from 5 to 3
    /// shows as -2 and does not count as an upgrade.
    /// </summary>
    [Theory]
    [InlineData(0.0625f, 0.0625f, "0.06", "0")]
    [InlineData(0.95f, 1.04f, "0.9", "0.09")]
    [InlineData(2.25f, 2.75f, "2.2", "0.6")]
    [InlineData(10.04f, 10.06f, "10", "0.1")]
    [InlineData(999.96f, 3000, "1000", "2K")]
    [InlineData(5, 3, "5", "-2")]
    public void A_gain_is_the_difference_of_what_is_shown(float now, float next, string text, string gain)
    {
        var line = StatLine.Gain(Health, now, next);
        Assert.Equal(text, line.Text);
        Assert.Equal(gain, line.GainText);
        Assert.Equal(next > now, line.IsUpgradeable);
    }

    [Fact]
    public void Every_kind_of_figure_is_after_the_upgrade_what_was_promised_before_it()
    {
        Game.With<BridgeDefenceConfig>(bridge => bridge.IsDefenceEnabled = true).Start().Give(1e9);
        HashSet<ItemLevelUpgradeStatType> compared = [];

        // Defence is tested at one tier only, the other kinds at every tier up to AItem.MaxLevel.
        foreach (var (_, kind, id) in Items.GetItemsConfigs())
        foreach (int tier in Enumerable.Range(1, kind == ItemType.Defence ? 1 : AItem.MaxLevel))
        {
            var entry = Own($"{kind}{id}", tier, power: 17 * tier);
            // Read before the upgrade, since the promise is what has to be compared with the
            // figures after it. A line without a next text promises to stay as it is.
            var promised = Figures(entry).Lines;
            Upgrades.Upgrade(entry.UpgradeType);
            Assert.Equal(
                promised.Select(line => $"{kind}{id} {tier} {line.Type} {line.NextText ?? line.Text}"),
                Figures(entry).Lines.Select(line => $"{kind}{id} {tier} {line.Type} {line.Text}")
            );
            Assert.Contains(promised, line => line.IsUpgradeable);
            compared.UnionWith(promised.Select(line => line.Type));
        }

        // Closes the gap that a loop over items leaves: a type of figure that no item shows would
        // otherwise go untested.
        Assert.Empty(Enum.GetValues<ItemLevelUpgradeStatType>().Except(compared));
        Assert.All(compared, type => Assert.True(Localization.Has(type.NameKey), type.NameKey));
    }

    [Fact]
    public void A_figure_that_is_announced_comes_with_its_tier_and_not_before()
    {
        Game.Start();
        int announced = 0;

        // TierIndex counts from 0 and tiers from 1. A figure announced with index 2 is therefore
        // still missing at tier 2 and present at tier 3.
        foreach (var (_, kind, id) in Items.GetItemsConfigs().Where(row => row.Type != ItemType.Defence))
        foreach (var preview in Figures(Own($"{kind}{id}")).Previews)
        {
            Assert.DoesNotContain(Figures(Own($"{kind}{id}", preview.TierIndex)).Lines, line => line.Type == preview.Type);
            Assert.Contains(Figures(Own($"{kind}{id}", preview.TierIndex + 1)).Lines, line => line.Type == preview.Type);
            announced++;
        }

        // Without a single announcement the loops above would pass without checking anything.
        Assert.NotEqual(0, announced);
    }

    [Theory]
    [InlineData(null, 1f)]
    [InlineData("weapon_view_circus", 1f)]
    [InlineData("weapon_view_default_tier_5", 1.03f)]
    public void The_cannons_damage_is_that_of_the_cannon_in_a_level(string? skin, float factorForOwningIt)
    {
        Game.Start();
        var cannon = Own("Weapon0", tier: 3, power: 20);
        var skins = Game.Get<ItemSkinsHelper>();
        if (skin is not null)
            skins.TryUnlockSkin(skin, equip: true);

        Game.Play();

        // The sheet includes the bonus for owning the skin, which the weapon's own figure lacks,
        // so it is multiplied in here: 1.03 for the skin of tier 5.
        float expected = Game.Get<WeaponsManager>().GetDamagePerSecond(0) * factorForOwningIt;
        Assert.Equal(StatText.Of(expected), Figures(cannon).Lines[0].Text);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(60)]
    [InlineData(400)]
    public void No_tier_lowers_the_damage_per_second(int power)
    {
        Game.Start();
        foreach (var (_, kind, id) in Items.GetItemsConfigs().Where(row => row.Type != ItemType.Defence))
        {
            // The damage of one item at the same power, lowest tier first. Items without such a
            // figure give an empty list and pass.
            float[] byTier =
            [
                .. from tier in Enumerable.Range(1, AItem.MaxLevel)
                from line in Figures(Own($"{kind}{id}", tier, power)).Lines
                where line.Type == DamagePerSecond
                select line.Value,
            ];
            // The list must equal its sorted self, so equal neighbours are allowed and a drop is
            // not.
            Assert.True(byTier.SequenceEqual(byTier.Order()), $"{kind}{id}: {string.Join(' ', byTier)}");
        }
    }

    [Fact]
    public void At_the_cap_nothing_is_gained()
    {
        Game.With<ItemUpgradeConfig>(cap => cap.IsUpgradeLevelLimited = false).Start();
        Assert.DoesNotContain(Figures(Own("Weapon0", tier: 1, power: 549)).Lines, line => line.IsUpgradeable);
    }

    [Fact]
    public void A_broken_figure_is_left_out_and_the_others_stay()
    {
        // Spoils one value in the configuration of the running game, so that only the figure built
        // on the bullet fails.
        Game.Start().Get<RemoteConfigsManager>().TurretConfig.Tiers[0].BulletId = -7;

        var lines = Figures(Own($"Ability{(int)AbilityType.Turret}")).Lines;

        Assert.Equal([Duration, ChargeSpeed], lines.Select(line => line.Type));
        // Calculating ahead shifts this offset. Had the failure left it shifted, later
        // calculations would be made for the wrong level.
        Assert.Equal(0, Game.Get<FormulaCalculator>().UpgradeLevelOffset);
        Assert.NotEmpty(Game.TakeErrors());
    }

    StatSheet Figures(ItemEntry entry) => Game.Get<StatPreviews>().Of(entry.Item!);
}
