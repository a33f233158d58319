/*
 * Puts saws, mines, merging fields, stunners and charges into a running level and checks what they
 * do to balls and when they go. A typical test equips the cannon, replaces config values with
 * simple numbers, and places the object and some balls around Aloft. It then lets the driver pass
 * time and reads the hit points lost, the balls left or the live spawn objects. Config values are
 * set before the object is put, and CastHarmlessField does both for the merger tests.
 */
using Tumbrix.Autoplay;
using Tumbrix.Game.Tests.Items;
using Tumbrix.Gameplay.Balls.Modifiers;
using Tumbrix.Gameplay.Boosters;
using Tumbrix.Gameplay.Drones.Miner;
using Tumbrix.Gameplay.Missiles;
using Tumbrix.Gameplay.SpawnObjects;
using Tumbrix.Gameplay.SpawnObjects.Explosives;
using Tumbrix.Gameplay.SpawnObjects.Mergers;
using Tumbrix.Gameplay.SpawnObjects.Mines;
using Tumbrix.Gameplay.SpawnObjects.Saws;
using Tumbrix.Gameplay.SpawnObjects.Stunners;

namespace Tumbrix.Game.Tests.SpawnObjects;

public sealed class SpawnKindsTests : ArsenalTest
{
    static readonly Vector2 Aloft = new(0, 7);

    [Theory, InlineData(1, 0), InlineData(2, 1), InlineData(4, 2), InlineData(5, 3)]
    public void The_saw_brings_the_blades_of_its_tier_and_takes_them_along_when_it_goes(int tier, int blades)
    {
        PlayWith("saw", tier);
        Assert.Equal(blades, Scene.All<RotarySawProjectile>().Count());

        // The same saw is equipped again before the cannon replaces it, so blades left behind by
        // either change would still be in the list.
        Armoury.Equip("saw", tier);
        Armoury.Equip("cannon");
        Driver.Step(2);

        Assert.Empty(Spawns.LiveObjects);
    }

    [Fact]
    public void The_fractions_of_a_blades_passes_add_up_on_the_ball()
    {
        PlayWith("cannon");
        // With both radii at zero the blade stays on the spot where the ball is, so it keeps
        // touching it.
        Configs.RotarySawConfigs.Configs = [Blade(new SawConfig { RadiusX = 0, RadiusY = 0 })];
        var ball = Dummy(Aloft.X, Aloft.Y);
        List<long> hits = [];
        Game.Signal<OnBallCommonDamageSignal>().AddListener((_, _, damage) => hits.Add(damage));

        Put<RotarySawController>(SpawnObjectType.RotarySaw, Aloft);
        // Each half second is worth 1.5 points. The first hit deals 1 and carries 0.5 over, the
        // second deals 2 and carries nothing, and three seconds make 9.
        Driver.Wait(3);

        // Three points a second, dealt every half second.
        Assert.Equal([1, 2, 1, 2, 1, 2], hits);
        Assert.Equal(9, Lost(ball));
    }

    [Fact]
    public void A_saw_is_used_up_with_its_last_breakable_blade()
    {
        PlayWith("cannon");
        // Two blades stand still on opposite sides, and each breaks on a ball. The saw has to
        // outlive the first break, because OnDamage may end it only when no blade is left.
        Configs.RotarySawConfigs.Configs = [Blade(Brittle(angle: 0), Brittle(angle: 180))];
        Put<RotarySawController>(SpawnObjectType.RotarySaw, Aloft, SpawnDeactivationType.OnDamage);

        Dummy(2, Aloft.Y);
        Driver.Wait(0.1f);
        Assert.Single(Scene.All<RotarySawProjectile>());
        Dummy(-2, Aloft.Y);
        Driver.Wait(0.1f);

        Assert.Empty(Spawns.LiveObjects);

        static SawConfig Brittle(float angle) =>
            new()
            {
                CanDestroy = true,
                Speed = 0,
                InitialAngle = angle,
            };
    }

    [Fact]
    public void A_mine_falls_goes_off_when_its_time_is_up_and_hits_harder_under_double_damage()
    {
        Game.With<MinerDroneConfig>(config => config.MineLifetime = 2);
        PlayWith("cannon");
        var ball = Dummy(2, 1);
        Put<MineController>(SpawnObjectType.Mine, Aloft, SpawnDeactivationType.OnDamageAndTimeOut, duration: 0.2f);
        Game.Get<BoostersManager>().StartBooster(BoostersType.DoubleDamage);

        // Long enough for the two seconds of the mine's life and the 0.2 seconds of its duration.
        Driver.Wait(2.5f);

        // Without a drone, the mine is of the first tier and has no power. Its damage is 3 x 1.605, rounded down to 4.
        float boost = Configs.BoostersConfig.BulletDamageMultiplier;
        // The fraction is dropped after each factor, so the order matters. With a boost of 1.7 and
        // a multiplier of 1.5, 6.8 becomes 6 and then 9, whereas dropping it once at the end would
        // give 10.
        Assert.Equal((long)((long)(4 * boost) * Game.Get<ExtraDamageManager>().GetMultiplier()), Lost(ball));
    }

    [Fact]
    public void A_merger_leaves_the_biggest_ball_with_the_hit_points_of_all()
    {
        var field = CastHarmlessField();
        Spawn(level: 2, value: 10, x: -1, y: Aloft.Y);
        Spawn(level: 1, value: 40, x: 1, y: Aloft.Y);
        // Level decides before hit points: the ball of 40 is of level 1 and loses to both balls of
        // level 2, of which this one has more points.
        var survivor = Spawn(level: 2, value: 30, y: Aloft.Y + 1);

        Driver.Until(() => field.State == MergeState.Finished, seconds: 3);
        Driver.Step(3);

        Assert.Same(survivor, Assert.Single(Balls));
        Assert.Equal(80, survivor.Model.Value);
        // Gives 60, not the 80 of the plain sum. Balls of the survivor's level count in full, and
        // the one a level below counts half.
        Assert.Equal(30 + 40 / 2 + 10, survivor.Model.OriginalValue);
        Assert.Equal(2, survivor.Model.Level);
        Assert.Empty(Spawns.LiveObjects);
    }

    [Fact]
    public void A_caught_ball_takes_more_damage_and_bursts_without_children_while_the_others_merge()
    {
        var field = CastHarmlessField();
        var shot = Spawn(level: 2, value: 200, x: -1, y: Aloft.Y);
        var survivor = Spawn(level: 1, value: 40, x: 1, y: Aloft.Y);
        Spawn(value: 5, y: Aloft.Y);
        Driver.Until(() => field.State == MergeState.Started, seconds: 2);

        Damage(shot, 100);
        // A ball held by the field loses a quarter more: 100 x 1.25 = 125.
        Assert.Equal(125, Lost(shot));
        Kill(shot);
        Driver.Wait(1);
        Damage(survivor, 20);

        // The killed ball adds nothing, so the merged ball has 40 + 5. The last hit costs it just
        // 20, as the field no longer raises the damage, and a single ball means that the killed
        // one left no children.
        Assert.Equal(45 - 20, Assert.Single(Balls).Model.Value);
    }

    [Fact]
    public void The_field_lights_only_the_balls_that_it_holds_and_only_until_it_ends()
    {
        CastHarmlessField();
        var held = Spawn(value: Tough, x: -1, y: Aloft.Y);
        var snakePart = Dummy(1, Aloft.Y);
        Driver.Wait(0.2f);
        Assert.Single(held.View.AttachedFx.FxObjects);

        // One held ball has nothing to merge with, yet the field ends within this time and must
        // take its light off the ball.
        Driver.Wait(3);

        Assert.Empty(Spawns.LiveObjects);
        Assert.Empty(held.View.AttachedFx.FxObjects);
        Assert.Empty(snakePart.View.AttachedFx.FxObjects);
    }

    [Fact]
    public void A_merged_ball_that_a_flame_keeps_a_moment_longer_does_not_split()
    {
        var field = CastHarmlessField();
        Spawn(level: 2, value: Tough, x: -1, y: Aloft.Y);
        var burning = Spawn(level: 1, value: Tough, x: 1, y: Aloft.Y);
        Driver.Until(() => field.State == MergeState.Started, seconds: 2);
        // Set on the ball of the lower level, which is the one to be absorbed, and only after the
        // merge has begun. Children of that ball would show up next to the survivor.
        Game.Get<FlameMissileManager>().SpawnFlameProjectile(Configs.SpawnObjectsConfig.Find(SpawnObjectType.Flame)!.Id, burning);

        Driver.Wait(5);

        Assert.Single(Balls);
    }

    [Fact]
    public void A_burst_that_is_removed_early_does_not_hit()
    {
        PlayWith("cannon");
        var ball = Dummy();

        // Removed in the frame in which it was put, so a hit that was still pending would land
        // during the wait.
        Spawns.DespawnObject(Put<StunnerController>(SpawnObjectType.Stunner, Aloft));
        Driver.Wait(1);

        Assert.Equal(0, Lost(ball));
    }

    [Theory, InlineData(false, 0), InlineData(true, 7)]
    public void A_charge_breaks_at_the_first_ball_and_hurts_it_if_its_row_says_so(bool hurts, long damage)
    {
        PlayWith("cannon");
        // The constant formula fixes the damage at 7. The flag decides only whether the touch
        // hurts; the charge is used up either way.
        Configs.ExplosiveConfigs.Configs = [new() { DamageFormula = "7", CanDamageByHit = hurts }];
        Put<ExplosiveController>(SpawnObjectType.Explosive, Aloft, SpawnDeactivationType.OnDamage);

        var ball = Dummy(Aloft.X, Aloft.Y);
        Driver.Wait(0.2f);

        Assert.Empty(Spawns.LiveObjects);
        Assert.Equal(damage, Lost(ball));
    }

    /// <summary>
    /// Makes a row of three points of damage. It has no push, which would otherwise move the ball
    /// away from the blades and change the number of hits.
    /// </summary>
    static RotarySawConfig Blade(params SawConfig[] blades) =>
        new()
        {
            DamageFormula = "3",
            PushForce = 0,
            SawConfigs = blades,
        };

    /// <summary>
    /// Puts a merging field whose own damage is switched off by the zero cooldown, so that hit
    /// points change only through merging and the hits a test deals. It also runs PlayWith, so
    /// tests call it before they spawn balls.
    /// </summary>
    MergerController CastHarmlessField()
    {
        PlayWith("cannon");
        Configs.MergerConfigs.Configs[0].DamageCooldown = 0;
        return Put<MergerController>(SpawnObjectType.Merger, Aloft, SpawnDeactivationType.OnDamage);
    }
}
