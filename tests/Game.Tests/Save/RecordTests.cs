/*
 * Checks the text form of the saved records: what is written, what is read back, and what happens
 * to entries that are old, unknown or out of range. Most tests send a record through SaveJson and
 * compare the result, without starting a game. Two go through every class that implements
 * ISavedRecord, so a new record is covered as soon as it exists.
 */
using Newtonsoft.Json.Linq;
using Tumbrix.Gameplay.Abilities;
using Tumbrix.Gameplay.Perks;
using Tumbrix.Gameplay.Ultimates;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.MapEvent.Simulation;

namespace Tumbrix.Game.Tests.Save;

public sealed class RecordTests
{
    static T Reloaded<T>(T record)
        where T : notnull => SaveJson.Read<T>(SaveJson.Write(record));

    [Fact]
    public void Every_fresh_record_is_read_back_as_it_was_written()
    {
        // Each record needs a constructor without parameters. Texts are compared, not objects, so
        // the records need no equality of their own.
        Assert.All(GameClasses.Of<ISavedRecord>(), type =>
        {
            var text = SaveJson.Write(Activator.CreateInstance(type)!);
            Assert.Equal(text, SaveJson.Write(SaveJson.ReadChecked(text, type)));
        });
    }

    /// <summary>Records are also created on other threads, which must not touch the preferences.</summary>
    [Fact]
    public void Making_a_record_leaves_the_preferences_alone()
    {
        App.Reset();
        App.Machine = new HeadlessMachine { Id = "first" };

        Assert.All(GameClasses.Of<ISavedRecord>(), type =>
        {
            Activator.CreateInstance(type);
            // Checked after each class, so a failure points to the record whose constructor wrote
            // something.
            Assert.Empty(Preferences.Keys);
        });
        // App is shared, so the machine set above must not stay for later tests.
        App.Reset();
    }

    [Fact]
    public void Settings_are_stored_under_their_numbers()
    {
        (int, bool)[] known = [(30, true), (40, true), (41, false), (50, false), (60, false)];

        var stored = JObject.Parse(SaveJson.Write(new SettingsData()));

        // Keys and values are two lists that belong together by position. Only the known pairs
        // have to be present, so further settings may be added, but a changed number or default
        // fails.
        Assert.Empty(known.Except(stored["keys"]!.Values<int>().Zip(stored["values"]!.Values<bool>())));
    }

    [Fact]
    public void A_setting_that_an_old_save_lacks_has_its_default()
    {
        var switches = SaveJson.Read<SettingsData>("{'keys':[30],'values':[false]}")!;
        var volumes = SaveJson.Read<SettingsFloatData>("{'keys':[10],'values':[0.5]}")!;

        // Each text holds one setting. The other one is missing and must get its default, true for
        // notifications and 1 for the music, not false or 0.
        Assert.Equal((false, true), (switches.Get(SettingsType.Vibration), switches.Get(SettingsType.Notifications)));
        Assert.Equal((0.5f, 1), (volumes.Get(SettingsType.Sound), volumes.Get(SettingsType.Music)));
    }

    [Fact]
    public void Items_keep_their_class_and_stay_the_equipped_objects()
    {
        ItemsData record = new();
        IItem[] owned = [new CustomWeaponItem(0), new UltimateItem(1001), new CustomWeaponItem(2), new LaserBeamItem()];
        Array.ForEach(owned, record.AddItem);
        // Three items are equipped, but the weapon with ID 2 takes the slot of the weapon with ID
        // 0, so two remain.
        Array.ForEach(owned[..3], record.EquipItem);
        owned[2].UpgradeItem();

        var loaded = Reloaded(record);

        Assert.Equal(owned.Select(item => item.GetType()), loaded.Items.Select(item => item.GetType()));
        // The equipped items must be the very objects in the list, not copies, or an upgrade of
        // one would not show in the other.
        Assert.Equal([loaded.Items[1], loaded.Items[2]], loaded.EquippedItems);
        var weapon = (WeaponItem)loaded.Items[2];
        Assert.Equal((2, 2), (weapon.WeaponData.WeaponID, weapon.GetLevel()));
    }

    /// <summary>Players' saves contain the names of these classes, so none of the classes may be renamed.</summary>
    [Fact]
    public void Every_class_of_item_is_read_under_the_name_that_it_was_stored_with()
    {
        var stored = SaveJson.Read<ItemsData>(Content.ReadText("../tests/Game.Tests/Save/EveryItem.json")!);

        // The ID 0 occurs twice because two classes of item share it, which is why the classes are
        // counted separately below.
        Assert.Equal([0, 1, 2, 3, 4, 1001, 2000, 2001, 2002, 2100, 2101, 0], stored.Items.Select(item => item.Data.GetId()));
        Assert.Equal(12, stored.Items.DistinctBy(item => item.GetType()).Count());
    }

    [Theory]
    [InlineData("null")]
    [InlineData("{'$type':'ItemOfANewerVersion'}")]
    [InlineData("{'$type':'CustomWeaponItem','data':{'$type':'DataOfANewerVersion'}}")]
    public void An_entry_that_is_no_item_costs_only_itself_and_moves_no_other_into_the_slot(string entry)
    {
        static string Weapon(int id) => $"{{'$type':'CustomWeaponItem','data':{{'$type':'WeaponData','WeaponID':{id}}}}}";

        // The place 2 counts the entries as stored, including the bad one at place 1, and so means
        // the weapon with ID 2. Counted after the bad entry is dropped, it would equip the weapon
        // with ID 3.
        var loaded = SaveJson.Read<ItemsData>($"{{'items':[{Weapon(0)},{entry},{Weapon(2)},{Weapon(3)}],'equippedPlaces':[2]}}");

        Assert.Equal([0, 2, 3], loaded.Items.Select(item => item.Data.GetId()));
        Assert.Equal(2, Assert.Single(loaded.EquippedItems).Data.GetId());
    }

    [Fact]
    public void An_entry_with_an_unknown_id_costs_only_itself()
    {
        // The entry with the unknown type comes first, so the test also shows that reading goes on
        // after it.
        var text = $"{{'Perks':[{{'Type':9999}},{{'Type':{(int)PerkType.ExtraDamage}}}]}}";

        Assert.Equal(PerkType.ExtraDamage, Assert.Single(((PerksData)SaveJson.ReadChecked(text, typeof(PerksData))).Perks).Type);
    }

    [Fact]
    public void Retired_items_are_dropped_and_tiers_brought_into_range()
    {
        ItemsData record = new();
        IItem[] owned =
        [
            new CustomWeaponItem(1) { Data = { Level = 0 } },
            new DefaultWeaponItem(0),
            new UltimateItem(1000) { Data = { Level = 7 } },
        ];
        Array.ForEach(owned, record.AddItem);
        record.EquipItem(owned[1]);

        // Tier 0 rises to 1 and tier 7 falls to 5, while the default weapon leaves both the list
        // and its slot.
        record.RemoveDeprecatedItems();
        // The ultimate is already at the top, so this upgrade must leave it at 5.
        owned[2].UpgradeItem();

        Assert.Equal([1, 5], record.Items.Select(item => item.Data.Level));
        Assert.Empty(record.EquippedItems);
    }

    /// <summary>
    /// The second time has a fraction, which the stored text must keep for the key to stay the
    /// same. Even with a claim time of 0 the key must differ from that of a perk without one.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1700000000.25)]
    public void A_perk_keeps_its_key_over_a_restart(double claimTime)
    {
        PerkData perk = new() { Type = PerkType.ExtraDamage, ClaimTime = claimTime };
        var key = perk.GetKey();

        Assert.Equal(key, Reloaded(perk).GetKey());
        Assert.NotEqual(key, new PerkData { Type = PerkType.ExtraDamage }.GetKey());
    }

    [Fact]
    public void Nested_values_survive()
    {
        AppData app = new() { VersionsPlayed = [new(11, "1.2", "7")] };
        CastleNodeData castle = new() { Location = new(3, -4) };

        Assert.Equal(app.VersionsPlayed, Reloaded(app).VersionsPlayed);
        Assert.Equal(castle.Location, Reloaded(castle).Location);
    }

    /// <summary>
    /// The whole text is compared, so the old name must not be written back beside the new one. The
    /// 5 returns as 5.0 because the field is a floating-point number.
    /// </summary>
    [Fact]
    public void The_golden_chests_time_is_read_under_its_old_name() =>
        Assert.Equal(
            """{"GoldChestLastLiteRespawnTimestamp":5.0}""",
            SaveJson.Write(SaveJson.Read<SpecialMissionsData>("""{"GoldChestLastRespawnTimestamp":5}"""))
        );
}
