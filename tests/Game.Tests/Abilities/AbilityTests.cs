/*
 * Plays the shock wave, the barrier and the turret in a running game and checks whom they hurt,
 * how long they last and what they leave behind. A test puts an ability at some tier into play
 * with PlayWith, places balls, starts the ability directly through the AbilityManager and lets
 * time pass with the Driver. Damage is read as what a ball has lost. The charging that normally
 * comes before an ability is left out here.
 */
using Tumbrix.Game.Tests.Items;
using Tumbrix.Gameplay.Abilities;
using Tumbrix.Gameplay.Abilities.Barriers;
using Tumbrix.Gameplay.Abilities.Turrets;
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Fx.Markers;

namespace Tumbrix.Game.Tests.Abilities;

public sealed class AbilityTests : ArsenalTest
{
    AbilityManager Abilities => Game.Get<AbilityManager>();
    /// <summary>
    /// Single makes a test fail if a second barrier object exists, so a barrier raised again has to
    /// use the same one.
    /// </summary>
    static BarrierController Barrier => Scene.All<BarrierController>().Single();

    // These tiers deal 0.3333, 0.9 and twice 0.55 of the strength.
    [Theory, InlineData(1, 8), InlineData(4, 23), InlineData(5, 2 * 14)]
    public void A_shock_wave_hits_every_ball_above_the_cannon_once_for_each_ring(int tier, long damage)
    {
        PlayWith("shockwave", tier);
        BallController[] balls = [Dummy(-1, 4), Dummy(3, 11)];
        // Seen from the origin it lies about 60 degrees off the vertical, while the other two lie
        // within about 15.
        var aside = Dummy(3.5f, 2);

        Abilities.StartAbility(AbilityType.ShockWave);
        Driver.Wait(2.1f);

        Assert.All(balls, ball => Assert.Equal(damage, Lost(ball)));
        Assert.Equal(0, Lost(aside));
        Assert.False(Abilities.IsAbilityActive(AbilityType.ShockWave));
    }

    [Fact]
    public void A_wave_that_replaces_another_gets_its_whole_time_and_leaves_no_ring_behind()
    {
        PlayWith("shockwave");
        Abilities.StartAbility(AbilityType.ShockWave);
        Driver.Wait(1.5f);

        Abilities.StartAbility(AbilityType.ShockWave);
        Driver.Wait(1.5f);
        // The first wave would be over by now, 3 seconds after its start, so the ring that is left
        // belongs to the second.
        Assert.Single(Scene.All<GravityRayVFXController>());
        Driver.Wait(0.6f);

        // The second wave is now 2.1 seconds old, the time after which a single wave has ended
        // too.
        Assert.Empty(Scene.All<GravityRayVFXController>());
        Assert.False(Abilities.IsAbilityActive(AbilityType.ShockWave));
    }

    [Fact]
    public void A_pause_takes_nothing_from_a_shock_wave()
    {
        PlayWith("shockwave", tier: 5);
        var ball = Dummy(-1, 11);
        Abilities.StartAbility(AbilityType.ShockWave);
        Driver.Wait(0.1f);

        // The pause is longer than the whole wave. If it used up the wave's time, the rings would
        // be lost.
        Pause(seconds: 4);
        Enter(GameState.Playing);
        Driver.Wait(2.5f);

        Assert.Equal(2 * 14, Lost(ball));
        Assert.False(Abilities.IsAbilityActive(AbilityType.ShockWave));
    }

    [Fact]
    public void A_barrier_hurts_a_falling_ball_throws_it_back_and_falls_after_its_time()
    {
        PlayWith("barrier", tier: 2);
        Abilities.StartAbility(AbilityType.Barrier);
        var ball = Spawn(value: Tough, y: 5);

        Driver.Until(() => Lost(ball) > 0, seconds: 3);
        Driver.Wait(0.2f);
        // The ball has had a fifth of a second since the first loss, so a contact that hurt it
        // again would show here.
        Assert.Equal(2 * Strength, Lost(ball));
        Assert.True(ball.GetVelocity().Y > 0);

        Driver.Wait(5);
        Assert.False(Barrier.IsStanding);
    }

    /// <summary>
    /// The cannon stands at 3.8. The third tier holds the barrier at 3, and the fourth lets it go
    /// all the way.
    /// </summary>
    [Theory, InlineData(3, 3), InlineData(4, 3.8f)]
    public void A_barrier_rises_inside_the_field_and_from_the_fourth_tier_on_follows_the_cannon(int tier, float x)
    {
        PlayWith("barrier", tier);
        Cannon.Transform.Position = new(3.8f, 0, 0);

        Abilities.StartAbility(AbilityType.Barrier);
        Driver.Step();

        Assert.Equal(x, Barrier.Transform.Position.X, tolerance: 0.1f);
    }

    [Fact]
    public void A_barrier_raised_while_the_last_one_falls_stands_for_its_whole_time()
    {
        PlayWith("barrier");
        Abilities.StartAbility(AbilityType.Barrier);
        // The barrier's time is over by now, but it is still on its way down.
        Driver.Wait(5.5f);

        Abilities.StartAbility(AbilityType.Barrier);
        Driver.Wait(4.5f);

        // What is left of the first barrier's fall must not pull down the second.
        Assert.True(Barrier.IsStanding);
    }

    /// <summary>
    /// From the cannon at -0.5 the ball that is hit is 3.5 to the right and the spared one 3 to the
    /// left, so the reach is not even around the cannon.
    /// </summary>
    [Theory, InlineData(3, true), InlineData(-3.5f, false)]
    public void A_turret_aims_at_what_is_within_its_cone(float x, bool isHit)
    {
        PlayWith("turret");
        Cannon.Transform.Position = new(-0.5f, 0, 0);
        var ball = Dummy(x, y: 4.5f);

        Abilities.StartAbility(AbilityType.Turret);
        Driver.Wait(2);

        Assert.Equal(isHit, Lost(ball) > 0);
    }

    [Fact]
    public void Flak_also_hurts_the_ball_behind_the_one_it_hits()
    {
        PlayWith("turret", tier: 5);
        Cannon.Transform.Position = new(-1.5f, 0, 0);
        Dummy(y: 3.2f, level: 3);
        // It hangs half a unit behind the first ball, so what it loses comes from shots that hit
        // the other.
        var covered = Dummy(y: 3.7f, level: 0);

        Abilities.StartAbility(AbilityType.Turret);
        Driver.Wait(1.1f);

        // Each of the two guns has fired twice. A shot takes 3 hit points: 0.13 times the strength, rounded down.
        Assert.Equal(4 * 3, Lost(covered));
    }

    [Fact]
    public void Turrets_stand_side_by_side_and_are_used_again()
    {
        PlayWith("turret");
        HashSet<TurretController> seen = [];
        for (int round = 0; round < 2; round++)
        {
            Abilities.StartAbility(AbilityType.Turret);
            Abilities.StartAbility(AbilityType.Turret);
            Assert.Equal(2, Scene.All<TurretController>().Count(turret => turret.IsStanding));
            // The set compares the objects themselves. If the second round made new turrets, it
            // would hold four at the end.
            seen.UnionWith(Scene.All<TurretController>());
            Driver.Wait(8 + 2.1f);
            Assert.Empty(Scene.All<TurretController>());
        }

        Assert.Equal(2, seen.Count);
    }

    [Fact]
    public void Abilities_outlast_a_revive_but_not_their_level_and_the_old_laser_does_nothing()
    {
        PlayWith("barrier");
        foreach (var type in Enum.GetValues<AbilityType>())
            Abilities.StartAbility(type);
        // The loop starts each type once, but the old laser is not counted as a use.
        Assert.Equal(3, Game.Record<PlayerAbilitiesData>().TotalUsedCount);
        Enter(GameState.SecondChance);
        Enter(GameState.Playing);
        // The way through SecondChance and back to Playing is a revive, and the barrier must
        // survive it.
        Assert.True(Barrier.IsStanding);

        Enter(GameState.LevelComplete);

        Assert.False(Barrier.IsStanding);
        Assert.Empty(Scene.All<TurretController>());
        Assert.Empty(Scene.All<GravityRayVFXController>());
    }
}
