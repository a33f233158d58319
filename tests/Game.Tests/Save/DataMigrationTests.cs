/*
 * Checks how old upgrade levels and a retired item are carried over to the newer records, and back
 * when needed. Two tests store old records as text and create a SaveStore, whose constructor loads
 * and migrates them. The other two change the records of a store that is already running and then
 * call the two conversions themselves, old to new before new to old.
 */
using Tumbrix.Gameplay.Abilities;
using Tumbrix.Gameplay.Ultimates;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Upgrades;
using static Tumbrix.Meta.Upgrades.UpgradeType;

namespace Tumbrix.Game.Tests.Save;

public sealed class DataMigrationTests : EngineTest
{
    [Theory]
    [InlineData(0, 1)]
    [InlineData(49, 1)]
    [InlineData(50, 2)]
    [InlineData(299, 4)]
    [InlineData(300, 5)]
    public void Old_fire_upgrades_set_the_default_weapons_tier_once(int sum, int tier)
    {
        // The sum is split so that odd numbers come out whole: 49 becomes 24 and 25.
        Preferences.Set("Tumbrix_UpgradeData", SaveJson.Write(new UpgradeData { [FireSpeed] = sum / 2, [FirePower] = sum - sum / 2 }));
        _ = new SaveStore();
        // Old upgrades turn up once more before a second start. Since a sum of 50 already gives
        // tier 2, a repeated migration would lift the cases that expect tier 1.
        Preferences.Set("Tumbrix_UpgradeData", SaveJson.Write(new UpgradeData { [FireSpeed] = 150 }));

        Assert.Equal(tier, Assert.Single(new SaveStore().Data.Get<ItemsData>().Items).Data.Level);
    }

    [Fact]
    public void The_laser_ability_hands_its_tier_and_its_slot_to_the_ultimate()
    {
        ItemsData old = new();
        old.AddItem(new LaserBeamItem { Data = { Level = 4 } });
        old.EquipItem(old.Items[0]);
        Preferences.Set("Tumbrix_ItemsData", SaveJson.Write(old));

        var data = new SaveStore().Data;

        var ultimate = Assert.IsType<UltimateItem>(Assert.Single(data.Get<ItemsData>().EquippedItems));
        Assert.Equal((1000, 4), (ultimate.GetId(), ultimate.Data.Level));
        // The new ultimate's ID must also be entered in the record of unlocked ultimates.
        Assert.Equal([1000], data.Get<UltimateUnlockedPopupData>().UnlockedIDs);
    }

    [Fact]
    public void The_best_old_upgrade_raises_the_favourite_of_each_kind()
    {
        SaveStore store = new();
        var items = store.Data.Get<ItemsData>();
        var upgrades = store.Data.Get<UpgradeData>();
        Array.ForEach<IItem>([new CustomWeaponItem(1), new UltimateItem(1001), new UltimateItem(1000)], items.AddItem);
        // Item 0 is the default weapon that a fresh store owns, so this equips the custom weapon
        // and makes it the favourite of its kind.
        items.EquipItem(items.Items[1]);
        upgrades[FireSpeed] = 7;
        upgrades[FirePower] = 3;
        upgrades[WeaponShotgunPower] = 5;
        upgrades[Health] = 2;

        // The best level is FireSpeed's 7. It lifts the shotgun from 5 to 7 and the laser from 0
        // to 7, while Health drops to 0 and the two fire upgrades keep their levels.
        store.Migration.CheckConvertOldToNewUpgrades();
        store.Migration.CheckConvertNewToOldUpgrades();

        Assert.Equal(
            new UpgradeData
            {
                [FireSpeed] = 7,
                [FirePower] = 3,
                [WeaponShotgunPower] = 7,
                [Health] = 0,
                [UltimateLaserPower] = 7,
            },
            upgrades
        );
    }

    /// <summary>
    /// An item level of 9 moves to both fire upgrades and the saw returns to 0. Without one, the
    /// cannon keeps its 2 and 4. CoinMultiplier's 30 is the highest number in both cases, yet it
    /// must not count.
    /// </summary>
    [Theory]
    [InlineData(9, 9, 9)]
    [InlineData(0, 2, 4)]
    public void Without_item_upgrades_only_an_items_level_goes_back_to_the_cannon(int itemLevel, int speed, int power)
    {
        // The switched-off config comes before the store, because the store's constructor already
        // starts the migration.
        RemoteConfigs.GetItemOrDefault(new ItemUpgradeConfig { Version = "9.0.0.0", Enabled = false });
        SaveStore store = new();
        var upgrades = store.Data.Get<UpgradeData>();
        upgrades[FireSpeed] = 2;
        upgrades[FirePower] = 4;
        upgrades[CoinMultiplier] = 30;
        upgrades[WeaponSawPower] = itemLevel;

        store.Migration.CheckConvertOldToNewUpgrades();
        store.Migration.CheckConvertNewToOldUpgrades();

        Assert.Equal(
            new UpgradeData
            {
                [FireSpeed] = speed,
                [FirePower] = power,
                [CoinMultiplier] = 30,
                [WeaponSawPower] = 0,
            },
            upgrades
        );
    }
}
