/*
 * Checks ItemsManager on a started game: unlocking, equipping, saving, tier prices, merging cloud
 * data and the looks of items. Most tests change the inventory through the manager, restart the
 * game, often with a crash, and ask the new manager what was kept. A few write straight into the
 * saved records or configurations to set up states such as an unknown weapon. The default weapon,
 * reached through Cannon, is the usual subject.
 */
using Tumbrix.Game.Tests.Wallet;
using Tumbrix.Gameplay.Abilities;
using Tumbrix.Gameplay.Drones;
using Tumbrix.Gameplay.Modes.Bridge;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Upgrades;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Game.Tests.Items;

public sealed class ItemsManagerTests : GameTest
{
    const int Shotgun = (int)WeaponType.Shotgun;

    public ItemsManagerTests() => Game.With<BridgeDefenceConfig>(c => c.IsDefenceEnabled = false).Start();

    ItemsManager Items => Game.Get<ItemsManager>();
    /// <summary>
    /// Read anew each time, so after a restart it gives the item of the current manager. It relies
    /// on the default weapon being first in the list.
    /// </summary>
    WeaponItem Cannon => Items.GetAllItems<WeaponItem>()[0];

    [Fact]
    public void A_new_player_has_the_first_weapon_equipped()
    {
        Assert.Same(Cannon, Items.GetEquippedItem<WeaponItem>());
        Assert.Same(Cannon, Items.GetItemByUpgradeType(UpgradeType.WeaponDefaultPower));
        // No item is upgraded by this type, so the answer is null and not the default weapon.
        Assert.Null(Items.GetItemByUpgradeType(UpgradeType.FireSpeed));
        Assert.False(Items.HasAnyNonDefaultEquippedItem());
    }

    [Fact]
    public void An_unlock_fills_only_an_empty_slot_and_is_announced_once()
    {
        List<(ItemType, int)> unlocked = [];
        Game.Signal<ItemUnlockedSignal>().AddListener((kind, id) => unlocked.Add((kind, id)));
        // By default the order respects the player's level and offers no weapon yet.
        // UnannouncedWeapons ignores the level and therefore lists three.
        Assert.DoesNotContain(Items.GetItemsUnlockOrder(), unlock => unlock.Type == ItemType.Weapon);
        Assert.Equal([2, 3, Shotgun], UnannouncedWeapons());

        var shotgun = Items.AddItemToInventory(ItemType.Weapon, Shotgun, null)!;
        var turret = Items.AddItemToInventory(ItemType.Ability, (int)AbilityType.Turret, null)!;

        Assert.Null(Items.AddItemToInventory(ItemType.Defence, BridgeDefenceItem.Id, null));
        // The weapon slot already holds the default weapon, so the shotgun stays unequipped, while
        // the turret goes into the empty ability slot. The refused defence item is not announced
        // either.
        Assert.Equal((false, true), (Items.HasEquippedItem(shotgun), Items.HasEquippedItem(turret)));
        Assert.Equal([(ItemType.Weapon, Shotgun), (ItemType.Ability, 4)], unlocked);
        // Nothing is saved by hand before the crash, so the unlock must have been stored when it
        // was made.
        Game.Restart(crash: true);
        Assert.Equal([2, 3], UnannouncedWeapons());
        Assert.True(Items.HasItemByWeaponID(Shotgun));
    }

    [Fact]
    public void Equipping_is_saved_by_itself_within_seconds()
    {
        var shotgun = Items.AddItemToInventory(ItemType.Weapon, Shotgun, null)!;
        Items.EquipItem(shotgun);
        // The test never asks for a save. The crash that follows keeps only what was written
        // within these six seconds.
        Driver.Wait(6);

        Game.Restart(crash: true);

        Assert.Equal(Shotgun, Items.GetEquippedItem<WeaponItem>()!.WeaponData.WeaponID);
    }

    [Fact]
    public void An_unknown_weapon_that_was_equipped_gives_way_to_the_first()
    {
        var record = Game.Record<ItemsData>();
        // Goes past the manager and into the record, to leave a weapon there that no configuration
        // knows.
        record.AddItem(new CustomWeaponItem(77));
        record.EquipItem(record.Items[^1]);
        Game.Get<PlayerDataManager>().Save<ItemsData>();

        Game.Restart();

        Assert.Same(Cannon, Items.GetEquippedItem<WeaponItem>());
    }

    [Fact]
    public void An_unknown_id_adds_nothing_and_a_weapon_without_a_configuration_is_not_counted()
    {
        // An unknown drone throws and must leave the inventory untouched, whereas an unknown
        // weapon is accepted without an exception but not reported as owned.
        Assert.Throws<ArgumentOutOfRangeException>(() => Items.AddDroneItem(7));
        Assert.Empty(Items.GetAllItems<DroneItem>());

        Items.AddWeaponItem(77);
        Assert.False(Items.HasItemByWeaponID(77));
    }

    [Theory]
    [InlineData(3, AbilityType.ShockWave)]
    [InlineData(4, AbilityType.Turret)]
    public void An_empty_slot_gets_the_strongest_then_the_most_popular_item_at_the_start(int turretPower, AbilityType equipped)
    {
        // The turret is added first, so the order of adding cannot explain a win of the shock
        // wave. At 3 against 3 popularity decides for the shock wave, and at 4 against 3 the
        // turret wins by power. The choice is made during the restart.
        Items.AddAbilityItem(AbilityType.Turret);
        Items.AddAbilityItem(AbilityType.ShockWave);
        Game.Get<UpgradeManager>().SetUpgrade(UpgradeType.AbilityShockWavePower, 3, silent: true);
        Game.Get<UpgradeManager>().SetUpgrade(UpgradeType.AbilityTurretPower, turretPower, silent: true);

        Game.Restart();

        Assert.Equal([equipped], Items.GetEquippedAbilities());
    }

    [Fact]
    public void A_drone_without_a_power_level_breaks_nothing()
    {
        // No upgrade is set for this drone. The restart puts it in the empty slot, and neither its
        // placement nor the upgrade costs may fail over the missing power.
        Items.AddDroneItem(StunnerDroneItem.Id);

        Game.Restart().Play();

        var drone = Assert.IsType<StunnerDroneItem>(Items.GetEquippedItem<DroneItem>());
        Assert.Equal(ItemSubPlacement.none, InventoryManager.GetSubPlacementForItem(drone));
        Assert.True(Game.Get<UpgradeManager>().GetMostExpensiveEquippedItemUpgradeCost() > 0);
    }

    [Fact]
    public void A_tier_needs_every_currency_of_its_price_and_the_last_has_none()
    {
        Game.Give(100, InventoryType.Diamond);
        // One shard short of the 25 needed. As more shards alone make the tier affordable, the 100
        // diamonds are enough and the first refusal is due to the shards.
        Game.Give(24, InventoryType.ShardWeaponDefault);
        var next = Items.GetCurrentUpgradeForItemByInventoryType(InventoryType.ShardWeaponDefault)!;
        Assert.Equal(
            (24, 25),
            ((int)next.Balances.Resources[InventoryType.ShardWeaponDefault], (int)next.Prices.Resources[InventoryType.ShardWeaponDefault])
        );
        Assert.False(Items.CanBuyTierUpgrade(Cannon.Config!, Cannon));

        Game.Give(5000, InventoryType.ShardWeaponDefault);
        Assert.True(Items.CanBuyTierUpgrade(Cannon.Config!, Cannon));

        Game.Give(5000, InventoryType.Diamond);
        // Both currencies are now plentiful, so the refusal can only come from the level.
        Cannon.Data.Level = AItem.MaxLevel;
        Assert.False(Items.CanBuyTierUpgrade(Cannon.Config!, Cannon));
        Assert.True(Items.GetItemUpgradePriceData(Cannon.Config!).IsMaxLevel);
        Assert.True(Items.IsAnyItemUpgradedALevel(AItem.MaxLevel));
    }

    [Fact]
    public void A_crash_right_after_buying_a_tier_keeps_the_tier()
    {
        Game.Give(30, InventoryType.ShardWeaponDefault);
        // The price is paid by hand before the upgrade: 30 - 25 = 5 shards are left, the same
        // number that is passed as the balance. UpgradeItem must not charge again, as 5 is still
        // expected after the crash.
        Game.Give(-25, InventoryType.ShardWeaponDefault);
        Items.UpgradeItem(Cannon, Cannon.Config!.Prices[1], balance: 5);

        Game.Restart(crash: true);

        Assert.Equal((2, 5), (Cannon.GetLevel(), Game.Balance(InventoryType.ShardWeaponDefault)));
    }

    [Fact]
    public void A_weapon_that_the_cloud_brings_is_taken_up()
    {
        var cloud = new ServerItemsData();
        var shotgun = new CustomWeaponItem(Shotgun);
        cloud.Collections.AddItem(shotgun);
        cloud.Collections.EquipItem(shotgun);
        List<IItem> announced = [];
        // Listens before the merge, so the list shows that the whole merge announces the equipped
        // weapon exactly once.
        Game.Signal<EquippedItem>().AddListener(announced.Add);

        var container = Game.Get<DataServerManager>().serverItemsData;
        container.MergeWith(cloud, isMergeAccounts: true);
        container.AnnounceMerge();

        Assert.Equal([shotgun], announced);
    }

    /// <summary>
    /// Without character mode the Duvaz switch has no effect and the skin is used as given. With
    /// character mode and Duvaz the look is the character's, in the skin's tier. With character
    /// mode alone the skin is ignored and the default look stays.
    /// </summary>
    [Theory]
    [InlineData(false, false, null, "weapon_view_default")]
    [InlineData(true, true, null, "character_view_duvaz")]
    [InlineData(false, true, "weapon_view_default_tier_5", "weapon_view_default_tier_5")]
    [InlineData(true, false, "weapon_view_default_tier_5", "weapon_view_default")]
    [InlineData(true, true, "weapon_view_default_tier_5", "character_view_duvaz_tier_5")]
    [InlineData(false, false, "", null)]
    public void The_weapons_look_follows_the_character_mode(bool isCharacter, bool isDuvaz, string? skinId, string? look)
    {
        var character = Game.Get<RemoteConfigsManager>().CannonAsCharacterConfig;
        character.IsEnabled = isCharacter;
        character.CharacterDuvaz = isDuvaz;

        Assert.Equal(look, (Game.Get<ItemsViewInfoContainer>().GetViewByItem(Cannon, skinId) as ItemViewId)?.ItemId);
    }

    [Fact]
    public void Every_item_on_offer_has_a_look_and_weapons_come_in_display_order()
    {
        var offered = Items.GetItemsConfigs();

        // An item without a look gives null here and fails the comparison, so the check covers
        // both a missing look and a wrong one.
        Assert.All(offered, entry =>
            Assert.Equal(entry.Config.GetUpgradeType(), Game.Get<ItemsViewInfoContainer>().GetViewByConfig(entry.Config)?.UpgradeType)
        );
        // Only the leading run of weapons is read, so a weapon listed after another type would be
        // missed and fail the test. The display order differs from the order of ids.
        Assert.Equal([0, 2, 3, 1], offered.TakeWhile(entry => entry.Type == ItemType.Weapon).Select(entry => entry.Id));
    }

    /// <summary>
    /// Evaluated lazily, so each assertion that goes through it asks the manager for its current
    /// state.
    /// </summary>
    IEnumerable<int> UnannouncedWeapons() =>
        Items.GetItemsUnlockOrder(ignoreUserLevel: true).Where(entry => entry.Type == ItemType.Weapon).Select(entry => entry.Id);
}
