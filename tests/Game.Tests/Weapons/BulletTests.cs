/*
 * Checks the flight of bullets: spread, piercing, ricochets, range, return and pooling. Most tests
 * launch a single bullet from a hand-made config, let the driver run for a set time and then read
 * the bullet, its target or the list of living bullets. Others fire a real weapon or go through
 * the shipped configs. Unless a config changes it, a launched bullet deals 100 and flies 30 units
 * a second, and the expected numbers build on that.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Weapons.Bullets;
using Tumbrix.Meta.Upgrades;

namespace Tumbrix.Game.Tests.Weapons;

public sealed class BulletTests : WeaponTest
{
    static readonly Vector2 up = Vector2.UnitY;

    [Fact]
    public void A_line_of_bullets_widens_to_its_range_and_then_flies_straight()
    {
        Play(Default, tier: 2);
        Fire(0.5f);
        // The bullets of the first burst must be gone by now, or they would turn up among the
        // three measured below.
        Driver.Wait(1.5f);

        Fire(0.04f);
        Driver.Wait(0.5f);

        // Half a second after the shot the three bullets of this tier stand 0.26 apart, with the
        // middle one above the cannon.
        Assert.Equal(
            [-0.26f, 0, 0.26f],
            Bullets.Bullets.Select(bullet => MathF.Round(bullet.Body.Position.X - Main.Transform.Position.X, 2)).Order()
        );
        Driver.Wait(1.2f);
        Assert.Empty(Bullets.Bullets);
    }

    [Fact]
    public void A_piercing_bullet_hits_each_ball_once_and_weakens_by_its_table()
    {
        Play();
        BallModel[] targets = [.. Enumerable.Range(0, 5).Select(i => Target(2, 3 + 2 * i, size: 0))];

        Launch(new() { HitEffects = new() { DecreasingDamage = [1, 0.8f, 0.6f] } }, new(2, 1), up);
        Driver.Wait(1);

        // The table starts with the second hit: 100 for the first ball, then 100 times 1, 0.8 and
        // 0.6. Past its end the last factor stays, so the fifth ball loses 60 too. The factors are
        // not multiplied with each other, which would give 48 for the fourth.
        Assert.Equal([100, 100, 80, 60, 60], targets.Select(target => Tough - target.Value));
    }

    [Theory]
    [InlineData(3.5f, 2)]
    [InlineData(0, 1)]
    public void A_wall_reflects_and_takes_a_ricochet_except_right_after_the_shot(float fromX, int ricochetsLeft)
    {
        Play();
        // Both bullets fly at 45 degrees and are mirrored to 135. The one from 3.5 meets the wall
        // almost at once and keeps both ricochets, while the one from 0 gets there later and pays
        // one.
        var bullet = Launch(
            new()
            {
                Movement = new() { Speed = 12, RicochetsCount = 2 },
            },
            new(fromX, 3),
            new(1, 1)
        );

        Driver.Wait(0.7f);

        Assert.Equal(135, bullet.Direction.Angle, 0.01f);
        Assert.Equal(ricochetsLeft, bullet.RicochetsCount);
    }

    [Theory]
    [InlineData(false, 90)]
    [InlineData(true, -90)]
    public void The_ceiling_reflects_only_those_that_ask_for_it(bool onHorizontalWalls, float heading)
    {
        Play();
        var bullet = Launch(
            new()
            {
                Movement = new()
                {
                    Speed = 12,
                    RicochetsCount = 2,
                    RicochetsOnHorizontalWalls = onHorizontalWalls,
                },
            },
            new(2, 8),
            up
        );

        // At speed 12 the bullet covers up to 8.4 units in this time, enough to meet the ceiling
        // from a height of 8.
        Driver.Wait(0.7f);

        Assert.Equal(heading, bullet.Direction.Angle, 0.01f);
    }

    [Fact]
    public void A_boomerang_bounces_off_a_ball_and_comes_home()
    {
        Play(Boomerang);
        var target = Target(0.4f, 8);
        Fire(0.04f);
        var boomerang = Assert.Single(Bullets.Bullets);
        var lastSeen = Vector3.Zero;
        // The position is taken at the moment of destruction, because the bullet may be reused or
        // moved afterwards.
        Game.Signal<BulletDestroyedSignal>().AddListener(bullet => lastSeen = bullet.Body.Position);

        Driver.Until(() => target.Value < Tough, seconds: 1);
        // The hit must have turned the boomerang downwards already, before it starts its way home.
        Assert.True(boomerang.Direction.Y < 0);
        Driver.Until(() => !boomerang.IsAlive, seconds: 4);

        Assert.Equal(BulletState.Return, boomerang.State);
        Assert.InRange(Vector3.Distance(lastSeen, Main.Transform.Position), 0, 1);
    }

    [Fact]
    public void A_pellet_ends_at_its_range()
    {
        Play();
        float farthest = 0;
        Game.Signal<BulletDestroyedSignal>().AddListener(bullet => farthest = bullet.Body.Position.Y);

        Launch(
            new()
            {
                Lifetime = new()
                {
                    IsEnabled = true,
                    MinDuration = 0.21f,
                    MaxDuration = 0.21f,
                },
            },
            new(2, 1),
            up
        );
        Driver.Wait(0.25f);

        // The range is 1 + 0.21 * 30 = 7.3. At 60 frames a second 0.21 seconds is 12.6 frames, and
        // a frame covers half a unit, so the last step has to end at the range and not at the next
        // frame.
        Assert.Equal(1 + 0.21f * 30, farthest, 0.001f);
    }

    [Fact]
    public void A_reset_takes_flying_and_waiting_bullets_away()
    {
        Play();
        Launch(new(), new(2, 1), up);
        Launch(new(), new(2, 1), up, delay: 0.2f);

        Bullets.ResetState();
        // This outlasts the delay of 0.2, so a waiting bullet that survived the reset would be
        // noted as a second shot.
        Driver.Wait(0.3f);

        Assert.Single(Shots);
        Assert.Empty(Bullets.Bullets);
    }

    [Fact]
    public void Sizes_and_level_factors_do_not_outlive_the_bullet()
    {
        Play();
        Bullets.SetExtraBulletScale(Main, 0.5f);
        var big = Launch(
            new()
            {
                ScaleOverride = 3,
                BaseLevelTypeDamageMultiplier = [new(LevelType.Snake, 9), new(LevelType.Default | LevelType.Dragon, 0.5f)],
            },
            new(2, 1),
            up
        );
        // The collider grows to twice its size, but the picture only to 1.3 times.
        Assert.Equal((big.DefaultScale * 2, 50), (big.Transform.Scale, big.Value));
        Assert.Equal(3 * 1.3f, big.Look.Scale.X / big.DefaultScale.X, 0.001f);

        Bullets.ResetState();
        Bullets.SetExtraBulletScale(Main, 0);
        var plain = Launch(new(), new(2, 1), up);

        // The pool has to hand out the same object again, or the next check would say nothing
        // about leftovers.
        Assert.Same(big, plain);
        Assert.Equal((plain.DefaultScale, 100), (plain.Look.Scale, plain.Value));
    }

    [Fact]
    public void A_bullet_without_a_look_flies_as_the_plain_one()
    {
        Play();
        var target = Target(2, 5);

        Launch(new() { ViewId = "no_such" }, new(2, 1), up);
        Driver.Wait(0.3f);

        Assert.Equal(Tough - 100, target.Value);
        Assert.Contains("No GenericBulletEntry found for id 'no_such'", Assert.Single(Game.TakeErrors()));
    }

    [Fact]
    public void Every_bullet_that_is_named_exists_and_has_its_looks()
    {
        Play();
        var configs = Game.Get<RemoteConfigsManager>();
        var fired = configs.WeaponsConfig.WeaponConfigs.SelectMany(weapon => weapon.Tiers).SelectMany(tier => tier.Spawners);
        // The lookup itself is the check: if it throws, the spawner fails. Its result is not
        // looked at.
        Assert.All(fired, spawner => configs.BulletsConfig.Get(spawner.BulletTypeId));

        // A missing look does not throw but logs an error, so the errors are gathered after all
        // launches.
        foreach (string viewId in configs.BulletsConfig.BulletsConfigs.SelectMany(bullet => (string[])[bullet.ViewId, bullet.HotViewId]))
            Launch(new() { ViewId = viewId }, new(2, 1), up);

        Assert.Empty(Game.TakeErrors());
    }

    [Theory]
    [InlineData(Default, 300)]
    [InlineData(Shotgun, 0)]
    [InlineData(Boomerang, 10)]
    [InlineData(Saw, 5)]
    public void Steady_fire_makes_no_garbage(int weaponId, int leastAlive)
    {
        Play(weaponId, tier: 5);
        // The listener that notes shots would allocate for each bullet and spoil the measurement.
        Game.Signal<BulletSpawnSignal>().RemoveListener(Note);
        Game.Get<AudioManager>().TurnOffSounds();
        Game.Get<UpgradeManager>().SetUpgrade(Weapons.ActiveWeapon!.Config!.GetUpgradeType(), 20, silent: true);
        Weapons.Refresh();
        // The waits here and after Press let the pools and lists grow first, so that just the
        // steady state is measured.
        Driver.Wait(10);
        long idle = GarbageOf(seconds: 3);
        Press();
        Driver.Wait(10);

        long firing = GarbageOf(seconds: 3);

        // The lower bound proves that the weapon really fires. The shotgun may have no bullet in
        // the air at this moment, hence its 0.
        Assert.InRange(Bullets.Bullets.Count, leastAlive, 400);
        Assert.True(firing - idle < 2000, $"{firing} bytes while firing, {idle} without.");
    }

    static long GarbageOf(int seconds)
    {
        // This counter grows with each allocation of this thread and does not fall when garbage is
        // collected.
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int frame = 0; frame < seconds * 60; frame++)
            App.Step();
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }
}
