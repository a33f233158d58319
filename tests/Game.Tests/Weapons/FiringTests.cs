/*
 * Checks when weapons fire, how many bullets leave the barrel, what damage they carry and which
 * look they wear. Most tests start a level, choose a weapon and tier, hold the finger down for a
 * set time and then read Shots, the list of bullets noted as they spawned. Some compare the shots
 * with the damage figures shown to the player, and others compute these figures without firing.
 * The last group covers the plain bullets, which have a manager of their own and come from an
 * extra controller.
 */
using Tumbrix.Gameplay.Balls.Modifiers;
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Cannon.Satellites;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Gameplay.Weapons.Bullets;
using Tumbrix.Gameplay.Weapons.Configs;
using Tumbrix.Meta.Upgrades;

namespace Tumbrix.Game.Tests.Weapons;

public sealed class FiringTests : WeaponTest
{
    [Theory]
    [InlineData(Default, "default", new[] { 1, 3, 5, 8, 12 })]
    [InlineData(Shotgun, "shotgun", new[] { 15, 15, 15, 22, 22 })]
    [InlineData(Boomerang, "boomerang", new[] { 1, 1, 2, 2, 3 })]
    [InlineData(Saw, "saw", new[] { 1, 1, 2, 2, 2 })]
    [InlineData(Bfg, "bfg", new[] { 1, 1, 1, 1, 1 })]
    public void Every_tier_wears_its_own_look_fires_and_damages(int weaponId, string livery, int[] bulletsPerShot)
    {
        Play();
        var target = Target(0, 6);

        foreach (var (tier, expected) in bulletsPerShot.Index())
        {
            // The tier is handed over as a function and counts from 0 here, while the sprite names
            // count from 1.
            Weapons.SetWeapon(weaponId, enableWeapon: true, immediate: false, () => tier);
            Driver.Wait(0.3f);
            // The reset keeps bullets of the previous tier from hitting the target after its value
            // is read, so the damage belongs to the new tier alone.
            Bullets.ResetState();
            Shots.Clear();
            long before = target.Value;

            Fire(0.04f);
            Driver.Wait(0.6f);

            // Exactly one barrel may be visible, which also proves that the look of the previous
            // tier is gone.
            Assert.Equal(
                $"cannon/{livery}-{tier + 1}-barrel",
                Assert.Single(Sprites, name => name?.EndsWith("-barrel", StringComparison.Ordinal) == true)
            );
            Assert.Equal(expected, Shots.Count);
            Assert.All(Shots, shot => Assert.True(shot.Damage >= 1));
            Assert.True(target.Value < before, $"Tier {tier + 1} did no damage.");
        }
    }

    [Theory]
    [InlineData(Default, 1, 0)]
    [InlineData(Default, 5, 40)]
    [InlineData(Shotgun, 3, 25)]
    [InlineData(Saw, 4, 25)]
    public void The_damage_fired_is_near_to_what_the_figures_promise(int weaponId, int tier, int upgrades)
    {
        Play(weaponId, tier);
        // The preview must be read before the upgrades are really set, because its argument is
        // added to the level already reached. Afterwards the same figure has to come out with 0
        // added.
        float preview = Weapons.GetDamagePerSecond(upgrades);
        Game.Get<UpgradeManager>().SetUpgrade(Weapons.ActiveWeapon!.Config!.GetUpgradeType(), upgrades, silent: true);
        Weapons.Refresh();

        Fire(10);

        Assert.Equal(preview, Weapons.GetDamagePerSecond(0));
        // The average over ten seconds may be off by a tenth, which leaves room for shots cut off
        // at either end.
        Assert.InRange(Shots.Sum(shot => shot.Damage) / 10f / preview, 0.9f, 1.1f);
    }

    [Fact]
    public void No_tier_is_weaker_than_the_one_before()
    {
        Game.Start();

        foreach (var weapon in Game.Get<RemoteConfigsManager>().WeaponsConfig.WeaponConfigs.Where(weapon => weapon.IsAvailable))
        foreach (int upgrades in (int[])[0, 16, 17, 100, 549])
        {
            float[] byTier = [.. Enumerable.Range(1, 5).Select(tier => Weapons.GetDamagePerSecond(weapon, tier, upgrades))];
            // Sorting must change nothing, so equal tiers pass and a drop fails.
            Assert.Equal(byTier.Order(), byTier);
        }
    }

    [Fact]
    public void Tapping_is_no_faster_than_holding()
    {
        Play();

        for (int tap = 0; tap < 15; tap++)
            Fire(0.05f);

        // The 15 taps last 0.75 seconds together. If each tap restarted the firing rhythm, there
        // would be 15 shots instead of 3.
        Assert.Equal(3, Shots.Count);
    }

    [Fact]
    public void A_magazine_empties_and_is_reloaded()
    {
        Play(Saw);

        Fire(1.4f);

        float[] gaps = [.. Shots.Zip(Shots.Skip(1), (first, next) => MathF.Round(next.Time - first.Time, 1))];
        // The magazine holds two shots, 0.1 apart, and a reload makes the gap 0.5. Six shots take
        // 3 * 0.1 + 2 * 0.5 = 1.3 seconds, which fits into the 1.4 of firing.
        Assert.Equal([0.1f, 0.5f, 0.1f, 0.5f, 0.1f], gaps);
    }

    [Fact]
    public void A_barrel_without_reloads_falls_silent_and_the_next_takes_over()
    {
        Play();
        Weapons.SetWeapon(Bfg, enableWeapon: true, immediate: true, () => 1);

        Fire(3.2f);

        // Bullets that spawn at the same time form one volley. The first barrel gives four single
        // shots and then stops, and the next one fires three at a time.
        Assert.Equal([1, 1, 1, 1, 3, 3, 3], Shots.GroupBy(shot => shot.Time).Select(volley => volley.Count()));
    }

    [Fact]
    public void A_weapon_picked_up_in_mid_level_fires_on_under_the_same_finger_and_is_gone_after_the_level()
    {
        Play();
        Press();
        Driver.Wait(0.5f);

        Weapons.Refresh(Own(Shotgun));
        // The shots of the first weapon are forgotten here, so that those that follow must all be
        // the shotgun's.
        Shots.Clear();
        Driver.Wait(0.7f);

        // Two volleys of 15 make the 30 bullets.
        Assert.Equal(Enumerable.Repeat(8, 30), Shots.Select(shot => shot.BulletId));
        Game.Get<LevelManager>().CompleteLevel();
        Assert.Equal("weapon_view_default", Look.Id);
        Shots.Clear();
        // The finger is still down, so silence here comes from the end of the level and not from a
        // release.
        Driver.Wait(1);
        Assert.Empty(Shots);
    }

    [Fact]
    public void Double_damage_changes_the_bullets_look()
    {
        Play(Saw);
        Game.Get<ExtraDamageManager>().AddExtraDamageMultiplier("Booster", 0.5f);

        Fire(0.04f);

        Assert.Equal("bullet_view_saw_hot", Assert.Single(Shots).Look);
    }

    [Theory]
    [InlineData(WeaponType.None, 100, 1)]
    [InlineData(WeaponType.Saw, 18, 2)]
    public void A_satellite_fires_its_own_weapon_at_its_share_of_the_damage(WeaponType type, int bulletId, long damage)
    {
        Play();
        Own(Saw);
        Game.Get<SatelliteCannonsManager>().IncreaseSatelliteCannonCount(new() { WeaponType = type, DamageRatio = 0.5f }, 1);
        Driver.Wait(0.2f);

        Fire(0.5f);

        // The main cannon fires in the same time, so the satellite's shot is picked out by its
        // bullet id.
        Assert.Equal(damage, Shots.First(shot => shot.BulletId == bulletId).Damage);
    }

    [Fact]
    public void Rows_of_plain_bullets_follow_the_time_of_the_touch()
    {
        Play();
        var weapon = Weapons.CreateExtraController();
        weapon.SetCannon(Main, new(CannonType.Main, 1, 1, -1), null, Look.FireAnchor, null);
        Main.Start(weapon.Fire());

        // Touch time multiplied by fire speed comes to 4.1, which gives a row of four bullets, 0.2
        // apart and centred on the cannon.
        weapon.SetTouchedTime(4.1f / Game.Get<PlayerStatsManager>().GetPlayerFireSpeed());
        Driver.Wait(0.7f);

        var row = Game.Get<DefaultBulletManager>()
            .Bullets.Select(bullet => MathF.Round(bullet.Transform.Position.X - Main.Transform.Position.X, 2));
        Assert.Equal([-0.3f, -0.1f, 0.1f, 0.3f], row.Order());
        var target = Target(0, 11.5f);
        Driver.Wait(0.3f);
        // Each of the four bullets deals 1 point.
        Assert.Equal(Tough - 4, target.Value);
        Assert.Empty(Game.Get<DefaultBulletManager>().Bullets);
    }

    [Fact]
    public void Plain_bullets_carry_the_fractions_of_their_damage_between_them()
    {
        Play();
        Weapons.CreateExtraController();
        var manager = Game.Get<DefaultBulletManager>();
        // A bullet deals 1 point plus a tenth of the attack. Each of these bullets gets a quarter of that.
        double worth = 0.25 * (1 + 0.1 * Game.Get<PlayerStatsManager>().GetPlayerAttack());

        // The values are whole numbers, so fractions must be carried from call to call. With an
        // attack of 0 a bullet is worth 0.25, and 100 calls must give about 25, where cutting off
        // each value would give 0.
        int dealt = Enumerable.Range(0, 100).Sum(_ => manager.GetBulletValue(0.25f));

        Assert.Equal(100 * worth, dealt, tolerance: 1);
    }

    [Fact]
    public void A_destroyed_plain_bullet_is_announced_once_and_goes_a_moment_later_even_in_a_pause()
    {
        Play();
        Weapons.CreateExtraController();
        var manager = Game.Get<DefaultBulletManager>();
        manager.CreateBulletRow(new(0, 1, 0), amount: 1, angle: 0, valueFactor: 1);
        var bullet = manager.Bullets.Single();
        List<string> heard = [];
        Game.Signal<BulletDestroyedSignal>().AddListener(_ => heard.Add("signal"));
        bullet.OnDestroyed += reason => heard.Add($"{reason}");
        // With the time stopped, the removal below must not depend on scaled time.
        Time.Scale = 0;

        manager.DestroyBullet(bullet.InstanceId, BulletDestroyReason.Hit);
        // The second call meets a bullet that is dead but still listed, and must not announce it
        // again.
        manager.DestroyBullet(bullet.InstanceId, BulletDestroyReason.Hit);

        Assert.False(Assert.Single(manager.Bullets).IsAlive);
        Driver.Wait(0.1f);
        Assert.Empty(manager.Bullets);
        Assert.Equal(["signal", "Hit"], heard);
    }

    [Fact]
    public void A_tier_beyond_the_last_is_logged_and_fires_as_the_last()
    {
        Play();
        Weapons.SetWeapon(Boomerang, enableWeapon: true, immediate: true, () => 7);

        Fire(0.04f);

        // Three bullets are what the boomerang fires at its fifth and last tier.
        Assert.Equal([17, 17, 17], Shots.Select(shot => shot.BulletId));
        Assert.Contains("Weapon tier exceeded config tier. WeaponID: 2. Tier: 7", Game.TakeErrors()[0]);
    }

    [Fact]
    public void A_formula_that_throws_leaves_no_preview_behind()
    {
        Game.Start();
        // No bullet has the id -1, so the calculation throws while the offset of 5 is in use.
        WeaponConfig broken = new() { Tiers = [new() { Spawners = [new() { BulletTypeId = -1 }] }] };

        Assert.Throws<KeyNotFoundException>(() => Weapons.GetDamage(broken, 1, upgradeLevelOffset: 5));

        // A leftover offset would raise the upgrade level in later calculations.
        Assert.Equal(0, Game.Get<FormulaCalculator>().UpgradeLevelOffset);
    }
}
