/*
 * Tests the ultimates: how the meter fills, what the plasma gun and the laser do, and that the
 * normal weapon returns afterwards. PlayWith starts a level with the item, Dummy places a ball as
 * a target, and Lost tells how much damage that ball has taken. Most tests skip the filling with
 * SetFull, then interrupt the effect by a pause, a clock change, new equipment or the level's end.
 * AssertTheCannonFires closes several of them as proof that the ultimate gave the cannon back.
 */
using Tumbrix.Autoplay;
using Tumbrix.Game.Tests.Items;
using Tumbrix.Gameplay.Abilities.Lasers;
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Drops.Kinds;
using Tumbrix.Gameplay.Ultimates;
using Tumbrix.Gameplay.Weapons;

namespace Tumbrix.Game.Tests.Ultimates;

public sealed class UltimateTests : ArsenalTest
{
    /// <summary>
    /// The controller exists only with an ultimate equipped, so PlayWith has to run first.
    /// </summary>
    UltimateCharge Charge => Game.Get<UltimateManager>().Controller!.Charge;
    int MountedWeapon => Game.Get<WeaponsManager>().WeaponController!.WeaponConfig!.Id;
    static bool IsBurning => Scene.All<LaserBeamController>().Any(laser => laser.IsActive);

    [Fact]
    public void Hits_knock_out_charges_and_the_fifth_that_is_caught_brings_the_plasma_gun_for_four_seconds()
    {
        PlayWith("plasma");
        var ball = Dummy();
        Press();
        for (int caught = 1; caught <= 5; caught++)
        {
            Driver.Until(() => Scene.All<BounceDrop>().Any(drop => !drop.IsPickedUp), seconds: 5.5f);
            // Each caught charge is worth 20, so the rounds begin at 0, 20, 40, 60 and 80, and the
            // fifth fills the meter to 100.
            Assert.Equal(20 * (caught - 1), Charge.CurrentAmount);
            // Carries the drop to the cannon, so the test does not depend on where it bounces.
            Scene.All<BounceDrop>().First(drop => !drop.IsPickedUp).Transform.Position =
                Cannon.Transform.Position + new Vector3(0, 0.5f, 0);
            Driver.Wait(0.6f);
        }
        Assert.Equal((int)UltimateType.Bfg, MountedWeapon);

        // From here on the ball must lose health without the fire being pressed.
        Lift();
        long before = Lost(ball);
        // Half a second more than the gun's four, so the default weapon must be back.
        Driver.Wait(4.5f);

        Assert.True(Lost(ball) > before + 4 * Strength);
        Assert.Equal((int)WeaponType.Default, MountedWeapon);
        Assert.True(Charge.IsEmpty);
        Assert.Equal(1, Game.Get<StatManager>().GetStat(StatType.UltimatesUsed));
    }

    /// <summary>
    /// Lost returns whole numbers and a tick is worth only 0.325, so damage rounded down at each
    /// tick would add up to nothing. Over 90 ticks a ball should lose 29.25, both together 58.5.
    /// </summary>
    [Fact]
    public void The_fractions_of_the_lasers_ticks_add_up_on_every_ball_in_the_beam()
    {
        PlayWith("laser", power: 0);
        BallController[] balls = [Dummy(y: 5), Dummy(y: 9)];
        var aside = Dummy(x: 3);

        Charge.SetFull();
        Driver.Wait(3.5f);

        // The laser burns for three seconds. In every other frame, it deals 0.325 points of damage to each ball.
        Assert.Equal(2 * 0.325 * 90, balls.Sum(Lost), tolerance: 3);
        // The sum alone would also fit if one ball had taken all the damage.
        Assert.All(balls, ball => Assert.True(Lost(ball) > 0));
        Assert.Equal(0, Lost(aside));
    }

    [Fact]
    public void The_laser_burns_on_when_the_clock_is_set_back()
    {
        PlayWith("laser", tier: 2);
        var ball = Dummy();
        Charge.SetFull();
        Driver.Wait(1);
        long first = Lost(ball);

        Clock.Utc -= TimeSpan.FromHours(1);
        // Makes the game take over the earlier time. A laser that measured its life by this clock
        // would stop or misjudge its ticks here.
        Game.Get<GameTime>().SyncTime();
        Driver.Wait(1);

        // Two equal seconds of burning should do twice the damage of the first.
        Assert.Equal(2 * first, Lost(ball), tolerance: first * 0.2);
    }

    [Theory, InlineData(GameState.Paused), InlineData(GameState.SecondChance)]
    public void A_break_silences_the_laser_and_afterwards_it_burns_for_the_time_it_had_left(GameState state)
    {
        PlayWith("laser");
        Charge.SetFull();
        Driver.Wait(1);
        Assert.Contains("Laser", Loops);

        Enter(state);
        // Longer than the two seconds the laser has left, so a timer that ran on during the break
        // would be found out.
        Driver.Wait(3);
        Assert.DoesNotContain("Laser", Loops);
        Enter(GameState.Playing);
        double resumed = Time.Now;
        // Lets the laser light up again. Otherwise the wait below could end at once, before it
        // burns.
        Driver.Step(2);
        Driver.Until(() => !IsBurning, seconds: 5);

        // One of the three seconds was spent before the break, which leaves two.
        Assert.Equal(2, Time.Now - resumed, tolerance: 0.1);
        AssertTheCannonFires();
    }

    [Theory, InlineData(GameState.LevelComplete), InlineData(GameState.GameOver)]
    public void Time_runs_at_full_speed_after_a_level_that_ended_while_the_laser_burned(GameState end)
    {
        Game.With<GameCoreConfig>(core => core.UseSlowMo = true);
        PlayWith("laser");
        Charge.SetFull();
        Driver.Wait(1);
        // Makes sure that the level ends during the slow motion's cause and not after it.
        Assert.True(IsBurning);

        Enter(end);
        Driver.Wait(1);

        Assert.Equal(1, Time.Scale);
    }

    [Theory]
    [InlineData("laser", "saw")]
    [InlineData("laser", "plasma")]
    [InlineData("plasma", "laser")]
    [InlineData("plasma", "turret")]
    public void A_change_of_equipment_under_fire_leaves_a_cannon_that_fires_and_a_meter_that_fills(string ultimate, string other)
    {
        PlayWith(ultimate);
        Charge.SetFull();
        Driver.Wait(1);

        Armoury.Equip(other);
        // Longer than either ultimate lasts, so the old effect must be over whichever was running.
        Driver.Wait(4.5f);

        Assert.False(IsBurning);
        Assert.True(Charge is { IsActive: true, IsRefilling: true });
        AssertTheCannonFires();
    }

    [Fact]
    public void Accurate_volleys_fill_a_meter_that_drains_and_raises_the_damage_until_the_level_ends()
    {
        Game.With<UltimatesConfig>(config =>
        {
            var tier = config.Find((int)UltimateType.Laser)!.Tiers[0];
            // Replaces the usual way of charging and the usual effect: accuracy fills the meter
            // instead of drops, and a damage factor takes the place of the gun. Only the tier at
            // index 0 is changed, so PlayWith has to use that one.
            tier.Charge.HitDrop.Enabled = tier.Effect.GunSwitch.Enabled = false;
            tier.Charge.HitAccuracy.Enabled = tier.Effect.DamageMultiplier.Enabled = true;
            tier.Effect.DamageMultiplier.ChargeDegradationSpeed = 2;
        });
        PlayWith("laser");
        var factors = Game.Get<WeaponsManager>().DamageMultiplyCombiner;
        Dummy();
        Press();
        Driver.Wait(3);
        Lift();
        Driver.Wait(1);
        // Read a second after the fire stopped, so that late hits no longer add to it while the
        // drain is measured.
        float gathered = Charge.CurrentAmount;

        Driver.Wait(0.5f);
        // At a speed of 2 per second, half a second drains 1 point.
        Assert.Equal(gathered - 1, Charge.CurrentAmount, tolerance: 0.05f);
        // Each point in the meter adds 3 percent, so 20 points would give a factor of 1.6.
        Assert.Equal(1 + 0.03f * Charge.CurrentAmount, factors.GetMultiplier(), tolerance: 0.001f);
        Enter(GameState.LevelComplete);

        Assert.Equal(1, factors.GetMultiplier());
    }

    [Fact]
    public void What_is_reckoned_in_the_weapons_damage_does_not_grow_with_the_ultimates_gun()
    {
        PlayWith("plasma");
        double before = "{dps}".Compute();

        Charge.SetFull();
        Driver.Wait(1);

        Assert.Equal((int)UltimateType.Bfg, MountedWeapon);
        // The plasma gun is mounted by now, yet the formula must still yield the value of the
        // normal weapon.
        Assert.Equal(before, "{dps}".Compute());
    }

    [Fact]
    public void A_gun_without_duration_is_given_back_at_once()
    {
        // A duration of 0 must end the gun at once and not mean a gun without end.
        Game.With<UltimatesConfig>(config => config.Find((int)UltimateType.Laser)!.Tiers[0].Effect.GunSwitch.Duration = 0);
        PlayWith("laser");

        Charge.SetFull();
        Driver.Wait(0.5f);

        Assert.True(Charge.IsEmpty);
        AssertTheCannonFires();
    }

    /// <summary>
    /// Uses a fresh ball, so damage done earlier in the test cannot count as proof. It leaves the
    /// fire pressed, which is why it comes last.
    /// </summary>
    void AssertTheCannonFires()
    {
        var ball = Dummy();
        Press();
        Driver.Wait(1.5f);
        Assert.True(Lost(ball) > 0);
    }
}
