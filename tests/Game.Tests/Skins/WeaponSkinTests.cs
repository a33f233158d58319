/*
 * Checks how weapon skins are unlocked, worn and saved, and how their bonuses reach the damage and
 * cooldown multipliers. Most tests start a game, equip a weapon through the armoury, unlock a skin
 * and read the multipliers; one fires every skin at a dummy, and the last builds the provider
 * alone from a saved record. Configs are changed before the game starts, since the start reads
 * them.
 */
using System.IO;
using Tumbrix.Autoplay;
using Tumbrix.Game.Tests.Items;
using Tumbrix.Gameplay.Balls.Modifiers;
using Tumbrix.Gameplay.Perks;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Skins;

namespace Tumbrix.Game.Tests.Skins;

public sealed class WeaponSkinTests : ArsenalTest
{
    const string Plain = "weapon_view_default";
    const string Champion = "weapon_view_default_tier_5";
    const string Circus = "weapon_view_circus";

    ItemSkinsHelper Skins => Game.Get<ItemSkinsHelper>();
    string Worn => Skins.GetEquippedSkinId(ItemType.Weapon);
    float Cooldown => Game.Get<GenericMultiplierManager>().GetMultiplier(GenericMultiplierType.ShootingCooldown);

    [Fact]
    public void The_last_tier_brings_its_skin_whose_permanent_bonus_outlasts_wearing_it_and_a_restart()
    {
        Game.Start();
        // Tier 4 is one short of the tier that brings the champion skin, so a single upgrade is
        // enough.
        var cannon = Armoury.Equip("cannon", tier: 4);
        Assert.False(Skins.IsSkinUnlocked(Champion));

        cannon.UpgradeItem();
        Game.Signal<UpgradedItem>().Dispatch(cannon);
        Driver.Wait(1);
        Assert.Equal(Champion, Worn);
        // Goes back to the plain skin before the restart. The 1.03 below can then come only from
        // owning the champion skin, not from wearing it.
        Skins.TryUnlockSkin(Plain, equip: true);
        Game.Restart();

        Assert.Equal(Plain, Worn);
        Assert.Equal(1.03f, Game.Get<ExtraDamageManager>().GetMultiplier(), tolerance: 0.0001f);
    }

    [Fact]
    public void A_remote_catalogue_brings_both_bonuses_under_their_short_keys()
    {
        string folder = Directory.CreateDirectory($"{Game.Folder}/{Game.Settings.RemoteConfigFolder}").FullName;
        // In this string doubled braces insert a value and single ones are plain JSON. The file
        // must be written before the game starts.
        File.WriteAllText(
            $"{folder}/{nameof(ItemSkinsConfig)}.json",
            $$"""
            { "Version": "4.7.0.0", "A": [
              { "A": "{{Plain}}", "C": 1 },
              { "A": "{{Circus}}", "C": 3, "E": { "A": {{(int)PerkBonusType.ExtraDamage}}, "B": 0.5 },
                "F": { "A": {{(int)GenericMultiplierType.ShootingCooldown}}, "B": 0.25 } } ] }
            """
        );
        Game.Start();

        Skins.TryUnlockSkin(Circus, equip: true);
        Driver.Wait(1);

        // The damage bonus is added to one, 1 + 0.5, while the cooldown bonus is taken off it, 1 -
        // 0.25, which makes the weapon fire faster.
        Assert.Equal(1.5f, Game.Get<ExtraDamageManager>().GetMultiplier(), tolerance: 0.0001f);
        Assert.Equal(0.75f, Cooldown);
    }

    [Fact]
    public void A_skins_own_bonus_holds_only_while_it_is_worn_by_the_equipped_weapon()
    {
        Game.Start();
        Skins.TryUnlockSkin(Circus, equip: true);
        Driver.Wait(1);
        Assert.Equal(0.9f, Cooldown);

        // The circus skin belongs to the cannon. It stays unlocked, but with the saw in use the
        // cooldown returns to 1.
        Armoury.Equip("saw");
        Driver.Wait(1);

        Assert.Equal(1, Cooldown);
    }

    [Fact]
    public void Every_skin_has_a_look_of_its_own_that_fires()
    {
        PlayWith("cannon");
        HashSet<string> looks = [];
        var ball = Dummy(y: 4);
        // Pressed once for the whole loop, so each weapon fires as soon as it is ready.
        Press();
        foreach (var skin in Configs.ItemSkinsConfig.WeaponSkins)
        {
            // Finds the armoury's name for the weapon that the skin belongs to, since a skin shows
            // only on its own weapon.
            Armoury.Equip(Armoury.Items.First(item => item.Value == (ItemType.Weapon, (int)skin.ItemId)).Key);
            Skins.TryUnlockSkin(skin.SkinId, equip: true);
            // Gives the change of weapon and skin time to finish, so that damage measured
            // afterwards comes from the new look.
            Driver.Wait(0.8f);
            long before = Lost(ball);
            Driver.Wait(0.7f);

            Assert.True(Lost(ball) > before, skin.SkinId);
            // Add returns false for a barrel sprite already seen, so two skins that share one fail
            // here.
            Assert.True(
                looks.Add(
                    Cannon
                        .Object.All<Image>()
                        .First(image => image.Sprite?.Name.EndsWith("-barrel", StringComparison.Ordinal) == true)
                        .Sprite!.Name
                ),
                skin.SkinId
            );
        }
    }

    [Fact]
    public void A_catalogue_without_rows_unlocks_nothing_and_breaks_nothing()
    {
        Game.With<ItemSkinsConfig>(config => config.WeaponSkins = []).With<UIConfig>(config => config.SkinTabEnabled = false);
        PlayWith("cannon");

        Skins.TryUnlockSkin(Circus, equip: true);

        Assert.False(Skins.IsAnyNewSkinsUnlocked());
        Assert.Equal("", Worn);
    }

    /// <summary>
    /// Nothing unlocked gives the default skin, and index 7 lies beyond two entries and falls back
    /// to it too. Index 2 points at "old", which the third argument of the provider bars from being
    /// worn, so "gold" takes its place.
    /// </summary>
    [Theory]
    [InlineData(new string[0], 0, "plain")]
    [InlineData(new[] { "plain", "gold" }, 1, "gold")]
    [InlineData(new[] { "plain", "gold" }, 7, "plain")]
    [InlineData(new[] { "plain", "gold", "old" }, 2, "gold")]
    public void What_is_saved_is_mended_until_a_wearable_skin_is_worn(string[] unlocked, int index, string worn)
    {
        ItemSkins saved = new() { UnlockedIds = [.. unlocked], EqippedIndex = index };

        ItemSkinsProvider skins = new("plain", ["plain", "gold", "old"], ["old"], saved, () => { }, _ => { }, _ => { });

        Assert.Equal(worn, skins.EquippedSkinId);
        // The saved record itself must be corrected, not just what the provider reports.
        Assert.Equal(worn, saved.EquippedId);
    }
}
